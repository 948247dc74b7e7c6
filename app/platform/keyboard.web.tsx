import { Fragment, type ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

// A browser makes room for its keyboard by itself and tells nothing about it.

export const KeyboardProvider = Fragment;

export const useKeyboardOffset = () => 0;

export const dismissKeyboard = () => false;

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
