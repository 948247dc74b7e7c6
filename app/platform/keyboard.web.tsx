/*
 * Stands in for the keyboard library with plain views and a height of 0, so that pages can use the
 * same names as on phones. Only useTyping keeps state, and it goes by focus alone.
 */
import { Fragment, useState, type ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { afterPress } from './afterPress';
import type * as onPhones from './keyboard';

// Browsers make space for the keyboard by themselves and don't report it.

export const KeyboardProvider = Fragment;

export const useKeyboardOffset = () => 0;

export const useTyping: typeof onPhones.useTyping = () => {
  const [isTyping, setTyping] = useState(false);
  // A mouse blurs the field before the click arrives, so the layout must not change until the
  // press has ended.
  const onBlur = () => void afterPress().then(() => setTyping(false));
  return { isTyping, field: { onFocus: () => setTyping(true), onBlur } };
};

/**
 * Closes nothing, and so reports that no keyboard was open.
 */
export const dismissKeyboard = () => false;

/**
 * The listener never runs; the result is still a function, so callers can clean up as on phones.
 */
export const onKeyboardGone = (_listener: () => void) => () => {};

interface AboveKeyboardProps {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

export function AboveKeyboard(props: AboveKeyboardProps) {
  return <View {...props} pointerEvents="box-none" />;
}

export function KeyboardFooter(props: AboveKeyboardProps) {
  return <View {...props} />;
}
