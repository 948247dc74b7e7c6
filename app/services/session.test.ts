/** The user's data from sign-in to sign-out: what is stored, kept and deleted. */
import { renderHook } from '@testing-library/react';

import { login } from '@/api/auth';
import { getOneRecipe } from '@/api/recipes';
import { getAuthedUserProfile } from '@/api/users';
import { localStorageKeys, pendingMessagesKey } from '@/config/storageKeys';
import { changePending, claimPendingMessages, pendingIn } from '@/hooks/api/chat/pendingMessages';
import { queryClient } from '@/hooks/api/cache/queryClient';
import { gcQueryKeys, queryKeys } from '@/hooks/api/cache/queryKeys';
import { createPusherClient, useRealtimeEvents } from '@/hooks/api/realtime';
import { restoreSignIn } from '@/hooks/api/signIn';
import { rememberPictureSize } from '@/hooks/usePictureSize';
import { Eloquent } from '@/models/eloquent';
import { ApiError, failureOf, http } from '@/models/http';
import type { Comment, OwnUser } from '@/models/records';
import { getPushToken } from '@/platform/pushMessages';
import { store } from '@/store';
import { handleLogout } from '@/store/signOut';
import { queueQuestionSubmission } from '@/store/submissions';
import { as, levers, tokenByCode, until } from '@/testing/backEnd';
import { getAsyncStorage, getLocalStorage } from '@/utils/storage';

import { chatSocket, connectSocket } from './chatSocket';
import { getLoginToken, saveLoginToken } from './loginToken';
import { registerDevice } from './pushDevice';

/** The key of the stored profile. */
const kept = `cache:${JSON.stringify([queryKeys.profileData])}`;

/** As a start with a stored token does it. */
async function signIn(email: string) {
  const token = await tokenByCode(email);
  // restoreSignIn gets no token passed in, so it has to be in the store before that call.
  await saveLoginToken(token);
  await restoreSignIn();
  return token;
}

/**
 * One feed page with one post, in the nested shape of a paged query. The recipe starts with an
 * empty comment list and no comments_length.
 */
const feedWith = (recipeId: number) => ({
  pages: [
    { data: [{ id: 1, recipe_id: recipeId, recipe: { id: recipeId, recipe_comments: [] } }] },
  ],
});

test('a signed-in user is known after a restart, before the server replies', async () => {
  await signIn('ana@example.com');
  expect((await getAuthedUserProfile()).data).toBeInstanceOf(Eloquent.User);
  const { profileData } = store.getState().authentication;
  // The API call returns a model instance, but the store must hold a plain object, without the
  // model's own fields such as _exists.
  expect(Object.getPrototypeOf(profileData)).toBe(Object.prototype);
  expect(profileData).toMatchObject({ id: 1, name: 'Ana' });
  expect(profileData).not.toHaveProperty('_exists');

  // The cache reaches storage some time after the sign-in. Without this wait the restarted client
  // could find nothing to restore.
  await until(() => Boolean(getLocalStorage(kept)?.includes('ana@example.com')));
  // A separate module registry loads the query client afresh, as a new start of the app would. It
  // shares no memory with the first one, so the profile can only come from storage.
  await jest.isolateModulesAsync(async () => {
    const restarted: typeof import('@/hooks/api/cache/queryClient') = jest.requireActual(
      '@/hooks/api/cache/queryClient'
    );
    // Read synchronously and without a request, so no reply of the server can have supplied it.
    const cached = restarted.queryClient.getQueryData<OwnUser>([queryKeys.profileData]);
    expect(cached).toMatchObject({ id: 1, email: 'ana@example.com' });
  });
});

test('failed calls tell refusals from lost replies', async () => {
  jest.spyOn(console, 'error').mockImplementation(); // browsers log lost connections
  const failure = async (call: Promise<unknown>) =>
    failureOf(await call.catch((error: unknown) => error));

  const refused = await getOneRecipe(99999).catch((error: unknown) => error);
  expect(refused).toBeInstanceOf(ApiError);
  expect(refused).toMatchObject({ response: { status: 404, isOk: false } });
  expect(failureOf(refused)).toBe('missing');
  expect(await failure(login('hadi@example.com', 'secret123'))).toBe('invalid');

  // A status of 500 counts as unanswered, like a dropped connection, and unlike the 404 above,
  // which is a definite reply.
  await levers.post('faults', { path: 'recipe/5', status: 500 });
  expect(await failure(getOneRecipe(5))).toBe('unanswered');
  await levers.post('faults', { path: 'recipe/5', drop: true });
  expect(await failure(getOneRecipe(5))).toBe('unanswered');
  // Each fault is used up by one request, so the same call now succeeds.
  expect((await getOneRecipe(5)).isOk).toBe(true);
});

