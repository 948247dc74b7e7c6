import { AccessToken, LoginManager } from 'react-native-fbsdk-next';

export const facebookSignIn = {
  /** The access token for the back end, or null when the user thought better of it. */
  async signIn() {
    const { isCancelled } = await LoginManager.logInWithPermissions(['public_profile', 'email']);
    if (isCancelled) return null;
    const token = await AccessToken.getCurrentAccessToken();
    if (!token) throw new Error('Facebook has no access token after its sign-in');
    return token.accessToken;
  },
};
