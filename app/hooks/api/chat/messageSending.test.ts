/** Sending messages while requests are slow, refused or lost. */
import { waitFor } from '@testing-library/react';

import { localStorageKeys, PENDING_MESSAGES_OWNER, pendingMessagesKey } from '@/config/storageKeys';
import { setApiRequestToken } from '@/models/http';
import { readableCaption, type SentContent } from '@/models/messages';
import type { ChatMessage, OwnUser } from '@/models/records';
import { asynchronousStore } from '@/platform/keyValueStores';
import { chatSocket } from '@/services/chatSocket';
import { endSession } from '@/services/session';
import { store } from '@/store';
import { isAuthed, loggingOut } from '@/store/authentication';
import { as, holdReply, levers, until } from '@/testing/backEnd';
import {
  getAsyncStorage,
  getLocalStorage,
  removeAsyncStorage,
  setAsyncStorage,
} from '@/utils/storage';

import { queryClient } from '../cache/queryClient';
import { gcQueryKeys } from '../cache/queryKeys';
import { dropMessage, retryMessage, retryRoom, sendMessages } from './messageSending';
import { claimPendingMessages, pendingIn } from './pendingMessages';

const STORED = 'https://cdn.example/laksa.jpg';
// The address is the same for whatever is uploaded, so a test can look for it in the device's
// storage. `STORED` is read only when an upload runs.
jest.mock('@/services/uploads', () => ({ uploadImages: async () => [STORED] }));

const ROOM = '40';
const posts = { path: 'v1/gc/rooms/messages', method: 'POST' };
/**
 * Affects only posts of messages, so that `heard` can read the room while a fault is set.
 */
const fault = (fields: object) => levers.post('faults', { ...posts, ...fields });

const text = (caption: string): SentContent => ({ type: 'text', meta: { caption }, tags: [] });
/**
 * Takes the captions in the order of writing, but `sendMessages` expects the newest first.
 * `say('One', 'Two')` passes Two, One, and sending starts at the end of the list, with One.
 */
const say = (...captions: string[]) => sendMessages(ROOM, captions.map(text).reverse());

/** The messages that others see in the room, newest first. */
async function heard(count: number) {
  // Reads as another user, so the sender's own cache and unsent messages can't make a lost message
  // look delivered.
  const { data } = await (await as(2)).get(`v1/gc/rooms/${ROOM}/messages?page=1&perPage=${count}`);
  return data.messages.map(({ contents }: ChatMessage) => readableCaption(contents[0]));
}
/**
 * A failed message stays in the list with `isSending` false, so this resolves after failures as
 * well as successes.
 */
const settled = () =>
  waitFor(() => expect(pendingIn(ROOM).filter(({ isSending }) => isSending)).toEqual([]));
/**
 * Lists whatever is pending, newest first. These are just the failed ones only after `settled`;
 * before that, messages under way are included.
 */
const failed = () => pendingIn(ROOM).map(({ contents }) => readableCaption(contents[0]));

/**
 * The token comes first, because signing in resumes the unsent messages and their requests need
 * it.
 */
async function signIn(id: number) {
  setApiRequestToken((await levers.get(`token/${id}`)).data.token);
  store.dispatch(isAuthed({ data: { id } as OwnUser }));
}

beforeAll(() => signIn(1));

test('messages arrive in the order in which they were written', async () => {
  await fault({ delay: 300 });
  say('One', 'Two');
  // The room is still being sent at this point, so no second run starts: the running one finds
  // Three when it looks for its next message.
  say('Three');
  expect(failed()).toEqual(['Three', 'Two', 'One']);
  await settled();
  expect(await heard(3)).toEqual(['Three', 'Two', 'One']);
});

test('a refused message doesn’t stop the others, and can be retried or deleted', async () => {
  // Two refusals are used up by No and Never, the oldest messages, and Yes gets through.
  await fault({ status: 403, times: 2 });
  say('No', 'Never', 'Yes');
  await settled();
  expect(await heard(1)).toEqual(['Yes']);
  expect(failed()).toEqual(['Never', 'No']);
  expect(pendingIn(ROOM).every(({ isFailed }) => isFailed)).toBe(true);

  const [never, no] = pendingIn(ROOM);
  dropMessage(never?.tempId ?? '');
  retryMessage(no?.tempId ?? '');
  // No is already marked as sending, so this finds nothing to retry and must not send it a second
  // time.
  retryRoom(ROOM); // the room is opened meanwhile
  await settled();
  expect(failed()).toEqual([]);
  expect(await heard(2)).toEqual(['No', 'Yes']);
});

