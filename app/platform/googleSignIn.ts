import {
  GoogleSignin,
  isErrorWithCode,
  statusCodes,
} from '@react-native-google-signin/google-signin';

import { googleClientIds } from '@/config/addresses';

const { webClientId, iosClientId } = googleClientIds;
GoogleSignin.configure({ webClientId, iosClientId });

export const googleSignIn = {
  /** Throws without up-to-date Play services, after offering to install them. */
  async checkPlayServices() {
    await GoogleSignin.hasPlayServices({ showPlayServicesUpdateDialog: true });
  },
  /** The reason for an error, if the user can do something about it. */
  reasonOf(error: unknown) {
    if (!isErrorWithCode(error)) return undefined;
    if (error.code === statusCodes.PLAY_SERVICES_NOT_AVAILABLE) return 'noPlayServices';
    return error.code === statusCodes.IN_PROGRESS ? 'inProgress' : undefined;
  },
  isSignedIn: () => GoogleSignin.hasPreviousSignIn(),
  /** The access token for the back end; null after a cancel. */
  async signIn() {
    // Android would take the last account without asking, even one that our server has refused.
    await GoogleSignin.signOut().catch(() => {});
    const { type } = await GoogleSignin.signIn();
    if (type !== 'success') return null;
    const { accessToken } = await GoogleSignin.getTokens();
    if (!accessToken) throw new Error('Google has no access token after its sign-in');
    return accessToken;
  },
  async signOut() {
    await GoogleSignin.signOut();
  },
};
