/*
 * Runs `usePagedList` against small in-memory servers: `fetchPage` cuts numbered pages, starting
 * at 1, out of rows that most tests change between requests, as a real list moves while somebody
 * reads it. The tests then compare the records shown and, where it matters, the page numbers asked
 * for. Each test has its own query key, so that it doesn't start with pages another one has
 * cached. The tests of the long list share `rows`, `asked` and `isBroken`, which have to be set
 * again before they are relied on.
 */
import { act, renderHook, waitFor } from '@testing-library/react';

import { ApiError, type Reply } from '@/models/http';
import { wrapper } from '@/testing/wrapper';

import type { Page } from './page';
import { usePagedList } from './pagedList';
import { addRecord, patchRecords } from './patchCache';

// Record 2 is on both pages, so the final [1, 2, 3] also shows that a record that comes twice is
// listed once.
test('a failed page keeps the list, and is retried each time its end is reached', async () => {
  const pages: Record<number, Page<{ id: number }>> = {
    1: { data: [{ id: 1 }, { id: 2 }], nextPage: 2 },
    2: { data: [{ id: 2 }, { id: 3 }] }, // the list has moved on the server
  };
  const asked: number[] = [];
  let isBroken = true;
  const fetchPage = async (page: number) => {
    asked.push(page);
    if (page === 2 && isBroken) throw new ApiError({ status: 403 } as Reply);
    return pages[page] ?? { data: [] };
  };
  const { result } = renderHook(() => usePagedList({ queryKey: ['list'], fetchPage }), { wrapper });
  const ids = () => result.current.data.map(({ id }) => id);
  await waitFor(() => expect(ids()).toEqual([1, 2]));

  const reachEnd = () =>
    act(async () => {
      result.current.onEndReached();
      result.current.onEndReached(); // lists may tell it twice
    });
  await reachEnd();
  await waitFor(() => expect(result.current.error).toBeInstanceOf(ApiError));
  expect(ids()).toEqual([1, 2]);
  // Two calls at the end made one request for page 2, and its failure wasn't retried by itself.
  expect(asked).toEqual([1, 2]);

  isBroken = false;
  await reachEnd();
  await waitFor(() => expect(ids()).toEqual([1, 2, 3]));
  // Page 2 has no `nextPage`, so `hasNextPage` is now false and this sends nothing: `asked` stays
  // at [1, 2, 2].
  await reachEnd();
  expect(asked).toEqual([1, 2, 2]);
  expect(result.current.error).toBeNull();
});

test('reaching the end during a refetch still loads the next page', async () => {
  let answer = () => {};
  let times = 0;
  const fetchPage = async (page: number): Promise<Page<{ id: number }>> => {
    times += 1;
    // The second request is the refetch of page 1. It hangs until the test calls `answer`, which
    // does nothing before this line replaces it.
    if (times === 2) await new Promise<void>((done) => (answer = done));
    return page === 1 ? { data: [{ id: 1 }], nextPage: 2 } : { data: [{ id: 2 }] };
  };
  const { result } = renderHook(() => usePagedList({ queryKey: ['again'], fetchPage }), {
    wrapper,
  });
  await waitFor(() => expect(result.current.data).toHaveLength(1));
  // `onEndReached` finds the refetch in flight, and its first `fetchNextPage` merely joins that
  // one. `fetchMore` sees that the request wasn't for a next page and asks again once it has
  // finished.
  await act(async () => {
    void result.current.refetch();
    void result.current.onEndReached();
  });
  await act(async () => answer());
  await waitFor(() => expect(result.current.data).toHaveLength(2));
});

// With two rows a page, the server first has [1, 2], [3, 4], [5] and, without row 1, [2, 3], [4,
// 5]. The cache holds only row 2 by then, so fetching just page 2 would bring 4 and 5 and skip 3.
// Page 1 has to be read again as well.
test('a row that moves to the page before, because another is deleted, is shown', async () => {
  let rows = [1, 2, 3, 4, 5].map((id) => ({ id }));
  const fetchPage = async (page: number): Promise<Page<{ id: number }>> => ({
    data: rows.slice(2 * page - 2, 2 * page),
    total: rows.length,
    ...(2 * page < rows.length && { nextPage: page + 1 }),
  });
  const queryKey = ['shrinking'];
  const { result } = renderHook(() => usePagedList({ queryKey, fetchPage }), { wrapper });
  await waitFor(() => expect(result.current.data).toHaveLength(2));
  rows = rows.filter(({ id }) => id !== 1);
  act(() => patchRecords<{ id: number }>(queryKey, (row) => (row.id === 1 ? null : row)));
  await act(result.current.onEndReached);
  await waitFor(() => expect(result.current.data.map(({ id }) => id)).toEqual([2, 3, 4, 5]));
});

test('a reply without a list is a failure, and an empty entry is none', async () => {
  jest.spyOn(console, 'error').mockImplementation(); // it is reported
  // While this is undefined, filtering the page's `data` throws, and with nothing cached the state
  // becomes `failed`. Later the null is filtered out by `isRecord` and the record beside it stays.
  let data: unknown;
  const fetchPage = async () => ({ data }) as Page<{ id: number }>;
  const { result } = renderHook(() => usePagedList({ queryKey: ['odd'], fetchPage }), { wrapper });
  await waitFor(() => expect(result.current.state).toBe('failed'));
  data = [null, { id: 1 }];
  await act(async () => result.current.refetch());
  await waitFor(() => expect(result.current.data).toEqual([{ id: 1 }]));
});

