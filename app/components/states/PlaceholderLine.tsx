import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { colors } from '@/theme';
import { windowWidth } from '@/utils/windowSize';

/** Stands for a line of text that is still loading. */
export function PlaceholderLine({ style }: { style?: StyleProp<ViewStyle> }) {
  return <View style={[styles.line, style]} />;
}

const styles = StyleSheet.create({
  line: {
    width: windowWidth * 0.4,
    height: 20,
    borderRadius: 5,
    backgroundColor: colors.gray_16,
  },
});
