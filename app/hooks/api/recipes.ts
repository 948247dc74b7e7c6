/** Recipes from the server. */
import { useQuery } from '@tanstack/react-query';
import { useRef } from 'react';

import {
  getAllRecipe,
  getOneRecipe,
  getRecipesByProduct,
  getRecommended,
  getSellerRecipes,
  searchRecipe,
  viewRecipe,
} from '@/api/recipes';
import type { ListKind } from '@/models/resources';
import { useAppSelector } from '@/store';

import { entriesOf } from './entriesOf';
import { isDeleted, isMissing } from './isMissing';
import { pageOf, usePagedList } from './pagedList';
import { findRecord } from './patchCache';
import { queryKeys } from './queryKeys';
import { useStaleTime } from './staleTime';

interface RecipeQuery {
  id: number | string; // links bring text
  view?: boolean; // counts as a view, once
}

/**
 * One recipe. A cached copy from a list shows until it has loaded, and stays if it can't be loaded.
 */
export function useRecipeDataQuery({ id, view = false }: RecipeQuery) {
  const recipeId = Number(id);
  const viewed = useRef<number>(undefined);
  const query = useQuery({
    queryKey: [queryKeys.recipe, recipeId],
    queryFn: async () => {
      const { data: recipe } = await getOneRecipe(recipeId);
      if (view && viewed.current !== recipeId) viewRecipe(recipeId).catch(() => {});
      viewed.current = recipeId;
      return recipe;
    },
    initialData: () => findRecord('recipe', recipeId),
    initialDataUpdatedAt: 0, // stale at once, so the recipe is still fetched
    staleTime: useStaleTime(),
  });
  return { data: query.data, isMissing: isMissing(query), isFetching: query.isFetching };
}

const SHORT = 8; // recipes in a carousel, or at a time in a list

export const useSearchRecipes = (kind: ListKind, id: number) =>
  usePagedList({
    queryKey: [queryKeys.cookSearchRecipes, kind, id],
    fetchPage: async (page) => pageOf(await searchRecipe({ [kind]: [id], count: SHORT, page })),
  });

export const useSellerRecipes = (sellerId: number) =>
  usePagedList({
    queryKey: [queryKeys.recipesBySeller, sellerId],
    fetchPage: async (page) => pageOf(await getSellerRecipes(sellerId, { page })),
  });

export const useProductRecipes = (productId: number) =>
  usePagedList({
    queryKey: [queryKeys.productRecipes, productId],
    fetchPage: async (page) =>
      pageOf(await getRecipesByProduct(productId, { page, paginate: true })),
  });

export function useGetAllRecipes(kind: ListKind, id: number) {
  const { data = [], isLoading } = useQuery({
    queryKey: [queryKeys.cookGetRecipes, kind, id],
    queryFn: async () => entriesOf(await getAllRecipe({ [kind]: [id], count: SHORT })),
  });
  return { data, isLoading };
}

/** Recipes that keep to the user's diets and allergies. */
export function useRecommendedRecipes() {
  const { allergies, dietaries } = useAppSelector(
    ({ authentication }) => authentication.onboardingData
  );
  const { data = [], isLoading } = useQuery({
    queryKey: [queryKeys.recommendedRecipes, allergies, dietaries],
    queryFn: async () =>
      entriesOf(await getRecommended({ allergies, dietaries, is_recipe_details: true })),
  });
  return { data, isLoading };
}

/**
 * The recipe as the server has it now, for its author to edit. Cached copies may be older, and
 * saving them would undo later changes.
 */
export function useRecipeToEdit(id: number) {
  const { status, data, isFetchedAfterMount, isError, refetch } = useQuery({
    queryKey: [queryKeys.recipe, id],
    queryFn: async () => (await getOneRecipe(id)).data,
    refetchOnMount: 'always',
  });
  const isCurrent = status === 'success' && isFetchedAfterMount;
  return {
    data: isCurrent ? data : undefined,
    hasFailed: isError || (isCurrent && !data),
    refetch,
  };
}

export const isRecipeGone = (id: number) => isDeleted(() => getOneRecipe(id));
