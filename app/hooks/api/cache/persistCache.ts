/**
 * Persists the query cache, so that the app shows something, and knows its user, before the network
 * answers. Each entry is stored by itself, and only when it has changed.
 */
import type { InfiniteData, Query, QueryClient, QueryKey } from '@tanstack/react-query';
import { AppState } from 'react-native';

import type { Livestream, Post, Recipe } from '@/models/records';
import { DAY } from '@/utils/dates';
import {
  getLocalStorage,
  localStorage,
  onFullStorage,
  removeLocalStorage,
  setIfSpace,
  setLocalStorage,
} from '@/utils/storage';

import type { Page } from './page';
import { neverExpiringKeys, neverPersistedKeys } from './queryKeys';

const PREFIX = 'cache:';
const PAUSE = 1000; // ms in which changes are collected before they are written

interface Persisted {
  queryKey: QueryKey;
  data: unknown;
  updatedAt: number;
}

const isLasting = (queryKey: QueryKey) => neverExpiringKeys.some((name) => name === queryKey[0]);
const mayPersist = (queryKey: QueryKey) => !neverPersistedKeys.some((name) => name === queryKey[0]);
const isTooOld = ({ queryKey, updatedAt }: Persisted) =>
  !isLasting(queryKey) && Math.abs(Date.now() - updatedAt) > DAY;

/** Restores the persisted entries, then writes every change of the cache. */
export function persistCache(queryClient: QueryClient) {
  for (const name of keptNames()) {
    const kept = read(name);
    // An earlier version may have persisted what must not be on the device.
    if (!kept || isTooOld(kept) || !mayPersist(kept.queryKey)) removeLocalStorage(name);
    else queryClient.setQueryData(kept.queryKey, kept.data, { updatedAt: kept.updatedAt });
  }

  const cache = queryClient.getQueryCache();
  const changed = new Set<string>();
  const keep = ({ queryHash, queryKey }: Query) => {
    if (!mayPersist(queryKey)) return;
    if (changed.size === 0) setTimeout(write, PAUSE);
    changed.add(queryHash);
  };
  const write = () => {
    const hashes = [...changed];
    changed.clear(); // a full device adds entries again while this runs
    for (const hash of hashes) {
      const query = cache.get(hash);
      const { data, dataUpdatedAt: updatedAt } = query?.state ?? {};
      if (!query || data === undefined || !updatedAt) continue;
      const kept: Persisted = { queryKey: query.queryKey, data: firstPage(data), updatedAt };
      const set = isLasting(query.queryKey) ? setLocalStorage : setIfSpace;
      set(nameOf(hash), JSON.stringify(kept, withFirstComments));
    }
  };
  // Android holds timers back while the user is at another app, and may end this one meanwhile.
  AppState.addEventListener('change', write);
  cache.subscribe((event) => {
    const { queryHash } = event.query;
    if (event.type === 'removed') {
      changed.delete(queryHash);
      removeLocalStorage(nameOf(queryHash));
    } else if (event.type === 'updated' && event.action.type === 'success') {
      keep(event.query);
    }
  });
  onFullStorage(() => {
    // Including entries of the browser's other tabs.
    for (const name of keptNames()) {
      const kept = read(name);
      if (!kept || !isLasting(kept.queryKey)) removeLocalStorage(name);
    }
    // Or the next start without a connection would show nothing.
    const isDropped = ({ queryKey }: Query) => !isLasting(queryKey);
    cache.findAll({ type: 'active', predicate: isDropped }).forEach(keep);
  });
}

/**
 * A query hash has backslashes where a search holds quotes or line breaks, and browsers refuse
 * those in a name.
 */
const nameOf = (queryHash: string) => PREFIX + queryHash.replaceAll('\\', '/');
const keptNames = () => localStorage.getAllKeys().filter((key) => key.startsWith(PREFIX));

/** Also removes entries of other tabs and earlier versions. */
export const clearPersistedCache = () => keptNames().forEach(removeLocalStorage);

/**
 * Undefined for anything that isn't an entry of this version: an error here would keep the app from
 * starting.
 */
function read(name: string): Persisted | undefined {
  try {
    const kept: Partial<Persisted> | null = JSON.parse(getLocalStorage(name) ?? '');
    return Array.isArray(kept?.queryKey) ? (kept as Persisted) : undefined;
  } catch {
    return undefined;
  }
}

const MOST_RECORDS = 50; // more than any page of the server

/** Persists the first page only: the others are fetched while the user reads. */
function firstPage(data: unknown) {
  if (typeof data !== 'object' || data === null || !('pages' in data)) return data;
  const { pages, pageParams } = data as InfiniteData<Page<unknown>>;
  const [first] = pages;
  // Live events make the first page longer, in a busy chat by thousands of messages.
  const isLong = first && first.data?.length > MOST_RECORDS;
  const page = isLong && { nextPage: 2, ...first, data: first.data.slice(0, MOST_RECORDS) };
  return { pages: page ? [page] : pages.slice(0, 1), pageParams: pageParams.slice(0, 1) };
}

const commentLists: readonly string[] = [
  'recipe_comments',
  'review_comments',
  'comments',
] satisfies (keyof Recipe | keyof Post | keyof Livestream)[];

/**
 * Keeps two comments of each record: a popular one has thousands, and the page fetches them anyway.
 */
const withFirstComments = (name: string, value: unknown) =>
  commentLists.includes(name) && Array.isArray(value) ? value.slice(0, 2) : value;
