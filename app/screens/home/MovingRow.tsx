import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, type CellRendererProps, type LayoutChangeEvent } from 'react-native';

import { useNativeDriver } from '@/platform/animation';
import { colors } from '@/theme';

const DURATION = 200; // ms

/**
 * A list cell for rows of the same height that change their order by themselves. It slides to its
 * new position, and ignores taps on the way: they may have been meant for another row. A rising row
 * passes above the others; zIndex only works on the cell itself.
 */
export function MovingRow<Row>({
  index,
  children,
  style,
  onLayout,
  ...props
}: CellRendererProps<Row>) {
  const last = useRef({ index, layout: { x: 0, y: 0, width: 0, height: 0 } });
  const [shift, setShift] = useState<Animated.Value>(); // while it slides
  const [isRising, setRising] = useState(false);
  useLayoutEffect(() => {
    const { index: before, layout } = last.current;
    if (before === index) return;
    const way = (index - before) * layout.height;
    last.current = { index, layout: { ...layout, y: layout.y + way } };
    // Browsers only report a new size. Without the new positions the list would mount all its rows.
    onLayout?.({ nativeEvent: { layout: last.current.layout } } as LayoutChangeEvent);
    setShift(new Animated.Value(-way));
    setRising(index < before);
  }, [index, onLayout]);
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
        last.current.layout = event.nativeEvent.layout;
        onLayout?.(event);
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
