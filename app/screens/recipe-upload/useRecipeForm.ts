import { useEffect, useState } from 'react';
import { useForm } from 'react-hook-form';

import { publishForm } from '@/hooks/api/publishing/publishing';
import { useSubmitForm } from '@/hooks/useSubmitForm';
import { useTranslation } from '@/i18n';
import type { RecipeFormValues } from '@/models/forms';
import { go } from '@/routing/navigate';
import { mixpanel } from '@/services/analytics';
import { submitSentry } from '@/services/crashReports';
import { openDraft } from '@/services/drafts';
import { showToast } from '@/services/toast';
import { countWrittenParts, isBlankForm, isSameRecipe } from '@/utils/recipeForm';

interface Opened {
  first: RecipeFormValues;
  resumed?: RecipeFormValues | undefined; // the draft that was opened
}

/**
 * The recipe form. Every change is saved as a draft. For a published recipe these are changes that
 * are offered when it is edited again.
 */
export function useRecipeForm({ first: opened, resumed }: Opened) {
  const { t } = useTranslation();
  const { submitForm, withdraw, isSubmitting } = useSubmitForm('recipe');
  const [first] = useState(opened);
  const isEdit = first.id !== null;
  const form = useForm<RecipeFormValues>({ defaultValues: first, shouldFocusError: false });
  const [draft] = useState(() => openDraft(isEdit ? 'recipeChanges' : 'recipe', resumed));

  useEffect(() => {
    mixpanel.track(isEdit ? 'recipe_edit_page' : 'recipe_creation_page');
    mixpanel.timeEvent('recipe_submission');
  }, [isEdit]);
  useEffect(
    () =>
      form.subscribe({
        formState: { values: true },
        callback({ values }) {
          const isEmpty = isEdit ? !resumed && isSameRecipe(values, first) : isBlankForm(values);
          void draft.write(isEmpty ? null : values);
        },
      }),
    [form, draft, isEdit, resumed, first]
  );

  return {
    form,
    isEdit,
    isSubmitting,

    hasSomethingToLose() {
      const values = form.getValues();
      return countWrittenParts(values) > 0 && !isSameRecipe(values, first);
    },

    /**
     * The user leaves without saving. For a published recipe the changes that the form was opened
     * with stay.
     */
    leaveUnsaved: () => isEdit && void draft.write(resumed ?? null),

    /** Resolves to whether the draft is saved. Shows a toast in any case. */
    async saveDraft() {
      if (isEdit) {
        showToast({ type: 'danger', message: t('toast:TOAST_CANNOT_SAVE_DRAFT') });
        return false;
      }
      withdraw();
      try {
        await draft.save(form.getValues());
        const message = t('toast:TOAST_SUCCESS_RECIPE_SAVE');
        showToast({ type: 'success', message, onPress: () => go('Profile') });
        return true;
      } catch {
        showToast({ type: 'danger', message: t('toast:TOAST_FAILED_RECIPE_SAVE') });
        return false;
      }
    },

    /** Submits the recipe for publishing. */
    async submit(sheetClosed: Promise<void>) {
      try {
        await submitForm({
          complete: async () => form.getValues(),
          draft,
          sheetClosed,
          queue(values) {
            mixpanel.track('recipe_submission');
            publishForm('recipe', values);
          },
        });
      } catch (error) {
        submitSentry('RecipeUpload.@submit', error);
        showToast({ type: 'danger', message: t('toast:TOAST_FAILED_RECIPE_SUBMIT') });
      }
    },
  };
}
