/*
 * Runs the profile hooks against the test back end, signed in through the app's own login hook.
 * One test feeds the list a page without anything to show, the other changes the user in the
 * middle of an upload.
 */
import { act, renderHook, waitFor } from '@testing-library/react';

import { s3Upload } from '@/platform/files';
import { store } from '@/store';
import { handleLogout } from '@/store/signOut';
import { as, levers, until } from '@/testing/backEnd';
import { wrapper } from '@/testing/wrapper';

import { useProfileAvatar, useProfileReviews } from './profiles';
import { useLoginPassword } from './signIn';

jest.mock('@/platform/files', () => ({ s3Upload: jest.fn() }));

async function signIn(name: string) {
  const { result } = renderHook(useLoginPassword);
  const form = { email: `${name}@example.com`, password: 'secret123' };
  await act(() => result.current.onLogin({ form }));
}

test('a page of posts without a text doesn’t end the list', async () => {
  await signIn('ana');
  // Neither row has a text to show, so this page comes out empty, while `last_page` says that
  // another one follows.
  const body = { data: [{ id: 900, comment: null }, null], current_page: 0, last_page: 1 };
  await levers.post('faults', { path: 'user/reviews-paginated/2', body });
  const { result } = renderHook(() => useProfileReviews(2), { wrapper });
  await waitFor(() => expect(result.current.state).toBe('filled'));
  expect(result.current.data.every(({ comment }) => comment)).toBe(true);
});

test('a profile picture that is uploaded late isn’t given to the next user', async () => {
  // Does nothing until `s3Upload` is called, which puts the function here that ends the upload.
  let finish = () => {};
  jest
    .mocked(s3Upload)
    .mockImplementation(() => new Promise((done) => (finish = () => done({ status: 200 }))));
  const avatarOf = async (id: number) => (await (await as(id)).get('user/me')).data.avatar;
  const before = await avatarOf(2);

  const { result } = renderHook(useProfileAvatar);
  let saved: unknown;
  await act(async () => {
    // Not awaited here: it can't settle before `finish` is called further down.
    saved = result.current.onAvatarChange('photo.jpg');
    // Signing out earlier would miss the case: the hook must have noted the first user's id and
    // started the upload.
    await until(() => jest.mocked(s3Upload).mock.calls.length > 0);
    await store.dispatch(handleLogout());
  });
  await signIn('budi');
  await act(async () => {
    finish();
    await saved;
  });
  // Asked from the server, since the picture would have been saved there under the new user's
  // session.
  expect(await avatarOf(2)).toBe(before);
});
