/*
 * Draws a one-line label in a rounded frame that is coloured while selected. The caller decides
 * what is selected and reacts to `onPress`, as ChipTabs does by comparing ids.
 */
import { StyleSheet, View, type LayoutChangeEvent } from 'react-native';

import { colors, coralWords, fonts, radii, styling, textStyles } from '@/theme';

import { Text } from './Text';
import { Touchable } from './Touchable';

interface ChipProps {
  label: string;
  isSelected: boolean;
  onPress: () => void;
  onLayout?: (event: LayoutChangeEvent) => void;
}

/** One choice of several that stand side by side. */
export function Chip({ label, isSelected, onPress, onLayout }: ChipProps) {
  // The role `tab` needs a parent with the role `tablist`, which ChipTabs provides. `onLayout`
  // sits on the outer touch area, so it reports that box and not the visible frame.
  return (
    <Touchable
      aria-selected={isSelected}
      onLayout={onLayout}
      onPress={onPress}
      role="tab"
      style={styles.touch}>
      <View style={[styles.chip, isSelected && styles.selected]}>
        <Text numberOfLines={1} style={[styles.label, isSelected && styles.selectedLabel]}>
          {label}
        </Text>
      </View>
    </Touchable>
  );
}

/**
 * The selected styles change colours only, so a chip keeps its size when chosen and its neighbours
 * don't move.
 */
const styles = StyleSheet.create({
  touch: { justifyContent: 'center', maxWidth: '100%', height: styling.touch },
  chip: {
    justifyContent: 'center',
    height: 34,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderColor: colors.gray_7,
    borderRadius: radii.round,
  },
  selected: { borderColor: colors.red_1, backgroundColor: colors.white_4 },
  label: { ...textStyles.small, color: colors.gray_2, fontFamily: fonts.lato.bold },
  selectedLabel: { color: coralWords },
});
