/*
 * Shows a paged list of livestreams as two columns of cards, with placeholder tiles while it
 * loads. Paging, the empty state and scrolling are passed through to PagedList; this component
 * fixes the columns, the cards and the spacing. The placeholders share the row style and the tile
 * size with the real cards, so the layout doesn't jump when the data arrives.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { PagedList } from '@/components/states/PagedList';
import { PlaceholderMedia } from '@/components/states/PlaceholderMedia';
import { Skeleton } from '@/components/states/Skeleton';
import type { Livestream } from '@/models/records';
import { radii, styling } from '@/theme';

import { LivestreamCard } from './LivestreamCard';
import { tileSize } from './LivestreamTile';

interface LivestreamGridProps extends Pick<
  ComponentProps<typeof PagedList<Livestream>>,
  'contentContainerStyle' | 'empty' | 'list' | 'onScrollBeginDrag' | 'ref' | 'renderScrollComponent'
> {
  onPress?: (stream: Livestream) => void;
  /**
   * Gets the index as well, so that an id can go by position instead of by stream.
   */
  testIDOf: (stream: Livestream, index: number) => string;
}

/** Livestreams in two columns. */
export function LivestreamGrid({
  contentContainerStyle,
  onPress,
  testIDOf,
  ...props
}: LivestreamGridProps) {
  // The caller's container style comes last and so wins over the bottom padding set here.
  return (
    <PagedList
      {...props}
      columnWrapperStyle={styles.columns}
      contentContainerStyle={[styles.list, contentContainerStyle]}
      loading={<TilePlaceholders />}
      numColumns={2}
      renderItem={({ item, index }) => (
        <LivestreamCard onPress={onPress} stream={item} testID={testIDOf(item, index)} />
      )}
    />
  );
}

const TilePlaceholders = () => (
  <Skeleton>
    {[1, 2, 3].map((row) => (
      <View key={row} style={styles.columns}>
        <PlaceholderMedia style={styles.tile} />
        <PlaceholderMedia style={styles.tile} />
      </View>
    ))}
  </Skeleton>
);

/**
 * No gap between the columns is set: tileSize leaves exactly styling.gap over, and space-between
 * puts it in the middle.
 */
const styles = StyleSheet.create({
  list: { paddingBottom: 2 * styling.gap },
  columns: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginTop: styling.gap,
    paddingHorizontal: styling.margin,
  },
  tile: { ...tileSize, borderRadius: radii.card },
});
