/**
 * The push topics of chat rooms. All subscribed rooms are stored on the device: otherwise messages
 * would still arrive for a user who has left a room or signed out.
 */
import { localStorageKeys } from '@/config/storageKeys';
import { subscribeToTopic, unsubscribeFromTopic } from '@/platform/pushMessages';
import { limitConcurrency } from '@/utils/limitConcurrency';
import { parseList } from '@/utils/parseList';
import { getAsyncStorage, setAsyncStorage } from '@/utils/storage';

const { groupsNotifTopics } = localStorageKeys;
const topicOf = (roomId: string) => `${roomId}_message_notif`;

let wanted: string[] = [];

const changeList = limitConcurrency(1, async (change: (roomIds: string[]) => string[]) => {
  const listed = parseList<string>(await getAsyncStorage(groupsNotifTopics));
  await setAsyncStorage(groupsNotifTopics, JSON.stringify(change(listed)));
});

/** Subscribes this device to new messages in these rooms and no others. */
export async function followRooms(roomIds: string[]) {
  wanted = roomIds;
  let left: string[] = [];
  await changeList((listed) => {
    left = listed.filter((id) => !roomIds.includes(id));
    return [...roomIds, ...left];
  });
  await Promise.all([
    ...roomIds.map((id) => subscribeToTopic(topicOf(id))),
    ...left.map(async (id) => {
      // If it fails, the room stays stored and is retried next time.
      await unsubscribeFromTopic(topicOf(id));
      await changeList((listed) => listed.filter((other) => other !== id || wanted.includes(id)));
    }),
  ]);
}

/** Unsubscribes from all rooms. For a signed-out device. */
export const manageTopics = () => followRooms([]);
