/*
 * Mounts useChallenge under different FreshSince moments, with one shared queryClient, and reads
 * from the back end how many views were counted.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { renderHook, waitFor } from '@testing-library/react';
import type { PropsWithChildren } from 'react';

import { setApiRequestToken } from '@/models/http';
import { levers } from '@/testing/backEnd';

import { useChallenge } from '../challenges';
import { queryClient } from './queryClient';
import { FreshSince } from './staleTime';

const views = async () => (await levers.get('data/challenge/1')).data.views;

/** Shows a card, and scrolls it away. */
async function see(since: number) {
  const wrapper = ({ children }: PropsWithChildren) => (
    <QueryClientProvider client={queryClient}>
      <FreshSince value={{ current: since }}>{children}</FreshSince>
    </QueryClientProvider>
  );
  const { result, unmount } = renderHook(() => useChallenge({ id: 1 }), { wrapper });
  await waitFor(() => expect(result.current.data).toBeDefined());
  // Cached data shows at once, so having data doesn't prove that a refetch is over. Unmounting
  // waits for that too.
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  unmount();
}

test('a card that is scrolled away and back is viewed once, and again when the list is opened anew', async () => {
  setApiRequestToken((await levers.get('token/1')).data.token);
  const before = await views();
  // The data's age is compared with the time since this moment. One millisecond earlier keeps data
  // fetched within the same millisecond fresh.
  const openedAt = Date.now() - 1;
  await see(openedAt);
  await see(openedAt);
  await waitFor(async () => expect(await views()).toBe(before + 1));
  // A moment after the last fetch makes the cached challenge stale, so this mount fetches it and
  // counts a view.
  await see(Date.now() + 1);
  await waitFor(async () => expect(await views()).toBe(before + 2));
});
