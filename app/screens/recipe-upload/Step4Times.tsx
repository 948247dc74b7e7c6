/*
 * Shows the preparation and cooking time in the step's heading and lets the user change them in an
 * overlay. The heading's button opens a screen with one row for each time; a tap on a row notes
 * which one it was and opens the `DurationPicker` that both share. The picker reads and writes the
 * form field that `part` points to, so a new time reaches the row and the heading through the
 * form, with no second copy kept here.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/controls/Button';
import { Icon } from '@/components/controls/Icon';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { OverlayScreen } from '@/components/overlay/OverlayScreen';
import { writeDuration } from '@/components/recipe/writeDuration';
import { useVisibilityToggle } from '@/hooks/useVisibilityToggle';
import { useTranslation, type TextKey } from '@/i18n';
import { colors, fonts, radii, styling, textStyles } from '@/theme';
import type { IconGlyph } from '@/theme/iconSets';
import { recipeTimeValidation } from '@/utils/formRules';

import { DurationPicker } from './DurationPicker';
import { PickerHeader } from './PickerHeader';
import { StepHeading } from './StepHeading';
import { useRecipeField } from './useRecipeField';

/**
 * The keys are also the names of the form fields and index `fields` in the component, so a key
 * renamed here must be renamed there too. `satisfies` checks the text keys and icons, while `as
 * const` keeps their exact values for the types.
 */
const parts = {
  preptime: {
    title: 'recipeUpload:RECIPE_PREP_TIME_TITLE',
    description: 'recipeUpload:RECIPE_PREP_TIME_DESCRIPTION',
    icon: { set: 'material', name: 'content-cut' },
  },
  cookingtime: {
    title: 'recipeUpload:RECIPE_COOK_TIME_TITLE',
    description: 'recipeUpload:RECIPE_COOK_TIME_DESCRIPTION',
    icon: { set: 'material', name: 'soup-kitchen' },
  },
} as const satisfies Record<string, { title: TextKey; description: TextKey; icon: IconGlyph }>;

type Part = keyof typeof parts;

/** The preparation and cooking time. */
export function Step4() {
  const { t, language } = useTranslation();
  // Both hooks run on each render and in the same order, as React requires; `part` then merely
  // selects one of the two results.
  const fields = {
    preptime: useRecipeField('preptime', recipeTimeValidation),
    cookingtime: useRecipeField('cookingtime', recipeTimeValidation),
  };
  const { preptime, cookingtime } = fields;
  // Two separate flags, because the picker opens from within the screen: closing the picker leaves
  // the screen with both rows open.
  const screen = useVisibilityToggle();
  const picker = useVisibilityToggle();
  const [part, setPart] = useState<Part>('preptime'); // that the picker is for
  // Used for the heading and the rows alike, so a time reads the same in both places.
  const write = (time: number) => writeDuration(time, language);
  return (
    <View>
      <StepHeading
        aside={
          <Button
            icon={{ set: 'material', name: 'schedule' }}
            onPress={() => screen.onToggleVisibility(true)}
            title={t('recipeUpload:RECIPE_SET_TIME').trim()}
            variant="link"
          />
        }
        hint={[
          `${write(preptime.value)} ${t('recipeUpload:RECIPE_PREP')}`,
          `${write(cookingtime.value)} ${t('recipeUpload:RECIPE_COOK')}`,
        ].join(' • ')}
        isWrong={preptime.isWrong || cookingtime.isWrong}
        title={t('recipeUpload:RECIPE_PREP_COOK_TIME')}
      />
      <OverlayScreen isVisible={screen.isVisible} onClose={screen.onToggleVisibility}>
        <PickerHeader
          onBack={screen.onToggleVisibility}
          title={t('recipeUpload:RECIPE_PREP_COOK_TIME')}
        />
        {(['preptime', 'cookingtime'] as const).map((name) => (
          <Touchable
            key={name}
            onPress={() => {
              // The picker takes its title, value and `change` from `part`, so this has to be set
              // along with opening it. Without it, a tap on the cooking time would edit
              // `preptime`, the initial part.
              setPart(name);
              picker.onToggleVisibility(true);
            }}
            style={styles.row}
            testID={name}>
            <Icon {...parts[name].icon} color={colors.red_4} size={28} />
            <View style={styles.words}>
              <Text style={styles.title}>{t(parts[name].title)}</Text>
              <Text style={styles.description}>{t(parts[name].description)}</Text>
            </View>
            <View style={styles.box}>
              <Text style={[styles.time, fields[name].value > 0 && styles.set]}>
                {write(fields[name].value)}
              </Text>
            </View>
          </Touchable>
        ))}
        <DurationPicker
          isVisible={picker.isVisible}
          onChange={fields[part].change}
          onClose={picker.onToggleVisibility}
          title={t(parts[part].title)}
          value={fields[part].value}
        />
      </OverlayScreen>
    </View>
  );
}

/**
 * `set` comes after `time` in the row's style list and so wins: a time above 0 turns bold and
 * black, while 0 stays gray.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: styling.gap,
    paddingHorizontal: styling.margin,
    paddingVertical: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.gray_7,
  },
  words: { flex: 1, gap: 2 },
  title: { ...textStyles.reading, fontFamily: fonts.lato.bold },
  description: { ...textStyles.text, color: colors.gray_2 },
  box: {
    minWidth: 76,
    alignItems: 'center',
    paddingHorizontal: 10,
    paddingVertical: 10,
    borderRadius: radii.card,
    backgroundColor: colors.white_4,
  },
  time: { ...textStyles.reading, color: colors.gray_11 },
  set: { color: colors.black_1, fontFamily: fonts.lato.bold },
});
