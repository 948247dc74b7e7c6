import { logAnalytics, mixpanel } from '@/services/analytics';

import { push } from './navigate';

/** Shows a recipe that the user chose on a page; the page's names are for analytics. */
export function openRecipe(recipeId: number, pageName = '', pageSection = '') {
  logAnalytics('vm_recipe_clicked', { recipe: recipeId, from: pageName, section: pageSection });
  mixpanel.track('go_to_recipe_press', { id: recipeId });
  push('Recipe', { recipeId });
}
