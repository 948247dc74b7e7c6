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
 * Anything that can be pressed: large enough for a thumb by its own size, and it answers at once by
 * growing paler.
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
