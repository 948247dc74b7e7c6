/*
 * Signs in with a local account in place of Apple's dialog; a null token is passed on as a cancel.
 */
import type { appleSignIn as onPhones } from './appleSignIn';
import { askForLocalAccount } from './localAccount.web';

export const appleSignIn: typeof onPhones = {
  isOffered: /iPhone|iPad/.test(navigator.userAgent), // only on Apple devices, as on phones
  async signIn() {
    const token = askForLocalAccount('Apple');
    // The token 'local:ann' gives the email 'ann', while appleId keeps the prefix.
    return token === null ? null : { appleId: token, email: token.replace('local:', '') };
  },
};
