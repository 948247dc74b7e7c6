/*
 * Lays out the last details of a recipe: a tip that quotes its name, the difficulty, the challenge
 * and the brands. The parts share no state with each other; each reads and writes its own field of
 * the form that surrounds the step. The difficulty is a row of radio buttons that, unlike usual
 * ones, can be cleared again.
 */
import { StyleSheet, View } from 'react-native';
import { useFormContext, useWatch } from 'react-hook-form';

import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { difficulties, DifficultyBars } from '@/components/recipe/DifficultyBars';
import { useTranslation } from '@/i18n';
import type { RecipeFormValues } from '@/models/forms';
import { colors, fonts, radii, styling, textStyles } from '@/theme';

import { StepHeading } from './StepHeading';
import { SuggestedBrands } from './SuggestedBrands';
import { SuggestedChallenges } from './SuggestedChallenges';
import { useRecipeField } from './useRecipeField';

/** Difficulty, challenge and brands, all of them optional. */
export function Step6() {
  const { t } = useTranslation();
  // Comes from the form's context, so the step must be rendered inside a form provider.
  const { control } = useFormContext<RecipeFormValues>();
  // Watching the field, instead of reading it once, keeps the quoted name current when it changes.
  const name = useWatch({ control, name: 'recipename' });
  return (
    <View style={styles.step}>
      <Text style={styles.tip}>
        {t('recipeUpload:RECIPE_NAME_TIP_1')} <Text style={styles.name}>{`"${name}"`}</Text>{' '}
        {t('recipeUpload:RECIPE_NAME_TIP_2')}
      </Text>
      <Difficulty />
      <SuggestedChallenges />
      <SuggestedBrands />
    </View>
  );
}

function Difficulty() {
  const { t } = useTranslation();
  // No rules are passed, as having no difficulty is allowed.
  const { value, change } = useRecipeField('level_of_difficulty');
  return (
    <View>
      <StepHeading
        hint={t('recipeUpload:RECIPE_DIFFICULTY_TITLE')}
        isOptional
        title={t('recipe:RECIPE_DIFFICULTY')}
      />
      <View role="radiogroup" style={styles.levels}>
        {difficulties.map((title, index) => {
          // Levels are stored from 1, while the index starts at 0: a tap on the second button has
          // index 1 and stores 2. A second tap on it finds `isChosen` true and stores null, which
          // matches no button.
          const isChosen = value === index + 1;
          return (
            <Touchable
              aria-checked={isChosen}
              key={title}
              onPress={() => change(isChosen ? null : index + 1)}
              role="radio"
              style={[styles.level, isChosen && styles.chosen]}>
              <DifficultyBars isLight={isChosen} level={index + 1} />
              <Text numberOfLines={1} style={[styles.label, isChosen && styles.light]}>
                {t(title)}
              </Text>
            </Touchable>
          );
        })}
      </View>
    </View>
  );
}

/**
 * `Suggestions` cancels the padding of `step` with negative margins of the same `styling.margin`
 * to reach the edges, so the two must change together.
 */
const styles = StyleSheet.create({
  step: { gap: 18, padding: styling.margin },
  tip: {
    ...textStyles.reading,
    padding: 16,
    overflow: 'hidden',
    borderRadius: radii.card,
    backgroundColor: colors.yellow_6,
  },
  name: { fontFamily: fonts.lato.bold },
  levels: { flexDirection: 'row', gap: 8 },
  level: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    minHeight: 64,
    borderWidth: 1,
    borderColor: colors.red_3,
    borderRadius: radii.card,
  },
  chosen: { borderColor: colors.red_21, backgroundColor: colors.red_21 },
  label: { ...textStyles.text, color: colors.gray_4 },
  light: { color: colors.white, fontFamily: fonts.lato.bold },
});
