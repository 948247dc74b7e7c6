/*
 * Gives browsers the push functions that phones have, with the device socket in place of a push
 * service. Arrivals go to handlers of their own, while other pushes go to one shared set of press
 * listeners. Topic changes leave through the socket too, and shown or cleared notifications are
 * reported to the local back end.
 */
import type { Push } from '@/models/records';

import { deviceSocket, deviceToken, renewDeviceToken } from './deviceSocket.web';
import type * as onPhones from './pushMessages';
import { tellLocalBackEnd } from './tellLocalBackEnd';

type PressListener = Parameters<typeof onPhones.onPushPress>[0];

const pressListeners = new Set<PressListener>();
let startPush: onPhones.PushPayload | undefined;

function onPush({ as, data }: Push) {
  // A start push that finds no listener waits in `startPush` for the next one to register;
  // otherwise it is passed on like a press.
  if (as === 'start' && pressListeners.size === 0) startPush = data;
  else if (as !== 'arrive') pressListeners.forEach((listener) => listener(data));
}

export const onPushPress: typeof onPhones.onPushPress = (listener) => {
  // Taking the handler off first keeps it registered once; with two registrations each listener
  // would hear of a press twice.
  deviceSocket().off('push', onPush).on('push', onPush);
  pressListeners.add(listener);
  if (startPush) listener(startPush);
  startPush = undefined;
  return () => void pressListeners.delete(listener);
};

export const onPushArrival: typeof onPhones.onPushArrival = (listener) => {
  const onArrival = ({ as, notification, data }: Push) => {
    const isInFront = document.visibilityState === 'visible';
    if (as === 'arrive' && isInFront) listener({ ...notification, data });
  };
  deviceSocket().on('push', onArrival);
  return () => void deviceSocket().off('push', onArrival);
};

export const getPushToken: typeof onPhones.getPushToken = async () => deviceToken;
export const onPushToken: typeof onPhones.onPushToken = () => () => {};
export const dropPushToken: typeof onPhones.dropPushToken = async () => renewDeviceToken();

/** Resolves when the server has confirmed it. After a disconnect it is sent again. */
async function tellTopic(change: 'subscribe' | 'unsubscribe', topic: string) {
  const socket = deviceSocket();
  if (!socket.connected) await new Promise<void>((resolve) => socket.once('connect', resolve));
  // A failed attempt starts from the top, so it waits for the connection again, and the caller's
  // promise stays pending until an attempt succeeds.
  await socket.emitWithAck(change, topic).catch(() => tellTopic(change, topic));
}
export const subscribeToTopic: typeof onPhones.subscribeToTopic = (topic) =>
  tellTopic('subscribe', topic);
export const unsubscribeFromTopic: typeof onPhones.unsubscribeFromTopic = (topic) =>
  tellTopic('unsubscribe', topic);

export const showNotification: typeof onPhones.showNotification = async ({ title, ...shown }) =>
  tellLocalBackEnd('notification-shown', title, shown);

export const clearNotifications: typeof onPhones.clearNotifications = async () =>
  tellLocalBackEnd('badge', 'clear', { count: 0 });