test("another user's comment joins every cached list once", async () => {
  const list = [queryKeys.recipeComments, 5];
  queryClient.setQueryData(list, { pages: [{ data: [] }] });
  queryClient.setQueryData([queryKeys.feedPosts, 'en'], feedWith(5));
  const comments = () =>
    queryClient.getQueryData<{ pages: { data: Comment[] }[] }>(list)?.pages[0]?.data ?? [];

  renderHook(() => useRealtimeEvents());
  // The comment may be posted only once the channel is subscribed, or its event would be missed.
  await until(() => createPusherClient().channel('App.User.All').subscribed);

  await (await as(2)).post('recipe-comment/create', { recipe_id: 5, comment: 'Love it' });
  await until(() => comments().length > 0);

  const event = 'App\\Events\\RecipeCommentCreated';
  const again = JSON.stringify(comments());
  // The first entry repeats a comment that is already listed. The others are broken JSON, an empty
  // list, empty text and null. None may add a comment or stop later events from being handled.
  for (const data of [again, '{broken', '[]', '', 'null']) {
    await levers.post('emit', { event, data });
  }
  // A copy with a new id, sent last. When it shows up, the events before it have had their turn,
  // so a wrongly added duplicate would be visible in the checks below.
  const last = JSON.stringify([{ ...comments()[0], id: 5000 }]);
  await levers.post('emit', { event, data: last });
  await until(() => comments().some(({ id }) => id === 5000));

  expect(comments().map(({ comment }) => comment)).toEqual(['Love it', 'Love it']);
  const feed = queryClient.getQueryData<ReturnType<typeof feedWith>>([queryKeys.feedPosts, 'en']);
  // The feed counts the same way as the list: the posted comment and id 5000 make 2, and the five
  // events between them add nothing.
  expect(feed?.pages[0]?.data[0]?.recipe).toMatchObject({
    comments_length: 2,
    recipe_comments: [{ comment: 'Love it' }, { id: 5000 }],
  });
});

test('signing out leaves nothing for the next user', async () => {
  // Asks the test back end which users hold an open chat socket, so that the closing is seen from
  // the server's side.
  const socketUsers = async () =>
    (await levers.get('sockets')).data
      .filter(({ channel }: { channel: string }) => channel === 'chat')
      .map(({ user_id }: { user_id: number }) => user_id);
  const token = await signIn('ana@example.com');
  connectSocket(1, token);
  chatSocket.on('room:12', () => {});
  await until(async () => (await socketUsers()).includes(1));
  queryClient.setQueryData([gcQueryKeys.userRooms], [{ id: '12' }]);
  const question = {
    title: 'Salt?',
    comment: '',
    photos: [],
    video: null,
    video_thumbnail: null,
  };
  store.dispatch(queueQuestionSubmission(question));
  // An unsent message is the exception in this test: signing out must hide it from the next user
  // but not lose it for its writer.
  await changePending('40', () => [
    {
      tempId: 'a',
      tempDate: '',
      roomId: '40',
      contents: [{ type: 'text', meta: { caption: 'Unsent' }, tags: [] }],
    },
  ]);

  rememberPictureSize({ address: 'https://a.example/from-a-room.jpg', width: 4, height: 3 });
  const pictures = () => getLocalStorage(localStorageKeys.pictureSizes);
  // Picture sizes are stored with a delay. Without waiting, the later check for undefined would
  // pass even if nothing had been written yet.
  await until(() => Boolean(pictures()?.includes('from-a-room')));

  await store.dispatch(handleLogout());
  expect(pictures()).toBeUndefined();
  expect(store.getState().authentication).toMatchObject({ isAuthed: false, profileData: {} });
  expect(store.getState().questionSubmission.job).toBeNull();
  expect(await getLoginToken()).toBeNull();
  expect(getLocalStorage(kept)).toBeUndefined();
  expect(queryClient.getQueryData([gcQueryKeys.userRooms])).toBeUndefined();
  expect(chatSocket.hasListeners('room:12')).toBe(false);
  // No token is sent any more, so the server refuses the request.
  await expect(http.get('user/me')).rejects.toMatchObject({ response: { status: 401 } });
  // The server may notice the closed socket a little later, hence the polling.
  await until(async () => !(await socketUsers()).includes(1));

  await claimPendingMessages(1);
  expect(await getAsyncStorage(pendingMessagesKey('40'))).toContain('Unsent');
  connectSocket(2, await signIn('budi@example.com'));
  await until(async () => (await socketUsers()).includes(2));
  // Claiming for user 2 moves Ana's message out of room 40's key, so Budi finds the room empty.
  // When user 1 claims again after his sign-out, it comes back.
  await claimPendingMessages(2);
  expect(await getAsyncStorage(pendingMessagesKey('40'))).toBeNull();
  await store.dispatch(handleLogout());
  await claimPendingMessages(1);
  expect(await getAsyncStorage(pendingMessagesKey('40'))).toContain('Unsent');
});

