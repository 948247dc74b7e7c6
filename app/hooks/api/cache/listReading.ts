/**
 * Decides which pages of a long list are fetched, and which stay cached, by what is visible on the
 * screens that show it.
 */
import { type InfiniteData, type Query, QueryObserver } from '@tanstack/react-query';
import type { RefObject } from 'react';

import { fetchInSight, fetchNext, type PageSource, refetchPages, shorten } from './listPages';
import type { Page } from './page';
import { queryClient } from './queryClient';

export type Pages<T> = InfiniteData<Page<T>, number>;

/** What is visible of a list on one screen, and since when. */
interface Sight {
  holds: (records: readonly unknown[]) => boolean;
  since: number;
}
export const nothingInSight: Sight = { holds: () => false, since: 0 };

const sightsOf = ({ observers }: Query) =>
  observers.map(({ options }) => {
    const sight = options.meta?.['sight'] as RefObject<Sight> | undefined;
    return sight?.current ?? nothingInSight;
  });

/** Several screens may show the same list: the one that scrolled last is in front. */
const isInFront =
  (query: Query) =>
  ({ data }: Page<unknown>) =>
    sightsOf(query)
      .reduce((last, one) => (one.since > last.since ? one : last), nothingInSight)
      .holds(data);

const isInSight =
  (query: Query) =>
  ({ data }: Page<unknown>) =>
    sightsOf(query).some(({ holds }) => holds(data));

const withParams = <T>(pages: Page<T>[]): Pages<T> => ({
  pages,
  pageParams: pages.map(({ number = 1 }) => number),
});

const PAGES_BELOW = 2; // that stay loaded below the visible ones

/**
 * Queries whose last refetch failed. Whatever is fetched next, the refetch has to be made up for.
 */
const missedRefetch = new WeakSet<Query>();

const awaiting = new WeakSet<object>();

/**
 * Observes a query until its request ends. Without observers React Query would drop the reply, for
 * instance when a row of Home scrolls out of view, and fetch it again later.
 */
function awaitAnswer({ options, queryKey }: Query) {
  const observer = new QueryObserver(queryClient, {
    ...options,
    queryKey,
    enabled: false,
    meta: {}, // no visible rows
  });
  awaiting.add(observer);
  const leave = observer.subscribe(({ fetchStatus }) => {
    if (fetchStatus === 'idle') leave();
  });
}

/**
 * Runs the fetch that the query has started: the next page, old pages that became visible, or a
 * refetch. Returns the new list.
 */
export async function fetchList<T>(query: Query, source: PageSource<T>): Promise<Pages<T>> {
  awaitAnswer(query);
  const { data, fetchMeta } = query.state;
  const direction = fetchMeta?.fetchMore?.direction;
  let pages = (data as Pages<T> | undefined)?.pages ?? [];
  if (!direction || missedRefetch.has(query)) {
    missedRefetch.add(query);
    pages = await refetchPages(pages, isInFront(query), source);
    missedRefetch.delete(query);
  } else if (direction === 'backward') {
    pages = await fetchInSight(pages, isInFront(query), source);
  }
  if (direction === 'forward') pages = await fetchNext(pages, source);
  else pages = shorten(pages, isInSight(query), PAGES_BELOW);
  return withParams(pages);
}

// A list that no screen shows any more keeps only its first pages.
queryClient.getQueryCache().subscribe((event) => {
  const { type, query } = event;
  const { data } = query.state;
  if (type !== 'observerRemoved' || query.queryType !== 'infinite' || !data) return;
  if (awaiting.has(event.observer) && query.observers.length > 0) return; // no screen was closed
  const { pages } = data as Pages<unknown>;
  const kept = shorten(pages, isInSight(query), 0);
  if (kept !== pages) query.setState({ data: withParams(kept) });
});
