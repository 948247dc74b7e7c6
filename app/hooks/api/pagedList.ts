import { useInfiniteQuery, type QueryKey } from '@tanstack/react-query';

import type { Reply } from '@/models/http';
import type { Paged } from '@/models/records';

/** One fetched page as the cache holds it; the last one has no next page. */
export interface Page<T> {
  data: T[];
  nextPage?: number;
}

/** The server's paging envelope as a page of the cache. */
export function pageOf<T>({ data: { data, current_page, last_page } }: Reply<Paged<T>>): Page<T> {
  return current_page < last_page ? { data, nextPage: current_page + 1 } : { data };
}

interface Options<T> {
  queryKey: QueryKey;
  fetchPage: (page: number) => Promise<Page<T>>;
  enabled?: boolean;
  /** Shows the list of the key before until the new one is there, while the user types for instance. */
  keepsPrevious?: boolean;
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
  identify = idOf,
  order,
}: Options<T>) {
  const query = useInfiniteQuery({
    queryKey,
    queryFn: ({ pageParam }) => fetchPage(pageParam),
    initialPageParam: 1,
    getNextPageParam: (last) => last.nextPage,
    enabled,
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
    error: query.error,
    isLoading: query.isLoading,
    isRefetching: query.isRefetching && !query.isFetchingNextPage,
    isFetchingNextPage: query.isFetchingNextPage,
    refetch: query.refetch,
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