// With `after`, the message reaches the room although its reply is useless. Without it, the post
// fails before anything is stored.
test.each([
  { what: 'whose reply is lost is there once', lost: { drop: true, after: true }, there: 1 },
  { what: 'whose reply is empty is there once', lost: { empty: true, after: true }, there: 1 },
  { what: 'whose reply says nothing is there once', lost: { body: {}, after: true }, there: 1 },
  { what: 'that never arrived is not taken for an equal one', lost: { status: 500 }, there: 0 },
])('a message $what', async ({ lost, there }) => {
  // The room keeps the messages of earlier cases, so each case needs words of its own to count.
  const words = `Hm ${JSON.stringify(lost)}`;
  // The first message arrives normally. It is the equal one that the second could be mistaken for.
  say(words);
  await settled();
  await fault(lost);
  say(words);
  await settled();
  // A lost reply gives two in the room and none pending; a status of 500 gives one in the room and
  // one pending. The retry must end at two either way.
  expect((await heard(3)).filter((caption: string) => caption === words)).toHaveLength(1 + there);
  expect(pendingIn(ROOM)).toHaveLength(1 - there);
  retryRoom(ROOM);
  await settled();
  expect((await heard(3)).filter((caption: string) => caption === words)).toHaveLength(2);
});

test('a lost message isn’t taken for an equal one that is older than the loaded messages', async () => {
  say('Ok', 'Fine');
  await settled();
  const { data } = await (await as(1)).get(`v1/gc/rooms/${ROOM}/messages?page=1&perPage=1`);
  // Only Fine is loaded, so the Ok before it is in the room but not in the cache.
  queryClient.setQueryData([gcQueryKeys.roomChats, ROOM], {
    pages: [{ data: data.messages }],
    pageParams: [1],
  });
  const connection = jest.replaceProperty(chatSocket, 'connected', true);
  await fault({ status: 500 });
  say('Ok');
  await settled();
  expect(failed()).toEqual(['Ok']);
  connection.restore();
  // The next test signs in, which would retry this message.
  dropMessage(pendingIn(ROOM)[0]?.tempId ?? '');
});

test('a message that is being sent at a sign-out isn’t sent twice after the next sign-in', async () => {
  const reply = await holdReply({ path: posts.path });
  say('Wait');
  await reply.isHeld();
  await endSession();
  store.dispatch(loggingOut());
  // The sign-out has cleared what was in flight, so this sign-in takes up Wait again while its
  // first request is still open.
  await signIn(1);
  await reply.letGo();
  say('Back');
  await settled();
  expect(await heard(2)).toEqual(['Back', 'Wait']);
});

test('a message without a reply doesn’t hold up the next ones', async () => {
  const { fault: late } = (await fault({ hold: true })).data;
  say('Anybody?');
  await until(async () => (await levers.get(`faults/${late}`)).data.held > 0);
  await endSession();
  store.dispatch(loggingOut());
  await signIn(1);
  say('Hello');
  await waitFor(async () => expect(await heard(1)).toEqual(['Hello']));
  expect(failed()).toEqual(['Anybody?']);
  await levers.post(`faults/${late}/release`);
  await settled(); // otherwise the next test would get its requests
  // Anybody? is the newer one, because it reached the room only when its request was released.
  expect(await heard(2)).toEqual(['Anybody?', 'Hello']);
});

test('a sign-out stops unsent messages until the same user is back', async () => {
  const signOutBeforePosting = async (words: string) => {
    // Holds the reading of the room that precedes the post, so that the sign-out falls between the
    // two.
    const reading = await holdReply({ path: `v1/gc/rooms/${ROOM}/messages` });
    say(words);
    await reading.isHeld();
    await endSession();
    store.dispatch(loggingOut());
    return reading;
  };
  const first = await signOutBeforePosting('Later');
  await first.letGo();
  expect((await heard(1))[0]).not.toBe('Later');
  await signIn(1);
  await settled();
  expect(await heard(1)).toEqual(['Later']);

  const second = await signOutBeforePosting('Never');
  // Changes the owner, which empties the list in memory. Never must not go out as a message of
  // user 2.
  await signIn(2);
  await second.letGo();
  expect(await heard(1)).toEqual(['Later']);
  expect(failed()).toEqual([]);
});

