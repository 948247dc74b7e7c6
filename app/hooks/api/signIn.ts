/** Signing in. Each way has a hook of its own, and all end with a login token and `enter`. */
import { useState } from 'react';

import { login, loginWithApple, socialLogin, verifyOTP } from '@/api/auth';
import { localStorageKeys } from '@/config/storageKeys';
import { useTranslation } from '@/i18n';
import { type Failure, failureOf, onUnknownToken, setApiRequestToken } from '@/models/http';
import { appleSignIn } from '@/platform/appleSignIn';
import { facebookSignIn } from '@/platform/facebookSignIn';
import { googleSignIn } from '@/platform/googleSignIn';
import { logAnalytics } from '@/services/analytics';
import { submitSentry } from '@/services/crashReports';
import { reportUnexpectedError, showFailure } from '@/services/failures';
import { deleteLoginToken, getLoginToken, saveLoginToken } from '@/services/loginToken';
import { endSession, onSignIn, onSignOut } from '@/services/session';
import { store } from '@/store';
import { isAuthed } from '@/store/authentication';
import { handleLogout, waitUntilSignedOut } from '@/store/signOut';
import { firstScreenRendered } from '@/utils/firstScreenRendered';
import { setLocalStorage } from '@/utils/storage';

import { useOneAtATime } from '../useOneAtATime';
import { useUserAction } from '../useUserAction';
// These register with `onSignIn` or `onSignOut`, so they have to be loaded before a sign-in.
import '../usePictureSize';
import './groceryChanges';
import './livestreamPlanning';
import './livestreams';
import { cachedProfile, fetchOwnProfile, refreshOwnProfile } from './ownProfile';
import './chat/messageSending';
import './publishing/publishing';

type InTime = <Result>(step: Promise<Result>) => Promise<Result | undefined>;

const report = (error: unknown) => submitSentry('@signIn', error);

let endLast = () => {};

/**
 * Only the latest sign-in counts: once another one has begun, the steps of an earlier one end
 * without a result. A late reply would sign in the wrong user.
 */
export function beginSignIn(): InTime {
  endLast();
  const ended = new Promise<undefined>((end) => {
    endLast = () => end(undefined);
  });
  return (step) => Promise.race([ended, step]);
}

/** Signs in the user of this token, and the app shows its signed-in half. */
async function enter(token: string, inTime: InTime) {
  setApiRequestToken(token);
  const profile = await inTime(fetchOwnProfile());
  if (profile) store.dispatch(isAuthed({ data: profile }));
}

/**
 * The user of the last run is signed in at once, from the persisted profile, with or without a
 * connection.
 */
export async function restoreSignIn() {
  const known = cachedProfile();
  const token = await getLoginToken();
  if (!token) {
    if (known) await endSession(); // a sign-out was interrupted by the end of the app
  } else if (known) {
    setApiRequestToken(token);
    store.dispatch(isAuthed({ data: known }));
    checkSignIn(token);
  } else {
    await enter(token, beginSignIn());
  }
}

let checking: Promise<void> | undefined;

/**
 * Refetches the profile. If the server no longer accepts the token, the user is signed out: every
 * request would fail.
 */
function checkSignIn(token: string) {
  checking ??= refreshOwnProfile()
    .catch(async (error: unknown) => {
      if (failureOf(error) !== 'signedOut') report(error);
      else if ((await getLoginToken()) === token) await store.dispatch(handleLogout());
    })
    .finally(() => {
      checking = undefined;
    });
}

onSignOut('signIn', () => {
  checking = undefined;
});
// Earlier versions of the app left the Facebook session open.
onSignIn('facebook', async () => {
  await firstScreenRendered;
  if (await facebookSignIn.isSignedIn()) facebookSignIn.signOut();
});
// Facebook's library may have stored the user's name meanwhile.
onSignOut('facebook', facebookSignIn.signOut);

// The server may also end the sign-in while the app is open.
onUnknownToken(() => {
  if (!store.getState().authentication.isAuthed) return;
  getLoginToken().then((token) => token && checkSignIn(token), report);
});

interface SignInWay<Form> {
  askForToken: (form: Form) => Promise<{ data: { token: string } }>;
  failureText: (failure: Failure | undefined) => string;
}

interface Attempt<Form> {
  form: Form;
  inTime?: InTime; // for a sign-in that began before the form was filled in
  /** Returns true if the page itself shows the error, so no toast is needed. */
  onRefusal?: () => boolean;
}

