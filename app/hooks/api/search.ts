/** Searching, and what was searched for before. */
import { useQuery } from '@tanstack/react-query';

import { searchLivestream } from '@/api/livestreams';
import { searchByUser, searchSavedRecipes, searchViewedRecipes } from '@/api/recipes';
import {
  deleteOneRecentHistory,
  deleteRecentHistory,
  getAllEvents,
  getPopular,
  getRecentHistory,
  getTimeRange,
  limitedSearch,
  searchBar,
  searchChallenge,
  serachCreators,
} from '@/api/search';
import { COOKING_TIME_FILTERS } from '@/config/constants';
import { useTranslation } from '@/i18n';
import type { SearchLog } from '@/models/records';
import { retryUntilGone } from '@/services/retryUntilGone';

import { useUserAction } from '../useUserAction';
import { entriesOf } from './cache/entriesOf';
import { pageOf, usePagedList, wholeList } from './cache/pagedList';
import { patchRecords } from './cache/patchCache';
import { queryKeys } from './cache/queryKeys';

/** `range`: the minimum and maximum cooking time in minutes. */
export interface RecipeSearchFilter {
  range?: [min: number, max: number];
}

/** Recipes that a cooking story can name. Nothing is fetched without a text. */
export const useTaggableRecipes = (query: string, filter: RecipeSearchFilter) =>
  usePagedList({
    queryKey: [queryKeys.taggableRecipes, query, filter],
    // The filter is part of the key too, so another range starts a list of its own. A range is
    // enough to fetch: an empty text with [10, 30] is sent, an empty text without a range is not.
    fetchPage: async (page) => pageOf(await searchBar({ page, query, ...filter })),
    enabled: query !== '' || filter.range !== undefined,
  });

/**
 * Everything that matches a typed text. The previous results stay until new ones have loaded. A
 * late reply to an earlier text is ignored, and without a text nothing is fetched.
 */
export function useSearchResults(query: string, filter: RecipeSearchFilter) {
  // Spread into four of the lists below; creators get the same two settings through their own
  // hook. An empty text thus turns off all five.
  const search = { enabled: query !== '', keepsPrevious: true };
  return {
    recipes: usePagedList({
      ...search,
      queryKey: [queryKeys.searchRecipe, query, filter],
      // Recipes alone take the filter. A new range changes this key and fetches recipes again,
      // while the other four keep their keys and results.
      fetchPage: async (page) => pageOf(await limitedSearch({ query, page, ...filter })),
    }),
    challenges: usePagedList({
      ...search,
      queryKey: [queryKeys.searchChallenges, query],
      fetchPage: async (page) => pageOf(await searchChallenge({ page, query })),
    }),
    events: usePagedList({
      ...search,
      queryKey: [queryKeys.searchEvents, query],
      fetchPage: async (page) => pageOf(await getAllEvents({ query, page })),
    }),
    live: usePagedList({
      ...search,
      queryKey: [queryKeys.searchLive, query],
      fetchPage: async (page) => pageOf(await searchLivestream({ query, page, withReplay: true })),
    }),
    creators: useCreatorSearch(query, true),
  };
}

/** People whose name matches. */
export const useCreatorSearch = (query: string, keepsPrevious = false) =>
  usePagedList({
    queryKey: [queryKeys.searchCreator, query],
    // `keepsPrevious` is not part of the key, so a caller that searches creators alone shares the
    // cached pages with `useSearchResults` for the same text.
    fetchPage: async (page) => pageOf(await serachCreators({ page, query, paginate: true })),
    enabled: query !== '',
    keepsPrevious,
  });

/** A user's own recipes that match a text; an empty one matches all. */
export const useSearchMyRecipes = (query: string) =>
  usePagedList({
    queryKey: [queryKeys.searchUserRecipes, query],
    fetchPage: async (page) => pageOf(await searchByUser({ page, query })),
  });

/**
 * Saved recipes that match a text. There is no `enabled` condition, so an empty text is sent as
 * well.
 */
export const useSearchSaved = (query: string, userId: number) =>
  usePagedList({
    queryKey: [queryKeys.searchSavedRecipes, query],
    fetchPage: async (page) => pageOf(await searchSavedRecipes({ page, query, userId })),
  });

/**
 * Recipes the user has viewed, cached for each pair of text and user. As with the saved ones, an
 * empty text is sent too.
 */
export const useSearchLastViewed = (query: string, userId: number) =>
  usePagedList({
    queryKey: [queryKeys.searchViewedRecipes, query, userId],
    fetchPage: async (page) => pageOf(await searchViewedRecipes({ page, query, userId })),
  });

/**
 * One key without parameters, so all callers share one cached list; it is empty until the first
 * reply.
 */
export function usePopularSearch() {
  const { data = [], isLoading } = useQuery({
    queryKey: [queryKeys.searchPopular],
    queryFn: async () => entriesOf(await getPopular()),
  });
  return { data, isLoading };
}

/**
 * Earlier searches, with two ways to delete them. Both wait for the server first and then edit the
 * cached list, so it needs no new fetch, and a failed deletion leaves it as it was.
 */
export function useRecentSearch() {
  const { t } = useTranslation();
  const { data = [], isLoading } = useQuery({
    queryKey: [queryKeys.searchRecent],
    queryFn: async () => entriesOf(await getRecentHistory()),
  });
  const failure = t('general:GENERAL_API_ERROR');
  // Returning `null` takes an entry out of the cached list; returning the entry itself keeps it.
  const remove = (isGone: (search: SearchLog) => boolean) =>
    patchRecords<SearchLog>([queryKeys.searchRecent], (search) => (isGone(search) ? null : search));
  const one = useUserAction({
    act: async (id: number) => {
      // An entry that is already gone counts as deleted. Any other error is thrown here, before
      // the cached list is touched.
      await retryUntilGone(() => deleteOneRecentHistory(id));
      // Goes by id, not by text: of the entries 4, 7 and 9, deleting 7 leaves 4 and 9.
      remove((search) => search.id === id);
    },
    failure,
  });
  const all = useUserAction<void>({
    act: async () => {
      await retryUntilGone(deleteRecentHistory);
      // True for each entry, so the cached list ends up empty.
      remove(() => true);
    },
    failure,
  });
  return {
    data,
    isLoading,
    deleteOneRecentSearch: one.action,
    // Wrapped so that an argument from the caller, such as a press event, doesn't reach the
    // action, which takes none.
    deleteAllRecentSearch: () => all.action(),
  };
}

/**
 * Has no `max` yet; it is added once the server has told the longest time.
 */
const NO_LIMIT = { id: 5, name: '120+', min: 120 };

/** The choices for the cooking time; the last one ends with the slowest recipe. */
export const useSearchCookingTime = () =>
  wholeList(
    useQuery({
      queryKey: [queryKeys.searchFilterCookingTime],
      queryFn: async () => {
        const { max } = (await getTimeRange()).data;
        // With a `max` of 300 from the server, the last choice runs from 120 to 300. Spreading
        // makes a new list and a new last entry, so the shared constants stay unchanged.
        return [...COOKING_TIME_FILTERS, { ...NO_LIMIT, max }];
      },
    })
  );