test('a photo’s address is stored before the message is sent: the next start would send it as a new one', async () => {
  const { setItem } = asynchronousStore;
  // Slows down each write, so that a post which didn't wait for the address would be held before
  // the address is stored.
  jest.spyOn(asynchronousStore, 'setItem').mockImplementation(async (...entry) => {
    await new Promise((done) => setTimeout(done, 100));
    await setItem(...entry);
  });
  const { fault: post } = (await fault({ hold: true, after: true })).data;
  const meta = { caption: 'Look', url: 'blob:laksa' };
  sendMessages(ROOM, [{ type: 'image', meta, tags: [] }]);
  await until(async () => (await levers.get(`faults/${post}`)).data.held > 0);
  expect(await getAsyncStorage(pendingMessagesKey(ROOM))).toContain(STORED);
  jest.restoreAllMocks();
  await levers.post(`faults/${post}/release`);
  await settled();
  expect(failed()).toEqual([]);
});

test('a recipe that the next start shares again is in the room once', async () => {
  const recipe: SentContent = { type: 'recipe', meta: { id: '5', caption: 'Soto' }, tags: [] };
  // Each call makes a message with a new `tempId`, so only `isOnce` can tell that they are the
  // same recipe.
  const share = () => sendMessages(ROOM, [recipe], true);
  void share();
  void share();
  await settled();
  void share();
  await settled();
  expect(await heard(2)).not.toEqual(['Soto', 'Soto']);
  expect(await heard(1)).toEqual(['Soto']);
  expect(failed()).toEqual([]);
});

test('a sent message is deleted from the device before its retry record: the next start would send it again', async () => {
  const { removeItem } = asynchronousStore;
  let attempts: string | undefined;
  // Copies the retry record at the moment of the deletion, when it must still name the message.
  jest.spyOn(asynchronousStore, 'removeItem').mockImplementation(async (key) => {
    attempts = getLocalStorage(localStorageKeys.unansweredAttempts);
    await removeItem(key);
  });
  say('Once');
  // Taken now, because a sent message leaves the list.
  const [message] = pendingIn(ROOM);
  await settled();
  await until(() => attempts !== undefined);
  expect(attempts).toContain(message?.tempId);
  jest.restoreAllMocks();
});

test('stored messages without an owner are sent for nobody', async () => {
  await endSession();
  store.dispatch(loggingOut());
  const left = { tempId: 'left', roomId: ROOM, contents: [text('Whose?')] };
  await setAsyncStorage(pendingMessagesKey(ROOM), JSON.stringify([left]));
  await removeAsyncStorage(PENDING_MESSAGES_OWNER);
  // User 2 was the last to sign in, so the owner changes and the stored lists are read. For the
  // same owner, the messages in memory would be kept instead.
  await signIn(1);
  await until(async () => (await getAsyncStorage(pendingMessagesKey(ROOM))) === null);
  expect(await heard(1)).not.toEqual(['Whose?']);
});

test('messages that another browser window couldn’t send stay on the device', async () => {
  // This window never had the id `elsewhere`, so it must write the message back along with its
  // own.
  const left = { tempId: 'elsewhere', roomId: ROOM, contents: [text('Elsewhere')] };
  await setAsyncStorage(pendingMessagesKey(ROOM), JSON.stringify([left]));
  say('Here');
  await settled();
  // User 1 is already the owner, so nothing is restored: the call only queues behind the earlier
  // writes.
  await claimPendingMessages(1); // waits until everything is stored
  expect(await getAsyncStorage(pendingMessagesKey(ROOM))).toBe(JSON.stringify([left]));
  await removeAsyncStorage(pendingMessagesKey(ROOM));
});

test('pending messages are deleted when the user is removed from the room', async () => {
  await signIn(1);
  await fault({ status: 403 });
  say('Unsaid');
  await settled();
  // Setting the data counts as a successful update of the query, which is what triggers the
  // deletion. The list in memory is empty at once.
  queryClient.setQueryData([gcQueryKeys.userRooms], [{ id: ROOM, member: { status: 'removed' } }]);
  expect(failed()).toEqual([]);
});
