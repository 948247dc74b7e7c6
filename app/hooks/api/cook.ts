/** What the recipes are filed under, for the cook tab and its categories. */
import { notifyManager, type Query, useQuery } from '@tanstack/react-query';
import { useSyncExternalStore } from 'react';

import {
  getAllCuisine,
  getAllEquipment,
  getAllMeals,
  getBabyAndMe,
  getDietsAllergies,
  getDisplayCategories,
  getOccasion,
} from '@/api/cook';
import { getSectionRecipes } from '@/api/recipes';

import { useIsVegetarian } from '../useIsVegetarian';
import { entriesOf } from './cache/entriesOf';
import { isMissing } from './cache/isMissing';
import { listState, type ListState, wholeList } from './cache/pagedList';
import { queryClient } from './cache/queryClient';
import { queryKeys } from './cache/queryKeys';

/** One of the sections whose title and recipes the server decides. */
export function useDynamicSectionFetch(sectionId: number) {
  const isVegetarian = useIsVegetarian();
  const { data, isLoading } = useQuery({
    queryKey: [queryKeys.cookDynamicSection, sectionId, isVegetarian],
    queryFn: async () => {
      const { data: section } = await getSectionRecipes({
        section_id: sectionId,
        veg_only: isVegetarian ? 1 : 0,
      });
      return { title: section.title || '', data: (section.recipes ?? []).filter(Boolean) };
    },
  });
  return { data, isLoading };
}

export function useTopCollectionFetch() {
  const { data = [], isLoading } = useQuery({
    queryKey: [queryKeys.cookTopCollection],
    queryFn: async () => entriesOf(await getDisplayCategories()),
  });
  return { data, isLoading };
}

const sections: Record<'cook' | 'category', readonly unknown[]> = {
  cook: [
    queryKeys.cookTopCollection,
    queryKeys.cookDynamicSection,
    queryKeys.cookFeaturedCreators,
    queryKeys.cookBrands,
  ],
  category: [queryKeys.cookGetRecipes],
};

/** Sections that failed to load are hidden. Says why the page lacks some, and retries them. */
export function useFailedSections(page: keyof typeof sections) {
  const missed = {
    type: 'active',
    predicate: ({ queryKey, state }: Query) =>
      sections[page].includes(queryKey[0]) && ['failed', 'offline'].includes(listState(state, 0)),
  } as const;
  const cache = queryClient.getQueryCache();
  const state = useSyncExternalStore(
    (onChange) => cache.subscribe(notifyManager.batchCalls(onChange)),
    (): ListState => {
      const [query] = cache.findAll(missed);
      return query ? listState(query.state, 0) : 'filled';
    }
  );
  return { state, refetch: () => void queryClient.refetchQueries(missed) };
}

/** Something that recipes are filed under. */
export interface Category {
  id: number;
  name: string;
  image: string | null;
  description?: string;
  type?: string; // of a diet: ids repeat between diets and allergies
}

const lists = {
  cookMeals: getAllMeals,
  cookCuisines: getAllCuisine,
  cookDiets: getDietsAllergies,
  cookAppliances: getAllEquipment,
  cookBabyAndMe: getBabyAndMe,
};

/** All meals, cuisines, diets and allergies, appliances, or occasions for mothers and babies. */
export const useCategories = (list: keyof typeof lists) =>
  wholeList(
    useQuery<Category[]>({
      queryKey: [queryKeys[list]],
      queryFn: async () => entriesOf<Category>(await lists[list]()),
    })
  );

export function useOccasion(id: number) {
  const query = useQuery({
    queryKey: [queryKeys.occasion, id],
    queryFn: async () => (await getOccasion(id)).data,
  });
  return { data: query.data, isMissing: isMissing(query) };
}
