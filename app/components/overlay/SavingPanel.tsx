/*
 * Lays an opaque panel with a spinner over the whole of its parent, so it has to come after the
 * content that it covers.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { Text } from '@/components/controls/Text';
import { colors } from '@/theme';

/** Covers a sheet while it works, so that nothing in it can be pressed. */
export function SavingPanel({ isDark = false }: { isDark?: boolean }) {
  return (
    <View style={[styles.panel, isDark && styles.dark]}>
      <ActivityIndicator color={colors.red_1} size="large" />
      <Text style={isDark && styles.light}>Saving</Text>
    </View>
  );
}

/**
 * `dark` follows `panel` in the style array, so its background replaces the white one; `light`
 * then keeps the words readable on it.
 */
const styles = StyleSheet.create({
  panel: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    backgroundColor: colors.white,
  },
  dark: { backgroundColor: colors.black_3 },
  light: { color: colors.white },
});
