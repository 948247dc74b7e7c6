/** Which user's push messages this device gets. */
import { setUserProfile } from '@/api/users';
import { DEVICE_TYPES } from '@/config/constants';
import { platformName } from '@/platform/platformName';
import { clearNotifications, getPushToken } from '@/platform/pushMessages';
import { getOwnId } from '@/store/ownId';

import { onSignOut } from './session';

export async function registerDevice(userId: number) {
  const device_id = await getPushToken();
  if (getOwnId() !== userId) return; // signed out meanwhile
  const device_type = platformName === 'ios' ? DEVICE_TYPES.ios : DEVICE_TYPES.android;
  await setUserProfile(userId, { device_type, device_id });
}

/** This device gets no more push messages for this user. */
export const freeDevice = (userId: number) => setUserProfile(userId, { device_id: '' });

onSignOut('notifications', clearNotifications);
