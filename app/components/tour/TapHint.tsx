import { useEffect, useState } from 'react';
import { Animated, StyleSheet, type ImageStyle, type StyleProp } from 'react-native';

import { useNativeDriver } from '@/platform/animation';

const TAP = { duration: 450, isInteraction: false, useNativeDriver };

/** A finger that taps from below; `style` says where. */
export function TapHint({ style }: { style: StyleProp<ImageStyle> }) {
  const [distance] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const tapping = Animated.loop(
      Animated.sequence([
        Animated.timing(distance, { ...TAP, toValue: 8 }),
        Animated.timing(distance, { ...TAP, toValue: 0 }),
      ])
    );
    tapping.start();
    return () => tapping.stop();
  }, [distance]);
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
