import { useEffect, useState } from 'react';

import { FailedPage } from '@/components/states/FailedPage';
import { LoadingPage } from '@/components/states/LoadingPage';
import { ResumeChanges } from '@/components/submission/ResumeChanges';
import { useRecipeToEdit } from '@/hooks/api/recipes';
import type { ScreenProps } from '@/routing/routes';
import { showToast } from '@/services/toast';
import { emptyRecipeForm, formOfRecipe } from '@/utils/recipeForm';

import { RecipeUpload } from './RecipeUpload';

/** Writes a recipe: a new one, a draft, or one that is published already. */
export function RecipeUploadContainer({ route }: ScreenProps<'Recipe Submission'>) {
  const { recipeId, recipe: draft, preSelectedChallenge, group } = route.params ?? {};
  if (recipeId !== undefined) return <PublishedRecipe id={recipeId} key={recipeId} />;
  const first = {
    ...emptyRecipeForm,
    ...draft,
    selectedGroups: group ? [group] : [], // not those of the draft
    challenge: draft?.challenge ?? preSelectedChallenge ?? null,
  };
  return <RecipeUpload first={first} resumed={draft} />;
}

/** The form waits for the recipe: publishing an empty one would delete its content. */
function PublishedRecipe({ id }: { id: number }) {
  const { data, hasFailed, refetch } = useRecipeToEdit(id);
  const [opened, setOpened] = useState(data); // a refetch must not overwrite what the user types
  if (!opened && data) setOpened(data);
  useEffect(() => {
    if (hasFailed) showToast({ type: 'danger', message: 'Failed to fetch recipe.' });
  }, [hasFailed]);

  if (opened) {
    return (
      <ResumeChanges id={id} kind="recipeChanges">
        {(changes) => <RecipeUpload first={changes ?? formOfRecipe(opened)} resumed={changes} />}
      </ResumeChanges>
    );
  }
  return hasFailed ? <FailedPage onRetry={() => void refetch()} /> : <LoadingPage />;
}
