import { useEffect, useState } from 'react';
import { Animated } from 'react-native';

import { useNativeDriver } from '@/platform/animation';

interface Step {
  toValue: number;
  duration: number; // ms
  delay?: number;
}

/**
 * An animated value that loops through these steps. While `moves` is false or 0 it rests at the
 * last one, and any change of `moves` starts it again.
 */
export function useLoopedAnimation(steps: readonly Step[], moves: boolean | number = true) {
  const rest = steps.at(-1)?.toValue ?? 0;
  const [value] = useState(() => new Animated.Value(rest));
  useEffect(() => {
    if (!moves) return undefined;
    const motion = Animated.loop(
      Animated.sequence(
        steps.map((step) =>
          Animated.timing(value, {
            ...step,
            // Or a FlatList in a browser would wait for the animation to end, which it never does.
            isInteraction: false,
            useNativeDriver,
          })
        )
      )
    );
    motion.start();
    return () => {
      motion.stop();
      value.setValue(rest);
    };
  }, [value, steps, rest, moves]);
  return value;
}
