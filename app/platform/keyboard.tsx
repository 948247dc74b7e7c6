import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import {
  KeyboardAvoidingView,
  KeyboardController,
  useKeyboardState,
} from 'react-native-keyboard-controller';

/** Belongs around the app's root. */
export { KeyboardProvider } from 'react-native-keyboard-controller';

/** The height of the on-screen keyboard, 0 while there is none. */
export const useKeyboardOffset = () =>
  useKeyboardState(({ isVisible, height }) => (isVisible ? height : 0));

/** Closes the keyboard and tells whether there was one. */
export function dismissKeyboard() {
  const wasVisible = KeyboardController.isVisible();
  void KeyboardController.dismiss();
  return wasVisible;
}

interface AboveKeyboardProps {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** A view that gives up its lower part to the keyboard, moving along with it; touches beside its children pass through. */
export function AboveKeyboard(props: AboveKeyboardProps) {
  return <KeyboardAvoidingView {...props} behavior="padding" pointerEvents="box-none" />;
}
