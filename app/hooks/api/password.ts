/** Resetting a forgotten password. */
import { NavigationContext } from '@react-navigation/native';
import { use, useState } from 'react';

import { checkEmail, resetPassword, sendResetPasswordCode } from '@/api/auth';
import { getTranslation, useTranslation } from '@/i18n';
import { failureOf, isUnanswered } from '@/models/http';
import { dismissKeyboard } from '@/platform/keyboard';
import { go } from '@/routing/navigate';
import { routeKeys } from '@/routing/routeKeys';
import { generateBranchUrl } from '@/routing/shareLinks';
import { showFailure } from '@/services/failures';

import { useUserAction } from '../useUserAction';
import { useLoginPassword } from './signIn';

/** Sends an e-mail with a link that opens the app on the page for a new password. */
export function useForgotPassword(email: string) {
  const { t } = useTranslation();
  const navigation = use(NavigationContext);
  const { action, isLoading } = useUserAction({
    act: async () => {
      dismissKeyboard();
      const { exists, sources } = (await checkEmail(email)).data;
      const problem = problemOf(exists, sources);
      if (problem) return showFailure(getTranslation().t(problem));
      await sendResetPasswordCode(email, await makeResetLink(email));
      if (navigation?.isFocused()) go('Forgot Password', { email }); // or the user has gone on meanwhile
    },
    failure: t('toast:TOAST_FAILED_TO_SEND_PASSWORD'),
  });
  return { isLoading, onForgotPassword: () => void action() };
}

/** Accounts that sign in with Google, Facebook or Apple have no password here. */
function problemOf(exists: boolean, sources: string[]) {
  if (!exists) return 'toast:TOAST_EMAIL_UNABLE_TO_FIND';
  if (sources.includes('facebook')) return 'toast:TOAST_EMAIL_REGISTERED_VIA_FACEBOOK';
  if (sources.includes('google')) return 'toast:TOAST_EMAIL_REGISTERED_VIA_GOOGLE';
  return undefined;
}

const makeResetLink = (email: string) =>
  generateBranchUrl({
    title: 'Forgot Password',
    data: { email },
    controlParams: { $deeplink_path: routeKeys.AUTH.RESET_PASSWORD },
  });

/** Saves the new password with the code from the e-mail, and signs in with it. */
export function useResetPassword({ code, email }: { code: string; email: string }) {
  const { t } = useTranslation();
  const { onLogin, isLoading: isSigningIn } = useLoginPassword();
  // A code works once. If the reply got lost or the sign-in failed, the next try must not use it
  // again.
  const [stored, setStored] = useState<string>();
  const { action, isLoading } = useUserAction({
    act: async (password: string) => {
      try {
        await resetPassword(code, password);
      } catch (error) {
        if (isUnanswered(error)) setStored(password);
        if (failureOf(error) !== 'invalid' || password !== stored) throw error;
      }
      setStored(password);
      await onLogin({ form: { email, password } });
    },
    failure: (error) =>
      t(
        failureOf(error) === 'invalid'
          ? 'toast:TOAST_PASSWORD_RESET_TOKEN_EXPIRE'
          : 'toast:TOAST_FAILED_PASSWORD_RESET'
      ),
  });
  return { onResetPassword: action, isLoading: isLoading || isSigningIn };
}
