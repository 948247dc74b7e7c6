import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';

type Navigation = NavigationProp<ParamListBase> | undefined;

const LONGEST_TRANSITION = 1000; // ms

/** Tabs open at once; their event "transitionEnd" is another one than that of stacks. */
const isInStack = (
  navigation: Navigation
): navigation is NativeStackNavigationProp<ParamListBase> =>
  navigation?.getState()?.type === 'stack';

/** Calls back once the screen's opening animation is over; the result cancels it. */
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
