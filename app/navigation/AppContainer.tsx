import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StatusBar } from 'react-native';

import { useAppFonts } from '@/components/controls/useAppFonts';
import { ToastHost } from '@/components/overlay/ToastHost';
import { AboveScreens } from '@/platform/AboveScreens';
import { routingInstrumentation } from '@/platform/crashReporter';
import { hideSplashScreen } from '@/platform/splashScreen';
import { onSystemBack } from '@/platform/systemBack';
import { goBack, navigationRef } from '@/routing/navigate';
import { useAppSelector } from '@/store';
import { colors } from '@/theme';
import { markFirstScreenRendered } from '@/utils/firstScreenRendered';

import { AuthedNavigation } from './AuthedNavigation';
import { ScreenFrame } from './ScreenFrame';
import { UnauthedNavigation } from './screens';
import { SlowStart } from './SlowStart';
import { useAppPreparation } from './useAppPreparation';

const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: colors.white } };

/** Prepares the app under its splash screen, then shows its signed-in or its signed-out half. */
export function AppContainer() {
  const { isAppReady, showLandingPage, isLate, retry } = useAppPreparation();
  const hasFonts = useAppFonts();
  const isAuthed = useAppSelector(({ authentication }) => authentication.isAuthed);
  // A user who was signed in has seen the landing page.
  const [wasAuthed, setWasAuthed] = useState(isAuthed);
  if (isAuthed && !wasAuthed) setWasAuthed(true);

  useEffect(() => onSystemBack(goBack), []); // for browsers; on phones the navigator sees to it

  return (
    <>
      <StatusBar barStyle="dark-content" />
      {isAppReady && hasFonts && (
        <NavigationContainer
          documentTitle={{ enabled: false }}
          onReady={() => routingInstrumentation.registerNavigationContainer(navigationRef)}
          ref={navigationRef}
          theme={theme}>
          {/* The key unmounts the old half at once, while the code of the new one loads. */}
          <ScreenFrame key={String(isAuthed)}>
            {isAuthed ? (
              <AuthedNavigation />
            ) : (
              <UnauthedNavigation showLandingPage={showLandingPage && !wasAuthed} />
            )}
            <Shown />
          </ScreenFrame>
        </NavigationContainer>
      )}
      {!isAppReady && isLate && <SlowStart onRetry={retry} />}
      <AboveScreens>
        <ToastHost />
      </AboveScreens>
    </>
  );
}

/** Renders together with its siblings, once their code has loaded. */
function Shown() {
  useEffect(() => {
    hideSplashScreen();
    markFirstScreenRendered();
  }, []);
  return null;
}
