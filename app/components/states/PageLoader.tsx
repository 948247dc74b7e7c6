import { ActivityIndicator, StyleSheet } from 'react-native';

import { colors } from '@/theme';

/** A spinner in the middle of the available space. */
export function PageLoader() {
  return <ActivityIndicator color={colors.red_1} size="large" style={styles.loader} />;
}

const styles = StyleSheet.create({
  loader: { flex: 1 },
});
