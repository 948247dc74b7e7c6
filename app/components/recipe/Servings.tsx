/*
 * Shows a number of servings between a minus and a plus button. It does not hold the number: a
 * press only reports the direction, and the display changes when the parent passes in a new value.
 */
import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/controls/IconButton';
import { Text } from '@/components/controls/Text';
import { useTranslation, type TextKey } from '@/i18n';
import { colors, radii, textStyles } from '@/theme';
import type { IconGlyph } from '@/theme/iconSets';

interface ServingsProps {
  servings: number;
  adjustServing: (isLess: boolean) => void;
  hasUnit?: boolean; // says below the number what it counts
}

/** A number of servings and the way to more or fewer; there is always one. */
export function Servings({ servings, adjustServing, hasUnit = false }: ServingsProps) {
  const { t } = useTranslation();
  // Builds either button; isLess goes to adjustServing as it is, true for fewer and false for
  // more. The size of a step is up to the parent, and so is any upper limit, as the plus button is
  // not disabled here.
  const button = (icon: IconGlyph, label: TextKey, isLess: boolean, disabled = false) => (
    <IconButton
      color={colors.red_4}
      disabled={disabled}
      icon={icon}
      label={t(label)}
      onPress={() => adjustServing(isLess)}
      size={22}
      style={styles.button}
    />
  );
  // At 2 a press on minus can still ask for fewer, at 1 the button is off. The polite live region
  // lets a screen reader announce the new number while the focus stays on the button.
  return (
    <View style={styles.servings}>
      {button({ set: 'material', name: 'remove' }, 'recipe:FEWER_SERVINGS', true, servings < 2)}
      <View style={styles.number}>
        <Text aria-live="polite" style={styles.count}>
          {servings}
        </Text>
        {hasUnit && <Text style={styles.unit}>{t('recipeUpload:RECIPE_SERVING_TITLE')}</Text>}
      </View>
      {button({ set: 'material', name: 'add' }, 'recipe:MORE_SERVINGS', false)}
    </View>
  );
}

const styles = StyleSheet.create({
  servings: { flexDirection: 'row', alignItems: 'center' },
  button: { borderRadius: radii.round, borderWidth: 1, borderColor: colors.red_3 },
  number: { alignItems: 'center', minWidth: 44, paddingHorizontal: 4 },
  count: textStyles.title,
  unit: { ...textStyles.small, color: colors.gray_11 },
});
