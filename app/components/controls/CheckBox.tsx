import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { uiTheme } from '@/theme/uiTheme';

import { Icon } from './Icon';
import { Text } from './Text';
import { Touchable } from './Touchable';

interface CheckBoxProps {
  checked: boolean;
  onPress: () => void;
  title?: string;
  size?: number;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A round box with an optional title beside it; both can be pressed. */
export function CheckBox({
  checked,
  onPress,
  title,
  size = 24,
  disabled = false,
  style,
  testID,
}: CheckBoxProps) {
  const look = uiTheme.checkBox;
  return (
    <Touchable
      role="checkbox"
      aria-checked={checked}
      disabled={disabled}
      hitSlop={8}
      onPress={onPress}
      style={[styles.row, look.container, style]}
      testID={testID}>
      <Icon
        set="fontAwesome"
        name={checked ? look.checkedIcon : look.uncheckedIcon}
        color={checked ? look.checkedColor : look.uncheckedColor}
        size={size}
      />
      {title !== undefined && <Text style={styles.title}>{title}</Text>}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  title: { flexShrink: 1 },
});
