/*
 * Moves a finger image down and back up in an endless loop by feeding a looped animated value into
 * its vertical translation.
 */
import { Animated, StyleSheet, type ImageStyle, type StyleProp } from 'react-native';

import { useLoopedAnimation } from '@/hooks/useLoopedAnimation';

/**
 * Positive values lie below the resting place; one round takes 900 ms.
 */
const TAP = [
  { toValue: 8, duration: 450 },
  { toValue: 0, duration: 450 },
];

/** A finger that taps from below; `style` says where. */
export function TapHint({ style }: { style: StyleProp<ImageStyle> }) {
  const distance = useLoopedAnimation(TAP);
  // The transform comes last, so one in `style` has no effect.
  return (
    <Animated.Image
      aria-hidden
      resizeMode="contain"
      source={require('@/assets/images/onboarding/tap.webp')}
      style={[styles.hand, style, { transform: [{ translateY: distance }] }]}
    />
  );
}

const styles = StyleSheet.create({
  hand: { position: 'absolute', pointerEvents: 'none' },
});
