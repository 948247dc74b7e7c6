/** Which pages of a long list are read when, and kept: it depends on where those are who have it open. */
import { type InfiniteData, type Query, QueryObserver } from '@tanstack/react-query';
import type { RefObject } from 'react';

import {
  fetchInSight,
  fetchNext,
  type Page,
  type PageSource,
  refetchPages,
  shorten,
} from './listPages';
import { queryClient } from './queryClient';

export type Pages<T> = InfiniteData<Page<T>, number>;

/** What somebody who has a list open can see of it, and since when. */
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

/** Others may have the list open below the page in front. */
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

const PAGES_BEHIND = 2; // that stay ready behind what is in sight

/** Those that couldn't be read again: what they missed is still to be read, whatever they are asked for next. */
const behind = new WeakSet<Query>();

const awaiting = new WeakSet<object>();

/**
 * Looks at a list until its answer is there. The library would drop it for want of others, say when a row of
 * Home has scrolled away, and it would be asked for again.
 */
function awaitAnswer({ options, queryKey }: Query) {
  const observer = new QueryObserver(queryClient, {
    ...options,
    queryKey,
    enabled: false,
    meta: {}, // nothing is in sight there
  });
  awaiting.add(observer);
  const leave = observer.subscribe(({ fetchStatus }) => {
    if (fetchStatus === 'idle') leave();
  });
}

/** What a list holds after the fetch that its query has begun: of the next page, of old ones, or of all. */
export async function fetchList<T>(query: Query, source: PageSource<T>): Promise<Pages<T>> {
  awaitAnswer(query);
  const { data, fetchMeta } = query.state;
  const direction = fetchMeta?.fetchMore?.direction;
  let pages = (data as Pages<T> | undefined)?.pages ?? [];
  if (!direction || behind.has(query)) {
    behind.add(query);
    pages = await refetchPages(pages, isInFront(query), source);
    behind.delete(query);
  } else if (direction === 'backward') {
    pages = await fetchInSight(pages, isInFront(query), source);
  }
  if (direction === 'forward') pages = await fetchNext(pages, source);
  else pages = shorten(pages, isInSight(query), PAGES_BEHIND);
  return withParams(pages);
}

// Of a list that nobody looks at any more the beginning will do.
queryClient.getQueryCache().subscribe((event) => {
  const { type, query } = event;
  const { data } = query.state;
  if (type !== 'observerRemoved' || query.queryType !== 'infinite' || !data) return;
  if (awaiting.has(event.observer) && query.observers.length > 0) return; // no screen has left it
  const { pages } = data as Pages<unknown>;
  const kept = shorten(pages, isInSight(query), 0);
  if (kept !== pages) query.setState({ data: withParams(kept) });
});
