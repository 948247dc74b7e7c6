/*
 * Runs `ListEnd` on the real `usePagedList` with invented pages, once for a failed refetch and
 * once for a lost connection. The button with the row count triggers the fetch and shows what has
 * arrived.
 */
import { onlineManager } from '@tanstack/react-query';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';

import { usePagedList } from '@/hooks/api/cache/pagedList';
import { ApiError, type Reply } from '@/models/http';
import { wrapper } from '@/testing/wrapper';

import { ListEnd } from './ListEnd';

test('a completely loaded list can be refetched after a failure', async () => {
  // One reply for each fetch, where undefined becomes an error. None has a `nextPage`, so a retry
  // has to call `refetch`: there is no further page for `onEndReached` to load.
  const replies = [[{ id: 1 }], undefined, [{ id: 1 }, { id: 2 }]];
  const fetchPage = async () => {
    const data = replies.shift();
    if (!data) throw new ApiError({ status: 403 } as Reply);
    return { data };
  };
  function Page() {
    const list = usePagedList({ queryKey: ['all loaded'], fetchPage });
    return (
      <>
        <button onClick={list.refetch}>{`${list.data.length} rows`}</button>
        <ListEnd list={list} />
      </>
    );
  }
  render(<Page />, { wrapper });
  fireEvent.click(await screen.findByText('1 rows'));
  fireEvent.click(await screen.findByText('Tap to Retry'));
  await screen.findByText('2 rows');
  await waitFor(() => expect(screen.queryByText('Tap to Retry')).toBeNull());
});

test('without a connection the last loaded row doesn’t look like the end of the list', async () => {
  const fetchPage = async (page: number) =>
    page === 1 ? { data: [{ id: 1 }], nextPage: 2 } : { data: [{ id: 2 }] };
  function Page() {
    const list = usePagedList({ queryKey: ['more to come'], fetchPage });
    return (
      <>
        <button onClick={list.onEndReached}>{`${list.data.length} rows`}</button>
        <ListEnd list={list} />
      </>
    );
  }
  render(<Page />, { wrapper });
  const end = await screen.findByText('1 rows');
  // Only after the first page is there, so that it is the fetch of the second one that pauses.
  act(() => onlineManager.setOnline(false));
  fireEvent.click(end);
  await screen.findByText('You’re offline');
  // Nothing is tapped from here on: the paused fetch has to continue by itself.
  act(() => onlineManager.setOnline(true));
  await screen.findByText('2 rows');
  expect(screen.queryByText('You’re offline')).toBeNull();
});
