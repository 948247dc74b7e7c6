import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { HeaderComponent } from '@/components/header/HeaderComponent';
import { UnhappyState } from '@/components/states/UnhappyState';
import { WaitingPage } from '@/components/states/WaitingPage';
import { useRecipeToEdit } from '@/hooks/api/recipes';
import { useTranslation } from '@/i18n';
import type { ScreenProps } from '@/routing/routes';
import { showToast } from '@/services/toast';
import { colors } from '@/theme';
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

/** Nothing can be written, and so nothing be published, before the recipe is there. */
function PublishedRecipe({ id }: { id: number }) {
  const { t } = useTranslation();
  const { data, hasFailed, refetch } = useRecipeToEdit(id);
  const [opened, setOpened] = useState(data); // later copies are none of the writer's business
  if (!opened && data) setOpened(data);
  useEffect(() => {
    if (hasFailed) showToast({ type: 'danger', message: 'Failed to fetch recipe.' });
  }, [hasFailed]);

  if (opened) return <RecipeUpload first={formOfRecipe(opened)} />;
  if (!hasFailed) return <WaitingPage />;
  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      <HeaderComponent isBack />
      <UnhappyState
        buttonText={t('general:GENERAL_OFFLINE_RETRY')}
        onButtonPress={() => void refetch()}
        text={t('general:GENERAL_API_ERROR')}
      />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.white } });
