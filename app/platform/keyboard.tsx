import { useState, type ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import {
  KeyboardAvoidingView,
  KeyboardController,
  KeyboardEvents,
  KeyboardStickyView,
  useKeyboardState,
} from 'react-native-keyboard-controller';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** Wraps the app's root. */
export { KeyboardProvider } from 'react-native-keyboard-controller';

/** The keyboard's height; 0 while it is closed. */
export const useKeyboardOffset = () =>
  useKeyboardState(({ isVisible, height }) => (isVisible ? height : 0));

/**
 * Whether this field is focused and the keyboard open, to give it more space. `field` belongs on the
 * field.
 */
export function useTyping() {
  const [isFocused, setFocused] = useState(false);
  // The keyboard may close while the field stays focused.
  const isKeyboardShown = useKeyboardOffset() > 0;
  return {
    isTyping: isFocused && isKeyboardShown,
    field: { onFocus: () => setFocused(true), onBlur: () => setFocused(false) },
  };
}

/** Closes the keyboard. Returns whether it was open. */
export function dismissKeyboard() {
  const wasVisible = KeyboardController.isVisible();
  void KeyboardController.dismiss();
  return wasVisible;
}

/**
 * Runs when the keyboard has closed; the field may still be focused. The result removes the
 * listener.
 */
export function onKeyboardGone(listener: () => void) {
  const subscription = KeyboardEvents.addListener('keyboardDidHide', listener);
  return () => subscription.remove();
}

interface AboveKeyboardProps {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** A view whose bottom moves up with the keyboard. Touches beside its children pass through. */
export function AboveKeyboard(props: AboveKeyboardProps) {
  return <KeyboardAvoidingView {...props} behavior="padding" pointerEvents="box-none" />;
}

/** The footer of a page: it moves up with the keyboard and stays clear of the system's bar. */
export function KeyboardFooter({ children, style }: AboveKeyboardProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <KeyboardStickyView offset={{ opened: bottom }} style={[style, { paddingBottom: bottom }]}>
      {children}
    </KeyboardStickyView>
  );
}
