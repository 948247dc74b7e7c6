import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';

type Navigation = NavigationProp<ParamListBase> | undefined;

const LONGEST_TRANSITION = 1000; // ms

/** Tabs have no transition; their "transitionEnd" event has another meaning than that of stacks. */
const isInStack = (
  navigation: Navigation
): navigation is NativeStackNavigationProp<ParamListBase> =>
  navigation?.getState()?.type === 'stack';

/** Calls back when the screen's opening transition has ended. The result cancels it. */
export function afterTransition(navigation: Navigation, callback: () => void) {
  if (!isInStack(navigation)) {
    const timer = setTimeout(callback, 0);
    return () => clearTimeout(timer);
  }
  const timer = setTimeout(callback, LONGEST_TRANSITION);
  const stopListening = navigation.addListener('transitionEnd', ({ data }) => {
    if (!data.closing) callback();
  });
  return () => {
    clearTimeout(timer);
    stopListening();
  };
}
