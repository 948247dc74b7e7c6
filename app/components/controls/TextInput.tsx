import type { ComponentPropsWithRef } from 'react';
import { StyleSheet, TextInput as NativeTextInput } from 'react-native';

import { colors } from '@/theme';
import { uiTheme } from '@/theme/uiTheme';

/** Every place to type into, without a frame; `InputField` has one. */
export function TextInput({ style, ...props }: ComponentPropsWithRef<typeof NativeTextInput>) {
  return (
    <NativeTextInput
      placeholderTextColor={colors.gray_2}
      selectionColor={colors.red_1}
      {...props}
      allowFontScaling={false}
      style={[uiTheme.text, styles.input, style]}
    />
  );
}

const styles = StyleSheet.create({
  input: {
    fontSize: uiTheme.input.text.fontSize,
    padding: 0, // Android has its own
    outlineStyle: 'solid', // with no width: the caret shows the focus
    outlineWidth: 0,
  },
});
