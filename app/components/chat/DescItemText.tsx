/*
 * Lays out a line of a group's description beside an optional number. The children sit in a View
 * and not in a Text, so the caller has to wrap plain words in a Text of its own.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/controls/Text';
import { colors, coralWords, fonts, radii, textStyles } from '@/theme';

interface DescItemTextProps {
  /**
   * Counted from 0 but shown from 1.
   */
  index: number;
  withNumber: boolean;
  children: ReactNode;
}

/** One line of what a group says about itself. */
export const DescItemText = ({ index, withNumber, children }: DescItemTextProps) => (
  <View style={styles.row}>
    {withNumber && (
      <View style={styles.number}>
        <Text style={styles.digits}>{index + 1}</Text>
      </View>
    )}
    <View style={styles.text}>{children}</View>
  </View>
);

/**
 * The text's flex 1 keeps long content beside the number.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  number: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 20,
    height: 20,
    paddingHorizontal: 4,
    borderRadius: radii.round,
    backgroundColor: colors.white_4,
  },
  digits: { ...textStyles.small, color: coralWords, fontFamily: fonts.lato.bold },
  text: { flex: 1 },
});
