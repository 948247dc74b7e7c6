import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, type CellRendererProps } from 'react-native';

import { useNativeDriver } from '@/platform/animation';
import { colors } from '@/theme';

const DURATION = 200; // ms

/**
 * The cell of a list whose rows have the same height and change their order by themselves. It goes to
 * its new place in sight, and lets no tap through on the way: that may have been meant for another.
 * One that rises passes above the others, which only the cell itself can do, not what lies in it.
 */
export function MovingRow<Row>({ index, children, style, ...props }: CellRendererProps<Row>) {
  const place = useRef({ index, height: 0 });
  const [shift, setShift] = useState<Animated.Value>(); // while it is on its way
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
