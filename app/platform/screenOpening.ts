/*
 * Puts off a callback until a screen has opened. In a stack it waits for the end of the
 * transition, but no longer than a second. Elsewhere a zero timeout still lets the caller finish
 * first.
 */
import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';

const LONGEST_OPENING = 1000; // ms

/** Calls back once the screen's opening animation is over; the result cancels it. */
export function afterOpening(
  navigation: NavigationProp<ParamListBase> | undefined,
  callback: () => void
) {
  const isAnimated = navigation?.getState()?.type === 'stack';
  const timer = setTimeout(callback, isAnimated ? LONGEST_OPENING : 0);
  const stopListening = (
    navigation as NativeStackNavigationProp<ParamListBase> | undefined
  )?.addListener('transitionEnd', ({ data }) => {
    // The event also comes when the screen closes.
    if (!data.closing) callback();
  });
  return () => {
    clearTimeout(timer);
    stopListening?.();
  };
}
