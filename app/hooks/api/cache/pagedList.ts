import {
  hashKey,
  type FetchStatus,
  type QueryKey,
  useInfiniteQuery,
  type UseQueryResult,
} from '@tanstack/react-query';
import { useRef, useState } from 'react';

import type { Reply } from '@/models/http';
import { isRecord } from '@/models/normalize';
import type { Paged } from '@/models/records';

import { findOutdated, type PageSource } from './listPages';
import { fetchList, nothingInSight, type Pages } from './listReading';
import type { Page } from './page';
import { queryClient } from './queryClient';

/** One page of the server's reply, as the cache holds it. */
export function pageOf<T>({ data: envelope }: Reply<Paged<T>>): Page<T> {
  const { data, current_page, last_page, total } = envelope;
  return { data, total, ...(current_page < last_page && { nextPage: current_page + 1 }) };
}

/**
 * What a list shows: its records, or why there are none. Only `empty` means that there are none at
 * all.
 */
export type ListState = 'loading' | 'offline' | 'failed' | 'empty' | 'filled';

interface Fetched {
  data: unknown;
  error: Error | null;
  fetchStatus: FetchStatus;
}

/** The state of a list, from its query and its number of records. */
export function listState({ data, error, fetchStatus }: Fetched, count: number): ListState {
  if (count > 0) return 'filled';
  if (data !== undefined) return 'empty';
  if (fetchStatus === 'paused') return 'offline';
  return error && fetchStatus === 'idle' ? 'failed' : 'loading';
}

/** A list that the server sends all at once, with its state. */
export function wholeList<T>(query: UseQueryResult<T[]>) {
  const data = query.data ?? [];
  return { data, state: listState(query, data.length), refetch: () => void query.refetch() };
}

interface Options<T> {
  queryKey: QueryKey;
  fetchPage: (page: number) => Promise<Page<T>>;
  enabled?: boolean;
  /**
   * Shows the previous key's list until the new one has loaded, for instance while the user types.
   */
  keepsPrevious?: boolean;
  /** For how many ms it isn't refetched when a screen opens. */
  staleTime?: number | (() => number);
  /** Identifies a record; by default its `id`. For lists that mix kinds. */
  identify?: (record: T) => unknown;
  /**
   * Sorts the records, for lists that live events add to: the events may come in another order.
   */
  order?: (a: T, b: T) => number;
}

/** The records of a list when its first row went out of sight. */
interface Known {
  queryHash: string;
  ids: ReadonlySet<unknown>;
}

const idOf = (record: object) => ('id' in record ? record.id : record);

/**
 * A list that is fetched page by page. If a page fails, the loaded ones stay, and reaching the end
 * again retries it. Records that come twice, because the list moved on the server between two
 * requests, show once. Call `onVisibleRows` with the rows that are visible: their pages are
 * refetched, and stay loaded. With `isAtTop` false, new records above the first one wait: on a
 * phone, or in a list with several columns, they would move what the user looks at.
 */
export function usePagedList<T extends object>({
  queryKey,
  fetchPage,
  enabled = true,
  keepsPrevious = false,
  staleTime = 0,
  identify = idOf,
  order,
}: Options<T>) {
  const sight = useRef(nothingInSight);
  const source: PageSource<T> = {
    identify,
    async fetchPage(number) {
      const page = await fetchPage(number);
      return { ...page, data: page.data.filter(isRecord) };
    },
  };
  const query = useInfiniteQuery({
    queryKey,
    queryFn: ({ pageParam }) => source.fetchPage(pageParam),
    initialPageParam: 1,
    getNextPageParam: (last) => last.nextPage,
    // By default the library would refetch all pages, one after the other.
    persister: (_, _context, cached) => fetchList(cached, source) as never,
    networkMode: 'online', // also the default, except with a persister
    meta: { sight },
    enabled,
    staleTime,
    placeholderData: (previous) => (keepsPrevious ? previous : undefined),
  });
  const records = new Map<unknown, T>();
  for (const page of query.data?.pages ?? []) {
    for (const record of page.data) {
      const identity = identify(record);
      if (!records.has(identity)) records.set(identity, record);
    }
  }

  const cached = () => queryClient.getQueryState<Pages<T>>(queryKey);
  /** A FlatList may call this again before the first call has an effect. */
  async function fetchMore(direction: 'forward' | 'backward') {
    const ask = () =>
      direction === 'forward'
        ? query.fetchNextPage({ cancelRefetch: false })
        : query.fetchPreviousPage({ cancelRefetch: false });
    const { fetchStatus = 'idle', fetchMeta } = cached() ?? {};
    const { error } = await ask();
    // The request in flight was for something else, so this one is still missing.
    const isSame = fetchStatus === 'idle' || fetchMeta?.fetchMore?.direction === direction;
    if (!isSame && !error) await ask();
  }
  const queryHash = hashKey(queryKey);
  const all = order ? [...records.values()].sort(order) : [...records.values()];
  const [known, setKnown] = useState<Known>();
  const firstKnown =
    known?.queryHash === queryHash
      ? all.findIndex((record) => known.ids.has(identify(record)))
      : -1;
  const data = firstKnown > 0 ? all.slice(firstKnown) : all;
  return {
    data,
    queryHash, // changes with the search or filter
    state: listState(query, records.size),
    total: query.data && (query.data.pages[0]?.total ?? records.size),
    error: query.error,
    isLoading: query.isLoading,
    isRefetching: query.isRefetching,
    isFetchingNextPage: query.isFetchingNextPage,
    isPaused: query.isPaused, // offline
    hasNextPage: query.hasNextPage,
    refetch: () => void query.refetch(),
    async onEndReached() {
      if (query.hasNextPage) await fetchMore('forward');
    },
    onVisibleRows(seen: readonly T[], isAtTop = true) {
      const ids = new Set(seen.map(identify));
      if (ids.size === 0) return; // a list below another page has no visible rows
      const holds = (some: readonly unknown[]) => some.some((one) => ids.has(identify(one as T)));
      sight.current = { holds, since: Date.now() };
      const { pages = [] } = cached()?.data ?? {};
      if (findOutdated(pages, ({ data }) => holds(data)) >= 0) void fetchMore('backward');

      if (isAtTop) setKnown(undefined);
      else if (firstKnown < 0) setKnown({ queryHash, ids: new Set(all.map(identify)) });
    },
  };
}
