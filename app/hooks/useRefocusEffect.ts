import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import { useForegroundEffect } from './useForegroundEffect';

/** Runs whenever the screen is in front again: the user comes back from another one, or to the app. */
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
