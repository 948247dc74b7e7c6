import { createContext, use } from 'react';
import {
  ActivityIndicator,
  StyleSheet,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { colors, coralWords, hexAlpha } from '@/theme';
import type { IconGlyph } from '@/theme/iconSets';
import { uiTheme } from '@/theme/uiTheme';

import { Icon } from './Icon';
import { Text } from './Text';
import { Touchable } from './Touchable';

interface ButtonProps {
  title: string;
  onPress?: (() => void) | undefined;
  /**
   * `solid` for the main action of a view; `soft` and `outline` for other actions; `clear` for
   * cancelling. `link` looks like a text and aligns with texts.
   */
  variant?: 'solid' | 'soft' | 'outline' | 'clear' | 'link';
  icon?: IconGlyph;
  isLoading?: boolean | undefined;
  disabled?: boolean | undefined;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  testID?: string | undefined;
}

/** Whether controls lie on a dark sheet. */
export const OnDark = createContext(false);

/** A button with a title. While loading it shows a spinner and ignores presses. */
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
  const isSolid = variant === 'solid';
  const titleColor = isSolid ? colors.white : coralWords;
  const isOnDark = use(OnDark);
  const off = !isSolid ? looks.faded : isOnDark ? looks.dim : looks.grey;
  return (
    <Touchable
      aria-busy={isLoading}
      disabled={disabled || isLoading}
      onPress={() => onPress?.()}
      style={[styles.button, styles[variant], style, disabled && off.container]}
      testID={testID}>
      <View style={[styles.content, isLoading && styles.hidden]}>
        {icon && <Icon {...icon} color={(disabled && off.title?.color) || titleColor} size={20} />}
        <Text
          numberOfLines={2}
          style={[
            uiTheme.button.title,
            styles.title,
            { color: titleColor },
            titleStyle,
            disabled && off.title,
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
  solid: uiTheme.button.container,
  soft: { backgroundColor: colors.white_4 },
  outline: { borderWidth: 1, borderColor: colors.red_1, backgroundColor: colors.white },
  clear: {},
  // A title narrower than the touch area would otherwise stand away from the margin.
  link: { alignItems: 'flex-end', minHeight: 44, paddingHorizontal: 0 },
  content: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  hidden: { opacity: 0 },
  title: { flexShrink: 1, lineHeight: 20, textAlign: 'center' },
});

/** Of a disabled one. */
const looks = {
  grey: { container: uiTheme.button.disabledContainer, title: uiTheme.button.disabledTitle },
  // On a dark sheet the grey would outshine everything else.
  dim: {
    container: { backgroundColor: colors.red_1 + hexAlpha[40] },
    title: { color: colors.white + hexAlpha[70] },
  },
  faded: { container: { opacity: 0.4 }, title: undefined },
};
