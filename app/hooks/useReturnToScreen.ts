import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import { useReturnToApp } from './useReturnToApp';

/** Runs whenever the screen is in front again: the user comes back from another one, or to the app. */
export function useReturnToScreen(onReturn: () => void) {
  const isFocused = useIsFocused();
  const wasLeft = useRef(false);
  const tell = useEffectEvent(onReturn);
  useEffect(() => {
    if (isFocused && wasLeft.current) tell();
    wasLeft.current = !isFocused;
  }, [isFocused]);
  useReturnToApp(() => {
    if (isFocused) onReturn();
  });
}
