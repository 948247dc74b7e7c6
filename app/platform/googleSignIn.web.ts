/*
 * Signs in with a local account; signedIn lives in memory, so a reload forgets it.
 */
import type { googleSignIn as onPhones } from './googleSignIn';
import { askForLocalAccount } from './localAccount.web';

let signedIn = false;

export const googleSignIn: typeof onPhones = {
  checkPlayServices: async () => {},
  reasonOf: () => undefined,
  isSignedIn: () => signedIn,
  async signIn() {
    const token = askForLocalAccount('Google');
    // A null token also ends an earlier sign-in.
    signedIn = token !== null;
    return token;
  },
  async signOut() {
    signedIn = false;
  },
};
