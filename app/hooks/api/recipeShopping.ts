/*
 * Turns a recipe's ingredients into one shopping list entry, with each amount written out as text
 * for the chosen servings. The entry is saved with retries, and only then is the grocery list
 * refreshed.
 */
import { saveRecipeToList } from '@/api/groceryList';
import type { RecipeIngredient } from '@/models/records';
import { logAnalytics } from '@/services/analytics';
import { retryUntilAnswered } from '@/services/retryUntilAnswered';
import { scaleQuantity } from '@/utils/quantities';

import { useUserAction } from '../useUserAction';
import { NO_CATEGORY, refreshGroceryList } from './groceryList';
import { ownProfile } from './ownProfile';

interface ShoppedRecipe {
  id: number;
  ingredients: readonly RecipeIngredient[];
  originalServings: number;
  servings: number;
  isShoppable: boolean;
}

/** "0.25 cup" */
function describeAmount(
  { quantity, serving }: RecipeIngredient['pivot'],
  servings: Pick<ShoppedRecipe, 'servings' | 'originalServings'>
) {
  // A missing or zero quantity gives empty text, so a unit never stands alone.
  if (!quantity) return '';
  // An ingredient without a unit gives just the number, with no space after it.
  return [scaleQuantity({ quantity, ...servings }), serving].filter(Boolean).join(' ');
}

/** Puts a recipe's ingredients on the shopping list, enough for the chosen servings. */
export function useRecipeShopQuery({
  id,
  ingredients,
  originalServings,
  servings,
  isShoppable,
}: ShoppedRecipe) {
  // The action takes no argument: recipe and servings come from the hook's own parameters.
  const { action, isLoading } = useUserAction<void>({
    act: async () => {
      const user_id = ownProfile().id ?? 0;
      // Logged before the request, so a save that fails is counted too.
      logAnalytics('vm_mylist_add', { recipe_id: id, isShoppable: Number(isShoppable) });
      const entry = {
        recipe_id: id,
        ingredients: ingredients.map((ingredient) => ({
          recipe_id: id,
          user_id,
          ingredient_id: ingredient.id,
          category_id: ingredient.category_id ?? NO_CATEGORY,
          is_checked: false as const,
          description: describeAmount(ingredient.pivot, { servings, originalServings }),
        })),
      };
      // Safe to retry: it replaces the recipe's earlier entry.
      await retryUntilAnswered(() => saveRecipeToList(entry));
      // Reached only after the save has succeeded; refreshing earlier could load the list without
      // the new ingredients.
      refreshGroceryList();
    },
    success: 'Successfully saved recipe ingredients',
    failure: 'Failed to save recipe ingredients',
  });
  return { onListAdd: action, isLoading };
}
