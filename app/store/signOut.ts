import { logout } from '@/api/auth';
import { closeAllByUser } from '@/api/livestreams';
import { failureOf, isTimeLimit, isUnanswered, unsetApiRequestToken } from '@/models/http';
import { identifyCrashUser } from '@/platform/crashReporter';
import { googleSignIn } from '@/platform/googleSignIn';
import { dropPushToken } from '@/platform/pushMessages';
import { logAnalytics, mixpanel } from '@/services/analytics';
import { submitSentry } from '@/services/crashReports';
import { freeDevice, registerDevice } from '@/services/pushDevice';
import { endSession } from '@/services/session';

import type { AppDispatch, StoreState } from '.';
import { loggingOut } from './authentication';

let signingOut: Promise<boolean> | undefined;

/**
 * Signs the user out. Resolves to false, and the user stays signed in, if the server can't be
 * reached. If the server no longer accepts the token, the user is signed out already.
 */
export const handleLogout = () => (dispatch: AppDispatch, getState: () => StoreState) => {
  // Runs once at a time: a second run that ended later would sign out the next user.
  signingOut ??= signOut(dispatch, getState().authentication.profileData.id).finally(() => {
    signingOut = undefined;
  });
  return signingOut;
};

/** A sign-in waits for this: the last steps of the sign-out would delete the new token, too. */
export const waitUntilSignedOut = () => signingOut;

async function signOut(dispatch: AppDispatch, userId: number | undefined) {
  try {
    await signOutOfGoogle();
    if (userId !== undefined) await leaveServer(userId);
    unsetApiRequestToken(); // from here on late replies are ignored
    identifyCrashUser(null);
    dispatch(loggingOut()); // First, because mounted pages would refetch what the cache loses.
    await endSession();
    mixpanel.reset();
    logAnalytics('vm_logout');
    return true;
  } catch (error) {
    submitSentry('@handleLogout', error);
    return false;
  }
}

const isSignedOut = (error: unknown) => failureOf(error) === 'signedOut';

/**
 * Throws if the server didn't sign the user out: this device would go on receiving their pushes.
 */
async function leaveServer(userId: number) {
  try {
    await Promise.all([
      // A user who is live can't sign in again, and viewers would wait for minutes.
      closeAllByUser().catch(() => {}),
      freeDevice(userId).catch((error: unknown) => {
        if (isUnanswered(error)) throw error; // if the server refuses, the sign-out goes on
      }),
    ]);
    await logout();
  } catch (error) {
    if (isSignedOut(error)) return dropPushToken().catch(() => {}); // nobody has freed the device
    // The server may have signed the user out though its reply was lost. Then it refuses this.
    const isOver = registerDevice(userId).then(() => false, isSignedOut);
    if (isTimeLimit(error) || !(await isOver)) throw error;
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
