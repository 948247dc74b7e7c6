/*
 * Checks the order of steps in a sign-out with a mounted page, the real store and the local back
 * end. Ana's sign-out is slowed down; meanwhile her page must vanish without new requests, and
 * Budi signs in before the old session has ended.
 */
import { act, render, renderHook, waitFor } from '@testing-library/react';
import { useEffect, useReducer } from 'react';

import { useRoomsFetch } from '@/hooks/api/chat/rooms';
import { queryClient } from '@/hooks/api/cache/queryClient';
import { restoreSignIn, useLoginPassword } from '@/hooks/api/signIn';
import { credentialStore } from '@/platform/credentialStore';
import { getLoginToken, saveLoginToken } from '@/services/loginToken';
import { levers, tokenByCode } from '@/testing/backEnd';
import { wrapper } from '@/testing/wrapper';

import { store, useAppSelector } from '.';
import { handleLogout, waitUntilSignedOut } from './signOut';

/** Renders again for each entry that is removed from the cache. */
function Page() {
  const [, renderAgain] = useReducer((count: number) => count + 1, 0);
  // Rendering again after a removal gives the page the chance to refetch what the cache has lost,
  // which is what the test must rule out. The effect returns the unsubscribe function.
  useEffect(
    () => queryClient.getQueryCache().subscribe(({ type }) => type === 'removed' && renderAgain()),
    []
  );
  return useRoomsFetch().data.length;
}

const Pages = () =>
  useAppSelector(({ authentication }) => authentication.isAuthed) ? <Page /> : 'Nobody';

test('during a slow sign-out no page sends requests, and the next user can sign in', async () => {
  await saveLoginToken(await tokenByCode('ana@example.com'));
  await restoreSignIn();
  const { container } = render(<Pages />, { wrapper });
  // Waits until rooms have loaded; the text "Nobody" would become NaN and fail, too.
  await waitFor(() => expect(Number(container.textContent)).toBeGreaterThan(0));

  // Taken before the spy replaces it, so that the delayed version can still remove the key.
  const { remove } = credentialStore;
  jest.spyOn(credentialStore, 'remove').mockImplementationOnce(async (key) => {
    await new Promise((done) => setTimeout(done, 500));
    await remove(key);
  });
  await levers.delete('requests');
  // Not awaited, because the checks below look at the time before it has ended.
  void store.dispatch(handleLogout());
  await waitFor(() => expect(container.textContent).toBe('Nobody'));
  await tokenByCode('budi@example.com'); // earlier requests have arrived by then
  expect((await levers.get('requests?path=v1/**')).data).toEqual([]);

  const { result } = renderHook(useLoginPassword, { wrapper });
  const form = { email: 'budi@example.com', password: 'secret123' };
  await act(() => result.current.onLogin({ form }));
  await waitUntilSignedOut();
  expect(store.getState().authentication.profileData.name).toBe('Budi');
  // A late removal by Ana's sign-out would have deleted Budi's token.
  expect(await getLoginToken()).toBeTruthy();
});
