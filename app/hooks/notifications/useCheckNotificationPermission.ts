import { useEffect, useEffectEvent, useState } from 'react';

import {
  checkNotificationPermission,
  openNotificationSettings,
  requestNotificationPermission,
} from '@/platform/notificationPermission';

import { useReturnToApp } from '../useReturnToApp';

/** Whether notifications may be shown, asked again whenever the user comes back from the settings. */
export function useCheckNotificationPermission() {
  const [approved, setApproved] = useState(false);
  const check = () =>
    void checkNotificationPermission().then((status) => setApproved(status === 'granted'));
  const checkFirst = useEffectEvent(check);
  useEffect(() => checkFirst(), []);
  useReturnToApp(check);

  /** Asks the user, or leads to the settings where asking is over. */
  const requestNotifPermission = async () => {
    let status = await checkNotificationPermission();
    if (status === 'blocked') await openNotificationSettings();
    if (status === 'denied') status = await requestNotificationPermission();
    setApproved(status === 'granted');
  };
  return { approved, requestNotifPermission };
}
