/**
 * Signing in. There is one hook for each way; all of them end in a login token and `startSession`.
 */
import { useState } from 'react';

import { login, loginWithApple, socialLogin, verifyOTP } from '@/api/auth';
import { getAuthedUserProfile } from '@/api/users';
import { localStorageKeys } from '@/config/storageKeys';
import { useTranslation } from '@/i18n';
import { failedReply, setApiRequestToken } from '@/models/http';
import { appleSignIn } from '@/platform/appleSignIn';
import { facebookSignIn } from '@/platform/facebookSignIn';
import { googleSignIn } from '@/platform/googleSignIn';
import { logAnalytics } from '@/services/analytics';
import { submitSentry } from '@/services/crashReports';
import { showFailure } from '@/services/failures';
import { saveLoginToken } from '@/services/loginToken';
import { store } from '@/store';
import { isAuthed } from '@/store/authentication';
import { setLocalStorage } from '@/utils/storage';

import { useOneAtATime } from '../useOneAtATime';
import { queryClient } from './queryClient';
import { queryKeys } from './queryKeys';

/** What follows every sign-in. Done when the user is signed in; the app then shows its other half. */
async function startSession(token: string) {
  saveLoginToken(token).catch((error: unknown) => submitSentry('@startSession', error));
  setApiRequestToken(token);
  setLocalStorage(localStorageKeys.hasSeenProfileModal, false);
  const profile = await queryClient.fetchQuery({
    queryKey: [queryKeys.profileData],
    queryFn: async () => (await getAuthedUserProfile()).data,
    networkMode: 'always', // without a connection it fails at once instead of waiting for one
  });
  store.dispatch(isAuthed({ data: profile }));
}

interface SignInWay<Form> {
  askForToken: (form: Form) => Promise<{ data: { token: string } }>;
  /** `status` is that of the server's refusal; there is none without a reply. */
  failureText: (status: number | undefined) => string;
}

function useSignIn<Form>({ askForToken, failureText }: SignInWay<Form>) {
  const { isRunning, run } = useOneAtATime();
  // A code is good for one token. If only the profile failed, the next try goes on from there.
  const [lastToken, setLastToken] = useState<{ form: string; token: string }>();

  /** Tells whether the server refused. */
  const signIn = async (form: Form) => {
    const key = JSON.stringify(form);
    const isRefused = await run(async () => {
      let token = lastToken?.form === key ? lastToken.token : undefined;
      try {
        token ??= (await askForToken(form)).data.token;
      } catch (error) {
        const status = failedReply(error)?.status;
        showFailure(failureText(status));
        return status !== undefined;
      }
      setLastToken({ form: key, token });
      await startSession(token).catch(() => showFailure());
      return false;
    });
    return isRefused === true;
  };
  return { signIn, isLoading: isRunning };
}

/** By the one-time code that was sent to an address or a number. */
export function useOTPLogin() {
  const { t } = useTranslation();
  const { signIn, isLoading } = useSignIn({
    askForToken: verifyOTP,
    failureText: () => t('authentication:INCORRECT_OTP'),
  });
  return { onVerifyOTP: signIn, isLoading };
}

const passwordFailures = new Map([
  [422, 'Please confirm your email first before you get access to your account'],
  [500, 'There was an error while logging in'],
]);

export function useLoginPassword() {
  const { signIn, isLoading } = useSignIn({
    askForToken: (form: { email: string; password: string }) => login(form.email, form.password),
    failureText: (status = 0) =>
      passwordFailures.get(status) ?? 'Sorry, you entered an incorrect email address or password',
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

/** By an account somewhere else. The provider's own window comes first; `isLoading` is what follows. */
export function useSocialLogin() {
  const { t } = useTranslation();
  const { run } = useOneAtATime();
  const { signIn, isLoading } = useSignIn({
    askForToken: onSocialLogin,
    failureText: (status) =>
      status === 422
        ? 'This email has already been taken'
        : 'Sorry that the registration didn’t work out. Can you pick another sign up method?',
  });

  const signInAt = (provider: string, askProvider: () => Promise<SocialAccount | null>) =>
    run(async () => {
      const tag = `@useSocialLogin.@onPress${provider}`;
      try {
        const account = await askProvider();
        if (account) await signIn(account);
        // With the others a wrong set-up looks like a cancel.
        else if (provider !== 'Facebook') submitSentry(tag, new Error('Cancelled'));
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
