import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { HeaderComponent } from '@/components/header/HeaderComponent';
import { useNetInfo } from '@/hooks/useNetInfo';
import { colors } from '@/theme';

import { OfflineState } from './OfflineState';
import { PageLoader } from './PageLoader';

/**
 * A page whose record is loading. It already has a way back, and says if there is no connection.
 */
export function LoadingPage() {
  const { isConnected } = useNetInfo();
  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      <HeaderComponent isBack />
      {isConnected ? <PageLoader /> : <OfflineState />}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.white } });
