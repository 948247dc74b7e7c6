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

/** Belongs around the app's root. */
export { KeyboardProvider } from 'react-native-keyboard-controller';

/** The height of the on-screen keyboard, 0 while there is none. */
export const useKeyboardOffset = () =>
  useKeyboardState(({ isVisible, height }) => (isVisible ? height : 0));

/** Whether the user types into this field, which then gets the room of what stands beside it. `field` belongs on it. */
export function useTyping() {
  const [isFocused, setFocused] = useState(false);
  const isKeyboardShown = useKeyboardOffset() > 0; // it may go while the focus stays
  return {
    isTyping: isFocused && isKeyboardShown,
    field: { onFocus: () => setFocused(true), onBlur: () => setFocused(false) },
  };
}

/** Closes the keyboard and tells whether there was one. */
export function dismissKeyboard() {
  const wasVisible = KeyboardController.isVisible();
  void KeyboardController.dismiss();
  return wasVisible;
}

/** Tells whenever the keyboard has gone, which leaves the focus where it was; the result ends it. */
export function onKeyboardGone(listener: () => void) {
  const subscription = KeyboardEvents.addListener('keyboardDidHide', listener);
  return () => subscription.remove();
}

interface AboveKeyboardProps {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** A view that gives up its lower part to the keyboard, moving along with it; touches beside its children pass through. */
export function AboveKeyboard(props: AboveKeyboardProps) {
  return <KeyboardAvoidingView {...props} behavior="padding" pointerEvents="box-none" />;
}

/** The last part of a page, which the keyboard lifts. It keeps clear of the system's bar by itself. */
export function KeyboardFooter({ children, style }: AboveKeyboardProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <KeyboardStickyView offset={{ opened: bottom }} style={[style, { paddingBottom: bottom }]}>
      {children}
    </KeyboardStickyView>
  );
}
