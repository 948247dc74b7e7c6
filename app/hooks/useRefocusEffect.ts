import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import { useForegroundEffect } from './useForegroundEffect';

/**
 * Runs when the screen is focused again, or the app returns to the foreground while it is. Not when
 * it opens.
 */
export function useRefocusEffect(onReturn: () => void) {
  const isFocused = useIsFocused();
  const wasLeft = useRef(false);
  const tell = useEffectEvent(onReturn);
  useEffect(() => {
    if (isFocused && wasLeft.current) tell();
    wasLeft.current = !isFocused;
  }, [isFocused]);
  useForegroundEffect(() => {
    if (isFocused) onReturn();
  });
}
