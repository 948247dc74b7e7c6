import { useState } from 'react';

import { checkEmail, checkLivestreamLogin } from '@/api/auth';
import { useTranslation } from '@/i18n';

import { useUserAction } from '../useUserAction';
import { beginSignIn } from './signIn';

type Account = { email: string; phone: null } | { email: null; phone: string };

/** Whom the one-time code is sent to. */
export type Recipient = Account & {
  exists: boolean; // the address has an account
};

const emailExists = async (email: string) => (await checkEmail(email)).data.exists;
const isLiveElsewhere = async ({ email, phone }: Account) =>
  (await checkLivestreamLogin(phone === null ? { email, phone: '' } : { phone })).data.length > 0;

/** Checks an address or number; `recipient` is there from then on until the user goes back. */
export function useAccountCheck(onLiveElsewhere: () => void) {
  const { t } = useTranslation();
  const [recipient, setRecipient] = useState<Recipient>();
  const { action, isLoading } = useUserAction({
    act: async (account: Account) => {
      const inTime = beginSignIn();
      const answers = await inTime(
        Promise.all([
          account.email !== null && emailExists(account.email),
          isLiveElsewhere(account),
        ])
      );
      if (!answers) return;
      const [exists, isLive] = answers;
      if (isLive) onLiveElsewhere();
      else setRecipient({ ...account, exists });
    },
    failure: t('general:GENERAL_API_ERROR'),
  });
  const onBack = () => {
    beginSignIn(); // cancels a sign-in that the code step has begun
    setRecipient(undefined);
  };
  return { recipient, onCheck: action, onBack, isLoading };
}
