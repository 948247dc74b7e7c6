/**
 * The push topics of chat rooms. A list on the device names all that it may still be following, so
 * that none goes on for who has left a room, or for who uses this device next.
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

/** From here on this device hears of new messages in these rooms and no others. */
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
      await unsubscribeFromTopic(topicOf(id)); // one that fails stays on the list until next time
      await changeList((listed) => listed.filter((other) => other !== id || wanted.includes(id)));
    }),
  ]);
}

/** For a device on which nobody is signed in. */
export const manageTopics = () => followRooms([]);
