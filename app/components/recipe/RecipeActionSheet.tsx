/*
 * Assembles the entries for a recipe's action sheet and hands them to the shared sheet. Sharing
 * and saving go to the parent through callbacks, while deleting and reporting run their queries
 * from here and tell the parent when the recipe is gone.
 */
import { RecordActionSheet } from '@/components/overlay/RecordActionSheet';
import { useRecipeDeleteQuery, useRecipeReportQuery } from '@/hooks/api/recipes';
import { useTranslation } from '@/i18n';
import type { Recipe } from '@/models/records';
import { push } from '@/routing/navigate';

interface RecipeActionSheetProps {
  recipe: Pick<Recipe, 'id' | 'is_favorite' | 'publisher'>;
  onShare: () => void;
  onSave: () => void;
  isSaving: boolean;
  onGone?: () => void; // deleted, or reported and out of this user's sight
}

/** The options of a recipe. */
export function RecipeActionSheet({
  recipe: { id, is_favorite, publisher },
  onShare,
  onSave,
  isSaving,
  onGone,
}: RecipeActionSheetProps) {
  const { t } = useTranslation();
  const { onReport, isLoading: isReporting } = useRecipeReportQuery();
  const { onDelete, isLoading: isDeleting } = useRecipeDeleteQuery();
  // Passes the result through unchanged, so the sheet still learns the outcome. After a false
  // result onGone is not called and the parent stays where it is.
  const leaveWhen = (isGone: boolean) => {
    if (isGone) onGone?.();
    return isGone;
  };

  const share = { label: t('general:GENERAL_SHARE'), onPress: onShare };
  // The label changes with is_favorite but the callback does not, so the parent has to know which
  // way to switch.
  const save = {
    label: t(is_favorite ? 'general:GENERAL_UNSAVE' : 'general:GENERAL_SAVE'),
    onPress: onSave,
  };
  const edit = {
    label: t('recipeUpload:RECIPE_EDIT'),
    onPress: () => push('Recipe Submission', { recipeId: id }),
  };
  // Only the author's list has the edit entry. Without a publisher, both id and name of the author
  // are undefined.
  return (
    <RecordActionSheet
      author={{ id: publisher?.user_id, name: publisher?.name }}
      forAuthor={[share, edit, save]}
      forOthers={[share, save]}
      isLoading={isSaving || isReporting || isDeleting}
      onDelete={async () => leaveWhen(await onDelete(id))}
      onReport={async (comment) => leaveWhen(await onReport({ id, comment }))}
      testID="recipe_options_btn"
    />
  );
}
