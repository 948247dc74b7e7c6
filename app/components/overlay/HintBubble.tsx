/*
 * Draws a dark, pressable bubble with a small arrow at its upper or lower edge; it keeps no state,
 * so whoever renders it decides when it shows and what a press does.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { colors, fonts, radii } from '@/theme';

interface HintBubbleProps {
  title: string;
  onPress: () => void;
  /**
   * The side on which the arrow sticks out: `above` is for a bubble that lies beneath what it
   * explains.
   */
  pointsTo: 'above' | 'below';
  style?: StyleProp<ViewStyle>; // its position over the form
}

/** A hint that lies over a form without keeping anybody from writing on. */
export function HintBubble({ title, onPress, pointsTo, style }: HintBubbleProps) {
  return (
    <Touchable onPress={onPress} role="note" style={[styles.bubble, style]}>
      <View style={[styles.pointer, pointsTo === 'above' ? styles.above : styles.below]} />
      <Text style={styles.title}>{title}</Text>
    </Touchable>
  );
}

/**
 * Side of the square that is turned by 45 degrees to make the arrow. It is moved out by half of
 * this, 7, so that its centre lies on the bubble's edge and the inner half merges with the equal
 * background.
 */
const POINTER = 14;

const styles = StyleSheet.create({
  bubble: {
    position: 'absolute',
    zIndex: 1,
    justifyContent: 'center',
    maxWidth: 260,
    paddingHorizontal: 14,
    paddingVertical: 10,
    borderRadius: radii.card,
    backgroundColor: colors.black_3,
  },
  pointer: {
    position: 'absolute',
    left: 20,
    width: POINTER,
    height: POINTER,
    borderRadius: 2,
    backgroundColor: colors.black_3,
    transform: [{ rotate: '45deg' }],
  },
  above: { top: -POINTER / 2 },
  below: { bottom: -POINTER / 2 },
  title: { color: colors.white, fontFamily: fonts.lato.semiBold },
});
