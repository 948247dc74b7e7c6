/*
 * Runs the feed's hooks against automocked API modules, so each test sets the replies itself and
 * reads the requests back from the mocks. The timed check runs on fake timers, while the filter
 * tests fetch through the query cache. The last test turns the shared onlineManager off and leaves
 * it off, so tests that fetch belong above it.
 */
import { onlineManager } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react';

import * as api from '@/api/feed';
import * as recipesApi from '@/api/recipes';
import type { Reply } from '@/models/http';
import { wrapper } from '@/testing/wrapper';

import { queryClient } from './cache/queryClient';
import { queryKeys } from './cache/queryKeys';
import { restartFeed, useFeedNewCreation, useFeedRecipes, useFeedRecipesFilters } from './feed';

jest.mock('@/api/feed');
jest.mock('@/api/recipes');

const reply = <T,>(data: T) => ({ data }) as Reply<T>;

test('every five minutes the feed checks for rows that are newer than its first one', async () => {
  // Has to come before the render: the hook's effect starts its interval at once, and a real timer
  // wouldn't move with the clock below.
  jest.useFakeTimers();
  const check = jest.mocked(api.checkNewFeed);
  const { result, rerender } = renderHook(({ id }) => useFeedNewCreation(id), {
    initialProps: { id: 90 as number | undefined },
  });
  const hasNewAfter = async (minutes: number) => {
    await act(() => jest.advanceTimersByTimeAsync(minutes * 60_000));
    return result.current[0];
  };
  check.mockResolvedValue(reply(1));
  expect(await hasNewAfter(4)).toBe(false);
  expect(await hasNewAfter(1)).toBe(true);
  // A failed check leaves the last answer standing, so row 90 still counts as outdated.
  check.mockRejectedValueOnce(new Error('offline'));
  expect(await hasNewAfter(5)).toBe(true);
  check.mockResolvedValue(reply(true as unknown as number)); // only the bare number counts
  expect(await hasNewAfter(5)).toBe(false);

  rerender({ id: 91 });
  expect(await hasNewAfter(5)).toBe(false);
  // Row 90 is checked at minutes 5, 10 and 15. The new id restarts the interval, so 91 is checked
  // five minutes later.
  expect(check.mock.calls).toEqual([[90], [90], [90], [91]]);
  rerender({ id: undefined });
  await hasNewAfter(10);
  expect(check).toHaveBeenCalledTimes(4);
  jest.useRealTimers();
});

// The filter's own text is spread last: dietaries [2] replaces the user's [1], while meals [3]
// joins it.
test.each([
  [
    { key: 2, filter: null },
    { dietaries: [1], page: 1 },
  ],
  [
    { key: 7, filter: '{"meals":[3]}' },
    { dietaries: [1], meals: [3], page: 1 },
  ],
  [
    { key: 8, filter: '{"dietaries":[2]}' },
    { dietaries: [2], page: 1 },
  ],
])('filter %j asks for %j', async (filter, query) => {
  const page = reply({ data: [{ id: 5 }], current_page: 1, last_page: 1, total: 1 });
  const ask = filter.key === 2 ? recipesApi.getCuratedRecipes : recipesApi.searchFilteredRecipe;
  jest.mocked(ask as jest.Mock).mockResolvedValue(page);
  const { result } = renderHook(() => useFeedRecipes(filter), { wrapper });
  await waitFor(() => expect(result.current.data).toHaveLength(1));
  expect(ask).toHaveBeenLastCalledWith(query);
});

test('the server’s filters follow our own two, and one without a name is left out', async () => {
  const filters = [
    { id: 4, name: null as unknown as string, filter: null },
    { id: 5, name: 'Spicy', filter: '{"tags":[1]}' },
  ];
  jest.mocked(api.getFeedFilters).mockResolvedValue(reply(filters));
  const { result } = renderHook(() => useFeedRecipesFilters(), { wrapper });
  // The server's ids are shifted past our own two filters, so id 5 becomes key 7.
  await waitFor(() => expect(result.current.data.map(({ key }) => key)).toEqual([1, 2, 7]));
});

test('without a connection the feed keeps its loaded pages', () => {
  const key = [queryKeys.feedPosts, 'en'];
  queryClient.setQueryData(key, { pages: [{ data: [] }, { data: [] }], pageParams: [1, 2] });
  onlineManager.setOnline(false);
  // Not awaited, because pages would be dropped synchronously, before the refetch.
  void restartFeed();
  expect(queryClient.getQueryData(key)).toMatchObject({ pages: { length: 2 } });
});
