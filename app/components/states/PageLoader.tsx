import { ActivityIndicator, StyleSheet } from 'react-native';

import { colors } from '@/theme';

/** Fills the room it is given while a whole page loads. */
export function PageLoader() {
  return <ActivityIndicator color={colors.red_1} size="large" style={styles.loader} />;
}

const styles = StyleSheet.create({
  loader: { flex: 1 },
});
