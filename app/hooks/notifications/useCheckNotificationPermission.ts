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

/** Asks for the permission, or opens the settings if the system no longer asks. */
async function requestNotifPermission() {
  let status = await checkNotificationPermission();
  if (status === 'blocked') await openSystemSettings(openNotificationSettings);
  if (status === 'denied') status = await requestNotificationPermission();
  settle(status === 'granted');
}

/** Whether notifications are allowed, checked again when the app returns to the foreground. */
export function useCheckNotificationPermission() {
  useEffect(check, []);
  useForegroundEffect(check);
  return { approved: useSyncExternalStore(subscribe, () => approved), requestNotifPermission };
}
