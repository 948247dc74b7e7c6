/*
 * Checks for Play Services once per mount, reports each failure, and tells the user about those it
 * has a message for.
 */
import { useEffect } from 'react';

import { googleSignIn } from '@/platform/googleSignIn';
import { submitSentry } from '@/services/crashReports';
import { showToast } from '@/services/toast';

/**
 * The keys have to match the reasons that reasonOf returns, since the reason is used as the index.
 */
const messages = {
  noPlayServices: 'Failed to setup google sign in, no Play Services available',
  inProgress: 'Google sign in is still in progress',
};

/** Finds out early whether this device can sign in with Google. */
export function useGoogleSignInSetup() {
  useEffect(() => {
    googleSignIn.checkPlayServices().catch((error: unknown) => {
      submitSentry('@setupGoogleSignin', error);
      const reason = googleSignIn.reasonOf(error);
      if (reason) showToast({ type: 'danger', message: messages[reason] });
    });
  }, []);
}
