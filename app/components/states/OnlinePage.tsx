import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useNetInfo } from '@/hooks/useNetInfo';
import { colors } from '@/theme';

import { OfflineState } from './OfflineState';

/**
 * A page that needs a connection. Offline it is covered by a message, but stays mounted, so that
 * its scroll position isn't lost.
 */
export function OnlinePage({ children }: { children: ReactNode }) {
  const { isConnected } = useNetInfo();
  return (
    <View style={styles.page}>
      <View aria-hidden={!isConnected} style={styles.page}>
        {children}
      </View>
      {!isConnected && (
        <View style={[StyleSheet.absoluteFill, styles.page]}>
          <OfflineState />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.white } });
