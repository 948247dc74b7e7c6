import { useEffect, useState } from 'react';
import { Animated } from 'react-native';

import { useNativeDriver } from '@/platform/animation';

/** The opacity of a hint: `toggleOpacity` shows it, and 3 seconds later it fades away. */
export function useFadeAnimation(initiallyShown: boolean) {
  const [fadeOpacity] = useState(() => new Animated.Value(initiallyShown ? 1 : 0));
  const [fade] = useState(() =>
    Animated.timing(fadeOpacity, { toValue: 0, delay: 3000, duration: 1000, useNativeDriver })
  );
  useEffect(() => {
    if (initiallyShown) fade.start();
    return () => fade.stop();
  }, [fade, initiallyShown]);
  const toggleOpacity = () => {
    fade.stop();
    fadeOpacity.setValue(1);
    fade.start();
  };
  return { fadeOpacity, toggleOpacity };
}
