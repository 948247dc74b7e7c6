import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, type CellRendererProps } from 'react-native';

import { useNativeDriver } from '@/platform/animation';
import { colors } from '@/theme';

const DURATION = 200; // ms

/**
 * A list cell for rows of the same height that change their order by themselves. It slides to its
 * new place, and ignores taps on the way: they may have been meant for another row. A rising row
 * passes above the others; zIndex only works on the cell itself.
 */
export function MovingRow<Row>({ index, children, style, ...props }: CellRendererProps<Row>) {
  const place = useRef({ index, height: 0 });
  const [shift, setShift] = useState<Animated.Value>(); // while it slides
  const [isRising, setRising] = useState(false);
  useLayoutEffect(() => {
    const { index: before, height } = place.current;
    place.current.index = index;
    if (before === index) return;
    setShift(new Animated.Value((before - index) * height));
    setRising(index < before);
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
      {...props}
      onLayout={(event) => {
        place.current.height = event.nativeEvent.layout.height;
        props.onLayout?.(event);
      }}
      pointerEvents={shift ? 'box-only' : 'auto'}
      style={[
        style,
        styles.row,
        shift && { transform: [{ translateY: shift }], zIndex: isRising ? 1 : 0 },
      ]}>
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({ row: { backgroundColor: colors.white } });
