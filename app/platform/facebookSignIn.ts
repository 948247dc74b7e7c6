import { Platform } from 'react-native';
import { AccessToken, LoginManager, Settings } from 'react-native-fbsdk-next';
import { PERMISSIONS, request } from 'react-native-permissions';

/** On iOS the back end can only use Facebook's token if the user allows tracking. */
async function askForTracking() {
  if (Platform.OS !== 'ios') return;
  const answer = await request(PERMISSIONS.IOS.APP_TRACKING_TRANSPARENCY);
  if (answer !== 'granted') throw new Error('Facebook may not track this user');
  await Settings.setAdvertiserTrackingEnabled(true);
}

/** Ends the session on this phone. Tokens that were taken from it stay valid. */
const signOut = () => LoginManager.logOut();

export const facebookSignIn = {
  /** The access token for the back end; null after a cancel. */
  async signIn() {
    await askForTracking();
    signOut(); // another user's session would block this sign-in
    try {
      const { isCancelled } = await LoginManager.logInWithPermissions(['public_profile', 'email']);
      if (isCancelled) return null;
      const token = await AccessToken.getCurrentAccessToken();
      if (!token) throw new Error('Facebook has no access token after its sign-in');
      return token.accessToken;
    } finally {
      signOut(); // or the session would stay on the phone, and in Android's backup
    }
  },
  isSignedIn: async () => (await AccessToken.getCurrentAccessToken()) !== null,
  signOut,
};
