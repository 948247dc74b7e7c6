/** The push topics of chat rooms. Their list is kept on the device, so that all can be left again. */
import { localStorageKeys } from '@/config/storageKeys';
import { subscribeToTopic, unsubscribeFromTopic } from '@/platform/pushMessages';
import { getAsyncStorage, removeAsyncStorage, setAsyncStorage } from '@/utils/storage';

const { groupsNotifTopics } = localStorageKeys;
const topicOf = (roomId: string) => `${roomId}_message_notif`;

const followedRooms = async (): Promise<string[]> =>
  JSON.parse((await getAsyncStorage(groupsNotifTopics)) ?? '[]');

/** From here on this device hears of new messages in these rooms and no others. */
export async function followRooms(roomIds: string[]) {
  const left = (await followedRooms()).filter((id) => !roomIds.includes(id));
  await setAsyncStorage(groupsNotifTopics, JSON.stringify(roomIds));
  await Promise.all([
    ...roomIds.map((id) => subscribeToTopic(topicOf(id))),
    ...left.map((id) => unsubscribeFromTopic(topicOf(id))),
  ]);
}

/** For a device on which nobody is signed in. */
export async function manageTopics() {
  const left = await followedRooms();
  await Promise.all(left.map((id) => unsubscribeFromTopic(topicOf(id))));
  await removeAsyncStorage(groupsNotifTopics);
}
