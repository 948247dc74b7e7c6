import { BackHandler } from 'react-native';

/** Takes over Android's back action while `listener` answers true; the result ends it. */
export function onSystemBack(listener: () => boolean) {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
  return () => subscription.remove();
}
