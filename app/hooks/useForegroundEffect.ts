/*
 * Keeps one app state listener per mount, which calls the latest render's callback when the state
 * turns 'active' from something else, not on repeats.
 */
import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';

/** Runs when the app returns to the foreground. */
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
