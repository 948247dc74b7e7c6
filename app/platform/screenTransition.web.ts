import type { NavigationProp, ParamListBase } from '@react-navigation/native';

/** Browsers open screens without a transition. */
export function afterTransition(
  _navigation: NavigationProp<ParamListBase> | undefined,
  callback: () => void
) {
  const timer = setTimeout(callback, 0);
  return () => clearTimeout(timer);
}
