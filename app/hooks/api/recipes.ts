/** Recipes from the server, and what the user does to them. */
import { useQuery } from '@tanstack/react-query';

import { saveRecipeToList } from '@/api/groceryList';
import { createSaved } from '@/api/posts';
import {
  deleteRecipe,
  getAllRecipe,
  getOneRecipe,
  getRecipesByProduct,
  getRecipesByPublisherId,
  getRecommended,
  getSellerRecipes,
  reportRecipe,
  searchRecipe,
  toggleRecipeLike,
  viewRecipe,
} from '@/api/recipes';
import { useTranslation } from '@/i18n';
import { failedReply } from '@/models/http';
import type { Reaction, RecipeIngredient } from '@/models/records';
import type { ListKind } from '@/models/resources';
import { logAnalytics, mixpanel } from '@/services/analytics';
import { eventBus, RECIPE_EVENTS } from '@/services/eventBus';
import { store, useAppSelector } from '@/store';
import { computeQuantity } from '@/utils/quantities';

import { useUserAction } from '../useUserAction';
import { pageOf, usePagedList } from './pagedList';
import { findRecord } from './patchCache';
import { queryClient } from './queryClient';
import { queryKeys } from './queryKeys';
import { onDeleteRecipe, updateRecipeCachesLiked, updateRecipeCachesSaved } from './recipeCache';

interface RecipeQuery {
  id: number | string; // links bring text
  view?: boolean; // counts as a view
}

/**
 * One recipe. A copy that a list brought is the recipe until the server's own is there, and stays if
 * that can't be had.
 */
export function useRecipeDataQuery({ id, view = false }: RecipeQuery) {
  const recipeId = Number(id);
  const { data, error } = useQuery({
    queryKey: [queryKeys.recipe, recipeId],
    queryFn: async () => {
      const { data: recipe } = await getOneRecipe(recipeId);
      if (view) viewRecipe(recipeId).catch(() => {});
      return recipe;
    },
    initialData: () => findRecord('recipe', recipeId),
    initialDataUpdatedAt: 0, // it is asked for all the same
  });
  const isGone = failedReply(error)?.status === 404;
  return { data, isMissing: isGone || (!data && error !== null) };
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
    queryFn: async () => (await getAllRecipe({ [kind]: [id], count: SHORT })).data,
  });
  return { data, isLoading };
}

/** Waits until the cook's record has told the id. */
export function useFeaturedCookRecipes(publisherId: number | null | undefined) {
  const { data, isPending } = useQuery({
    queryKey: [queryKeys.featuredCookRecipes, publisherId],
    queryFn: async () => (await getRecipesByPublisherId(publisherId ?? 0)).data,
    enabled: Boolean(publisherId),
  });
  return { data, isLoading: isPending };
}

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

interface Like {
  id: number;
  type?: Reaction | undefined;
}

async function like({ id, type }: Like) {
  const { data } = await toggleRecipeLike(id, type);
  updateRecipeCachesLiked(data);
  mixpanel.track('recipe_like', { id });
  return data;
}

/** Gives a reaction, changes it, or takes it back when it is the same again. */
export function useRecipeLikeQuery() {
  const { action, isLoading } = useUserAction({
    act: like,
    success: 'Successfully liked recipe',
    failure: 'Failed to like recipe',
  });
  return { onLikeRecipe: action, isLoading };
}

/** The same for a tile that shows one recipe. */
export function useRecipeLike(recipeId: number) {
  const { t } = useTranslation();
  const { action, isLoading } = useUserAction({
    act: async (reaction: Like) => {
      const { id, is_liked, likes } = await like(reaction);
      eventBus.emit(RECIPE_EVENTS.RECIPE_UPDATE_DATA, { id, is_liked, likes });
    },
    success: t('recipe:SUCCESS_LIKE'),
    failure: t('recipe:FAILED_LIKE'),
  });
  return { onLike: (type?: Reaction) => action({ id: recipeId, type }), isLiking: isLoading };
}

const ownId = () => store.getState().authentication.profileData.id ?? 0;

/** Saves a recipe or unsaves it. The page's names are for analytics. */
export function useRecipeSaveQuery({
  pageName,
  pageSection,
}: {
  pageName: string;
  pageSection: string;
}) {
  const { t } = useTranslation();
  const { action, isLoading } = useUserAction({
    act: async (id: number) => {
      await createSaved({ user_id: ownId(), recipe_id: id });
      logAnalytics('vm_toggle_fav', { id, from: pageName, section: pageSection });
      updateRecipeCachesSaved(id);
      mixpanel.track('recipe_saved', { id });
    },
    success: t('recipe:RECIPE_SAVE_SUCCESS'),
    failure: 'Failed to save recipe',
  });
  return { onSave: action, isLoading };
}

export function useRecipeReportQuery() {
  const { t } = useTranslation();
  const { action, isLoading } = useUserAction({
    act: async ({ id, comment }: { id: number; comment: string }) => {
      await reportRecipe(id, { comment });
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
      await deleteRecipe(id);
      onDeleteRecipe(id);
    },
    success: t('toast:TOAST_SUCCESS_DELETE_RECIPE'),
    failure: t('toast:TOAST_FAILED_DELETE_RECIPE'),
  });
  return { onDelete: action, isLoading };
}

interface ShoppedRecipe {
  id: number;
  ingredients: readonly RecipeIngredient[];
  originalServings: number;
  servings: number;
  isShoppable: boolean;
}

const NO_CATEGORY = 17;

/** "0.25 cup"; a quantity that is no number stays as it was written. */
function describeAmount(
  { quantity, serving }: RecipeIngredient['pivot'],
  servings: Pick<ShoppedRecipe, 'servings' | 'originalServings'>
) {
  if (!quantity) return '';
  const amount = computeQuantity({ quantity, ...servings }) || quantity;
  return [amount, serving].filter(Boolean).join(' ');
}

/** Puts a recipe's ingredients on the shopping list, enough for the chosen servings. */
export function useRecipeShopQuery({
  id,
  ingredients,
  originalServings,
  servings,
  isShoppable,
}: ShoppedRecipe) {
  const { action, isLoading } = useUserAction<void>({
    act: async () => {
      logAnalytics('vm_mylist_add', { recipe_id: id, isShoppable: Number(isShoppable) });
      await saveRecipeToList({
        recipe_id: id,
        ingredients: ingredients.map((ingredient) => ({
          recipe_id: id,
          user_id: ownId(),
          ingredient_id: ingredient.id,
          category_id: ingredient.category_id ?? NO_CATEGORY,
          is_checked: false,
          description: describeAmount(ingredient.pivot, { servings, originalServings }),
        })),
      });
      void queryClient.invalidateQueries({ queryKey: [queryKeys.shopMyList] });
      void queryClient.invalidateQueries({ queryKey: [queryKeys.shopIngredients] });
    },
    success: 'Successfully saved recipe ingredients',
    failure: 'Failed to save recipe ingredients',
  });
  return { onListAdd: action, isLoading };
}
