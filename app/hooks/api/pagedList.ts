import {
  type FetchStatus,
  type QueryKey,
  useInfiniteQuery,
  type UseQueryResult,
} from '@tanstack/react-query';
import { useRef } from 'react';

import type { Reply } from '@/models/http';
import { isRecord } from '@/models/normalize';
import type { Paged } from '@/models/records';

import { fetchList, nothingInSight, type Pages } from './listReading';
import type { Page, PageSource } from './listPages';
import { queryClient } from './queryClient';

export type { Page } from './listPages';

/** The server's paging envelope as a page of the cache. */
export function pageOf<T>({ data: envelope }: Reply<Paged<T>>): Page<T> {
  const { data, current_page, last_page, total } = envelope;
  return { data, total, ...(current_page < last_page && { nextPage: current_page + 1 }) };
}

/** What a list has to show: its records, or why there are none. Only `empty` means that there are none. */
export type ListState = 'loading' | 'offline' | 'failed' | 'empty' | 'filled';

interface Fetched {
  data: unknown;
  error: Error | null;
  fetchStatus: FetchStatus;
}

/** The state of a list that is fetched by this query and holds so many records. */
export function listState({ data, error, fetchStatus }: Fetched, count: number): ListState {
  if (count > 0) return 'filled';
  if (data !== undefined) return 'empty';
  if (fetchStatus === 'paused') return 'offline';
  return error && fetchStatus === 'idle' ? 'failed' : 'loading';
}

/** A list that comes in one piece, with its state. */
export function wholeList<T>(query: UseQueryResult<T[]>) {
  const data = query.data ?? [];
  return { data, state: listState(query, data.length), refetch: () => void query.refetch() };
}

interface Options<T> {
  queryKey: QueryKey;
  fetchPage: (page: number) => Promise<Page<T>>;
  enabled?: boolean;
  /** Shows the list of the key before until the new one is there, while the user types for instance. */
  keepsPrevious?: boolean;
  /** For how many ms it isn't read again when it is drawn anew. */
  staleTime?: number | (() => number);
  /** What makes a record one and the same; its `id` unless the list mixes kinds. */
  identify?: (record: T) => unknown;
  /** For lists that live events add to: those land behind the last page that is loaded so far. */
  order?: (a: T, b: T) => number;
}

const idOf = (record: object) => ('id' in record ? record.id : record);

/**
 * A list that is fetched page by page. A failed page keeps what is there, and reaching the list's
 * end again asks for it again. A record that comes twice, because the list moved on the server
 * between two pages, shows once. Whoever draws it far down tells by `onVisibleRows` what can be seen, and
 * keeps it.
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
    // By itself the library reads all pages again, one after the other.
    persister: (_, _context, cached) => fetchList(cached, source) as never,
    networkMode: 'online', // the library's default, but for a persister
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
  /** Lists may tell it again before the first time has made a difference here. */
  async function fetchMore(direction: 'forward' | 'backward') {
    const ask = () =>
      direction === 'forward'
        ? query.fetchNextPage({ cancelRefetch: false })
        : query.fetchPreviousPage({ cancelRefetch: false });
    const { fetchStatus = 'idle', fetchMeta } = cached() ?? {};
    const { error } = await ask();
    // What was under way was something else.
    const isSame = fetchStatus === 'idle' || fetchMeta?.fetchMore?.direction === direction;
    if (!isSame && !error) await ask();
  }
  const data = order ? [...records.values()].sort(order) : [...records.values()];
  return {
    data,
    state: listState(query, records.size),
    total: query.data && (query.data.pages[0]?.total ?? records.size),
    error: query.error,
    isLoading: query.isLoading,
    isRefetching: query.isRefetching,
    isFetchingNextPage: query.isFetchingNextPage,
    hasNextPage: query.hasNextPage,
    refetch: () => void query.refetch(),
    async onEndReached() {
      if (query.hasNextPage) await fetchMore('forward');
    },
    onVisibleRows(seen: readonly object[]) {
      const ids = new Set(seen.map((record) => identify(record as T)));
      if (ids.size === 0) return; // another page covers the list
      const holds = (some: readonly unknown[]) => some.some((one) => ids.has(identify(one as T)));
      sight.current = { holds, since: Date.now() };
      const { pages = [] } = cached()?.data ?? {};
      if (pages.some((page) => page.isOld && holds(page.data))) void fetchMore('backward');
    },
  };
}
