import type { ReactElement } from 'react';
import { FlatList, StyleSheet, type FlatListProps } from 'react-native';

import { ErrorBoundary } from '@/components/states/ErrorBoundary';
import { useVisibleRows } from '@/components/states/useVisibleRows';
import { styling } from '@/theme';

export interface TileRowProps<T> extends Pick<
  FlatListProps<T>,
  | 'ListFooterComponent'
  | 'keyExtractor'
  | 'onEndReached'
  | 'onMomentumScrollEnd'
  | 'onScroll'
  | 'onScrollBeginDrag'
  | 'style'
  | 'testID'
> {
  data: readonly T[];
  /** Tiles `styling.horizontalRecipeCard.width` wide leave a piece of the next one in sight. */
  renderTile: (item: T, index: number) => ReactElement;
  onVisibleRows?: (seen: readonly T[]) => void; // for a `usePagedList`
}

/** Tiles side by side that scroll from edge to edge and begin at the page's margin. */
export function TileRow<T extends { id: number | string }>({
  renderTile,
  onVisibleRows,
  ...props
}: TileRowProps<T>) {
  const visibleRows = useVisibleRows({ onVisibleRows });
  return (
    <FlatList
      {...(onVisibleRows && visibleRows)} // measuring what is visible costs a frame
      keyExtractor={({ id }) => String(id)}
      {...props}
      contentContainerStyle={styles.tiles}
      horizontal
      initialNumToRender={3}
      renderItem={({ item, index }) => (
        <ErrorBoundary record={item}>{() => renderTile(item, index)}</ErrorBoundary>
      )}
      scrollEventThrottle={16}
      showsHorizontalScrollIndicator={false}
    />
  );
}

const styles = StyleSheet.create({
  tiles: { gap: styling.gap, paddingHorizontal: styling.margin },
});
