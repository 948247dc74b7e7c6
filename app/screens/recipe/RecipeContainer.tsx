/*
 * Fetches the recipe by the route's id and shows a loading page until it arrives, then hands it to
 * RecipePage with the navigation callbacks. A missing recipe triggers the toast and the way back
 * through useLeaveWhenMissing.
 */
import { LoadingPage } from '@/components/states/LoadingPage';
import { useRecipeDataQuery } from '@/hooks/api/recipes';
import { useLeaveWhenMissing } from '@/hooks/useLeaveWhenMissing';
import { useTranslation } from '@/i18n';
import { push } from '@/routing/navigate';
import type { ScreenProps } from '@/routing/routes';

import { RecipePage } from './RecipePage';

/** Loads the recipe that the route names; without one the user is told so and led back. */
export function RecipeContainer({ route }: ScreenProps<'Recipe'>) {
  const { t } = useTranslation();
  const { recipeId } = route.params;
  const { data: recipe, isMissing } = useRecipeDataQuery({ id: recipeId, view: true });
  useLeaveWhenMissing(isMissing, t('toast:TOAST_FAILED_RECIPE_FETCH'));

  if (!recipe) return <LoadingPage />;
  // The key remounts the page for another id, so the servings chosen for one recipe don't carry
  // over.
  return (
    <RecipePage
      key={recipe.id}
      onNavigateComments={() => push('Recipe Comments', { id: recipe.id })}
      onPublish={() => push('Submission Form', { preSelectedRecipe: recipe })}
      recipe={recipe}
    />
  );
}
