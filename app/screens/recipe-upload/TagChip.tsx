/*
 * Draws a tappable chip with a label and, if given, a picture or an icon. One `state` value
 * settles its colors, its checked flag, its test id and whether it has a cancel sign. The chip
 * keeps no state and does not know what a tap does: callers pass `onPress` and then render it with
 * a new `state`.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/controls/Icon';
import { Picture } from '@/components/controls/Picture';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { colors, fonts, radii, styling, textStyles } from '@/theme';
import type { IconGlyph } from '@/theme/iconSets';

interface TagChipProps {
  label: string;
  /**
   * Null, undefined and an empty string all leave the picture out.
   */
  picture?: string | null | undefined; // address
  /**
   * Drawn in white, so it needs the full color of a chosen chip behind it.
   */
  icon?: IconGlyph;
  onPress: () => void;
  /** Chosen ones are full and taken back with a tap, choices are outlined. */
  state: 'chosen' | 'choice' | 'selected choice';
}

/** Something that the recipe is filed under, or could be. */
export function TagChip({ label, picture, icon, onPress, state }: TagChipProps) {
  // True just for the full chip with the cancel sign. A 'selected choice' is checked for screen
  // readers too, but keeps its outline and its place among the choices.
  const isChosen = state === 'chosen';
  return (
    <Touchable
      aria-checked={state !== 'choice'}
      aria-label={label}
      onPress={onPress}
      role="checkbox"
      style={styles.touch}
      testID={isChosen ? 'chosen_tag' : 'tag_choice'}>
      <View
        style={[
          styles.chip,
          isChosen && styles.chosen,
          state === 'selected choice' && styles.selected,
        ]}>
        {picture ? (
          <Picture
            fades={false}
            fit="contain"
            placeholder={null}
            source={picture}
            style={styles.picture}
          />
        ) : null}
        {icon && <Icon {...icon} color={colors.white} size={18} />}
        <Text numberOfLines={2} style={[styles.label, isChosen && styles.light]}>
          {label}
        </Text>
        {isChosen && <Icon set="material" name="cancel" color={colors.white} size={18} />}
      </View>
    </Touchable>
  );
}

/**
 * `maxWidth` on `touch` and `flexShrink` on the label let a long name wrap to a second line within
 * the chip instead of running out of the row.
 */
const styles = StyleSheet.create({
  touch: { justifyContent: 'center', maxWidth: '100%' },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 36,
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderWidth: 1.5,
    borderColor: colors.gray_7,
    borderRadius: radii.round,
  },
  chosen: { borderColor: colors.red_21, backgroundColor: colors.red_21 },
  selected: { borderColor: colors.red_4, backgroundColor: colors.white_4 },
  picture: { width: 20, height: 16, backgroundColor: colors.transparent },
  label: { ...textStyles.text, flexShrink: 1, color: colors.gray_4 },
  light: { color: colors.white, fontFamily: fonts.lato.bold },
});

/**
 * The style itself, not the sheet, so callers can pass it straight to `style` or combine it in a
 * list. The minimum height keeps a row of chips as high as a touch target.
 */
export const chipRow = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 8, minHeight: styling.touch },
}).row;