test('messages written just before a sign-out are kept for the same user', async () => {
  const write = (roomId: string, caption: string) =>
    changePending(roomId, (all) => [
      {
        tempId: caption,
        tempDate: '',
        roomId,
        contents: [{ type: 'text', meta: { caption }, tags: [] }],
      },
      ...all,
    ]);
  await claimPendingMessages(1);
  // Deliberately not awaited: the claim for user 2 starts while this write is still under way. The
  // message must still be filed under user 1 and be out of sight at once.
  void write('41', 'Ana’s last words');
  void claimPendingMessages(2);
  expect(pendingIn('41')).toEqual([]);
  await write('41', 'Budi’s');
  await claimPendingMessages(1);
  expect(pendingIn('41').map(({ tempId }) => tempId)).toEqual(['Ana’s last words']);
  await claimPendingMessages(2);
  // Two claims overlap here. The later one, for user 2, must win, whatever the first one still has
  // to read or write.
  void claimPendingMessages(1);
  await claimPendingMessages(2);
  expect(pendingIn('41').map(({ tempId }) => tempId)).toEqual(['Budi’s']);
});

// In the first case the server answers 500 and the user stays signed in. In the second it carries
// out the sign-out and only the reply is lost, so the app must treat the user as signed out.
test.each([
  { what: 'that is refused keeps the user, and the pushes', fault: { status: 500 }, isOut: false },
  {
    what: 'whose reply is lost is one all the same',
    fault: { drop: true, after: true },
    isOut: true,
  },
])('a sign-out $what', async ({ fault, isOut }) => {
  jest.spyOn(console, 'error').mockImplementation(); // browsers log lost connections
  await signIn('ana@example.com');
  await registerDevice(1);
  const pushedTo = async () => (await levers.get('data/user/1')).data.device_id;
  const device = await pushedTo();
  // Without a registered address, the comparison after the sign-out would prove nothing.
  expect(device).toBeTruthy();

  await levers.post('faults', { path: 'auth/logout', ...fault });
  expect(await store.dispatch(handleLogout())).toBe(isOut);
  expect(store.getState().authentication.isAuthed).toBe(!isOut);
  expect(await pushedTo()).toBe(isOut ? '' : device);
  // The fault is used up, so after a refused sign-out this second try frees the device. After a
  // successful one it must change nothing.
  await store.dispatch(handleLogout());
  expect(await pushedTo()).toBe('');
});

test('the device gets no pushes for a user whom the server has signed out', async () => {
  await signIn('ana@example.com');
  const address = await getPushToken();
  await levers.post('faults', { path: 'auth/logout', status: 401 });
  expect(await store.dispatch(handleLogout())).toBe(true);
  // With a 401 the server no longer accepts the user's token, so the device can't count on
  // clearing its address there. It has to get a new address itself.
  expect(await getPushToken()).not.toBe(address);
});
