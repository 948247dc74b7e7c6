import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { colors, textStyles } from '@/theme';
import { windowWidth } from '@/utils/windowSize';

interface PlaceholderLineProps {
  of?: keyof typeof textStyles; // the text style whose line height it takes up
  style?: StyleProp<ViewStyle>;
}

/** Stands for a line of text that is still loading. */
export function PlaceholderLine({ of, style }: PlaceholderLineProps) {
  return <View style={[styles.line, of && heightOf(of), style]} />;
}

const GAP = 3; // above and below, like the space around letters

const heightOf = (text: keyof typeof textStyles) => ({
  height: textStyles[text].lineHeight - 2 * GAP,
  marginVertical: GAP,
});

const styles = StyleSheet.create({
  line: {
    width: windowWidth * 0.4,
    height: 20,
    borderRadius: 5,
    backgroundColor: colors.gray_16,
  },
});
