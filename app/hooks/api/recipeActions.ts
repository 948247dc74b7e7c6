/** What the user does to a recipe. */
import { createSaved } from '@/api/posts';
import { deleteRecipe, getOneRecipe, reportRecipe, toggleRecipeLike } from '@/api/recipes';
import { useTranslation } from '@/i18n';
import type { Reaction, Recipe } from '@/models/records';
import { logAnalytics, mixpanel } from '@/services/analytics';

import { useUserAction } from '../useUserAction';
import { type Like, type Mark, setMark, toggleReaction } from './marks';
import { ownProfile } from './ownProfile';
import { addRecord, findRecord, patchRecord, patchRecords } from './patchCache';
import { queryClient } from './queryClient';
import { queryKeys } from './queryKeys';
import { retryUntilGone } from './retryUntilGone';

/**
 * Used by `like`: it ties the `is_liked` flag and the `likes` count to the request that flips them
 * and to the one that reads the recipe back.
 */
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
  // The profile is read when the request is made, not when this module loads, so the id belongs to
  // whoever is signed in at that moment. Without an id, 0 is sent.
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
  // The user's id is part of the key, so the change stays within this user's own list.
  const queryKey = [queryKeys[name], ownProfile().id];
  const recipe = findRecord('recipe', id);
  // Taking out needs only the id: for recipe 12, the callback gives null for that entry and hands
  // every other one back as it is. Putting in needs the whole recipe, taken from the cache. If no
  // copy is there, nothing can be inserted, so the list is marked stale for a refetch instead.
  if (!isIn) patchRecords<Recipe>(queryKey, (one) => (one.id === id ? null : one));
  else if (recipe) addRecord(queryKey, recipe, 'first');
  else void queryClient.invalidateQueries({ queryKey });
}

async function like(tap: Like) {
  // The list follows the state that comes back from here, not the one the tap assumed. If this
  // rejects, the list stays as it was and no event is tracked. Taking a like back is tracked under
  // the same event name.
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
  // `liked` comes from the props of the last render, so a tap is judged by what the tile showed.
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
      // The wanted state is the opposite of what the caller passed in: a recipe seen as unsaved
      // (`false` or missing) asks for `true`. The result, not this wish, then decides whether the
      // recipe enters or leaves the saved list.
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
      // The recipe leaves the cache only once this has resolved. A report that fails for good
      // throws here, and the recipe stays visible.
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
      // The order matters as it does for a report: removing the recipe first would hide one that
      // still exists if the request failed.
      await retryUntilGone(() => deleteRecipe(id));
      onDeleteRecipe(id);
    },
    success: t('toast:TOAST_SUCCESS_DELETE_RECIPE'),
    failure: t('toast:TOAST_FAILED_DELETE_RECIPE'),
  });
  return { onDelete: action, isLoading };
}
