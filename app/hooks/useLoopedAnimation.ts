import { useEffect, useState } from 'react';
import { Animated } from 'react-native';

import { useNativeDriver } from '@/platform/animation';

interface Step {
  toValue: number;
  duration: number; // ms
  delay?: number;
}

/**
 * A value that goes through these steps over and over. It rests where they end while `moves` is false
 * or 0, and begins anew when that changes.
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
            isInteraction: false, // in a browser all lists would wait for its end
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
