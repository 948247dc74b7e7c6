/*
 * Draws a rank as a badge. Ranks with a picture of their own show just that picture; the others
 * get the plain one with the number written on it. Either way the label tells the rank.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/controls/Text';
import { colors, fonts } from '@/theme';

interface BadgeProps {
  rank: number;
  big?: boolean;
}

/**
 * Keyed by rank. A rank added here also loses its written number, so its picture must show it.
 */
const pictures = new Map<number, number>([
  [1, require('@/assets/images/badges/first.png')],
  [2, require('@/assets/images/badges/second.png')],
  [3, require('@/assets/images/badges/third.png')],
  [100, require('@/assets/images/badges/special.png')],
]);
const plain: number = require('@/assets/images/badges/plain.png');

/** The rank of an entry in a challenge. */
export function Badge({ rank, big = false }: BadgeProps) {
  const picture = pictures.get(rank);
  // The number scales with the badge and shrinks from three digits on: rank 42 gets 32 * 0.36 =
  // 11.52, rank 250 gets 32 * 0.28 = 8.96.
  const size = big ? 48 : 32;
  return (
    <View aria-label={`#${rank}`} style={[styles.badge, { width: size, height: size }]}>
      <Image source={picture ?? plain} style={StyleSheet.absoluteFill} />
      {picture === undefined && (
        <Text style={[styles.rank, { fontSize: size * (rank < 100 ? 0.36 : 0.28) }]}>{rank}</Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  badge: { alignItems: 'center', justifyContent: 'center' },
  rank: { color: colors.red_8, fontFamily: fonts.lato.bold },
});
