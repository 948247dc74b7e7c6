import { useEffect, useState } from 'react';
import { AppState } from 'react-native';

import {
  checkNotificationPermission,
  openNotificationSettings,
  requestNotificationPermission,
} from '@/platform/notificationPermission';

/** Whether notifications may be shown, asked again whenever the user comes back from the settings. */
export function useCheckNotificationPermission() {
  const [approved, setApproved] = useState(false);
  useEffect(() => {
    const check = () =>
      void checkNotificationPermission().then((status) => setApproved(status === 'granted'));
    check();
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') check();
    });
    return () => subscription.remove();
  }, []);

  /** Asks the user, or leads to the settings where asking is over. */
  const requestNotifPermission = async () => {
    let status = await checkNotificationPermission();
    if (status === 'blocked') await openNotificationSettings();
    if (status === 'denied') status = await requestNotificationPermission();
    setApproved(status === 'granted');
  };
  return { approved, requestNotifPermission };
}
