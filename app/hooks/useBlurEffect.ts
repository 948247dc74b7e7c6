import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';

/** Runs when the screen loses focus, or the app goes to the background. */
export function useBlurEffect(callback: () => void) {
  const navigation = use(NavigationContext);
  const onLeave = useEffectEvent(callback);
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => {
      if (state !== 'active') onLeave();
    });
    const stopListening = navigation?.addListener('blur', () => onLeave());
    return () => {
      subscription.remove();
      stopListening?.();
    };
  }, [navigation]);
}
