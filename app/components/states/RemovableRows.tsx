/*
 * Keeps removed rows on screen until they have collapsed. `RemovableRows` compares the new rows
 * with those shown and puts the missing ones back as leaving; each `RemovableRow` then shrinks
 * from its last measured size and reports when it is gone, which takes it out of the state.
 */
import { useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { SECOND_TAP } from '@/config/constants';

import { ErrorBoundary } from './ErrorBoundary';

interface RemovableRowsProps<Row> {
  rows: Row[]; // a few
  renderRow: (row: Row) => ReactNode;
  isHorizontal?: boolean;
  onPlace?: (row: Row, x: number) => void; // called with a row's position after layout
}

/**
 * Rows that a tap removes. A removed row collapses, and until then no row takes a tap: a second tap
 * would hit the next row, which moves under the thumb.
 */
export function RemovableRows<Row extends { id: string | number }>({
  rows,
  renderRow,
  isHorizontal = false,
  onPlace,
}: RemovableRowsProps<Row>) {
  // What is on screen, including rows that are still leaving.
  const [shown, setShown] = useState(rows);
  const isThere = ({ id }: Row) => rows.some((row) => row.id === id);
  const next = [...rows];
  // A removed row returns to its old index: with A, B, C shown and A, C left, B goes back in at 1.
  shown.forEach((row, index) => {
    if (!isThere(row)) next.splice(index, 0, row);
  });
  // Setting state while rendering makes React render again at once; without this condition it
  // would never stop.
  if (next.length !== shown.length || next.some((row, index) => row !== shown[index]))
    setShown(next);
  return (
    <View style={[isHorizontal && styles.line, next.length > rows.length && styles.untouched]}>
      {next.map((row) => (
        <RemovableRow
          isHorizontal={isHorizontal}
          isLeaving={!isThere(row)}
          key={row.id}
          onGone={() => setShown((now) => now.filter(({ id }) => id !== row.id))}
          onPlace={(x) => onPlace?.(row, x)}>
          <ErrorBoundary record={row}>{() => renderRow(row)}</ErrorBoundary>
        </RemovableRow>
      ))}
    </View>
  );
}

interface RemovableRowProps {
  isLeaving: boolean;
  isHorizontal: boolean;
  onGone: () => void;
  onPlace: (x: number) => void;
  children: ReactNode;
}

function RemovableRow({ isLeaving, isHorizontal, onGone, onPlace, children }: RemovableRowProps) {
  const [size] = useState(() => new Animated.Value(0));
  // `onGone` is new on each render, and as a dependency it would restart the collapse.
  const tellGone = useEffectEvent(onGone);
  useEffect(() => {
    if (!isLeaving) return undefined;
    const closing = Animated.timing(size, {
      toValue: 0,
      duration: SECOND_TAP,
      useNativeDriver: false, // it can't change sizes
    });
    closing.start();
    const timer = setTimeout(() => tellGone(), SECOND_TAP);
    // Also runs if the row comes back before it is gone, which then stays.
    return () => {
      closing.stop();
      clearTimeout(timer);
    };
  }, [isLeaving, size]);
  return (
    <Animated.View
      aria-hidden={isLeaving}
      onLayout={({ nativeEvent: { layout } }) => {
        // A collapsing row has new layouts, too; setting the size from them would stop the
        // animation.
        if (isLeaving) return;
        size.setValue(isHorizontal ? layout.width : layout.height);
        onPlace(layout.x);
      }}
      style={isLeaving && [styles.leaving, { [isHorizontal ? 'width' : 'height']: size }]}>
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row' },
  untouched: { pointerEvents: 'none' },
  leaving: { overflow: 'hidden' },
});
