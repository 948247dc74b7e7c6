/*
 * Draws a line of a room's description, with an optional number in a badge, and a placeholder for
 * the time before the description is there. Both use the same row and badge styles, so a change of
 * spacing reaches the two together.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/controls/Text';
import { PlaceholderLine } from '@/components/states/PlaceholderLine';
import { Skeleton } from '@/components/states/Skeleton';
import { colors, fonts, radii, textStyles } from '@/theme';

interface DescItemTextProps {
  children: ReactNode;
  /**
   * Shown plus one, so 0 reads as 1.
   */
  index: number; // from 0
  withNumber: boolean;
}

/** A line of a room's description. */
export const DescItemText = ({ children, index, withNumber }: DescItemTextProps) => (
  <View style={styles.row}>
    {withNumber && (
      <View style={styles.badge}>
        <Text style={styles.number}>{index + 1}</Text>
      </View>
    )}
    <Text style={styles.text}>{children}</Text>
  </View>
);

/** Stands for a description that is still loading. */
export const DescItemPlaceholder = () => (
  <Skeleton>
    {[0, 1].map((line) => (
      <View key={line} style={styles.row}>
        <View style={[styles.badge, styles.loading]} />
        <PlaceholderLine style={styles.line} />
      </View>
    ))}
  </Skeleton>
);

/**
 * The badge's least width equals its height, 18, which makes a circle for a narrow number; a wider
 * one stretches it into a pill, with 4 of padding at each side.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8, marginBottom: 7 },
  badge: {
    minWidth: 18,
    height: 18,
    marginTop: 1,
    paddingHorizontal: 4,
    borderRadius: radii.round,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.red_4,
  },
  number: { ...textStyles.small, color: colors.white, fontFamily: fonts.lato.bold },
  text: { ...textStyles.text, flex: 1 },
  loading: { backgroundColor: colors.gray_16 },
  line: { width: '80%', height: 15 },
});
