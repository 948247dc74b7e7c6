/*
 * Checks how the error boundary recovers from a reply that makes a page crash: by fetching again
 * by itself, or by a retry button when the crash persists. Both tests render Rooms, which reads
 * the shared reply at each fetch, so changing that variable changes what the next fetch brings.
 */
import { useQuery } from '@tanstack/react-query';
import { fireEvent, render, screen } from '@testing-library/react';

import { queryClient } from '@/hooks/api/cache/queryClient';
import { wrapper } from '@/testing/wrapper';

import { ScreenErrorBoundary } from './ScreenErrorBoundary';

const key = ['rooms'];
let reply: ({ title: string } | null)[];

/** Crashes if a room is null. */
function Rooms() {
  const { data = [] } = useQuery({ queryKey: key, queryFn: async () => reply });
  return data.map((room) => (room as { title: string }).title);
}

beforeEach(() => {
  jest.spyOn(console, 'error').mockImplementation(); // React logs each crash
  reply = [{ title: 'Baking' }];
});

test('a cached reply that crashes the page is refetched, and others stay', async () => {
  queryClient.setQueryData(['other'], 1);
  queryClient.setQueryData(key, [null]);
  // The null was cached at the real time; moving the clock on by 60,000 ms makes that entry a
  // minute old when the page crashes.
  const readLongAgo = Date.now() + 60_000;
  jest.spyOn(Date, 'now').mockReturnValue(readLongAgo);
  render(
    <ScreenErrorBoundary>
      <Rooms />
    </ScreenErrorBoundary>,
    { wrapper }
  );
  expect(await screen.findByText('Baking')).toBeTruthy();
  // Shows that recovery didn't empty the whole cache.
  expect(queryClient.getQueryData(['other'])).toBe(1);
});

test('a part that keeps crashing leaves the rest in place, with a button to retry', async () => {
  reply = [null];
  render(
    <>
      <ScreenErrorBoundary failed={(retry) => <button onClick={retry}>Retry</button>}>
        <Rooms />
      </ScreenErrorBoundary>
      <p>The rest</p>
    </>,
    { wrapper }
  );
  const retry = await screen.findByText('Retry');
  expect(screen.getByText('The rest')).toBeTruthy();
  // Has to come before the click, or the refetch would bring null again.
  reply = [{ title: 'Baking' }];
  fireEvent.click(retry);
  expect(await screen.findByText('Baking')).toBeTruthy();
});
