import { useEffect, useSyncExternalStore } from 'react';

import {
  checkNotificationPermission,
  openNotificationSettings,
  requestNotificationPermission,
} from '@/platform/notificationPermission';
import { openSystemSettings } from '@/services/systemSettings';
import { makeListeners } from '@/utils/listeners';

import { useForegroundEffect } from '../useForegroundEffect';

let approved = false;
const { subscribe, notify } = makeListeners();

function settle(isApproved: boolean) {
  approved = isApproved;
  notify();
}

const check = () =>
  void checkNotificationPermission().then((status) => settle(status === 'granted'));

/** Asks the user, or leads to the settings where asking is over. */
async function requestNotifPermission() {
  let status = await checkNotificationPermission();
  if (status === 'blocked') await openSystemSettings(openNotificationSettings);
  if (status === 'denied') status = await requestNotificationPermission();
  settle(status === 'granted');
}

/** Whether notifications may be shown, asked again whenever the user comes back from the settings. */
export function useCheckNotificationPermission() {
  useEffect(check, []);
  useForegroundEffect(check);
  return { approved: useSyncExternalStore(subscribe, () => approved), requestNotifPermission };
}
