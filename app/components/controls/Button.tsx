import type { ReactNode } from 'react';
import {
  ActivityIndicator,
  StyleSheet,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { colors } from '@/theme';
import { uiTheme } from '@/theme/uiTheme';

import { Text } from './Text';
import { Touchable } from './Touchable';

interface ButtonProps {
  title: string;
  onPress?: (() => void) | undefined;
  variant?: 'solid' | 'outline' | 'clear';
  icon?: ReactNode;
  isLoading?: boolean | undefined;
  disabled?: boolean | undefined;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  testID?: string | undefined;
}

/** A titled button. While it loads, a spinner stands in the title's room and presses do nothing. */
export function Button({
  title,
  onPress,
  variant = 'solid',
  icon,
  isLoading = false,
  disabled = false,
  style,
  titleStyle,
  testID,
}: ButtonProps) {
  const titleColor = variant === 'solid' ? colors.white : colors.red_1;
  return (
    <Touchable
      aria-busy={isLoading}
      disabled={disabled || isLoading}
      onPress={() => onPress?.()}
      style={[
        styles.button,
        variant === 'solid' && uiTheme.button.container,
        variant === 'outline' && styles.outline,
        style,
        disabled && variant === 'solid' && uiTheme.button.disabledContainer,
        disabled && variant !== 'solid' && styles.faded,
      ]}
      testID={testID}>
      <View style={[styles.content, isLoading && styles.hidden]}>
        {icon}
        <Text
          numberOfLines={2}
          style={[
            uiTheme.button.title,
            styles.title,
            { color: titleColor },
            titleStyle,
            disabled && variant === 'solid' && uiTheme.button.disabledTitle,
          ]}>
          {title}
        </Text>
      </View>
      {isLoading && <ActivityIndicator color={titleColor} style={StyleSheet.absoluteFill} />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    minHeight: 48,
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderRadius: uiTheme.button.container.borderRadius,
    justifyContent: 'center',
  },
  outline: { borderWidth: 1, borderColor: colors.red_1, backgroundColor: colors.white },
  faded: { opacity: 0.4 },
  content: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  hidden: { opacity: 0 },
  title: { flexShrink: 1, textAlign: 'center' },
});
