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
  let isLastQuestion = false;
  const { status } = await requestNotifications(
    ['alert', 'sound'],
    async () => (isLastQuestion = true) // asked by the library after a first refusal
  );
  // Only now Android tells that it no longer asks. Who has just refused isn't led any further.
  if (Platform.OS === 'android' && status === 'blocked' && !isLastQuestion) {
    await openNotificationSettings();
  }
  return plain(status);
}

export const openNotificationSettings = () => openSettings('notifications');
