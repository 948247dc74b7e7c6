import { useNavigation } from '@react-navigation/native';
import { Suspense, useEffect, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { HeaderComponent } from '@/components/header/HeaderComponent';
import { LoadingPage } from '@/components/states/LoadingPage';
import { PageLoader } from '@/components/states/PageLoader';
import { UnloadedState } from '@/components/states/UnloadedState';
import { hideSplashScreen } from '@/platform/splashScreen';
import { colors } from '@/theme';

import { ScreenErrorBoundary } from './ScreenErrorBoundary';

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
  const waiting = isOverlay ? <PageLoader /> : <WaitingScreen isRoom={isRoom} />;
  return (
    <ScreenErrorBoundary
      failed={(retry) => <FailedScreen isRoom={isRoom} onRetry={retry} />}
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

/** The same loading state that the page shows while its record loads. */
const WaitingScreen = ({ isRoom }: { isRoom: boolean }) =>
  useNeedsBack(isRoom) ? <LoadingPage /> : <PageLoader />;

function FailedScreen({ isRoom, onRetry }: { isRoom: boolean; onRetry: () => void }) {
  const needsBack = useNeedsBack(isRoom);
  useEffect(hideSplashScreen, []); // it may be the very first screen
  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      {needsBack && <HeaderComponent isBack />}
      <View style={styles.middle}>
        <UnloadedState onRetry={onRetry} />
      </View>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  middle: { flex: 1, justifyContent: 'center' },
});
