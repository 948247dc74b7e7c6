/*
 * Shows a recipe's difficulty as a chip with bars, and beside it the total, preparation and
 * cooking times on one line. The level and the time parts are worked out first, and whatever is
 * unknown or zero is then left out of the row.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/controls/Icon';
import { Text } from '@/components/controls/Text';
import { useTranslation } from '@/i18n';
import type { Recipe } from '@/models/records';
import { colors, fonts, radii, textStyles } from '@/theme';

import { difficulties, DifficultyBars } from './DifficultyBars';
import { writeDuration } from './writeDuration';

/**
 * The least that a recipe needs for this row; RecipeHead builds its own type on it. The level may
 * come in either of two fields.
 */
export interface TimedRecipe extends Pick<Recipe, 'preptime' | 'cookingtime' | 'total_time'> {
  level_of_difficulty: number | null;
  difficulty_level?: number | null;
}

interface RecipeTimeRowProps {
  recipe: TimedRecipe;
  isSmall?: boolean; // on a narrow card
}

/** Difficulty and time of a recipe: "1h 30m • 30m Prep • 1h Cook". */
export function RecipeTimeRow({ recipe, isSmall = false }: RecipeTimeRowProps) {
  const { preptime, cookingtime, total_time } = recipe;
  const { t, language } = useTranslation();
  // A level of null or 0 falls through to the second field. If that is empty too, the result is 0
  // or NaN, which finds no label in the next line, and the chip is left out. Levels count from 1
  // while the array counts from 0, so level 2 reads difficulties[1], the medium one.
  const level = Number(recipe.level_of_difficulty || recipe.difficulty_level);
  const label = difficulties[level - 1];
  const write = (time: number) => writeDuration(time, language);
  // A time of 0 gives false and is filtered out, so no part is written for it.
  const parts = [
    preptime > 0 && `${write(preptime)} ${t('recipeUpload:RECIPE_PREP')}`,
    cookingtime > 0 && `${write(cookingtime)} ${t('recipeUpload:RECIPE_COOK')}`,
  ].filter(Boolean);

  // With times of 90, 30 and 60 minutes the total gives "1h 30m", two parts remain, and a bullet
  // joins them to the total as well as to each other.
  return (
    <View style={styles.row}>
      {label && (
        <View style={styles.chip}>
          <DifficultyBars level={level} />
          <Text style={[styles.level, isSmall && textStyles.small]}>{t(label)}</Text>
        </View>
      )}
      <View style={styles.times}>
        <Icon set="material" name="watch-later" color={colors.gray_5} size={isSmall ? 12 : 18} />
        <Text numberOfLines={1} style={[styles.text, isSmall && textStyles.small]}>
          {total_time > 0 && <Text style={styles.total}>{write(total_time)}</Text>}
          {parts.length > 1 ? ' • ' : ' '}
          {parts.join(' • ')}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // On narrow phones the times wrap below the level: otherwise they would be cut off.
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 10 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 7,
    paddingHorizontal: 11,
    paddingVertical: 5,
    borderRadius: radii.round,
    backgroundColor: colors.white_4,
  },
  level: { color: colors.gray_4, fontFamily: fonts.lato.semiBold },
  times: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: 5 },
  text: { flexShrink: 1, color: colors.gray_2, fontSize: 14, lineHeight: 20 },
  total: { color: colors.black, fontFamily: fonts.lato.semiBold },
});
