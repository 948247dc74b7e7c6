/**
 * What the server told before a change must not undo it, however late it arrives. Changes of cached
 * records go through `patchCache.ts`, which sees to that; what a tap asks for is shown by `optimisticUpdate`.
 */
import type { Query, QueryKey } from '@tanstack/react-query';

import { onSignOut } from '@/services/session';

import { queryClient } from './queryClient';

/** What is read once more as soon as the answer that is on its way has been shown. */
const behind = new WeakMap<Query, Promise<void>>();

/**
 * Reads an entry again, if anything shows it. An answer that is on its way is waited for and shown first:
 * thrown away each time, it would never come on a slow line.
 */
function refetch(query: Query) {
  const filters = { queryKey: query.queryKey, exact: true };
  const read = () => queryClient.invalidateQueries(filters, { cancelRefetch: false });
  if (query.state.fetchStatus !== 'fetching') return read();
  const next =
    behind.get(query) ??
    query
      .fetch() // the one on its way
      .catch(() => {}) // told to those who wait for it
      .then(() => {
        behind.delete(query);
        return read();
      });
  behind.set(query, next);
  return next;
}

/** Asks anew for what is cached under `key`: what is on its way may have left the server too early. */
export const invalidate = (key: QueryKey) =>
  Promise.all(queryClient.getQueryCache().findAll({ queryKey: key }).map(refetch));

const MOST_REPEATS = 3; // in a row: a busy chat would have a list read all the time
const repeats = new WeakMap<Query, number>();

/**
 * What is being fetched may have left the server before this change: it gets the change, too, and is
 * read again.
 */
export function patchInFlight(query: Query, change: () => void) {
  if (isLocal || query.state.fetchStatus !== 'fetching') return;
  replays.set(query, [...(replays.get(query) ?? []), change]);
  const count = repeats.get(query) ?? 0;
  if (behind.has(query) || count === MOST_REPEATS) return;
  repeats.set(query, count + 1);
  void refetch(query);
}

let isLocal = false;

/** Makes changes that the server doesn't have yet: asking it again would bring the old state. */
export function patchLocally(change: () => void) {
  isLocal = true;
  try {
    change();
  } finally {
    isLocal = false;
  }
}

/** Shown, but not confirmed yet. Whatever is fetched meanwhile gets these changes too. */
const unconfirmed = new Set<() => void>();
onSignOut('unconfirmed', () => unconfirmed.clear());

queryClient.getQueryCache().subscribe((event) => {
  if (event.type !== 'updated') return;
  const { action, query } = event;
  const isFetched = action.type === 'success' && !action.manual;
  if (isFetched) replays.get(query)?.forEach(patchLocally);
  if (isFetched || action.type === 'error') {
    replays.delete(query);
    if (!behind.has(query)) repeats.delete(query);
  }
  // Also where another reply, say to a counted view, is taken over: it may be older than the tap.
  if (!isLocal && action.type === 'success') unconfirmed.forEach(patchLocally);
});

const replays = new WeakMap<Query, (() => void)[]>();

/**
 * Makes a change that the reply to what is being fetched may not know of yet, and makes it again on
 * that reply. For lists in which much happens: they needn't be asked for anew each time. The change
 * sets values instead of adding to them.
 */
export function patchAndReplay(key: QueryKey, change: () => void) {
  for (const query of queryClient.getQueryCache().findAll({ queryKey: key })) {
    if (query.state.fetchStatus === 'idle') continue;
    replays.set(query, [...(replays.get(query) ?? []), change]);
  }
  patchLocally(change);
}

interface Change<Result> {
  /** Both write to the cache, and may run more than once: they set values instead of adding to them. */
  apply: () => void;
  rollBack: () => void;
  send: () => Promise<Result>;
}

/** Shows a change before the server has it, and takes it back when the server refuses. */
export async function optimisticUpdate<Result>({ apply, rollBack, send }: Change<Result>) {
  const settle = (change: () => void) => {
    if (!unconfirmed.delete(apply)) return; // somebody else may be signed in by now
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
