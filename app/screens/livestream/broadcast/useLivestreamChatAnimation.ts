import { useEffect, useState } from 'react';
import { Animated } from 'react-native';

import { useNativeDriver } from '@/platform/animation';

/** Whether the chat shows, and the opacity of the hint that a tap hides it. */
export function useLivestreamChatAnimation() {
  const [showChat, setShowChat] = useState(true);
  const [hint] = useState(makeHint);
  useEffect(() => hint.fadeInChat(), [hint]);
  return { ...hint, showChat, setShowChat };
}

function makeHint() {
  const chatAnim = new Animated.Value(0);
  const fadeTo = (toValue: number, duration: number) =>
    Animated.timing(chatAnim, { toValue, duration, useNativeDriver }).start();
  return {
    chatAnim,
    fadeInChat() {
      fadeTo(1, 200);
      setTimeout(() => fadeTo(0, 1000), 3000); // also when it is shown once more before that
    },
  };
}
