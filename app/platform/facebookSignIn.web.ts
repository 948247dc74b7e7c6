/*
 * Takes the token from a local account and keeps no session, so there is nothing to sign out of.
 */
import type { facebookSignIn as onPhones } from './facebookSignIn';
import { askForLocalAccount } from './localAccount.web';

export const facebookSignIn: typeof onPhones = {
  signIn: async () => askForLocalAccount('Facebook'),
  isSignedIn: async () => false,
  signOut() {},
};
