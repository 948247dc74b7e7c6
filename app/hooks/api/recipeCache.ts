/** How cached recipes follow what the user does to them. */
import type { Recipe } from '@/models/records';

import { patchRecord, withFields } from './patchCache';
import { queryClient } from './queryClient';
import { queryKeys } from './queryKeys';

/** The liked and saved recipes are the server's lists: they are asked for again. */
const renew = (name: string) => void queryClient.invalidateQueries({ queryKey: [name] });

export function updateRecipeCachesLiked({
  id,
  is_liked,
  likes,
  recipe_likes,
}: Pick<Recipe, 'id' | 'is_liked' | 'likes' | 'recipe_likes'>) {
  patchRecord('recipe', id, (recipe) => withFields(recipe, { is_liked, likes, recipe_likes }));
  renew(queryKeys.profileLikedRecipes);
}

/** Saved becomes unsaved, and the other way round. */
export function updateRecipeCachesSaved(recipeId: number) {
  patchRecord('recipe', recipeId, (recipe) =>
    withFields(recipe, {
      is_favorite: !recipe.is_favorite,
      saved: recipe.saved + (recipe.is_favorite ? -1 : 1),
    })
  );
  renew(queryKeys.profileSavedRecipes);
}

/** Also for a recipe that the user reported: the server leaves it out of the user's lists from now on. */
export function onDeleteRecipe(recipeId: number) {
  patchRecord('recipe', recipeId, () => null);
}
