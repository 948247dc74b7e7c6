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
  'list' | 'empty' | 'onScrollBeginDrag'
> {
  onPress?: (stream: Livestream) => void;
  testIDOf: (stream: Livestream, index: number) => string;
}

/** Livestreams in two columns. */
export function LivestreamGrid({ onPress, testIDOf, ...props }: LivestreamGridProps) {
  return (
    <PagedList
      {...props}
      columnWrapperStyle={styles.columns}
      contentContainerStyle={styles.list}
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

const styles = StyleSheet.create({
  list: { paddingVertical: styling.gap },
  columns: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginBottom: styling.gap,
    paddingHorizontal: styling.margin,
  },
  tile: { ...tileSize, borderRadius: radii.card },
});
