import type { NavigationProp, ParamListBase } from '@react-navigation/native';

/** Screens open without animation in a browser. */
export function afterTransition(
  _navigation: NavigationProp<ParamListBase> | undefined,
  callback: () => void
) {
  const timer = setTimeout(callback, 0);
  return () => clearTimeout(timer);
}
