/**
 * Cached data is kept on the device too, so that the app shows something, and knows its user, before
 * the network answers. Every entry is kept by itself, and of long lists only the beginning: a small
 * change writes little.
 */
import type { InfiniteData, Query, QueryClient, QueryKey } from '@tanstack/react-query';

import type { Livestream, Post, Recipe } from '@/models/records';
import { DAY } from '@/utils/dates';
import {
  getLocalStorage,
  localStorage,
  onFullStorage,
  removeLocalStorage,
  setIfRoom,
  setLocalStorage,
} from '@/utils/storage';

import type { Page } from './pagedList';
import { neverExpiringKeys, neverPersistedKeys } from './queryKeys';

const PREFIX = 'cache:';
const PAUSE = 1000; // ms in which changes gather before they are written

interface Persisted {
  queryKey: QueryKey;
  data: unknown;
  updatedAt: number;
}

const isLasting = (queryKey: QueryKey) => neverExpiringKeys.some((name) => name === queryKey[0]);
const mayPersist = (queryKey: QueryKey) => !neverPersistedKeys.some((name) => name === queryKey[0]);
const isTooOld = ({ queryKey, updatedAt }: Persisted) =>
  !isLasting(queryKey) && Math.abs(Date.now() - updatedAt) > DAY;

/** Brings back what was kept, and from then on keeps what the cache holds. */
export function persistCache(queryClient: QueryClient) {
  for (const name of keptNames()) {
    const kept = read(name);
    // An earlier version may have written what this one doesn't persist.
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
    changed.clear(); // making room for one may ask for others again
    for (const hash of hashes) {
      const query = cache.get(hash);
      const { data, dataUpdatedAt: updatedAt } = query?.state ?? {};
      if (!query || data === undefined || !updatedAt) continue;
      const kept: Persisted = { queryKey: query.queryKey, data: firstPage(data), updatedAt };
      const set = isLasting(query.queryKey) ? setLocalStorage : setIfRoom;
      set(nameOf(hash), JSON.stringify(kept, withFirstComments));
    }
  };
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
    // Those of other tabs, too.
    for (const name of keptNames()) {
      const kept = read(name);
      if (!kept || !isLasting(kept.queryKey)) removeLocalStorage(name);
    }
    // Without a connection the next start would show nothing.
    const isDropped = ({ queryKey }: Query) => !isLasting(queryKey);
    cache.findAll({ type: 'active', predicate: isDropped }).forEach(keep);
  });
}

/** Browsers take no name with a backslash, which a key holds whose text has quotes or several lines. */
const nameOf = (queryHash: string) => PREFIX + queryHash.replaceAll('\\', '/');
const keptNames = () => localStorage.getAllKeys().filter((key) => key.startsWith(PREFIX));

/** Also what other tabs and earlier versions have written. */
export const clearPersistedCache = () => keptNames().forEach(removeLocalStorage);

/** Nothing unless it is an entry as this version writes them: what fails here would keep the app from starting. */
function read(name: string): Persisted | undefined {
  try {
    const kept: Partial<Persisted> | null = JSON.parse(getLocalStorage(name) ?? '');
    return Array.isArray(kept?.queryKey) ? (kept as Persisted) : undefined;
  } catch {
    return undefined;
  }
}

const MOST_RECORDS = 50; // more than any page of the server

/** Of a long list the beginning will do: the rest is fetched while the user reads. */
function firstPage(data: unknown) {
  if (typeof data !== 'object' || data === null || !('pages' in data)) return data;
  const { pages, pageParams } = data as InfiniteData<Page<unknown>>;
  const [first] = pages;
  // What was announced since has made it longer, in a busy chat by thousands.
  const isLong = first && first.data?.length > MOST_RECORDS;
  const page = isLong && { nextPage: 2, ...first, data: first.data.slice(0, MOST_RECORDS) };
  return { pages: page ? [page] : pages.slice(0, 1), pageParams: pageParams.slice(0, 1) };
}

const commentLists: readonly string[] = [
  'recipe_comments',
  'review_comments',
  'comments',
] satisfies (keyof Recipe | keyof Post | keyof Livestream)[];

/** Records carry all that was said about them. Lists and pages show two comments, then fetch them anew. */
const withFirstComments = (name: string, value: unknown) =>
  commentLists.includes(name) && Array.isArray(value) ? value.slice(0, 2) : value;
