/*
 * Draws the items as a column of rows dragged by a handle or, if there is a tile height, as a
 * single strip that scrolls sideways. The order belongs to the parent: a drop that changes it
 * passes the reordered items to `onSort`, and the only state here is the key of the held row.
 * `withKeys` wraps each item with a unique key for the grid, and `onDragEnd` unwraps them again.
 */
import { useEffect, useLayoutEffect, useState } from 'react';
import { StyleSheet, type ScrollView } from 'react-native';
import { useAnimatedRef } from 'react-native-reanimated';
import Sortable from 'react-native-sortables';

import { Icon } from '@/components/controls/Icon';
import { colors, styling } from '@/theme';

import type { SortableRowsProps } from './SortableRows';

const HANDLE_TIME = 200; // ms of holding before a drag begins
const TILE_TIME = 500; // longer, because tiles react to other presses, too

export function SortableList({
  items,
  keyOf,
  renderRow,
  onSort,
  page,
  tileHeight,
}: SortableRowsProps<unknown>) {
  const [held, setHeld] = useState<string>();
  const scroller = useAnimatedRef<ScrollView>();
  // Layout effects run before the other effects, so the ref already points to the page when
  // `tellPosition` scrolls it.
  useLayoutEffect(() => {
    if (page) scroller(page);
  }, [page, scroller]);
  useEffect(() => {
    if (page) tellPosition(page);
  }, [page]);
  // Undefined is different: there is no page around the list, and it shows at once.
  if (page === null) return null; // set after the first render

  const isStrip = tileHeight !== undefined;
  const handle = (
    <Sortable.Handle style={styles.handle}>
      <Icon set="material" name="drag-handle" color={colors.gray_8} />
    </Sortable.Handle>
  );
  return (
    <Sortable.Grid
      {...(isStrip ? { rows: 1, rowHeight: tileHeight } : { columns: 1 })}
      {...(page && { scrollableRef: scroller })}
      activeItemScale={1.03}
      autoScrollDirection={isStrip ? 'horizontal' : 'vertical'}
      customHandle={!isStrip}
      data={withKeys(items, keyOf)}
      dragActivationDelay={isStrip ? TILE_TIME : HANDLE_TIME}
      inactiveItemOpacity={1}
      keyExtractor={({ key }) => key}
      onActiveItemDropped={() => setHeld(undefined)}
      onDragEnd={({ data, fromIndex, toIndex }) => {
        if (fromIndex !== toIndex) onSort(data.map(({ item }) => item));
      }}
      onDragStart={({ key }) => setHeld(key)}
      overDrag={isStrip ? 'horizontal' : 'vertical'}
      renderItem={({ item: { key, item }, index }) =>
        renderRow(item, { index, isHeld: key === held, handle })
      }
    />
  );
}

/**
 * The library only knows positions from scroll events. Without one, dragging a row to the page's
 * edge would scroll the page to its top.
 */
function tellPosition(page: ScrollView) {
  const { scrollLeft = 0, scrollTop = 0 } = page.getNativeScrollRef() ?? {};
  // One less than the current offset, so that the page really moves and sends an event: 240
  // becomes 239, while 0 stays 0.
  const [x, y] = [scrollLeft, scrollTop].map((offset) => Math.max(0, offset - 1));
  page.scrollTo({ x, y, animated: false });
}

/** Equal items need different keys. */
function withKeys(items: readonly unknown[], keyOf: (item: unknown) => string) {
  // The count follows every name, even the first: two of "egg" become "egg 0" and "egg 1", and an
  // item named "egg 1" becomes "egg 1 0".
  const counts = new Map<string, number>();
  return items.map((item) => {
    const name = keyOf(item);
    const count = counts.get(name) ?? 0;
    counts.set(name, count + 1);
    return { key: `${name} ${count}`, item };
  });
}

const styles = StyleSheet.create({
  handle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: styling.touch,
    height: styling.touch,
  },
});
