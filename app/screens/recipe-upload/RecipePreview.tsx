/*
 * Renders the current form values with the components of the recipe page, inside a full screen
 * overlay. The page takes a copy of the values when it mounts, brings ingredients, times and empty
 * texts into the shape those components take, and leaves saving and submitting to the caller. It
 * needs to sit inside the recipe's form provider, from which it reads the values.
 */
import { useEffect, useState, type ReactNode } from 'react';
import { useFormContext } from 'react-hook-form';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Avatar } from '@/components/controls/Avatar';
import { Text } from '@/components/controls/Text';
import { FocusOverlay, type CloseOverlay } from '@/components/overlay/FocusOverlay';
import { RecipeHead } from '@/components/recipe/RecipeHead';
import { RecipeIngredients } from '@/components/recipe/RecipeIngredients';
import { RecipeTags } from '@/components/recipe/RecipeTags';
import { Steps } from '@/components/recipe/Steps';
import { priceRange } from '@/config/constants';
import { useTranslation } from '@/i18n';
import type { RecipeFormValues } from '@/models/forms';
import { mixpanel } from '@/services/analytics';
import { useAppSelector } from '@/store';
import { colors, fonts, styling, textStyles } from '@/theme';
import { countWrittenParts, FORM_PARTS } from '@/utils/recipeForm';
import { parseRecipeIngredients } from '@/utils/recipeIngredients';

import { RecipePreviewMedia } from './RecipePreviewMedia';
import { WizardHeader } from './WizardHeader';

interface PreviewPageProps {
  isSubmitting: boolean;
  onClose: CloseOverlay;
  /**
   * Saving and submitting are separate actions of the header; neither closes the preview here.
   */
  onSave: () => void;
  onSubmit: () => void;
}

interface RecipePreviewProps extends PreviewPageProps {
  isVisible: boolean;
  /**
   * Rendered inside the overlay, after the page.
   */
  children: ReactNode; // what opens above it
}

/** The recipe as others will see it, and the button that publishes it. */
export function RecipePreview({ isVisible, children, ...props }: RecipePreviewProps) {
  useEffect(() => mixpanel.track('recipe_preview_page'), []);
  return (
    <FocusOverlay
      animationType="slide"
      fullScreen
      onClose={props.onClose}
      onRequestClose={props.onClose}
      overlayStyle={styles.screen}
      showOverlay={isVisible}>
      <PreviewPage {...props} />
      {children}
    </FocusOverlay>
  );
}

function PreviewPage({ isSubmitting, onClose, onSave, onSubmit }: PreviewPageProps) {
  const { t } = useTranslation();
  const { getValues } = useFormContext<RecipeFormValues>();
  // Taken once, on mounting, so the preview doesn't follow later changes of the form. The copy is
  // shallow: lists and objects in it are still those of the form and must not be changed here.
  const [recipe] = useState(() => ({ ...getValues() }));
  // Only for trying out other amounts. The buttons below go down to 1 at the least, and the form
  // keeps its own number, which is passed along as the original.
  const [servings, setServings] = useState(recipe.servings);
  // The form keeps ingredients in a form that has to be parsed first. The result is dressed up as
  // the records that the ingredient list takes: the position serves as id, the quantity becomes a
  // string, and there is no category and no product.
  const ingredients = parseRecipeIngredients(recipe.ingredients).map(
    ({ name, section, quantity, serving, comment }, id) => ({
      id,
      name,
      category_id: null,
      products: [],
      pivot: { section, quantity: String(quantity), serving, comment },
    })
  );
  // Submitting is possible only if all form parts are written and at least one ingredient could be
  // parsed; text that parses to nothing doesn't count. An empty name or description is replaced by
  // a translated text for display only. The total time is the sum of both times, so 15 and 30
  // minutes show as 45.
  return (
    <SafeAreaView edges={['top']} style={styles.screen}>
      <WizardHeader
        action={t('recipeUpload:RECIPE_SUBMIT')}
        disabled={countWrittenParts(recipe) < FORM_PARTS || ingredients.length === 0}
        loading={isSubmitting ? 'action' : undefined}
        onAction={onSubmit}
        onBack={() => onClose(false)}
        onSave={onSave}
      />
      <ScrollView bounces={false} contentContainerStyle={styles.page}>
        <Text style={styles.tip}>
          {t('recipeUpload:RECIPE_PREVIEW_SUBMISSION')}
          <Text style={styles.bold}>{`"${recipe.recipename}"`}</Text>
        </Text>
        <RecipePreviewMedia
          cover={recipe.video_thumbnail}
          photos={recipe.images}
          video={recipe.video?.uri}
        />
        <RecipeHead
          isPreview
          recipe={{
            ...recipe,
            recipename: recipe.recipename || t('recipeUpload:RECIPE_EMPTY_NAME'),
            description: recipe.description || t('recipeUpload:RECIPE_EMPTY_DESCRIPTION'),
            total_time: recipe.preptime + recipe.cookingtime,
          }}>
          <Creator price={recipe.price} />
        </RecipeHead>
        <RecipeIngredients
          adjustServing={(isLess) => setServings(Math.max(1, servings + (isLess ? -1 : 1)))}
          ingredients={ingredients}
          originalServings={recipe.servings}
          servings={servings}
        />
        <Steps steps={recipe.instructions} />
        <RecipeTags recipe={recipe} />
      </ScrollView>
    </SafeAreaView>
  );
}

function Creator({ price }: Pick<RecipeFormValues, 'price'>) {
  const { t } = useTranslation();
  const { name, avatar } = useAppSelector(({ authentication }) => authentication.profileData);
  // Object keys are strings, so they are turned into numbers before they are compared: a price of
  // 2 finds the key '2'. If no key fits, nothing is shown beside the name.
  const level = Object.entries(priceRange).find(([key]) => Number(key) === price)?.[1];
  return (
    <View style={styles.row}>
      <Avatar size={48} source={avatar} />
      <View style={styles.words}>
        <Text numberOfLines={2} style={styles.creator}>
          {name}
        </Text>
        <Text style={styles.quiet}>{t('recipe:RECIPE_CREATOR')}</Text>
      </View>
      {level && (
        <Text style={styles.bold}>
          {level.count} ({t(level.translation)})
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  page: { paddingBottom: 40 },
  tip: {
    ...textStyles.text,
    paddingHorizontal: styling.margin,
    paddingVertical: 10,
    backgroundColor: colors.yellow_6,
  },
  bold: { fontFamily: fonts.lato.bold },
  row: { flexDirection: 'row', alignItems: 'center', gap: styling.gap },
  words: { flex: 1, gap: 2 },
  creator: { ...textStyles.reading, fontFamily: fonts.lato.bold },
  quiet: { color: colors.gray_11 },
});
