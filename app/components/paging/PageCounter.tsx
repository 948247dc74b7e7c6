/*
 * Prints a page number and the count on a dark plate in a right-hand corner of its parent.
 */
import { StyleSheet } from 'react-native';

import { Text } from '@/components/controls/Text';
import { colors, fonts, hexAlpha } from '@/theme';

interface PageCounterProps {
  /**
   * `Pager` reports indices from 0, so its index 1 has to arrive here as 2 to give "2/5".
   */
  page: number; // from 1
  count: number;
  isAtBottom?: boolean;
}

/** The number of a picture and of all pictures: "2/5". */
export function PageCounter({ page, count, isAtBottom = false }: PageCounterProps) {
  return (
    <Text style={[styles.counter, isAtBottom ? styles.bottom : styles.top]}>
      {page}/{count}
    </Text>
  );
}

/**
 * The background is two strings joined, so `colors.black` must be a hex value that can take alpha
 * digits. iOS rounds the corners of a text's background only with `overflow: 'hidden'`.
 */
const styles = StyleSheet.create({
  counter: {
    position: 'absolute',
    right: 10,
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: colors.black + hexAlpha[60],
    color: colors.white,
    fontFamily: fonts.lato.bold,
    fontSize: 12,
  },
  top: { top: 10 },
  bottom: { bottom: 10 },
});
