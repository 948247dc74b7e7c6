import { useEffect, useState } from 'react';
import { Animated } from 'react-native';

import { useNativeDriver } from '@/platform/animation';

/**
 * The opacity of a hint. `toggleOpacity` shows it for 3 seconds; calling it again doesn't extend
 * that.
 */
export function useFadeAnimation(initiallyShown: boolean) {
  const [fadeOpacity] = useState(() => new Animated.Value(initiallyShown ? 1 : 0));
  const [isShown, setShown] = useState(initiallyShown);
  useEffect(() => {
    if (!isShown) return undefined;
    const timer = setTimeout(() => {
      setShown(false);
      Animated.timing(fadeOpacity, { toValue: 0, duration: 1000, useNativeDriver }).start();
    }, 3000);
    return () => clearTimeout(timer);
  }, [fadeOpacity, isShown]);
  const toggleOpacity = () => {
    fadeOpacity.setValue(1); // also stops a fade
    setShown(true);
  };
  return { fadeOpacity, toggleOpacity };
}
