import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/controls/Icon';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { useTranslation, type TextKey } from '@/i18n';
import type { RecipeIngredient } from '@/models/records';
import { colors, fonts } from '@/theme';
import type { IconGlyph } from '@/theme/iconSets';
import { computeQuantity, decimalToFraction } from '@/utils/quantities';

import { IngredientItem } from './IngredientItem';
import { Section } from './Section';

interface RecipeIngredientsProps {
  ingredients: readonly RecipeIngredient[];
  servings: number; // as the reader chose
  originalServings: number; // as written; 0 when the recipe doesn't tell
  adjustServing: (isLess: boolean) => void;
}

/** What a recipe takes, section by section, for the chosen number of servings. */
export function RecipeIngredients({
  ingredients,
  servings,
  originalServings,
  adjustServing,
}: RecipeIngredientsProps) {
  const { t } = useTranslation();
  // An amount that is no number ("a pinch") stays as it was written.
  const amountOf = ({ quantity, serving }: RecipeIngredient['pivot']) => {
    const amount = decimalToFraction(computeQuantity({ quantity, servings, originalServings }));
    return [amount || quantity, serving].filter(Boolean).join(' ').trim();
  };
  return (
    <Section
      aside={servings > 0 && <Servings adjustServing={adjustServing} servings={servings} />}
      isEmpty={ingredients.length === 0}
      title={t('recipe:RECIPE_INGREDIENTS')}>
      {bySection(ingredients).map(([section, members]) => (
        <Fragment key={section}>
          {section !== '' && <IngredientItem title={section} type="section" />}
          {members.map(({ id, name, pivot }, index) => (
            <IngredientItem
              key={`${id} ${index}`} // one ingredient may stand twice in a section
              rightTitle={amountOf(pivot)}
              subtitle={pivot.comment}
              title={name}
              type="ingredient"
            />
          ))}
        </Fragment>
      ))}
    </Section>
  );
}

/** Sections in the order in which they first appear, each with all of its ingredients. */
function bySection(ingredients: readonly RecipeIngredient[]) {
  const sections = new Map<string, RecipeIngredient[]>();
  for (const ingredient of ingredients) {
    const section = ingredient.pivot.section ?? '';
    sections.set(section, [...(sections.get(section) ?? []), ingredient]);
  }
  return [...sections];
}

function Servings({
  servings,
  adjustServing,
}: Pick<RecipeIngredientsProps, 'servings' | 'adjustServing'>) {
  const { t } = useTranslation();
  const button = (icon: IconGlyph, label: TextKey, isLess: boolean, disabled = false) => (
    <Touchable
      aria-label={t(label)}
      disabled={disabled}
      hitSlop={6}
      onPress={() => adjustServing(isLess)}
      style={[styles.button, disabled && styles.disabled]}>
      <Icon {...icon} color={colors.red_1} size={22} />
    </Touchable>
  );
  return (
    <View style={styles.servings}>
      {button({ set: 'material', name: 'remove' }, 'recipe:FEWER_SERVINGS', true, servings < 2)}
      <View style={styles.number}>
        <Text aria-live="polite" style={styles.count}>
          {servings}
        </Text>
        <Text style={styles.unit}>{t('recipeUpload:RECIPE_SERVING_TITLE')}</Text>
      </View>
      {button({ set: 'material', name: 'add' }, 'recipe:MORE_SERVINGS', false)}
    </View>
  );
}

const styles = StyleSheet.create({
  servings: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 38,
    height: 38,
    borderRadius: 19,
    borderWidth: 1,
    borderColor: colors.red_3,
  },
  disabled: { opacity: 0.35 },
  number: { alignItems: 'center', minWidth: 40 },
  count: { fontFamily: fonts.lato.bold, fontSize: 20, lineHeight: 24 },
  unit: { color: colors.gray_11, fontSize: 11, lineHeight: 14 },
});
