/** People whom the app puts forward, and what they cook. */
import { useQuery } from '@tanstack/react-query';

import { getOneFeaturedChef, getRecipesByPublisherId } from '@/api/recipes';
import { getUserCarousel } from '@/api/users';
import type { FeaturedCook, Recipe } from '@/models/records';

import { isMissing } from './cache/isMissing';
import { pageOf, usePagedList } from './cache/pagedList';
import { queryKeys } from './cache/queryKeys';

const CREATORS = 2;

export const useFeaturedCreatorsFetch = () =>
  usePagedList({
    queryKey: [queryKeys.cookFeaturedCreators],
    fetchPage: async (page) => pageOf(await getUserCarousel({ page, type: CREATORS })),
  });

/** Another screen's copy shows until the cook has loaded. */
export function useFeaturedCook(id: number, known?: FeaturedCook) {
  const query = useQuery({
    queryKey: [queryKeys.featuredCook, id],
    queryFn: async () => (await getOneFeaturedChef(id)).data,
    placeholderData: () => known,
  });
  return { data: query.data, isMissing: isMissing(query), refetch: () => void query.refetch() };
}

/**
 * Waits for the cook's record: it holds the id whose recipes these are, if there are any. The
 * server sends them all at once.
 */
export function useFeaturedCookRecipes(cook: FeaturedCook | undefined) {
  const publisherId = cook?.recipe_publisher_id;
  return usePagedList<Recipe>({
    queryKey: [queryKeys.featuredCookRecipes, publisherId],
    fetchPage: async () => ({
      data: publisherId ? (await getRecipesByPublisherId(publisherId)).data : [],
    }),
    enabled: cook !== undefined,
  });
}
