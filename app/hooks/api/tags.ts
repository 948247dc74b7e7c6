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

import { entriesOf } from './entriesOf';
import { queryKeys } from './queryKeys';

/** What matches a typed text; the matches of the text before stay until the new ones come. */
function useTags(name: string, query: string, getTags: typeof getCuisinesQuery) {
  const { data = [], isFetching } = useQuery({
    queryKey: [name, query],
    queryFn: async () => entriesOf(await getTags({ query })),
    placeholderData: keepPreviousData,
  });
  return { data, isLoading: isFetching };
}

export function useFeelingsQuery(query: string) {
  const { data: feelings, isLoading } = useTags(queryKeys.recipeFeelings, query, getFeelingsQuery);
  return { feelings, isLoading };
}

export function useOccasionsQuery(query: string) {
  const { data: occasions, isLoading } = useTags(
    queryKeys.recipeOccasions,
    query,
    getOccasionQuery
  );
  return { occasions, isLoading };
}

export function useCommonIngredientsQuery(query: string) {
  const { data: commonIngredients, isLoading } = useTags(
    queryKeys.recipeCommonIngredient,
    query,
    getCommonIngredientQuery
  );
  return { commonIngredients, isLoading };
}

export function useCuisinesQuery(query: string) {
  const { data: cuisines, isLoading } = useTags(queryKeys.recipeCuisines, query, getCuisinesQuery);
  return { cuisines, isLoading };
}

export function useEquipmentQuery(query: string) {
  const { data: equipment, isLoading } = useTags(
    queryKeys.recipeAppliances,
    query,
    getEquipmentQuery
  );
  return { equipment, isLoading };
}

export function useMealsQuery(query: string) {
  const { data: meals, isLoading } = useTags(queryKeys.recipeMeals, query, getMealsQuery);
  return { meals, isLoading };
}

/** The units that ingredients are measured in. */
export function useIngredientUnit() {
  const { data: storedUnits = [], isLoading } = useQuery({
    queryKey: [queryKeys.recipeUnits],
    queryFn: async () => entriesOf(await getUniteByQuery({ query: '' })),
  });
  return { storedUnits, isLoading };
}
