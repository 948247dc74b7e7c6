/*
 * Draws a text in a translucent box whose opacity is an animated value. The caller owns that value
 * and runs the animation; nothing here starts or ends it.
 */
import { Animated, StyleSheet } from 'react-native';

import { Text } from '@/components/controls/Text';
import { colors, hexAlpha, radii, styling, textStyles } from '@/theme';

interface StreamHintProps {
  children: string;
  opacity: Animated.Value;
}

/** Words over a video that fade away by themselves. */
export const StreamHint = ({ children, opacity }: StreamHintProps) => (
  <Animated.View style={[styles.hint, { opacity }]}>
    <Text style={styles.text}>{children}</Text>
  </Animated.View>
);

/**
 * Touches pass through the box, even while it is visible. The alpha digits are appended to the
 * colour, which therefore has to be a plain hex string.
 */
const styles = StyleSheet.create({
  hint: {
    marginHorizontal: styling.margin,
    padding: styling.gap,
    borderRadius: radii.card,
    backgroundColor: colors.black + hexAlpha[80],
    pointerEvents: 'none',
  },
  text: { ...textStyles.text, color: colors.white, textAlign: 'center' },
});
