import {
  type FetchStatus,
  type QueryKey,
  useInfiniteQuery,
  type UseQueryResult,
} from '@tanstack/react-query';

import { isRecord } from '@/models/cleaned';
import type { Reply } from '@/models/http';
import type { Paged } from '@/models/records';

/** One fetched page as the cache holds it; the last one has no next page. */
export interface Page<T> {
  data: T[];
  nextPage?: number;
  total?: number; // records on all pages
}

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
 * between two pages, shows once.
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
  const query = useInfiniteQuery({
    queryKey,
    queryFn: async ({ pageParam, client }) => {
      const read = async (number: number) => {
        const page = await fetchPage(number);
        return { ...page, data: page.data.filter(isRecord) };
      };
      const page = await read(pageParam);
      const { pages = [] } = client.getQueryData<{ pages: Page<T>[] }>(queryKey) ?? {};
      const hasShrunk = (page.total ?? 0) < (pages.at(-1)?.total ?? 0);
      if (pages.length !== pageParam - 1 || !hasShrunk) return page;
      // What has left the list since drew others onto the page before, where nobody would read them.
      const known = new Set(pages.flatMap(({ data }) => data.map(identify)));
      const { data } = await read(pageParam - 1);
      return { ...page, data: [...data.filter((row) => !known.has(identify(row))), ...page.data] };
    },
    initialPageParam: 1,
    getNextPageParam: (last) => last.nextPage,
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
  return {
    data: order ? [...records.values()].sort(order) : [...records.values()],
    state: listState(query, records.size),
    total: query.data && (query.data.pages[0]?.total ?? records.size),
    error: query.error,
    isLoading: query.isLoading,
    isRefetching: query.isRefetching && !query.isFetchingNextPage,
    isFetchingNextPage: query.isFetchingNextPage,
    hasNextPage: query.hasNextPage,
    refetch: () => void query.refetch(),
    async onEndReached() {
      if (!query.hasNextPage) return;
      // Lists may tell it again before the first time has made a difference here.
      const ask = () => query.fetchNextPage({ cancelRefetch: false });
      const { data, error, hasNextPage } = await ask();
      // What was under way was the whole list, read again: the page is still to come.
      const isSame = data?.pages.length === query.data?.pages.length;
      if (isSame && hasNextPage && !error) await ask();
    },
  };
}
