import { useNavigation } from '@react-navigation/native';
import { Suspense, useEffect, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { HeaderComponent } from '@/components/header/HeaderComponent';
import { FailedState } from '@/components/states/FailedState';
import { OfflineState } from '@/components/states/OfflineState';
import { PageLoader } from '@/components/states/PageLoader';
import { useBackOnline } from '@/hooks/useBackOnline';
import { useNetInfo } from '@/hooks/useNetInfo';
import { hideSplashScreen } from '@/platform/splashScreen';
import { colors } from '@/theme';

import { CrashBoundary } from './CrashBoundary';

/** Lies around every screen: shows a loader until the screen's code is there, and keeps a crash to that one screen. */
export function ScreenFrame({ children }: { children: ReactNode }) {
  return (
    <CrashBoundary failed={(retry) => <FailedScreen onRetry={retry} />} waiting={<PageLoader />}>
      <Suspense fallback={<PageLoader />}>{children}</Suspense>
    </CrashBoundary>
  );
}

function FailedScreen({ onRetry }: { onRetry: () => void }) {
  const navigation = useNavigation();
  const isInTabs = navigation.getParent() !== undefined; // where there are other ways on
  const { isConnected } = useNetInfo();
  useBackOnline(true, onRetry); // its code may be what couldn't be loaded
  useEffect(hideSplashScreen, []); // it may be the very first screen
  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      {!isInTabs && navigation.canGoBack() && <HeaderComponent isBack />}
      <View style={styles.middle}>
        {isConnected ? <FailedState onRetry={onRetry} /> : <OfflineState />}
      </View>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  middle: { flex: 1, justifyContent: 'center' },
});
