/** Push messages from outside, and the notifications that the app shows by itself. */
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

/** What a push carries for the app. Every value is text. */
export type PushPayload = Readonly<Record<string, string>>;

export interface PushMessage {
  title: string;
  body: string;
  data: PushPayload;
}

interface ShownNotification extends PushMessage {
  channel: { id: string; name: string };
  id?: string | undefined;
  /** Notifications of one group fold into one, which alone makes a sound. */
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

// The system may wake the app for these alone, so they are in place as soon as this module loads.
setBackgroundMessageHandler(messaging, async () => {}); // the system shows it; nothing else is due
onNotificationOpenedApp(messaging, ({ data }) => tellPress(data));
const onLocalEvent = ({ type, detail }: Event) => {
  if (type === EventType.PRESS) tellPress(detail.notification?.data);
};
notifee.onForegroundEvent(onLocalEvent);
notifee.onBackgroundEvent(async (event) => onLocalEvent(event));
if (Platform.OS === 'ios') {
  // What the push service shows is pressed there, not here.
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

/** Calls back for every notification that is pressed, and first, once, for the one that started the app. */
export function onPushPress(listener: (data: PushPayload) => void) {
  pressListeners.add(listener);
  if (!isStartTold) void tellStartingPress();
  return () => void pressListeners.delete(listener);
}

/** Calls back for pushes that arrive while the app is in front; the system shows all others. */
export const onPushArrival = (listener: (push: PushMessage) => void) =>
  onMessage(messaging, ({ notification, data }) =>
    listener({
      title: notification?.title ?? '',
      body: notification?.body ?? '',
      data: textsOf(data),
    })
  );

/** Where pushes for this device go; "" when the service gives no address. */
export const getPushToken = () => getToken(messaging).catch(() => '');
/** Calls back when there is another address, or at last one: on iOS it may come after the start. */
export const onPushToken = (listener: () => void) => onTokenRefresh(messaging, listener);
/** Whoever still knows the address reaches nothing. Topics have to be subscribed to anew. */
export const dropPushToken = () => deleteToken(messaging);

export const subscribeToTopic = (topic: string) => subscribe(messaging, topic);
export const unsubscribeFromTopic = (topic: string) => unsubscribe(messaging, topic);

/** Android's notifications take their texts for HTML. */
const asWritten = (text: string) =>
  Platform.OS === 'android' ? text.replaceAll('&', '&amp;').replaceAll('<', '&lt;') : text;

/** A picture that isn't on the web would be one of the phone's own files, which iOS moves away. */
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
      id: groupId, // a group has one, whatever comes into it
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

/** Takes the number off the app's icon and the app's notifications off the screen. */
export async function clearNotifications() {
  await notifee.setBadgeCount(0);
  await notifee.cancelDisplayedNotifications();
}
