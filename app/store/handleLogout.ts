import { logout } from '@/api/auth';
import { failureOf } from '@/models/http';
import { identifyCrashUser } from '@/platform/crashReporter';
import { googleSignIn } from '@/platform/googleSignIn';
import { logAnalytics, mixpanel } from '@/services/analytics';
import { submitSentry } from '@/services/crashReports';
import { endSession } from '@/services/session';

import type { AppDispatch } from '.';
import { loggingOut } from './authentication';

let signingOut: Promise<void> | undefined;

/**
 * The whole sign-out. While the server can't be reached the user stays signed in; a server that no
 * longer knows the token has signed the user out already.
 */
export const handleLogout = () => (dispatch: AppDispatch) => {
  // A second one that ended later would sign out the next user.
  signingOut ??= signOut(dispatch).finally(() => {
    signingOut = undefined;
  });
  return signingOut;
};

async function signOut(dispatch: AppDispatch) {
  try {
    await signOutOfGoogle();
    await logout().catch((error: unknown) => {
      if (failureOf(error) !== 'signedOut') throw error;
    });
    identifyCrashUser(null);
    await endSession();
    dispatch(loggingOut());
    mixpanel.reset();
    logAnalytics('vm_logout');
  } catch (error) {
    submitSentry('@handleLogout', error);
  }
}

async function signOutOfGoogle() {
  if (!googleSignIn.isSignedIn()) return;
  try {
    await googleSignIn.signOut();
  } catch (error) {
    submitSentry('@handleLogout.GoogleSignin', error);
  }
}
