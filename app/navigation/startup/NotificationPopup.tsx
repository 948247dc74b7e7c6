/*
 * Explains why notifications are useful before the permission is requested. Becoming visible
 * stores or clears a flag, depending on whether the cached room list has entries. The permission
 * state comes from a hook: the popup doesn't look at the result of the request but closes when
 * `approved` turns true.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/controls/Button';
import { IS_HIDE_NOTIF_POPUP } from '@/config/storageKeys';
import { queryClient } from '@/hooks/api/cache/queryClient';
import { gcQueryKeys } from '@/hooks/api/cache/queryKeys';
import { useCheckNotificationPermission } from '@/hooks/notifications/useCheckNotificationPermission';
import { useTranslation } from '@/i18n';
import type { ChatRoom } from '@/models/records';
import { removeAsyncStorage, setAsyncStorage } from '@/utils/storage';

import { StartupPopup } from './StartupPopup';

interface NotificationPopupProps {
  isVisible: boolean;
  onClose: () => void;
}

/** Invites the user to allow notifications; once they are allowed it closes by itself. */
export function NotificationPopup({ isVisible, onClose }: NotificationPopupProps) {
  const { t } = useTranslation();
  const { approved, requestNotifPermission } = useCheckNotificationPermission();

  // Runs when the popup becomes visible, not when it is merely mounted hidden, so a popup that
  // never appeared leaves the flag alone. It doesn't depend on the user's answer.
  useEffect(() => {
    if (isVisible) void rememberShown();
  }, [isVisible]);

  // Gives the effect below the newest `onClose` without making it a dependency. Otherwise an owner
  // that passes a new function with each render would run the effect again and could be told to
  // close repeatedly.
  const close = useEffectEvent(onClose);
  // Also covers a permission that is already granted when the popup appears: it closes at once.
  // After a refusal `approved` stays false, and the popup remains until the user closes it.
  useEffect(() => {
    if (isVisible && approved) close();
  }, [isVisible, approved]);

  return (
    <StartupPopup
      isVisible={isVisible}
      message={t('notification:NOTIFICATION_GET_NOTIFIED_TITLE')}
      onRequestClose={onClose}
      picture={require('@/assets/images/startup/allow_notifications.webp')}
      testID="notification_popup"
      title={t('notification:NOTIFICATION_DONT_MISS_OUT')}
      width="80%">
      <View style={styles.buttons}>
        <Button
          onPress={onClose}
          style={styles.button}
          title={t('general:GENERAL_NOT_NOW')}
          variant="outline"
        />
        <Button
          onPress={() => void requestNotifPermission()}
          style={styles.button}
          title={t('notification:NOTIFICATION_GET_NOTIFIED')}
        />
      </View>
    </StartupPopup>
  );
}

/** Users who are in a group are asked once, others again with a later start. */
function rememberShown() {
  // Only looks into the cache and requests nothing. If the rooms have not been loaded, this is
  // undefined and counts as having none.
  const rooms = queryClient.getQueryData<ChatRoom[]>([gcQueryKeys.userRooms]);
  // Two rooms store 'true'; an empty list or no list removes the flag, even one that an earlier
  // showing has set.
  return rooms?.length
    ? setAsyncStorage(IS_HIDE_NOTIF_POPUP, 'true')
    : removeAsyncStorage(IS_HIDE_NOTIF_POPUP);
}

/**
 * Equal widths for both buttons, so the padding is kept small to leave room for their titles.
 */
const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: 8, marginTop: 20 },
  button: { flex: 1, paddingHorizontal: 8 }, // for long words on small phones
});
