/*
 * Draws a white arrow on a red disc, placed absolutely over the picture that its parent holds.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/controls/Icon';
import { colors } from '@/theme';

interface PlayIconProps {
  /**
   * Scales the arrow alone. The disc stays 32 wide, so a larger size would spill over it.
   */
  size?: number;
  /**
   * `RecipeCard` sets this, since its heart takes the right corner.
   */
  placeLeft?: boolean;
}

/** The mark of a video in the lower corner of its picture. */
export function PlayIcon({ size = 25, placeLeft = false }: PlayIconProps) {
  return (
    <View style={[styles.circle, placeLeft ? styles.left : styles.right]}>
      <Icon set="material" name="play-arrow" color={colors.white} size={size} />
    </View>
  );
}

const styles = StyleSheet.create({
  circle: {
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    width: 32,
    height: 32,
    borderRadius: 16,
    backgroundColor: colors.red_1,
  },
  left: { bottom: 8, left: 8 },
  right: { right: 10, bottom: 10 },
});
