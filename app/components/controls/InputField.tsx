import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { uiTheme } from '@/theme/uiTheme';

import { Text } from './Text';
import { TextInput } from './TextInput';

interface InputFieldProps extends ComponentProps<typeof TextInput> {
  errorMessage?: string | undefined;
  leftIcon?: ReactNode;
  rightIcon?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  fieldStyle?: StyleProp<ViewStyle>;
}

/** A form's field: a tinted box to type into, and below it what is wrong with the entry. */
export function InputField({
  errorMessage,
  leftIcon,
  rightIcon,
  containerStyle,
  fieldStyle,
  style,
  ...props
}: InputFieldProps) {
  return (
    <View style={[uiTheme.input.container, containerStyle]}>
      <View style={[uiTheme.input.field, styles.field, fieldStyle]}>
        {leftIcon}
        <TextInput {...props} style={[uiTheme.input.text, styles.input, style]} />
        {rightIcon}
      </View>
      {errorMessage ? (
        <Text aria-live="polite" style={[uiTheme.input.error, styles.error]}>
          {errorMessage}
        </Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  field: { flexDirection: 'row', alignItems: 'center', minHeight: 48 },
  input: { flex: 1, minWidth: 0, alignSelf: 'stretch', paddingVertical: 12 },
  error: { marginTop: 6, fontSize: 12 },
});
