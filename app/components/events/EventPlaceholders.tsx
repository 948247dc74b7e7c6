/*
 * Draws two grey cards in one Skeleton, each with a picture and a line for the time and the name.
 */
import { StyleSheet, View } from 'react-native';

import { PlaceholderLine } from '@/components/states/PlaceholderLine';
import { PlaceholderMedia } from '@/components/states/PlaceholderMedia';
import { Skeleton } from '@/components/states/Skeleton';
import { radii, styling } from '@/theme';

/** Stands for cards of events. */
export const EventPlaceholders = () => (
  <Skeleton>
    {[1, 2].map((key) => (
      <View key={key} style={styles.card}>
        <PlaceholderMedia style={styles.picture} />
        <PlaceholderLine style={styles.time} />
        <PlaceholderLine style={styles.name} />
      </View>
    ))}
  </Skeleton>
);

/**
 * The picture's height comes from its width by the ratio: 320 wide gives 180 high. The space
 * between cards is the bottom margin of `card`.
 */
const styles = StyleSheet.create({
  card: { gap: 10, marginHorizontal: styling.margin, marginBottom: 54 },
  picture: { width: '100%', height: 'auto', aspectRatio: 16 / 9, borderRadius: radii.panel },
  time: { height: 12, marginHorizontal: 14 },
  name: { width: '70%', marginHorizontal: 14 },
});
