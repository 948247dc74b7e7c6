/*
 * Frames a settings screen: a header with a back button stays in place above a ScrollView that
 * holds whatever children the caller passes, so the blocks scroll beneath it.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { HeaderComponent } from '@/components/header/HeaderComponent';
import { colors } from '@/theme';

/** White blocks below each other on a grey ground. */
export const SettingsPage = ({ title, children }: { title: string; children: ReactNode }) => (
  <SafeAreaView edges={['top', 'bottom']} style={styles.page}>
    <HeaderComponent isBack title={title} />
    <ScrollView contentContainerStyle={styles.blocks} style={styles.ground}>
      {children}
    </ScrollView>
  </SafeAreaView>
);

/**
 * The white of page lies behind the header and the safe-area edges, while ground shows through the
 * gaps of 12 between the blocks.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  ground: { flex: 1, backgroundColor: colors.white_6 },
  blocks: { gap: 12, paddingVertical: 12 },
});
