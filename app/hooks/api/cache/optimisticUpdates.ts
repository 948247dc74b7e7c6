/**
 * Optimistic updates, and why a late reply doesn't undo them. A request that was in flight when the
 * cache changed may bring back the old state. Changes go through `patchCache.ts`, which prevents
 * that; what a tap changes goes through `optimisticUpdate`.
 */
import type { Query, QueryKey } from '@tanstack/react-query';

import { onSignOut } from '@/services/session';

import { queryClient } from './queryClient';

/** Refetches that begin as soon as the request in flight has finished. */
const nextRefetch = new WeakMap<Query, Promise<void>>();

/**
 * Refetches an entry if a screen uses it. A request in flight is allowed to finish first: cancelled
 * each time, it would never finish on a slow line.
 */
function refetch(query: Query) {
  const filters = { queryKey: query.queryKey, exact: true };
  const read = () => queryClient.invalidateQueries(filters, { cancelRefetch: false });
  if (query.state.fetchStatus !== 'fetching') return read();
  const next =
    nextRefetch.get(query) ??
    query
      .fetch() // the request in flight
      .catch(() => {}) // its callers handle the error
      .then(() => {
        nextRefetch.delete(query);
        return read();
      });
  nextRefetch.set(query, next);
  return next;
}

/** Refetches what is cached under `key`, also if it is being fetched: that reply may be too old. */
export const invalidate = (key: QueryKey) =>
  Promise.all(queryClient.getQueryCache().findAll({ queryKey: key }).map(refetch));

const MOST_REPEATS = 3; // in a row: a busy chat would refetch a list all the time
const repeats = new WeakMap<Query, number>();

/**
 * The reply in flight may be older than this change: the change is applied to it, too, and the
 * entry is refetched.
 */
export function patchInFlight(query: Query, change: () => void) {
  if (isLocal || query.state.fetchStatus !== 'fetching') return;
  toReapply.set(query, [...(toReapply.get(query) ?? []), change]);
  const count = repeats.get(query) ?? 0;
  if (nextRefetch.has(query) || count === MOST_REPEATS) return;
  repeats.set(query, count + 1);
  void refetch(query);
}

let isLocal = false;

/**
 * Changes the cache without refetching: the server doesn't have the change yet, and would return
 * the old state.
 */
export function patchLocally(change: () => void) {
  isLocal = true;
  try {
    change();
  } finally {
    isLocal = false;
  }
}

/**
 * Optimistic updates that the server hasn't confirmed. They are applied again to whatever is
 * fetched meanwhile.
 */
const unconfirmed = new Set<() => void>();
onSignOut('unconfirmed', () => unconfirmed.clear());

queryClient.getQueryCache().subscribe((event) => {
  if (event.type !== 'updated') return;
  const { action, query } = event;
  const isFetched = action.type === 'success' && !action.manual;
  if (isFetched) toReapply.get(query)?.forEach(patchLocally);
  if (isFetched || action.type === 'error') {
    toReapply.delete(query);
    if (!nextRefetch.has(query)) repeats.delete(query);
  }
  // Also when another reply is written into the cache, for instance after a view was counted: it
  // may be older than the tap.
  if (!isLocal && action.type === 'success') unconfirmed.forEach(patchLocally);
});

const toReapply = new WeakMap<Query, (() => void)[]>();

/**
 * Applies a change now, and again to a reply that is in flight. For lists that change often:
 * refetching them each time would be too much. `change` may run twice, so it sets values and never
 * adds to them.
 */
export function patchAndReapply(key: QueryKey, change: () => void) {
  for (const query of queryClient.getQueryCache().findAll({ queryKey: key })) {
    if (query.state.fetchStatus === 'idle') continue;
    toReapply.set(query, [...(toReapply.get(query) ?? []), change]);
  }
  patchLocally(change);
}

interface Change<Result> {
  /**
   * Both write to the cache and may run more than once, so they set values and never add to them.
   */
  apply: () => void;
  rollBack: () => void;
  send: () => Promise<Result>;
}

/** Shows a change before the server has confirmed it, and rolls it back if the server refuses. */
export async function optimisticUpdate<Result>({ apply, rollBack, send }: Change<Result>) {
  const settle = (change: () => void) => {
    if (!unconfirmed.delete(apply)) return; // another user may be signed in by now
    change();
    unconfirmed.forEach(patchLocally);
  };
  unconfirmed.add(apply);
  patchLocally(apply);
  try {
    const result = await send();
    settle(apply);
    return result;
  } catch (error) {
    settle(rollBack);
    throw error;
  }
}
