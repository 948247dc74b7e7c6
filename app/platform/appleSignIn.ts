/*
 * Signs in with Apple's dialog and hands on the user's id and email, but only once Apple has
 * confirmed the state of that id.
 */
import {
  AppleAuthenticationCredentialState,
  AppleAuthenticationScope,
  getCredentialStateAsync,
  signInAsync,
} from 'expo-apple-authentication';
import { Platform } from 'react-native';

const askApple = () =>
  signInAsync({
    requestedScopes: [AppleAuthenticationScope.EMAIL, AppleAuthenticationScope.FULL_NAME],
  }).catch((error: { code?: string }) => {
    // A cancel becomes null, which signIn passes on to its caller; other errors are thrown again.
    if (error.code === 'ERR_REQUEST_CANCELED') return null;
    throw error;
  });

export const appleSignIn = {
  isOffered: Platform.OS === 'ios',
  /** The user's Apple id; null after a cancel. */
  async signIn() {
    const credential = await askApple();
    if (!credential) return null;
    const { user, email } = credential;
    const state = await getCredentialStateAsync(user);
    // A revoked or unknown id throws here, so that it can't be mistaken for a cancel.
    if (state !== AppleAuthenticationCredentialState.AUTHORIZED) {
      throw new Error('Apple does not vouch for this user');
    }
    return { appleId: user, email: email ?? '' }; // Apple tells the address only the first time
  },
};
