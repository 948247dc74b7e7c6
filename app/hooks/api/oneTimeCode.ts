import { useEffect, useEffectEvent } from 'react';

import { sendOTP } from '@/api/auth';
import { useTranslation } from '@/i18n';
import { failedReply } from '@/models/http';
import { submitSentry } from '@/services/crashReports';
import { showFailure } from '@/services/failures';
import { showToast } from '@/services/toast';

import { useCountdown } from '../useCountdown';

const WAIT = 60; // seconds until another code may be asked for

/**
 * Sends a code at once, and another one on request. `counter` is the number of seconds until the
 * next request is allowed.
 */
export function useOneTimeCode({ email, mobile }: { email?: string; mobile?: string }) {
  const { t } = useTranslation();
  const { isActive, counter, start } = useCountdown();

  const sendCode = async (isResent: boolean) => {
    try {
      const { data } = await sendOTP({ email, mobile });
      start((mobile ? secondsOf(data) : undefined) ?? WAIT);
      if (isResent) showToast({ type: 'success', message: t('authentication:OTP_RESENT') });
    } catch (error) {
      if (mobile) submitSentry('SignInOTP.@onSendPhoneOTP', error);
      const seconds = secondsOf(failedReply(error)?.data);
      if (seconds === undefined) showFailure();
      else start(seconds);
    }
  };

  const sendFirstCode = useEffectEvent(() => void sendCode(false));
  useEffect(() => sendFirstCode(), [email, mobile]);

  const codeResend = () => {
    start(WAIT);
    void sendCode(true);
  };
  return { isActive, counter, codeResend };
}

/** The waiting time from a reply, which may be a number or a text. */
function secondsOf(body: unknown): number | undefined {
  if (typeof body !== 'object' || body === null || !('time_remaining' in body)) return undefined;
  const seconds = Number.parseInt(String(body.time_remaining), 10);
  return Number.isNaN(seconds) ? undefined : seconds;
}
