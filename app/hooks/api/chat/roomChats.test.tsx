/*
 * Mounts and unmounts the hooks for a room's messages and counts the requests that reach the test
 * back end. The steps share one query cache and the count is a running total, so their order
 * matters.
 */
import { renderHook, waitFor } from '@testing-library/react';

import { setApiRequestToken } from '@/models/http';
import { levers } from '@/testing/backEnd';
import { wrapper } from '@/testing/wrapper';

import { queryClient } from '../cache/queryClient';
import { gcQueryKeys } from '../cache/queryKeys';
import { useFetchRoomChats, useRowChats } from './roomChats';

const queryKey = [gcQueryKeys.roomChats, '12'];

test('a row fetches its messages once, not each time it is scrolled into view', async () => {
  setApiRequestToken((await levers.get('token/1')).data.token);
  const requests = async () =>
    (await levers.get('requests?path=v1/gc/rooms/12/messages')).data.length;
  const renderWith = async (useChats: typeof useRowChats) => {
    const { result, unmount } = renderHook(() => useChats('12'), { wrapper });
    await waitFor(() => expect(result.current.chats).not.toHaveLength(0));
    // Cached messages show before the fetch has ended, and unmounting too early would blur the
    // count.
    await waitFor(() => expect(queryClient.isFetching({ queryKey })).toBe(0));
    unmount();
    return requests();
  };
  // Messages that were stored by the last start are fetched again.
  const updatedAt = Date.now() - 60_000;
  const old = { pages: [{ data: [{ _id: 'old', createdAt: '' }] }], pageParams: [1] };
  // Two seconds after the start, say, messages count as fresh for two seconds. These are a minute
  // old, so the first row fetches.
  queryClient.setQueryData(queryKey, old, { updatedAt });
  expect(await renderWith(useRowChats)).toBe(1);
  expect(await renderWith(useRowChats)).toBe(1);
  await queryClient.invalidateQueries({ queryKey });
  expect(await renderWith(useRowChats)).toBe(2);
  // Opening the room fetches its messages, because there is no event for deleted ones.
  expect(await renderWith(useFetchRoomChats)).toBe(3);
});