test.each([
  ['last', (a: { id: number }, b: { id: number }) => a.id - b.id],
  ['first', (a: { id: number }, b: { id: number }) => b.id - a.id],
] as const)(
  'a new record that belongs %s stays while more load, and so do the others',
  async (where, order) => {
    // Ids 0 to 7 on four pages, ascending for `last` and descending for `first`. The new id 8
    // therefore sorts to the end or to the top.
    const rows = Array.from({ length: 8 }, (_, id) => ({ id })).sort(order);
    const fetchPage = async (page: number): Promise<Page<{ id: number }>> => ({
      data: rows.slice(2 * page - 2, 2 * page),
      ...(2 * page < rows.length && { nextPage: page + 1 }),
    });
    const queryKey = ['live', where];
    const { result } = renderHook(() => usePagedList({ queryKey, fetchPage, order }), { wrapper });
    await waitFor(() => expect(result.current.data).toHaveLength(2));
    const added = { id: 8 };
    // The server has the record too. In the `first` case this shifts its pages: page 1 turns from
    // [7, 6] into [8, 7], and page 2 from [5, 4] into [6, 5].
    rows.push(added);
    rows.sort(order);
    act(() => addRecord(queryKey, added, where));
    await waitFor(() => expect(result.current.data).toHaveLength(3));
    // In the `last` case 8 already shows after 0 and 1 while 2 to 7 are missing, so it must
    // neither vanish nor end the loading early.
    while (result.current.hasNextPage) {
      await act(result.current.onEndReached);
      expect(result.current.data).toContainEqual(added);
    }
    expect(result.current.data).toEqual(rows);
  }
);

describe('a long list', () => {
  const asked: number[] = [];
  let rows: { id: number }[] = [];
  let isBroken = false;
  const fetchPage = async (page: number): Promise<Page<{ id: number }>> => {
    // Noted before the failure below, so failed requests count too.
    asked.push(page);
    if (isBroken) throw new ApiError({ status: 403 } as Reply);
    return {
      data: rows.slice(10 * page - 10, 10 * page),
      total: rows.length,
      ...(10 * page < rows.length && { nextPage: page + 1 }),
    };
  };

  // Loads pages of ten until `count` rows are there. The first page is awaited on its own, because
  // `onEndReached` does nothing until a next page is known.
  async function readBack(queryKey: string[], count = 300) {
    rows = Array.from({ length: 300 }, (_, id) => ({ id }));
    const hook = renderHook(() => usePagedList({ queryKey, fetchPage }), { wrapper });
    await waitFor(() => expect(hook.result.current.data).toHaveLength(10));
    while (hook.result.current.data.length < count) await act(hook.result.current.onEndReached);
    return hook;
  }
  // Reports eight rows as visible, by their position in the list. From 251 they are ids 251 to
  // 258, all on page 26.
  const look = ({ current }: { current: ReturnType<typeof usePagedList> }, from: number) =>
    act(async () => current.onVisibleRows(current.data.slice(from, from + 8)));
  beforeEach(() => {
    isBroken = false;
  });

  test('is refetched around the visible rows, elsewhere when they become visible, and reopens with one page', async () => {
    const { result, unmount } = await readBack(['long']);
    await look(result, 251);
    rows = rows.filter(({ id }) => ![100, 255].includes(id)).concat({ id: 300 });
    // Emptied in place, since `fetchPage` keeps pushing to this same array.
    asked.length = 0;
    await act(async () => result.current.refetch());
    const ids = () => result.current.data.map(({ id }) => id);
    await waitFor(() => expect(ids()).not.toContain(255));
    // Page 1 and the page in sight are fetched, not all thirty. Row 100 is on page 11, which is
    // still the old copy, so it shows although the server has deleted it.
    expect(asked).toEqual([1, 26]);
    expect(ids()).toContain(100);
    // Rows 98 to 105 reach from page 10 into page 11. Seeing them gets the old copies refetched,
    // and row 100 goes.
    await look(result, 98);
    await waitFor(() => expect(ids()).not.toContain(100));
    while (result.current.hasNextPage) await act(result.current.onEndReached);
    expect(ids()).toContain(300);

    unmount();
    const again = renderHook(() => usePagedList({ queryKey: ['long'], fetchPage }), { wrapper });
    // No waiting here: the first render already has ten rows from the cache, and not the hundreds
    // loaded before.
    expect(again.result.current.data).toHaveLength(10);
  });

  test('is there at once for users who left before it had loaded', async () => {
    rows = Array.from({ length: 30 }, (_, id) => ({ id }));
    const open = () =>
      renderHook(() => usePagedList({ queryKey: ['left'], fetchPage }), { wrapper });
    // Unmounts while the first request is still running. Its reply has to reach the cache all the
    // same, for the next opening to show it in its first render.
    open().unmount();
    await act(async () => {});
    expect(open().result.current.data).toHaveLength(10);
  });

  test('refetches failed pages together with the next one', async () => {
    const { result } = await readBack(['long and broken'], 50);
    const { length } = result.current.data;
    isBroken = true;
    // A mark for a fresh page 1: -1 can only appear at the top once that page has been fetched
    // again.
    rows.unshift({ id: -1 });
    await act(async () => result.current.refetch());
    await waitFor(() => expect(result.current.error).toBeInstanceOf(ApiError));
    expect(result.current.data).toHaveLength(length);
    isBroken = false;
    // The end is reached at page 5, yet this call also has to repair page 1, whose refetch failed.
    await act(result.current.onEndReached);
    await waitFor(() => expect(result.current.data[0]).toEqual({ id: -1 }));
  });
});
