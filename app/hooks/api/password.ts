import { checkEmail, sendResetPasswordCode } from '@/api/auth';
import { useOneAtATime } from '@/hooks/useOneAtATime';
import { getTranslation } from '@/i18n';
import { dismissKeyboard } from '@/platform/keyboard';
import { go } from '@/routing/navigate';
import { routeKeys } from '@/routing/routeKeys';
import { generateBranchUrl } from '@/routing/shareLinks';
import { showFailure } from '@/services/failures';

/** Has a link mailed that leads back into the app, to a page for a new password. */
export function useForgotPassword(email: string) {
  const { isRunning, run } = useOneAtATime();

  const onForgotPassword = () =>
    run(async () => {
      dismissKeyboard();
      try {
        const { exists, sources } = (await checkEmail(email)).data;
        const problem = problemOf(exists, sources);
        if (problem) return showFailure(getTranslation().t(problem));
        await sendResetPasswordCode(email, await makeResetLink(email));
        go('Forgot Password', { email });
      } catch {
        showFailure(getTranslation().t('toast:TOAST_FAILED_TO_SEND_PASSWORD'));
      }
    });
  return { isLoading: isRunning, onForgotPassword: () => void onForgotPassword() };
}

/** Only accounts of our own have a password. */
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
