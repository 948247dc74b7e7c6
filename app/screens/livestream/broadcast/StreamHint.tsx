import { Animated, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { Text } from '@/components/controls/Text';
import { colors, hexAlpha, radii, styling, textStyles } from '@/theme';

interface StreamHintProps {
  children: string;
  opacity?: Animated.Value;
  style?: StyleProp<ViewStyle>;
}

/** A text over a video. With `opacity` it can be faded out. */
export const StreamHint = ({ children, opacity, style }: StreamHintProps) => (
  <Animated.View style={[styles.hint, style, opacity && { opacity }]}>
    <Text style={styles.text}>{children}</Text>
  </Animated.View>
);

const styles = StyleSheet.create({
  hint: {
    marginHorizontal: styling.margin,
    overflow: 'hidden',
    paddingHorizontal: styling.gap,
    paddingVertical: 8, // on low windows three of them stand above each other
    borderRadius: radii.card,
    backgroundColor: colors.black + hexAlpha[80],
    pointerEvents: 'none',
  },
  text: { ...textStyles.text, color: colors.white, textAlign: 'center' },
});
