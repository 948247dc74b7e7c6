/*
 * Sets up the signed-out navigator and the work that has to run beside it: Google sign-in,
 * notification topics and links for resetting a password. The screens are imported directly, so
 * they arrive together with this module. A link that carries valid reset parameters leads to the
 * reset screen from wherever the user is.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect } from 'react';

import { manageTopics } from '@/hooks/notifications/roomTopics';
import { useCountryCheck } from '@/hooks/useCountryCheck';
import { onAppOpening } from '@/platform/shareLinks';
import { go } from '@/routing/navigate';
import { resetPasswordParams } from '@/routing/outsideTarget';
import type { RouteParams } from '@/routing/routes';
import { EnglishLandingPage } from '@/screens/auth/EnglishLandingPage';
import { ForgotPasswordSent } from '@/screens/auth/ForgotPasswordSent';
import { IndoLandingPage } from '@/screens/auth/IndoLandingPage';
import { PasswordSignIn } from '@/screens/auth/PasswordSignIn';
import { ResetPassword } from '@/screens/auth/ResetPassword';
import { SignInContainer } from '@/screens/auth/SignInContainer';
import { useGoogleSignInSetup } from '@/screens/auth/useGoogleSignInSetup';

const Stack = createNativeStackNavigator<RouteParams>();

/** What the app is while nobody is signed in. */
export function UnauthedNavigation({ showLandingPage }: { showLandingPage: boolean }) {
  // Without a country the comparison is false, so the English page is used; 'ID' and 'id' both
  // give the Indonesian one.
  const isIndonesian = useCountryCheck()?.toLowerCase() === 'id';
  useGoogleSignInSetup();
  useEffect(() => {
    manageTopics().catch(() => {}); // the next start retries topics that failed
  }, []);
  // Whatever `onAppOpening` returns is handed to React as the effect's cleanup, so the arrow must
  // keep returning it.
  useEffect(
    () =>
      onAppOpening(({ params, isByLink }) => {
        // Stays falsy if the app was not opened by a link or the link holds no reset parameters,
        // and then nothing is opened.
        const reset = isByLink && resetPasswordParams(params);
        if (reset) go('Reset Password', reset);
      }),
    []
  );
  // The first screen declared is the one shown at the start: Landing if it is included, otherwise
  // Login.
  return (
    <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
      {showLandingPage && (
        <Stack.Screen
          component={isIndonesian ? IndoLandingPage : EnglishLandingPage}
          name="Landing"
        />
      )}
      <Stack.Screen component={SignInContainer} name="Login" />
      <Stack.Screen component={PasswordSignIn} name="Password SignIn" />
      <Stack.Screen component={ForgotPasswordSent} name="Forgot Password" />
      <Stack.Screen component={ResetPassword} name="Reset Password" />
    </Stack.Navigator>
  );
}