function useSignIn<Form>({ askForToken, failureText }: SignInWay<Form>) {
  // A code works once. If only fetching the profile failed, the next try uses the same token.
  const [lastToken, setLastToken] = useState<{ form: string; token: string }>();

  const { action, isLoading } = useUserAction({
    act: async ({ form, inTime = beginSignIn(), onRefusal }: Attempt<Form>) => {
      await waitUntilSignedOut();
      const newToken = async () => {
        // A token from an earlier try would sign in that user at the next start.
        deleteLoginToken().catch(report);
        try {
          return (await inTime(askForToken(form)))?.data.token;
        } catch (error) {
          const failure = failureOf(error);
          const isRefused = failure !== undefined && failure !== 'unanswered';
          if (!isRefused || !onRefusal?.()) throw error;
          return undefined;
        }
      };
      const key = JSON.stringify(form);
      const token = lastToken?.form === key ? lastToken.token : await newToken();
      if (token === undefined) return;
      setLastToken({ form: key, token });
      saveLoginToken(token).catch(report);
      setLocalStorage(localStorageKeys.hasSeenProfileModal, false);
      await enter(token, inTime).catch((error: unknown) => {
        reportUnexpectedError('@signIn', error);
        showFailure();
      });
    },
    failure: (error) => failureText(failureOf(error)),
  });
  return { signIn: action, isLoading };
}

/** With the one-time code that was sent to an address or number. */
export function useOTPLogin() {
  const { t } = useTranslation();
  const { signIn, isLoading } = useSignIn({
    askForToken: verifyOTP,
    failureText: (failure) =>
      t(failure === 'unanswered' ? 'general:GENERAL_API_ERROR' : 'authentication:INCORRECT_OTP'),
  });
  return { onVerifyOTP: signIn, isLoading };
}

const passwordFailures: { [Why in Failure]?: string } = {
  invalid: 'Please confirm your email first before you get access to your account',
  unanswered: 'There was an error while logging in',
};

export function useLoginPassword() {
  const { signIn, isLoading } = useSignIn({
    askForToken: (form: { email: string; password: string }) => login(form.email, form.password),
    failureText: (failure = 'refused') =>
      passwordFailures[failure] ?? 'Sorry, you entered an incorrect email address or password',
  });
  return { onLogin: signIn, isLoading };
}

type SocialAccount =
  | { provider: 'google' | 'facebook'; accessToken: string }
  | { provider: 'apple'; appleId: string; email: string };

async function onSocialLogin(account: SocialAccount) {
  const reply =
    account.provider === 'apple'
      ? await loginWithApple(account.appleId, account.email)
      : await socialLogin(account.accessToken, account.provider);
  logAnalytics(`vm_login_${account.provider}`);
  return reply;
}

/**
 * With a Google, Facebook or Apple account. The provider's own window comes first; `isLoading` is
 * true only after that.
 */
export function useSocialLogin() {
  const { t } = useTranslation();
  const { run } = useOneAtATime();
  const { signIn, isLoading } = useSignIn({
    askForToken: onSocialLogin,
    failureText: (failure) =>
      failure === 'invalid'
        ? 'This email has already been taken'
        : 'Sorry that the registration didn’t work out. Can you pick another sign up method?',
  });

  const signInAt = (provider: string, askProvider: () => Promise<SocialAccount | null>) =>
    run(async () => {
      const tag = `@useSocialLogin.@onPress${provider}`;
      const inTime = beginSignIn();
      try {
        const account = await inTime(askProvider());
        if (account) await signIn({ form: account, inTime });
        // The other providers report a wrong configuration as if the user had cancelled.
        else if (account === null && provider !== 'Facebook') {
          submitSentry(tag, new Error('Cancelled'));
        }
      } catch (error) {
        submitSentry(tag, error);
        showFailure(t('toast:TOAST_SIGNIN_FAILED'));
      }
    });

  return {
    isLoading,
    onPressGoogle: () =>
      signInAt('Google', async () => {
        const accessToken = await googleSignIn.signIn();
        return accessToken === null ? null : { provider: 'google', accessToken };
      }),
    onPressFacebook: () =>
      signInAt('Facebook', async () => {
        const accessToken = await facebookSignIn.signIn();
        return accessToken === null ? null : { provider: 'facebook', accessToken };
      }),
    onPressApple: () =>
      signInAt('Apple', async () => {
        const account = await appleSignIn.signIn();
        return account && { provider: 'apple', ...account };
      }),
  };
}
