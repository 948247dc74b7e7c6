/*
 * Takes the allergies and diets from the sign-in state and puts both into the query key, so a
 * changed choice fetches another list. Callers get an empty list until a reply has come.
 */
import { useQuery } from '@tanstack/react-query';

import { getRecommended } from '@/api/recipes';
import { useAppSelector } from '@/store';

import { queryKeys } from './queryKeys';

/** Recipes that keep to the user's diets and allergies. */
export function useRecommendedRecipes() {
  const { allergies, dietaries } = useAppSelector(
    ({ authentication }) => authentication.onboardingData
  );
  const { data = [], isLoading } = useQuery({
    queryKey: [queryKeys.recommendedRecipes, allergies, dietaries],
    queryFn: async () =>
      (await getRecommended({ allergies, dietaries, is_recipe_details: true })).data,
  });
  return { data, isLoading };
}
