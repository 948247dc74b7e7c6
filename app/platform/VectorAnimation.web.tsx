/*
 * Draws the animation as SVG inside an empty View, with one player for each data object.
 */
import lottie from 'lottie-web/build/player/lottie_light';
import { useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';

import type * as onPhones from './VectorAnimation';

export const VectorAnimation: typeof onPhones.VectorAnimation = ({ data, onEnd, style }) => {
  const frame = useRef<View>(null);
  // Calls the newest `onEnd`, so a new callback from the parent doesn't restart the animation.
  const tellEnd = useEffectEvent(onEnd);
  useEffect(() => {
    const player = lottie.loadAnimation({
      container: frame.current as unknown as Element,
      renderer: 'svg',
      loop: false,
      animationData: structuredClone(data), // the player mutates it
      rendererSettings: { preserveAspectRatio: 'xMidYMid slice' },
    });
    player.addEventListener('complete', () => tellEnd());
    // Empties the element before a player for new data draws into it.
    return () => player.destroy();
  }, [data]);
  return <View ref={frame} style={style} />;
};
