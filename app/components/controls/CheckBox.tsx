/*
 * Draws a pressable row that shows one of two theme icons, depending on `checked`. It holds no
 * state: a press only calls `onPress`, and the icon changes once the caller passes a new
 * `checked`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { uiTheme } from '@/theme/uiTheme';

import { Icon } from './Icon';
import { Text } from './Text';
import { Touchable } from './Touchable';

interface CheckBoxProps {
  checked: boolean;
  onPress: () => void;
  title?: string;
  picture?: ReactNode; // before the title
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  testID?: string;
}

/** A round box with an optional title beside it; the whole row can be pressed. */
export function CheckBox({
  checked,
  onPress,
  title,
  picture,
  style,
  titleStyle,
  testID,
}: CheckBoxProps) {
  const look = uiTheme.checkBox;
  // The caller's `style` comes last and so wins over the theme's container. Only an undefined
  // title is left out: an empty one still renders a Text and takes up the gap of 10 before it.
  return (
    <Touchable
      role="checkbox"
      aria-checked={checked}
      onPress={onPress}
      style={[styles.row, look.container, style]}
      testID={testID}>
      <Icon
        set="fontAwesome"
        name={checked ? look.checkedIcon : look.uncheckedIcon}
        color={checked ? look.checkedColor : look.uncheckedColor}
        size={24}
      />
      {picture}
      {title !== undefined && <Text style={[styles.title, titleStyle]}>{title}</Text>}
    </Touchable>
  );
}

/**
 * Without `flexShrink` a long title would run past the row's edge instead of wrapping.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  title: { flexShrink: 1 },
});
