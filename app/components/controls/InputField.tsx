import { useState, type ComponentProps, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { keepFocus } from '@/platform/keepFocus';
import { colors, hexAlpha, textStyles } from '@/theme';
import { uiTheme } from '@/theme/uiTheme';

import { Text } from './Text';
import { TextInput } from './TextInput';

interface InputFieldProps extends ComponentProps<typeof TextInput> {
  errorMessage?: string | undefined;
  errorTestID?: string;
  errorColor?: string; // for backgrounds on which the usual one can't be read
  isWrong?: boolean; // without words, where they stand elsewhere
  leftIcon?: ReactNode;
  rightIcon?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  fieldStyle?: StyleProp<ViewStyle>;
}

/**
 * A tinted box to type into, and below it what is wrong with the entry. Its edge shows where the
 * user is typing and where something is wrong; `editable={false}` greys it out.
 */
export function InputField({
  errorMessage,
  errorTestID,
  errorColor = uiTheme.input.error.color,
  isWrong = Boolean(errorMessage),
  leftIcon,
  rightIcon,
  containerStyle,
  fieldStyle,
  style,
  placeholderTextColor = colors.gray_2,
  onFocus,
  onBlur,
  ...props
}: InputFieldProps) {
  const [isFocused, setFocused] = useState(false);
  const look = uiTheme.input;
  // Browsers preview what they can fill in, and hide the field's own placeholder only.
  const hasHint = props.value === '' && !props.multiline && !props.autoComplete;
  return (
    <View style={[look.container, containerStyle]}>
      <View
        {...keepFocus}
        style={[
          look.field,
          styles.field,
          fieldStyle,
          props.editable === false && look.disabled,
          isFocused && look.focused,
          isWrong && look.wrong,
        ]}>
        {leftIcon}
        <View style={styles.entry}>
          {hasHint && (
            // The field's own would be cut through a letter.
            <Text
              aria-hidden
              numberOfLines={1}
              style={[look.text, styles.hint, { color: placeholderTextColor }]}>
              {props.placeholder}
            </Text>
          )}
          <TextInput
            {...props}
            onBlur={(event) => {
              setFocused(false);
              onBlur?.(event);
            }}
            onFocus={(event) => {
              setFocused(true);
              onFocus?.(event);
            }}
            placeholderTextColor={hasHint ? colors.white + hexAlpha[0] : placeholderTextColor}
            style={[look.text, styles.input, props.multiline && styles.lines, style]}
          />
        </View>
        {rightIcon}
      </View>
      {errorMessage ? (
        <Text aria-live="polite" style={[styles.error, { color: errorColor }]} testID={errorTestID}>
          {errorMessage}
        </Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  field: { flexDirection: 'row', alignItems: 'center', minHeight: 48 },
  entry: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'stretch',
    minWidth: 0,
  },
  hint: { position: 'absolute', left: 0, right: 0, pointerEvents: 'none' },
  input: { flex: 1, minWidth: 0, alignSelf: 'stretch', paddingVertical: 12 },
  lines: { lineHeight: textStyles.reading.lineHeight },
  error: { marginTop: 6, fontSize: 12 },
});
