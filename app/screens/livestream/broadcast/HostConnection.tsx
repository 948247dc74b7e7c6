/*
 * Shows a notice with one to three moving dots over a stalled stream. An interval counts up for as
 * long as the notice is mounted, and the number of dots is derived from that count.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/controls/Text';
import { colors, radii, styling, textStyles } from '@/theme';

import { GROUND } from './StreamShade';

const STEP = 500; // ms

/** Tells viewers why the picture stands still. */
export function HostConnection() {
  const [steps, setSteps] = useState(0);
  useEffect(() => {
    const timer = setInterval(() => setSteps((now) => now + 1), STEP);
    return () => clearInterval(timer);
  }, []);
  // Steps 0, 1, 2, 3 give 3, 1, 2, 3 dots. The rest are drawn transparent, so the centred text
  // keeps its width and doesn't jump.
  const dots = steps % 3 || 3;
  return (
    <View role="status" style={styles.box}>
      <Text style={styles.text}>
        The host’s connection seems unstable. Please wait
        <Text aria-hidden>{'.'.repeat(dots)}</Text>
        <Text aria-hidden style={styles.space}>
          {'.'.repeat(3 - dots)}
        </Text>
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    marginHorizontal: styling.margin,
    paddingHorizontal: styling.gap,
    paddingVertical: 8,
    borderRadius: radii.card,
    backgroundColor: GROUND,
    pointerEvents: 'none',
  },
  text: { ...textStyles.text, color: colors.white, textAlign: 'center' },
  space: { color: colors.transparent },
});
