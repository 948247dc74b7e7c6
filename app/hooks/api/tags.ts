/** What recipes are made of and filed under, looked up while a recipe is written. */
import { keepPreviousData, useQuery } from '@tanstack/react-query';

import {
  getCommonIngredientQuery,
  getCuisinesQuery,
  getEquipmentQuery,
  getFeelingsQuery,
  getMealsQuery,
  getOccasionQuery,
  getUniteByQuery,
} from '@/api/tags';

import { entriesOf } from './cache/entriesOf';
import { queryKeys } from './cache/queryKeys';

/** Matches for a typed text. Those for the previous text stay until the new ones have loaded. */
function useTags(name: string, query: string, getTags: typeof getCuisinesQuery) {
  const {
    data = [],
    isFetching,
    isError,
    refetch,
  } = useQuery({
    queryKey: [name, query],
    // The text is part of the key, so each text has its own cache entry, and the request closes
    // over the same text.
    queryFn: async () => entriesOf(await getTags({ query })),
    placeholderData: keepPreviousData,
  });
  // `isFetching` also covers later texts: while the previous matches stand in, the query already
  // counts as loaded and its own `isLoading` would be false. `retry` is set only after a failure,
  // so a caller can tell by it whether there is anything to repeat.
  return { data, isLoading: isFetching, retry: isError ? refetch : undefined };
}

/**
 * This hook and its siblings differ in cache name, request and the name they give to `data`.
 * Without separate cache names, "sa" typed for a feeling would show the matches cached for an
 * occasion.
 */
export function useFeelingsQuery(query: string) {
  const { data: feelings, ...state } = useTags(queryKeys.recipeFeelings, query, getFeelingsQuery);
  return { feelings, ...state };
}

export function useOccasionsQuery(query: string) {
  const { data: occasions, ...state } = useTags(queryKeys.recipeOccasions, query, getOccasionQuery);
  return { occasions, ...state };
}

export function useCommonIngredientsQuery(query: string) {
  const { data: commonIngredients, ...state } = useTags(
    queryKeys.recipeCommonIngredient,
    query,
    getCommonIngredientQuery
  );
  return { commonIngredients, ...state };
}

export function useCuisinesQuery(query: string) {
  const { data: cuisines, ...state } = useTags(queryKeys.recipeCuisines, query, getCuisinesQuery);
  return { cuisines, ...state };
}

export function useEquipmentQuery(query: string) {
  const { data: equipment, ...state } = useTags(
    queryKeys.recipeAppliances,
    query,
    getEquipmentQuery
  );
  return { equipment, ...state };
}

export function useMealsQuery(query: string) {
  const { data: meals, ...state } = useTags(queryKeys.recipeMeals, query, getMealsQuery);
  return { meals, ...state };
}

/** The units that ingredients are measured in. */
export function useIngredientUnit() {
  // Here `isLoading` is the library's own: true during the first load, but not while units already
  // in the cache are fetched again.
  const { data: storedUnits = [], isLoading } = useQuery({
    queryKey: [queryKeys.recipeUnits],
    queryFn: async () => entriesOf(await getUniteByQuery({ query: '' })),
  });
  return { storedUnits, isLoading };
}
