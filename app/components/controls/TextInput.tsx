import type { ComponentPropsWithRef } from 'react';
import { StyleSheet, TextInput as NativeTextInput } from 'react-native';

import { autoGrow, useAutoGrow } from '@/platform/autoGrow';
import { colors } from '@/theme';
import { uiTheme } from '@/theme/uiTheme';

interface TextInputProps extends ComponentPropsWithRef<typeof NativeTextInput> {
  grows?: boolean; // with its text, if it is multiline
}

/** A text field without a frame; `InputField` has one. */
export function TextInput({ grows = false, ref, style, ...props }: TextInputProps) {
  const field = useAutoGrow(ref, grows, props.value);
  return (
    <NativeTextInput
      placeholderTextColor={colors.gray_2}
      selectionColor={colors.red_1}
      {...props}
      allowFontScaling={false}
      ref={field}
      style={[uiTheme.text, styles.input, grows && autoGrow, style]}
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
