/** Recipes from the server, and what users do to them. */
import { useQuery } from '@tanstack/react-query';
import { useRef } from 'react';

import { createSaved } from '@/api/posts';
import {
  deleteRecipe,
  getAllRecipe,
  getOneRecipe,
  getRecipesByProduct,
  getRecommended,
  getSellerRecipes,
  reportRecipe,
  searchRecipe,
  toggleRecipeLike,
  viewRecipe,
} from '@/api/recipes';
import { useTranslation } from '@/i18n';
import type { Reaction, Recipe } from '@/models/records';
import type { ListKind } from '@/models/resources';
import { logAnalytics, mixpanel } from '@/services/analytics';
import { retryUntilGone } from '@/services/retryUntilGone';
import { useAppSelector } from '@/store';

import { useUserAction } from '../useUserAction';
import { entriesOf } from './cache/entriesOf';
import { isDeleted, isMissing } from './cache/isMissing';
import { type Like, type Mark, setMark, toggleReaction } from './cache/marks';
import { pageOf, usePagedList } from './cache/pagedList';
import { addRecord, findRecord, patchRecord, patchRecords } from './cache/patchCache';
import { queryClient } from './cache/queryClient';
import { queryKeys } from './cache/queryKeys';
import { useStaleTime } from './cache/staleTime';
import { ownProfile } from './ownProfile';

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

const reaction: Mark<'recipe'> = {
  kind: 'recipe',
  field: 'is_liked',
  count: 'likes',
  toggle: toggleRecipeLike,
  read: getOneRecipe,
};

const bookmark: Mark<'recipe'> = {
  kind: 'recipe',
  field: 'is_favorite',
  count: 'saved',
  toggle: (id) => createSaved({ user_id: ownProfile().id ?? 0, recipe_id: id }),
  read: getOneRecipe,
};

/**
 * Updates the list of the user's liked or saved recipes in the cache, newest first, without a
 * refetch.
 */
function updateOwnList(
  name: 'profileLikedRecipes' | 'profileSavedRecipes',
  id: number,
  isIn: boolean
) {
  const queryKey = [queryKeys[name], ownProfile().id];
  const recipe = findRecord('recipe', id);
  if (!isIn) patchRecords<Recipe>(queryKey, (one) => (one.id === id ? null : one));
  else if (recipe) addRecord(queryKey, recipe, 'first');
  else void queryClient.invalidateQueries({ queryKey });
}

async function like(tap: Like) {
  const isOn = await toggleReaction(reaction, tap);
  updateOwnList('profileLikedRecipes', tap.id, isOn);
  mixpanel.track('recipe_like', { id: tap.id });
  return isOn;
}

export function useRecipeLikeQuery() {
  const { action, isLoading } = useUserAction({
    act: like,
    success: 'Successfully liked recipe',
    failure: 'Failed to like recipe',
  });
  return { onLikeRecipe: action, isLoading };
}

/** The same for a tile that shows one recipe. */
export function useRecipeLike({ id, is_liked: liked }: Pick<Recipe, 'id' | 'is_liked'>) {
  const { t } = useTranslation();
  const { action, isLoading } = useUserAction({
    act: like,
    success: t('recipe:SUCCESS_LIKE'),
    failure: t('recipe:FAILED_LIKE'),
  });
  return { onLike: (type?: Reaction) => action({ id, liked, type }), isLiking: isLoading };
}

interface Page {
  pageName: string; // both for analytics
  pageSection: string;
}

/** Saves a recipe or unsaves it. */
export function useRecipeSaveQuery({ pageName, pageSection }: Page) {
  const { t } = useTranslation();
  const { action, isLoading } = useUserAction({
    act: async ({ id, is_favorite: seen }: Pick<Recipe, 'id' | 'is_favorite'>) => {
      const isOn = await setMark(bookmark, id, !seen);
      updateOwnList('profileSavedRecipes', id, isOn);
      logAnalytics('vm_toggle_fav', { id, from: pageName, section: pageSection });
      mixpanel.track('recipe_saved', { id });
      return isOn;
    },
    success: t('recipe:RECIPE_SAVE_SUCCESS'),
    failure: 'Failed to save recipe',
  });
  return { onSave: action, isLoading };
}

/** Also after a report: from then on the server leaves the recipe out of this user's lists. */
const onDeleteRecipe = (recipeId: number) => patchRecord('recipe', recipeId, () => null);

export function useRecipeReportQuery() {
  const { t } = useTranslation();
  const { action, isLoading } = useUserAction({
    act: async ({ id, comment }: { id: number; comment: string }) => {
      await retryUntilGone(() => reportRecipe(id, { comment }));
      onDeleteRecipe(id);
    },
    success: t('toast:TOAST_SUCCESS_REPORT_RECIPE'),
    failure: t('toast:TOAST_FAILED_REPORT_RECIPE'),
  });
  return { onReport: action, isLoading };
}

export function useRecipeDeleteQuery() {
  const { t } = useTranslation();
  const { action, isLoading } = useUserAction({
    act: async (id: number) => {
      await retryUntilGone(() => deleteRecipe(id));
      onDeleteRecipe(id);
    },
    success: t('toast:TOAST_SUCCESS_DELETE_RECIPE'),
    failure: t('toast:TOAST_FAILED_DELETE_RECIPE'),
  });
  return { onDelete: action, isLoading };
}
