import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { Text } from '@/components/controls/Text';
import { colors } from '@/theme';

/** Stands in a sheet for everything that must not be pressed while it works. */
export function SavingPanel({ isDark = false }: { isDark?: boolean }) {
  return (
    <View style={styles.panel}>
      <ActivityIndicator color={colors.red_1} size="large" />
      <Text style={isDark && styles.light}>Saving</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { alignItems: 'center', justifyContent: 'center', gap: 16, minHeight: 200 },
  light: { color: colors.white },
});
