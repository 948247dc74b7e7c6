/*
 * Asks for the one-time code and submits it for the address that the first step passed in. One
 * address object serves both sending and verifying, so the two requests cannot differ. The typed
 * code and the mark for a wrong one are local state: a refusal sets the mark and the next edit
 * clears it. While the counter runs, the user sees the waiting time, and afterwards a link to send
 * the code again. Known accounts also get a way to the password page.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View, type TextInput } from 'react-native';

import { Button } from '@/components/controls/Button';
import { Text } from '@/components/controls/Text';
import { BackIcon } from '@/components/header/BackIcon';
import type { Recipient } from '@/hooks/api/accountCheck';
import { useOneTimeCode } from '@/hooks/api/oneTimeCode';
import { useOTPLogin } from '@/hooks/api/signIn';
import { useSystemBack } from '@/hooks/useSystemBack';
import { useTranslation } from '@/i18n';
import { colors, styling, textStyles } from '@/theme';

import { AuthPage } from './AuthPage';
import { authStyles } from './authStyles';
import { Brand } from './Brand';
import { CodeBoxes } from './CodeBoxes';
import { LineWithText } from './LineWithText';
import { LinkLine } from './LinkLine';
import { TermsAndConditions } from './TermsAndConditions';

/**
 * The recipient's fields arrive spread into the props, as SignInContainer passes them.
 */
type SignInOTPProps = Recipient & {
  onPressBack: () => void;
  /**
   * Reached only when exists is true, because the button for it is not rendered otherwise.
   */
  onPasswordLogin: () => void;
};

/** The second step: signs in with the one-time code that it has sent. */
export function SignInOTP({ email, phone, exists, onPressBack, onPasswordLogin }: SignInOTPProps) {
  const { t } = useTranslation();
  // The requests call a phone number mobile. The null test relies on the first step setting the
  // unused address to null.
  const address = phone === null ? { email } : { mobile: phone };
  const { isActive, counter, codeResend } = useOneTimeCode(address);
  const [code, setCode] = useState('');
  const [isWrong, setWrong] = useState(false);
  const { onVerifyOTP, isLoading } = useOTPLogin();

  const boxes = useRef<TextInput>(null);
  const focus = () => boxes.current?.focus();
  // The ref is read when the timer fires, not when it is set. Leaving within the 500 milliseconds
  // clears the timer, so no focus is requested for a page that is gone.
  useEffect(() => {
    const timer = setTimeout(() => boxes.current?.focus(), 500); // once the page stands
    return () => clearTimeout(timer);
  }, []);

  // The system's back action does the same as the icon in the header and returns to the address
  // form.
  useSystemBack(onPressBack);

  const isComplete = code.length >= 4;
  // The refused digits stay in the boxes, so the user can correct a single one. The mark colours
  // nothing by itself here: it goes to the boxes and switches on the message below them.
  const onRefusal = () => {
    setWrong(true);
    focus();
    return true;
  };
  // The boxes call this as well as the button, so the disabled button alone would not stop an
  // incomplete code.
  const onSubmitOTP = () => {
    if (isComplete) void onVerifyOTP({ form: { ...address, otp: code }, onRefusal });
  };

  // Focus returns to the boxes, so the new code can be typed without tapping them first.
  const resend = () => {
    codeResend();
    focus();
  };

  // A translation may end in blanks. They are trimmed below and one space is added, so the gap
  // before the address is the same in each language.
  const instruction = t(
    phone ? 'authentication:ENTER_OTP_NUMBER' : 'authentication:ENTER_OTP_EMAIL'
  );
  // The two offsets differ by 100 points, the room for the dividing line and the password button
  // with their gaps. They need adjusting when the buttons below change. The text for a wrong code
  // stays mounted while empty, so that screen readers notice when its content changes.
  return (
    <AuthPage
      bottomOffset={exists ? 236 : 136} // down to the send button
      left={<BackIcon onPress={onPressBack} />}
      right={<Brand />}>
      <Text role="heading" style={[authStyles.title, styles.title]} testID="auth_otp_title">
        {t('authentication:OTP_CODE_VERIFICATION')}
      </Text>
      <Text style={authStyles.text}>
        {instruction.trimEnd()}{' '}
        <Text style={authStyles.bold} testID={phone ? 'auth_otp_phone' : 'auth_otp_email'}>
          {phone ? `+${phone}` : email}
        </Text>
      </Text>
      <View style={styles.boxes}>
        <CodeBoxes
          code={code}
          isWrong={isWrong}
          label={t('authentication:OTP_CODE_VERIFICATION')}
          length={phone ? 6 : 4}
          onChange={(next) => {
            // Any edit takes back the mark, so the message does not stand beside a code that has
            // not been tried yet.
            setCode(next);
            setWrong(false);
          }}
          onSubmit={onSubmitOTP}
          ref={boxes}
        />
        <Text aria-live="polite" style={styles.wrong}>
          {isWrong && t('authentication:INCORRECT_OTP')}
        </Text>
      </View>
      {isActive ? (
        <Text style={[authStyles.text, styles.wait]}>
          {t('authentication:OTP_WAIT_COUNTER', { timer: counter })}
        </Text>
      ) : (
        <LinkLine
          link={t('authentication:RESEND')}
          onPress={resend}
          text={t('authentication:CODE_NOT_RECEIVE')}
        />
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
              variant="outline"
            />
          </>
        )}
        <Button
          disabled={!isComplete}
          isLoading={isLoading}
          onPress={onSubmitOTP}
          style={authStyles.button}
          testID="auth_confirm_otp_btn"
          title={t('general:GENERAL_SEND')}
        />
      </View>
      <TermsAndConditions style={styles.terms} termsOnly />
    </AuthPage>
  );
}

const styles = StyleSheet.create({
  title: { marginTop: 16, marginBottom: 8 },
  boxes: { gap: 4, marginTop: 24 },
  wrong: {
    ...textStyles.text,
    minHeight: textStyles.text.lineHeight, // reserved from the start, or the buttons would move
    color: colors.red_17,
    textAlign: 'center',
  },
  wait: { minHeight: styling.touch, paddingVertical: 12, textAlign: 'center' },
  buttons: { gap: 12, marginTop: 8 },
  terms: { marginTop: 20 },
});
