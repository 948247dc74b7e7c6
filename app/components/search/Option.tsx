/*
 * Draws a pill that can be pressed and looks filled when selected. It keeps no state, so the
 * parent decides which options are selected.
 */
import { StyleSheet } from 'react-native';

import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { colors, fonts, radii } from '@/theme';
import { windowWidth } from '@/utils/windowSize';

interface OptionProps {
  id: number;
  name: string;
  isSelected?: boolean;
  /**
   * Gets the text as displayed, which may be more than a stored name: Filter adds the unit to it.
   */
  onPress: (name: string, id: number) => void;
}

/** One of several short choices that stand side by side. */
export function Option({ id, name, isSelected = false, onPress }: OptionProps) {
  // The selected state shows in the colours, and aria-pressed conveys the same to a screen reader.
  return (
    <Touchable
      aria-pressed={isSelected}
      onPress={() => onPress(name, id)}
      style={[styles.option, isSelected && styles.selected]}>
      <Text numberOfLines={1} style={[styles.name, isSelected && styles.white]}>
        {name}
      </Text>
    </Touchable>
  );
}

/**
 * Short names still get 23% of the window, 92 on a width of 400. Longer ones widen the pill up to
 * the full row and are then cut off.
 */
const styles = StyleSheet.create({
  option: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: windowWidth * 0.23,
    maxWidth: '100%',
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: colors.gray_7,
    borderRadius: radii.round,
    backgroundColor: colors.white,
  },
  selected: { borderColor: colors.red_21, backgroundColor: colors.red_21 },
  name: { fontFamily: fonts.lato.semiBold },
  white: { color: colors.white },
});
