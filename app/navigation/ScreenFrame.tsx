import { useNavigation } from '@react-navigation/native';
import { Suspense, useEffect, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { HeaderComponent } from '@/components/header/HeaderComponent';
import { FailedState } from '@/components/states/FailedState';
import { LoadingPage } from '@/components/states/LoadingPage';
import { OfflineState } from '@/components/states/OfflineState';
import { PageLoader } from '@/components/states/PageLoader';
import { UnloadedState } from '@/components/states/UnloadedState';
import { useNetInfo } from '@/hooks/useNetInfo';
import { hideSplashScreen } from '@/platform/splashScreen';
import { openNewVersion } from '@/platform/updates';
import { colors } from '@/theme';

import { ScreenErrorBoundary } from './ScreenErrorBoundary';

const PATIENCE = 10_000; // ms

interface ScreenFrameProps {
  children: ReactNode;
  isOverlay?: boolean; // the screen below shines through
  isRoom?: boolean; // a chat room, whose tab has no tab bar
}

/**
 * Wraps every screen: shows a loading state until its code is there, and limits a crash to this
 * screen.
 */
export function ScreenFrame({ children, isOverlay = false, isRoom = false }: ScreenFrameProps) {
  const waiting = <WaitingScreen isOverlay={isOverlay} isRoom={isRoom} />;
  return (
    <ScreenErrorBoundary
      failed={(retry) => (
        <Message isRoom={isRoom}>
          <UnloadedState onRetry={retry} />
        </Message>
      )}
      waiting={waiting}>
      <Suspense fallback={waiting}>{children}</Suspense>
    </ScreenErrorBoundary>
  );
}

/** Whether a screen needs a back button. In the tabs the tab bar is there instead. */
function useNeedsBack(isRoom: boolean) {
  const navigation = useNavigation();
  return isRoom || (navigation.getParent() === undefined && navigation.canGoBack());
}

/**
 * The same loading state that the page shows while its record loads. If the code doesn't come, a new
 * version has probably replaced it, and is opened. That loses no text: the first screen has no
 * fields, and all others load together.
 */
function WaitingScreen({ isOverlay, isRoom }: { isOverlay: boolean; isRoom: boolean }) {
  const needsBack = useNeedsBack(isRoom);
  const { isConnected } = useNetInfo();
  const [isLate, setLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setLate(true), PATIENCE);
    return () => clearTimeout(timer);
  }, []);
  if (isConnected && !isLate) {
    return needsBack && !isOverlay ? <LoadingPage /> : <PageLoader />;
  }
  return (
    <Message isRoom={isRoom}>
      {isConnected ? <FailedState onRetry={openNewVersion} /> : <OfflineState />}
    </Message>
  );
}

/** In place of a screen. */
function Message({ isRoom, children }: { isRoom: boolean; children: ReactNode }) {
  const needsBack = useNeedsBack(isRoom);
  useEffect(hideSplashScreen, []); // it may be the very first screen
  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      {needsBack && <HeaderComponent isBack />}
      <View style={styles.middle}>{children}</View>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  middle: { flex: 1, justifyContent: 'center' },
});
