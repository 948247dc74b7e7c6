/*
 * Draws a speaker symbol on a dark circle in the middle of its parent, with an opacity that comes
 * from a fade hook. Touches pass through to what lies below.
 */
import { Animated, StyleSheet, View } from 'react-native';

import { Icon } from '@/components/controls/Icon';
import { useFadeAnimation } from '@/hooks/useFadeAnimation';
import { colors, hexAlpha } from '@/theme';

/** Shows for a moment whether a video is muted. */
export function MuteIndicator({ isMuted }: { isMuted: boolean }) {
  // To show it again, mount it anew: `VideoStage` does so by using the mute state as its key.
  const { fadeOpacity } = useFadeAnimation(true);
  return (
    <View style={styles.fill}>
      <Animated.View style={[styles.circle, { opacity: fadeOpacity }]}>
        <Icon
          set="material"
          name={isMuted ? 'volume-off' : 'volume-up'}
          color={colors.white}
          size={25}
        />
      </Animated.View>
    </View>
  );
}

/**
 * The radius is half of the 62 points, which gives a circle.
 */
const styles = StyleSheet.create({
  fill: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 62,
    height: 62,
    borderRadius: 31,
    backgroundColor: colors.black + hexAlpha[50],
  },
});
