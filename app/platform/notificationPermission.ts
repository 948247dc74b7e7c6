import { Platform } from 'react-native';
import {
  checkNotifications,
  openSettings,
  requestNotifications,
  type PermissionStatus,
} from 'react-native-permissions';

/** "denied": the user may still be asked. "blocked": only the system's settings can change it. */
type NotificationPermission = 'granted' | 'denied' | 'blocked' | 'unavailable';

const plain = (status: PermissionStatus): NotificationPermission =>
  status === 'limited' ? 'unavailable' : status;

export const checkNotificationPermission = async () => plain((await checkNotifications()).status);

export async function requestNotificationPermission() {
  const { status } = await requestNotifications(['alert', 'sound']);
  // Only now Android tells that it no longer asks.
  if (Platform.OS === 'android' && status === 'blocked') await openNotificationSettings();
  return plain(status);
}

export const openNotificationSettings = () => openSettings('notifications');
