import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View, type TextInput } from 'react-native';

import { sendOTP } from '@/api/auth';
import { Button } from '@/components/controls/Button';
import { Text } from '@/components/controls/Text';
import { BackIcon } from '@/components/header/BackIcon';
import { showToast } from '@/components/overlay/toast';
import { useOTPLogin } from '@/hooks/api/signIn';
import { useCountdown } from '@/hooks/useCountdown';
import { useTranslation } from '@/i18n';
import { failedReply } from '@/models/http';
import { onSystemBack } from '@/platform/systemBack';
import { submitSentry } from '@/services/crashReports';
import { showFailure } from '@/services/failures';

import { AuthPage } from './AuthPage';
import { authStyles } from './authStyles';
import { Brand } from './Brand';
import { CodeBoxes } from './CodeBoxes';
import { LineWithText } from './LineWithText';
import { TermsAndConditions } from './TermsAndConditions';

/** Whom the code is sent to: exactly one of address and number. */
export interface Recipient {
  email: string | null;
  phone: string | null;
  exists: boolean; // the address has an account
}

interface SignInOTPProps extends Recipient {
  onPressBack: () => void;
  onPasswordLogin: () => void;
}

const WAIT = 60; // seconds until another code may be asked for

/** Sends a one-time code and signs in with it. */
export function SignInOTP({ email, phone, exists, onPressBack, onPasswordLogin }: SignInOTPProps) {
  const { t } = useTranslation();
  const { isActive, counter, start } = useCountdown();
  const [code, setCode] = useState('');
  const [isWrong, setWrong] = useState(false);
  const { onVerifyOTP, isLoading } = useOTPLogin();
  const recipient = email === null ? { mobile: phone ?? '' } : { email };

  const boxes = useRef<TextInput>(null);

  const sendCode = async (isResent: boolean) => {
    try {
      const { data } = await sendOTP(recipient);
      start(email === null ? (secondsOf(data) ?? WAIT) : WAIT);
      if (isResent) showToast({ type: 'success', message: t('authentication:OTP_RESENT') });
    } catch (error) {
      if (email === null) submitSentry('SignInOTP.@onSendPhoneOTP', error);
      const seconds = secondsOf(failedReply(error)?.data);
      if (seconds === undefined) showFailure();
      else start(seconds);
    }
  };
  const codeResend = () => {
    start(WAIT);
    boxes.current?.focus();
    void sendCode(true);
  };
  const sendFirstCode = useEffectEvent(() => void sendCode(false));
  useEffect(() => {
    sendFirstCode();
    const timer = setTimeout(() => boxes.current?.focus(), 500);
    return () => clearTimeout(timer);
  }, [email, phone]);

  const navigation = useNavigation();
  const goBack = useEffectEvent(() => {
    if (!navigation.isFocused()) return false;
    onPressBack();
    return true;
  });
  useEffect(() => onSystemBack(() => goBack()), []);

  const isComplete = code.length >= 4;
  const onSubmitOTP = async () => {
    if (!isComplete) return;
    const isRefused = await onVerifyOTP({ ...recipient, otp: code });
    setWrong(isRefused);
    if (isRefused) boxes.current?.focus();
  };

  return (
    <AuthPage
      bottomOffset={exists ? 224 : 124} // down to the send button
      left={<BackIcon onPress={onPressBack} />}
      right={<Brand />}>
      <Text role="heading" style={[authStyles.title, styles.title]} testID="auth_otp_title">
        {t('authentication:OTP_CODE_VERIFICATION')}
      </Text>
      <Text style={authStyles.text}>
        {t(email === null ? 'authentication:ENTER_OTP_NUMBER' : 'authentication:ENTER_OTP_EMAIL')}{' '}
        <Text style={authStyles.bold} testID={email === null ? 'auth_otp_phone' : 'auth_otp_email'}>
          {email ?? `+${phone}`}
        </Text>
      </Text>
      <View style={styles.boxes}>
        <CodeBoxes
          code={code}
          isWrong={isWrong}
          label={t('authentication:OTP_CODE_VERIFICATION')}
          length={email === null ? 6 : 4}
          onChange={(next) => {
            setCode(next);
            setWrong(false);
          }}
          onSubmit={() => void onSubmitOTP()}
          ref={boxes}
        />
      </View>
      {isActive ? (
        <Text style={[authStyles.text, styles.center]}>
          {t('authentication:OTP_WAIT_COUNTER', { timer: counter })}
        </Text>
      ) : (
        <Text style={[authStyles.text, styles.center]}>
          {t('authentication:CODE_NOT_RECEIVE')}{' '}
          <Text onPress={codeResend} role="link" style={authStyles.link}>
            {t('authentication:RESEND')}
          </Text>
        </Text>
      )}
      <View style={styles.buttons}>
        {exists && (
          <>
            <LineWithText text="OR" />
            <Button
              onPress={onPasswordLogin}
              style={authStyles.button}
              testID="auth_password_btn"
              title={t('authentication:LOGIN_VIA_PASSWORD')}
              titleStyle={authStyles.buttonTitle}
              variant="outline"
            />
          </>
        )}
        <Button
          disabled={!isComplete}
          isLoading={isLoading}
          onPress={() => void onSubmitOTP()}
          style={authStyles.button}
          testID="auth_confirm_otp_btn"
          title={t('general:GENERAL_SEND')}
          titleStyle={authStyles.buttonTitle}
        />
      </View>
      <TermsAndConditions style={styles.terms} termsOnly />
    </AuthPage>
  );
}

/** The seconds to wait that a reply names, as a number or as text. */
function secondsOf(body: unknown): number | undefined {
  if (typeof body !== 'object' || body === null || !('time_remaining' in body)) return undefined;
  const seconds = Number.parseInt(String(body.time_remaining), 10);
  return Number.isNaN(seconds) ? undefined : seconds;
}

const styles = StyleSheet.create({
  title: { marginTop: 16, marginBottom: 8 },
  boxes: { marginVertical: 24 },
  center: { textAlign: 'center' },
  buttons: { gap: 12, marginTop: 20 },
  terms: { marginTop: 20 },
});
