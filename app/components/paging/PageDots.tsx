/*
 * Draws a centred row of dots and colours the one whose index equals `current`.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/theme';
import { windowWidth } from '@/utils/windowSize';

interface PageDotsProps {
  count: number;
  /**
   * Unlike the page of `PageCounter`: with a count of 3, 2 marks the last dot and 3 marks none.
   */
  current: number; // from 0
}

/** One dot for each page of a carousel. */
export function PageDots({ count, current }: PageDotsProps) {
  return (
    <View style={styles.dots}>
      {Array.from({ length: count }, (_, index) => (
        <View key={index} style={[styles.dot, index === current && styles.current]} />
      ))}
    </View>
  );
}

/**
 * Dots that don't fit wrap onto another row. The margin is worked out once, when the styles are
 * created: 32 on each side for a width of 400.
 */
const styles = StyleSheet.create({
  dots: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: 6,
    marginHorizontal: windowWidth * 0.08,
  },
  dot: { width: 7, height: 7, borderRadius: 4, backgroundColor: colors.inactiveDotColor },
  current: { backgroundColor: colors.red_1 },
});
