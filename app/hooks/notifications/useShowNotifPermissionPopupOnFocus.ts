import { useFocusEffect } from '@react-navigation/native';
import { useRef } from 'react';

import { IS_HIDE_NOTIF_POPUP } from '@/config/storageKeys';
import { eventBus, NOTIF_PERMISSION_POPUP_EVENTS, useBusEvent } from '@/services/eventBus';
import { getAsyncStorage } from '@/utils/storage';

/**
 * Offers notifications when the user comes back from the first chat room, unless the user has
 * declined for good.
 */
export function useShowNotifPermissionPopupOnFocus() {
  const isArmed = useRef(false);
  useBusEvent(NOTIF_PERMISSION_POPUP_EVENTS.CHECK_NOTIF_PERMISSION, async () => {
    isArmed.current = (await getAsyncStorage(IS_HIDE_NOTIF_POPUP)) !== 'true';
  });
  useFocusEffect(() => {
    if (!isArmed.current) return;
    isArmed.current = false;
    eventBus.emit(NOTIF_PERMISSION_POPUP_EVENTS.SHOW_NOTIF_POPUP);
  });
}
