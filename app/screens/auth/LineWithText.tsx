/*
 * Sets a short text between two thin rules in a row.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/controls/Text';
import { colors } from '@/theme';

/** Parts two ways to go on. */
export function LineWithText({ text }: { text: string }) {
  return (
    <View style={styles.row}>
      <View style={styles.line} />
      <Text style={styles.text}>{text}</Text>
      <View style={styles.line} />
    </View>
  );
}

/**
 * Both rules have the same flex, so they share the width left by the text equally and keep it
 * centred.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  line: { flex: 1, height: 1, backgroundColor: colors.gray_6 },
  text: { color: colors.gray_11 },
});
