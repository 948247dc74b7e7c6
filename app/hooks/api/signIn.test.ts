/** Signing in while replies are late, odd or lost, and while somebody else does. */
import { act, renderHook } from '@testing-library/react';

import { blockUser } from '@/api/users';
import { pendingMessagesKey } from '@/config/storageKeys';
import { http } from '@/models/http';
import { getLoginToken, saveLoginToken } from '@/services/loginToken';
import { store } from '@/store';
import { updateProfileData } from '@/store/authentication';
import { handleLogout } from '@/store/signOut';
import { holdReply, levers, tokenByCode, until } from '@/testing/backEnd';
import { getAsyncStorage } from '@/utils/storage';

import { sendMessages } from './chat/messageSending';
import { cachedProfile } from './ownProfile';
import { restoreSignIn, useLoginPassword } from './signIn';

/**
 * A function, because each sign-in or update puts another profile into the store.
 */
const profile = () => store.getState().authentication.profileData;
const ana = { email: 'ana@example.com', password: 'secret123' };
const budi = { email: 'budi@example.com', password: 'secret123' };

// Faults go first, so that neither the sign-out nor the next test meets them.
afterEach(async () => {
  await levers.delete('faults');
  await store.dispatch(handleLogout());
});

// Holds back Ana's token in one run and her profile in the other, while Budi signs in from start
// to end. His `beginSignIn` ends her attempt, so her late reply must change nothing.
test.each(['auth/login', 'user/me'])('a late reply to %s doesn’t change the user', async (path) => {
  const first = renderHook(useLoginPassword).result;
  const second = renderHook(useLoginPassword).result;
  const reply = await holdReply({ path });
  await act(async () => {
    const late = first.current.onLogin({ form: ana });
    // Budi may start only when Ana's request is the one being held.
    await reply.isHeld();
    await second.current.onLogin({ form: budi });
    await reply.letGo();
    // Her attempt has to be over before the checks, or a late change could slip in after them.
    await late;
  });
  expect(profile()).toMatchObject({ id: 2 });
  expect(cachedProfile()).toMatchObject({ id: 2 });
  // Store, cached profile, request header and saved token must all belong to Budi, who is user 2.
  expect((await http.get('user/me')).data.id).toBe(2);
  expect(http.defaults.headers.common['Authorization']).toBe(`Bearer ${await getLoginToken()}`);
});

// An object without fields, no body at all, and JSON that breaks off.
test.each([{ body: {} }, { empty: true }, { body: '{"id":1,"na' }])(
  'a user/me that answers %j is nobody',
  async (odd) => {
    jest.spyOn(console, 'error').mockImplementation(); // it is reported
    const { result } = renderHook(useLoginPassword);
    await levers.post('faults', { path: 'user/me', ...odd, times: 0 });
    await act(() => result.current.onLogin({ form: ana }));
    expect(store.getState().authentication.isAuthed).toBe(false);
    await levers.delete('faults');
    // The same form again: the hook still has the token of the first try, so only the profile is
    // fetched.
    await act(() => result.current.onLogin({ form: ana }));
    expect(profile()).toMatchObject({ id: 1, name: 'Ana' });

    // The refused message stays pending, which shows at the end whether the odd reply cost the
    // user anything.
    await levers.post('faults', { path: 'v1/gc/rooms/messages', status: 403, times: 0 });
    sendMessages('40', [{ type: 'text', meta: { caption: 'Unsent' }, tags: [] }]);
    await levers.post('faults', { path: 'user/me', ...odd });
    await restoreSignIn();
    // `restoreSignIn` signs in from the cached profile and doesn't wait for its check, so the odd
    // reply needs time to arrive.
    await new Promise((next) => setTimeout(next, 100));
    expect(profile()).toMatchObject({ id: 1, name: 'Ana' });
    expect(await getAsyncStorage(pendingMessagesKey('40'))).toContain('Unsent');
  }
);

test('a user whose token has become invalid is signed out by the next request', async () => {
  await saveLoginToken(await tokenByCode(ana.email));
  await restoreSignIn();
  await levers.post('reset');
  // The rejected request sets off the check of the token, and the sign-out follows only after
  // that, hence the polling below.
  await expect(http.post('recipe/1/like')).rejects.toThrow();
  await until(async () => !store.getState().authentication.isAuthed);
  expect(await getLoginToken()).toBeFalsy();
});

test('an old profile does not undo what the user has changed since', async () => {
  await saveLoginToken(await tokenByCode(ana.email));
  await restoreSignIn();
  const reply = await holdReply({ path: 'user/me' });
  // The profile is cached by now, so this refetches it in the background, and that reply is held
  // while user 3 gets blocked.
  await restoreSignIn(); // the next start
  await reply.isHeld();
  const { blocked, blocked_by } = (await blockUser(3)).data.blocked_by;
  store.dispatch(updateProfileData({ blocked, blocked_by }));
  await reply.letGo();
  expect(profile().blocked).toContain(3);
  expect(cachedProfile()?.blocked).toContain(3);
});
