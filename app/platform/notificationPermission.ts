import { Platform } from 'react-native';
import {
  checkNotifications,
  openSettings,
  requestNotifications,
  type PermissionStatus,
} from 'react-native-permissions';

/** "denied": the app may ask again. "blocked": only the system's settings can change it. */
type NotificationPermission = 'granted' | 'denied' | 'blocked' | 'unavailable';

const plain = (status: PermissionStatus): NotificationPermission =>
  status === 'limited' ? 'unavailable' : status;

export const checkNotificationPermission = async () => plain((await checkNotifications()).status);

export async function requestNotificationPermission() {
  let isLastQuestion = false;
  const { status } = await requestNotifications(
    ['alert', 'sound'],
    async () => (isLastQuestion = true) // called by the library after a first refusal
  );
  // Android tells only after a question that it no longer asks. A user who has just refused isn't
  // sent to the settings.
  if (Platform.OS === 'android' && status === 'blocked' && !isLastQuestion) {
    await openNotificationSettings();
  }
  return plain(status);
}

export const openNotificationSettings = () => openSettings('notifications');
