import { useEffect, useLayoutEffect, useRef, useState, type ReactNode } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { useNativeDriver } from '@/platform/animation';
import { colors } from '@/theme';

const DURATION = 200; // ms

/**
 * One of several rows of the same height whose order changes by itself. It goes to its new place in
 * sight, and lets no tap through on the way: that may have been meant for another.
 */
export function MovingRow({ index, children }: { index: number; children: ReactNode }) {
  const place = useRef({ index, height: 0 });
  const [shift, setShift] = useState<Animated.Value>(); // while it is on its way
  useLayoutEffect(() => {
    const { index: before, height } = place.current;
    place.current.index = index;
    if (before !== index) setShift(new Animated.Value((before - index) * height));
  }, [index]);
  useEffect(() => {
    if (!shift) return undefined;
    const move = Animated.timing(shift, { toValue: 0, duration: DURATION, useNativeDriver });
    move.start();
    const timer = setTimeout(() => setShift(undefined), DURATION);
    return () => {
      move.stop();
      clearTimeout(timer);
    };
  }, [shift]);
  return (
    <Animated.View
      onLayout={({ nativeEvent }) => {
        place.current.height = nativeEvent.layout.height;
      }}
      pointerEvents={shift ? 'box-only' : 'auto'}
      style={[styles.row, shift && { transform: [{ translateY: shift }] }]}>
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({ row: { backgroundColor: colors.white } });
