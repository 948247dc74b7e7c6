import { GoogleSignin } from '@react-native-google-signin/google-signin';

import { googleClientIds } from '@/config/addresses';

const { webClientId, iosClientId } = googleClientIds;
GoogleSignin.configure({ webClientId, iosClientId });

export const googleSignIn = {
  isSignedIn: () => GoogleSignin.hasPreviousSignIn(),
  /** The access token for the back end, or null when the user thought better of it. */
  async signIn() {
    const { type } = await GoogleSignin.signIn();
    return type === 'success' ? (await GoogleSignin.getTokens()).accessToken : null;
  },
  async signOut() {
    await GoogleSignin.signOut();
  },
};
