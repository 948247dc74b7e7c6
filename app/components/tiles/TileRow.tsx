import type { ReactElement } from 'react';
import { FlatList, StyleSheet, type FlatListProps } from 'react-native';

import { KeepApart } from '@/components/states/KeepApart';
import { useSight } from '@/components/states/useSight';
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
  onSight?: (seen: readonly object[]) => void; // of a list that is fetched page by page
}

/** Tiles side by side that scroll from edge to edge and begin at the page's margin. */
export function TileRow<T extends { id: number | string }>({
  renderTile,
  onSight,
  ...props
}: TileRowProps<T>) {
  const sight = useSight({ onSight });
  return (
    <FlatList
      {...sight}
      keyExtractor={({ id }) => String(id)}
      {...props}
      contentContainerStyle={styles.tiles}
      horizontal
      initialNumToRender={3}
      renderItem={({ item, index }) => (
        <KeepApart record={item}>{() => renderTile(item, index)}</KeepApart>
      )}
      scrollEventThrottle={16}
      showsHorizontalScrollIndicator={false}
    />
  );
}

const styles = StyleSheet.create({
  tiles: { gap: styling.gap, paddingHorizontal: styling.margin },
});
