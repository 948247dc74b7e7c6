import { BackHandler } from 'react-native';

/** Handles Android's back button; the listener returns whether it did. The result removes it. */
export function onSystemBack(listener: () => boolean) {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
  return () => subscription.remove();
}
