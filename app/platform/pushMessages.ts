/** Push messages, and notifications that the app shows itself. */
import {
  deleteToken,
  getInitialNotification,
  getMessaging,
  getToken,
  onMessage,
  onNotificationOpenedApp,
  onTokenRefresh,
  setBackgroundMessageHandler,
  subscribeToTopic as subscribe,
  unsubscribeFromTopic as unsubscribe,
  type RemoteMessage,
} from '@react-native-firebase/messaging';
import { Platform } from 'react-native';
import notifee, {
  AndroidGroupAlertBehavior,
  EventType,
  type Event,
  type Notification,
} from 'react-native-notify-kit';

import { isWebAddress } from '@/utils/webAddress';

import { reportError } from './crashReporter';

/** A push message's data. Every value is a text. */
export type PushPayload = Readonly<Record<string, string>>;

export interface PushMessage {
  title: string;
  body: string;
  data: PushPayload;
}

interface ShownNotification extends PushMessage {
  channel: { id: string; name: string };
  id?: string | undefined;
  /** Notifications of one group are stacked, and only the group makes a sound. */
  groupId?: string;
  largeIcon?: string | undefined;
  attachment?: string | undefined; // a picture, on iOS
}

const messaging = getMessaging();
const pressListeners = new Set<(data: PushPayload) => void>();

function textsOf(data: RemoteMessage['data'] | Notification['data']): PushPayload {
  return Object.fromEntries(
    Object.entries(data ?? {}).map(([name, value]) => [name, String(value)])
  );
}

const tellPress = (data: Parameters<typeof textsOf>[0]) =>
  pressListeners.forEach((listener) => listener(textsOf(data)));

// The system may start the app for these events, so the handlers are set when this module loads.
setBackgroundMessageHandler(messaging, async () => {}); // the system shows the notification itself
onNotificationOpenedApp(messaging, ({ data }) => tellPress(data));
const onLocalEvent = ({ type, detail }: Event) => {
  if (type === EventType.PRESS) tellPress(detail.notification?.data);
};
notifee.onForegroundEvent(onLocalEvent);
notifee.onBackgroundEvent(async (event) => onLocalEvent(event));
if (Platform.OS === 'ios') {
  // The push service handles presses on its own notifications.
  void notifee.setNotificationConfig({ ios: { handleRemoteNotifications: false } });
}

let isStartTold = false;

async function tellStartingPress() {
  isStartTold = true;
  try {
    const remote = await getInitialNotification(messaging);
    if (remote) tellPress(remote.data);
    const local = await notifee.getInitialNotification();
    if (local) tellPress(local.notification.data);
  } catch (error) {
    reportError('@AuthedNavigation.@initialNotifHandler', error);
  }
}

/** Calls back for every pressed notification, and first for the one that started the app. */
export function onPushPress(listener: (data: PushPayload) => void) {
  pressListeners.add(listener);
  if (!isStartTold) void tellStartingPress();
  return () => void pressListeners.delete(listener);
}

/**
 * Calls back for push messages that arrive while the app is in the foreground. The system shows all
 * others.
 */
export const onPushArrival = (listener: (push: PushMessage) => void) =>
  onMessage(messaging, ({ notification, data }) =>
    listener({
      title: notification?.title ?? '',
      body: notification?.body ?? '',
      data: textsOf(data),
    })
  );

/** This device's push token; "" if there is none. */
export const getPushToken = () => getToken(messaging).catch(() => '');
/** Calls back when the token changes. On iOS the first one may come after the start. */
export const onPushToken = (listener: () => void) => onTokenRefresh(messaging, listener);
/** The old token no longer works, and topics have to be subscribed again. */
export const dropPushToken = () => deleteToken(messaging);

export const subscribeToTopic = (topic: string) => subscribe(messaging, topic);
export const unsubscribeFromTopic = (topic: string) => unsubscribe(messaging, topic);

/** Android reads the texts of notifications as HTML. */
const asWritten = (text: string) =>
  Platform.OS === 'android' ? text.replaceAll('&', '&amp;').replaceAll('<', '&lt;') : text;

/** Only pictures from the web: iOS would move away a file of the phone. */
const onWeb = (picture = '') => (isWebAddress(picture) ? picture : undefined);

export async function showNotification(shown: ShownNotification) {
  const { data, id, groupId } = shown;
  const [title, body] = [asWritten(shown.title), asWritten(shown.body)];
  const [largeIcon, attachment] = [onWeb(shown.largeIcon), onWeb(shown.attachment)];
  const channelId = await notifee.createChannel(shown.channel);
  const android = {
    channelId,
    smallIcon: 'notification_icon',
    ...(largeIcon && { largeIcon }),
    ...(groupId && { groupId, groupAlertBehavior: AndroidGroupAlertBehavior.SUMMARY }),
  };
  if (groupId && Platform.OS === 'android') {
    await notifee.displayNotification({
      id: groupId, // one notification per group
      title,
      body,
      android: { ...android, groupSummary: true },
    });
  }
  await notifee.displayNotification({
    title,
    body,
    data,
    android,
    ...(id && { id }),
    ...(attachment && { ios: { attachments: [{ url: attachment }] } }),
  });
}

/** Clears the badge on the app's icon, and all its notifications. */
export async function clearNotifications() {
  await notifee.setBadgeCount(0);
  await notifee.cancelDisplayedNotifications();
}
