import { Platform } from 'react-native';
import { AccessToken, LoginManager, Settings } from 'react-native-fbsdk-next';
import { PERMISSIONS, request } from 'react-native-permissions';

/** On iOS Facebook gives a token that the back end can use only where the user allows tracking. */
async function askForTracking() {
  if (Platform.OS !== 'ios') return;
  const answer = await request(PERMISSIONS.IOS.APP_TRACKING_TRANSPARENCY);
  if (answer !== 'granted') throw new Error('Facebook may not track this user');
  await Settings.setAdvertiserTrackingEnabled(true);
}

/** Ends the session on this phone; a token that was taken from it stays valid. */
const signOut = () => LoginManager.logOut();

export const facebookSignIn = {
  /** The access token for the back end, or null when the user thought better of it. */
  async signIn() {
    await askForTracking();
    signOut(); // somebody else's session would keep this user from signing in
    try {
      const { isCancelled } = await LoginManager.logInWithPermissions(['public_profile', 'email']);
      if (isCancelled) return null;
      const token = await AccessToken.getCurrentAccessToken();
      if (!token) throw new Error('Facebook has no access token after its sign-in');
      return token.accessToken;
    } finally {
      signOut(); // or it would stay on the phone, and in Android's backup
    }
  },
  isSignedIn: async () => (await AccessToken.getCurrentAccessToken()) !== null,
  signOut,
};
