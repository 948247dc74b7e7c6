import {
  Pressable,
  StyleSheet,
  type PressableProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { styling } from '@/theme';

interface TouchableProps extends Omit<PressableProps, 'style' | 'hitSlop'> {
  style?: StyleProp<ViewStyle>;
}

/**
 * The base of everything that can be pressed. It is at least as large as a thumb needs, and fades
 * while pressed.
 */
export function Touchable({ style, ...props }: TouchableProps) {
  return (
    <Pressable
      role="button"
      {...props}
      style={({ pressed }) => [styles.touchable, style, pressed && styles.pressed]}
      unstable_pressDelay={50} // ms; a finger that scrolls isn't answered
    />
  );
}

const styles = StyleSheet.create({
  touchable: { minWidth: styling.touch, minHeight: styling.touch },
  pressed: { opacity: 0.55 },
});
