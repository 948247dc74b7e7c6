/*
 * Shows a header with a way back and, below it, a loader or the offline message, depending on the
 * connection. The choice is made on each render, so the page switches between the two when
 * `useNetInfo` reports a change. It fetches nothing itself: the caller replaces it once there is
 * something to show.
 */
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { HeaderComponent } from '@/components/header/HeaderComponent';
import { useNetInfo } from '@/hooks/useNetInfo';
import { useTranslation } from '@/i18n';
import { colors } from '@/theme';

import { PageLoader } from './PageLoader';
import { UnhappyState } from './UnhappyState';

/** A page whose record isn't there yet. The way back is; without a connection it says why it waits. */
export function WaitingPage() {
  const { t } = useTranslation();
  const { isConnected } = useNetInfo();
  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      <HeaderComponent isBack />
      {isConnected ? (
        <PageLoader />
      ) : (
        <View style={styles.middle}>
          <UnhappyState
            message={t('general:GENERAL_OFFLINE_TEXT')}
            text={t('general:GENERAL_OFFLINE')}
          />
        </View>
      )}
    </SafeAreaView>
  );
}

/**
 * `middle` fills what the header leaves, so the message is centred in that space.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  middle: { flex: 1, justifyContent: 'center' },
});
