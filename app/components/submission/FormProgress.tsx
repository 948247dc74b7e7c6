import { StyleSheet, View } from 'react-native';

import { colors } from '@/theme';

interface FormProgressProps {
  count: number; // parts that are written
  parts: number;
}

/** How much of a long form is written. */
export const FormProgress = ({ count, parts }: FormProgressProps) => (
  <View
    aria-valuemax={parts}
    aria-valuemin={0}
    aria-valuenow={count}
    role="progressbar"
    style={styles.progress}>
    <View style={[styles.done, { width: `${(100 * count) / parts}%` }]} />
  </View>
);

const styles = StyleSheet.create({
  // Covers the line below a header, or there would be two.
  progress: { height: 4, marginTop: -1, backgroundColor: colors.gray_12 },
  done: { height: 4, backgroundColor: colors.red_1 },
});
