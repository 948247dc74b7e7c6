/*
 * Translates the browser's notification permission into the terms used on phones.
 */
import type * as onPhones from './notificationPermission';

/**
 * `default` means that the user hasn't decided, so the app may still ask. After `denied` only the
 * browser's settings help, hence "blocked".
 */
const statuses = { granted: 'granted', default: 'denied', denied: 'blocked' } as const;

export const checkNotificationPermission: typeof onPhones.checkNotificationPermission = async () =>
  'Notification' in window ? statuses[Notification.permission] : 'unavailable';

export const requestNotificationPermission: typeof onPhones.requestNotificationPermission =
  async () => statuses[await Notification.requestPermission()];

/** A page can't open the browser's settings. */
export const openNotificationSettings: typeof onPhones.openNotificationSettings = async () => {
  throw new Error('Only the user can open them');
};
