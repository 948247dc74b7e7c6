/*
 * Draws a sliding two-position control whose state belongs to the caller. A press only reports the
 * opposite of `isOn`; the thumb and the track colour change once the caller passes the new value
 * back.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { useNativeDriver } from '@/platform/animation';
import { colors, radii } from '@/theme';

import { Touchable } from './Touchable';

interface SwitchProps {
  isOn: boolean;
  onPress: (isOn: boolean) => void;
  label: string;
  disabled?: boolean;
  testID?: string;
}

const WIDTH = 48;
const HEIGHT = 28;
const GAP = 3;

/** Something that is on or off. */
export function Switch({ isOn, onPress, label, disabled = false, testID }: SwitchProps) {
  // Created once, already at the current position, so the thumb doesn't slide when it first
  // appears.
  const [position] = useState(() => new Animated.Value(Number(isOn)));
  useEffect(() => {
    Animated.timing(position, { toValue: Number(isOn), duration: 150, useNativeDriver }).start();
  }, [position, isOn]);
  // The thumb travels the track's inner width less its own: (48 - 2 * 3) - (28 - 2 * 3) = 20,
  // which is also WIDTH - HEIGHT because the gaps cancel out. It keeps the same gap at both ends.
  const translateX = position.interpolate({ inputRange: [0, 1], outputRange: [0, WIDTH - HEIGHT] });
  return (
    <Touchable
      aria-checked={isOn}
      aria-label={label}
      disabled={disabled}
      onPress={() => onPress(!isOn)}
      role="switch"
      style={[styles.touch, disabled && styles.faded]}
      testID={testID}>
      <View style={[styles.track, isOn && styles.on]}>
        <Animated.View style={[styles.thumb, { transform: [{ translateX }] }]} />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  touch: { justifyContent: 'center' },
  track: {
    width: WIDTH,
    height: HEIGHT,
    padding: GAP,
    borderRadius: radii.round,
    backgroundColor: colors.gray_18,
  },
  on: { backgroundColor: colors.red_1 },
  thumb: {
    width: HEIGHT - 2 * GAP,
    height: HEIGHT - 2 * GAP,
    borderRadius: radii.round,
    backgroundColor: colors.white,
  },
  faded: { opacity: 0.4 },
});
