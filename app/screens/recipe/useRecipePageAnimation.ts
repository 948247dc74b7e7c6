import { useState } from 'react';
import { Animated } from 'react-native';

import { useNativeDriver } from '@/platform/animation';
import { windowHeight } from '@/utils/windowSize';

const TURNED = windowHeight * 0.7; // the scroll position from which the header is white
const RISE = 16; // points by which the name moves up into the header

/** Animates the header with the page's scroll position, without rendering the page again. */
export function useRecipePageAnimation() {
  const [offset] = useState(() => new Animated.Value(0));
  const [scrollHandler] = useState(() =>
    Animated.event([{ nativeEvent: { contentOffset: { y: offset } } }], { useNativeDriver })
  );
  const follow = (inputRange: number[], outputRange: number[]) =>
    offset.interpolate({ inputRange, outputRange, extrapolate: 'clamp' });
  return {
    scrollHandler,
    headerStyle: {
      // The dark shade has faded out before the white background fades in: together they would look
      // murky.
      shade: { opacity: follow([0, windowHeight * 0.25], [1, 0]) },
      container: {
        opacity: follow([windowHeight * 0.33, windowHeight * 0.43, TURNED], [0, 0.95, 1]),
      },
      title: {
        opacity: follow([windowHeight * 0.6, TURNED], [0, 1]),
        transform: [{ translateY: follow([windowHeight * 0.6, TURNED], [RISE, 0]) }],
      },
    },
  };
}

export type HeaderStyle = ReturnType<typeof useRecipePageAnimation>['headerStyle'];
