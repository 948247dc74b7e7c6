import {
  Pressable,
  StyleSheet,
  type PressableProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

interface TouchableProps extends Omit<PressableProps, 'style'> {
  style?: StyleProp<ViewStyle>;
}

/** Anything that can be pressed: it answers the finger at once by growing paler. */
export function Touchable({ style, ...props }: TouchableProps) {
  return (
    <Pressable
      role="button"
      {...props}
      style={({ pressed }) => [style, pressed && styles.pressed]}
      unstable_pressDelay={50} // ms; a finger that scrolls isn't answered
    />
  );
}

const styles = StyleSheet.create({
  pressed: { opacity: 0.55 },
});
