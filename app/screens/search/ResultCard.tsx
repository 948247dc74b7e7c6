/*
 * Lays out a search hit as a pressable row and draws six empty rows of the same build for the time
 * before there are hits. The real card takes its text lines as children, so each kind of result
 * decides what stands beside the picture.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Picture } from '@/components/controls/Picture';
import { Touchable } from '@/components/controls/Touchable';
import { PlaceholderLine } from '@/components/states/PlaceholderLine';
import { PlaceholderMedia } from '@/components/states/PlaceholderMedia';
import { Skeleton } from '@/components/states/Skeleton';
import { radii, styling } from '@/theme';

interface ResultCardProps {
  picture: string;
  onPress: () => void;
  /**
   * Rendered after the picture in the same View, so an absolutely positioned node lies on top of
   * it.
   */
  onPicture?: ReactNode;
  testID?: string;
  children: ReactNode;
}

/** A search result: a picture with a few lines beside it. */
export const ResultCard = ({ picture, onPress, onPicture, testID, children }: ResultCardProps) => (
  <Touchable onPress={onPress} style={styles.card} testID={testID}>
    <View>
      <Picture source={picture} style={styles.picture} />
      {onPicture}
    </View>
    <View style={styles.lines}>{children}</View>
  </Touchable>
);

/** Stands for what is being looked for. */
export const ResultPlaceholders = () => (
  <Skeleton>
    {[1, 2, 3, 4, 5, 6].map((key) => (
      <View key={key} style={styles.card}>
        <PlaceholderMedia style={styles.picture} />
        <View style={styles.lines}>
          <PlaceholderLine />
          <PlaceholderLine style={styles.short} />
        </View>
      </View>
    ))}
  </Skeleton>
);

/**
 * Cards and placeholders share these styles. A row is at least 116 points high: 100 of picture and
 * 8 of padding on either side.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: 14,
    paddingHorizontal: styling.margin,
    paddingVertical: 8,
  },
  picture: { width: 100, height: 100, borderRadius: radii.card },
  short: { width: 90 },
  lines: { flex: 1, justifyContent: 'center', gap: 4 },
});
