import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { Text } from '@/components/controls/Text';
import { colors } from '@/theme';

/** Stands in a sheet for everything that must not be pressed while it works. */
export function SavingPanel() {
  return (
    <View style={styles.panel}>
      <ActivityIndicator color={colors.red_1} size="large" />
      <Text>Saving</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { alignItems: 'center', justifyContent: 'center', gap: 16, minHeight: 200 },
});
