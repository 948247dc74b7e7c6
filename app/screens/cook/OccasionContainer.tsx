/*
 * Loads one occasion by its id and shows its recipes in the shared grid page, with the occasion's
 * name as both title and share message.
 */
import { LoadingPage } from '@/components/states/LoadingPage';
import { useOccasion } from '@/hooks/api/cook';
import { useSearchRecipes } from '@/hooks/api/recipes';
import { useLeaveWhenMissing } from '@/hooks/useLeaveWhenMissing';
import { useTranslation } from '@/i18n';
import type { ScreenProps } from '@/routing/routes';
import { getDeeplinkParamsOccasion } from '@/routing/shareLinks';

import { RecipeGridPage } from './RecipeGridPage';

/** A top collection. */
export function OccasionContainer({ route }: ScreenProps<'Occasion'>) {
  const { id } = route.params;
  const { t } = useTranslation();
  const { data: occasion, isMissing } = useOccasion(id);
  // Needs only the id, so the recipes don't wait for the occasion itself.
  const list = useSearchRecipes('occasions', id);
  // Must stay above the return below: a missing occasion is still undefined, and that return would
  // skip the hook.
  useLeaveWhenMissing(isMissing, t('toast:TOAST_FAILED_OCCASION_FETCH'));
  if (!occasion) return <LoadingPage />;
  return (
    <RecipeGridPage
      link={getDeeplinkParamsOccasion(occasion)}
      list={list}
      message={occasion.name}
      pageName="Occasion"
      pageSection="Occasion"
      title={occasion.name}
    />
  );
}
