import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';

/** Runs whenever the user comes back to the app from another one. */
export function useForegroundEffect(onReturn: () => void) {
  const tell = useEffectEvent(onReturn);
  useEffect(() => {
    let last = AppState.currentState;
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active' && last !== 'active') tell();
      last = state;
    });
    return () => subscription.remove();
  }, []);
}
