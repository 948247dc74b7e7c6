import type { RefCallback } from 'react';
import type { ScrollView, ScrollViewProps } from 'react-native';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';

interface FormPageProps extends ScrollViewProps {
  bottomOffset: number; // least distance between the field in use and the keyboard
  ref?: RefCallback<ScrollView>;
}

/**
 * A scrolling page with text fields. The focused one stays above the keyboard, and a button reacts
 * to the first tap while the keyboard is open.
 */
export function FormPage(props: FormPageProps) {
  return <KeyboardAwareScrollView {...props} bounces={false} keyboardShouldPersistTaps="handled" />;
}
