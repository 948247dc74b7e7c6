/** The feed of the home tab, and the recipes by filter beside it. */
import { onlineManager, useQuery, type InfiniteData } from '@tanstack/react-query';
import { useEffect, useState } from 'react';

import { checkNewFeed, getAllFeed, getFeedFilters } from '@/api/feed';
import { getCuratedRecipes, searchFilteredRecipe } from '@/api/recipes';
import { RECIPE_FILTERS } from '@/config/constants';
import type { FeedRow, Recipe, RecipeFilter } from '@/models/records';

import { useContentLanguage } from '../useContentLanguage';
import { useDiet } from '../useIsVegetarian';
import { pageOf, usePagedList } from './cache/pagedList';
import { queryClient } from './cache/queryClient';
import { queryKeys } from './cache/queryKeys';

export function useFeedPostsQuery() {
  const language = useContentLanguage();
  return usePagedList<FeedRow>({
    queryKey: [queryKeys.feedPosts, language],
    fetchPage: async (page) =>
      pageOf(await getAllFeed({ page, paginate: true, includeLiveStream: true })),
  });
}

/** Refetches the feed. The scroll position isn't lost. */
export const resetFeed = () => queryClient.invalidateQueries({ queryKey: [queryKeys.feedPosts] });

/** Drops all pages but the first: whoever goes back to the top doesn't wait for the others. */
export function restartFeed() {
  if (!onlineManager.isOnline()) return resetFeed(); // offline the loaded pages are all there is
  queryClient.setQueriesData<InfiniteData<unknown>>(
    { queryKey: [queryKeys.feedPosts] },
    (feed) => feed && { pages: feed.pages.slice(0, 1), pageParams: feed.pageParams.slice(0, 1) }
  );
  return resetFeed();
}

const CHECK_INTERVAL = 300_000; // ms

/**
 * Whether there are posts newer than the first one shown, and a function that resets this until the
 * next check.
 */
export function useFeedNewCreation(firstRowId: number | undefined) {
  const [outdated, setOutdated] = useState<number>(); // the row that is no longer the newest
  useEffect(() => {
    if (!firstRowId) return undefined;
    const check = () =>
      checkNewFeed(firstRowId).then(
        ({ data }) => setOutdated(data === 1 ? firstRowId : undefined),
        () => {} // the next check may know
      );
    const timer = setInterval(() => void check(), CHECK_INTERVAL);
    return () => clearInterval(timer);
  }, [firstRowId]);
  const hasNew = firstRowId !== undefined && outdated === firstRowId;
  return [hasNew, () => setOutdated(undefined)] as const;
}

/** A filter of the recipes page. */
export interface FeedFilter {
  key: number;
  name: string; // a text key for our own two
  filter: RecipeFilter['filter'];
}

const ownFilters = RECIPE_FILTERS.map(({ key, name }): FeedFilter => ({
  key,
  name: `recipe:${name}`,
  filter: null,
}));
const [NEW, CURATED] = RECIPE_FILTERS.map(({ key }) => key);

/** Our own filters, then the server's if they have loaded. */
export function useFeedRecipesFilters() {
  const { data = ownFilters, dataUpdatedAt } = useQuery({
    queryKey: [queryKeys.feedRecipesFilters],
    queryFn: async () => {
      const { data: filters } = await getFeedFilters();
      return [
        ...ownFilters,
        ...filters
          .filter(({ name }) => name) // one without a name would crash the page
          .map(({ id, name, filter }) => ({
            key: id + ownFilters.length,
            name: String(name),
            filter,
          })),
      ];
    },
  });
  return { data, loadedAt: dataUpdatedAt };
}

/** The recipes that a filter of the recipes page lets through. */
export function useFeedRecipes({ key, filter }: Pick<FeedFilter, 'key' | 'filter'>) {
  const dietaries = [useDiet()];
  return usePagedList<Recipe>({
    queryKey: [queryKeys.feedRecipesFilterData, key, ...dietaries],
    fetchPage: async (page) => {
      if (key === NEW) {
        const rows = pageOf(await getAllFeed({ page, paginate: true, filter: 'recipes' }));
        return { ...rows, data: recipesOf(rows.data) };
      }
      if (key === CURATED) return pageOf(await getCuratedRecipes({ dietaries, page }));
      const own = JSON.parse(filter || '{}') as object; // what the server gave us to send back
      return pageOf(await searchFilteredRecipe({ dietaries, page, ...own }));
    },
  });
}

export const recipesOf = (rows: FeedRow[]) =>
  rows.map(({ recipe }) => recipe).filter((recipe) => recipe != null);
