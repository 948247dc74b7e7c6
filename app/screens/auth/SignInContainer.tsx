/*
 * Shows the sign-in page and, once an address has been checked, swaps it for the code step. Typed
 * values live in one react-hook-form instance, while the visible form and the chosen country are
 * state here. A press on the button or the keyboard's submit key goes through onSubmit to the form
 * rules, and from there either to the account check or to a toast. As soon as the check yields a
 * recipient, SignInOTP is rendered in place of the form.
 */
import { Image } from 'expo-image';
import { useEffect, useState } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Button } from '@/components/controls/Button';
import { FormField } from '@/components/controls/FormField';
import { Text } from '@/components/controls/Text';
import { useAccountCheck } from '@/hooks/api/accountCheck';
import { useSocialLogin } from '@/hooks/api/signIn';
import { useVisibilityToggle } from '@/hooks/useVisibilityToggle';
import { useTranslation } from '@/i18n';
import { go } from '@/routing/navigate';
import { logAnalytics, mixpanel } from '@/services/analytics';
import { deviceCountry, phoneCountries, type PhoneCountry } from '@/services/country';
import { showToast } from '@/services/toast';
import { fonts } from '@/theme';
import { emailRules } from '@/utils/formRules';

import { AuthPage } from './AuthPage';
import { authStyles } from './authStyles';
import { Brand } from './Brand';
import { DualLogin } from './DualLogin';
import { LanguageSelector } from './LanguageSelector';
import { LineWithText } from './LineWithText';
import { OtherAuthentication } from './OtherAuthentication';
import { PhoneForm } from './PhoneForm';
import { SignInOTP } from './SignInOTP';
import { TermsAndConditions } from './TermsAndConditions';

/**
 * Where the phone form starts. Without an entry for the device's country, the second entry of
 * phoneCountries is taken, so the order of that list matters.
 */
const deviceDialCode: PhoneCountry =
  phoneCountries.find(({ value }) => value.toLowerCase() === deviceCountry) ?? phoneCountries[1];

/**
 * The sign-in for new and known users: by e-mail address or phone number with a code, or with an
 * account of another service.
 */
export function SignInContainer() {
  const { t, language } = useTranslation();
  // A window of 639 points goes without the picture, which leaves the height to the inputs and
  // buttons.
  const isTall = useWindowDimensions().height >= 640;
  // The device's country is only the first value. Changing the form resets the typed fields but
  // not this, so a picked country is still there when the user returns to the phone form.
  const [country, setCountry] = useState(deviceDialCode);
  const dualLogin = useVisibilityToggle();
  const social = useSocialLogin();
  // The callback opens the DualLogin sheet at the end of the page. The recipient decides further
  // down which of the two steps is rendered.
  const { recipient, onCheck, onBack, isLoading } = useAccountCheck(() =>
    dualLogin.onToggleVisibility(true)
  );

  // Indonesians sign in by phone; everybody can change the form.
  const usualForm = language === 'id' ? 'phone' : 'email';
  // The language is kept beside the active form to tell a change of language from a choice of the
  // user.
  const [form, setForm] = useState<{ active: 'email' | 'phone'; language: string }>({
    active: usualForm,
    language,
  });
  // Setting state while rendering makes React render again at once, before the old form is shown.
  // It must stay conditional, or it would loop: after a change from 'en' to 'id' the state holds
  // 'phone' and 'id', and the next pass skips this line. A form picked by hand is stored with the
  // current language and so survives.
  if (form.language !== language) setForm({ active: usualForm, language });
  const isEmail = form.active === 'email';

  // Both fields start as empty strings because canContinue compares one and reads the length of
  // the other on the first render.
  const { control, handleSubmit, reset } = useForm({ defaultValues: { email: '', phone: '' } });
  const [email, phone] = useWatch({ control, name: ['email', 'phone'] });
  // A coarse test for the button only: '1234' keeps it disabled, '12345' enables it, and one
  // character is enough for an e-mail address. The rules of the fields decide on submit.
  const canContinue = isEmail ? email !== '' : phone.length >= 5;

  // Runs once per mount. This component stays mounted during the code step, so coming back from
  // there does not count as another visit.
  useEffect(() => {
    logAnalytics('vm_visit_login');
    mixpanel.track('authentication_page');
  }, []);
  // Runs on the first render too, so the form that opens is logged like one switched to. The reset
  // empties both fields, and no text of the hidden form is left behind.
  useEffect(() => {
    reset();
    logAnalytics(isEmail ? 'vm_login_email' : 'vm_login_phone');
  }, [isEmail, reset]);

  // Called by handleSubmit after the rules have passed. Exactly one of the two addresses is set
  // and the other is null, which SignInOTP relies on. A country code of '+62' with the input
  // '81234' becomes '62-81234'.
  const check = () => {
    if (isEmail) mixpanel.track('login_email_submit');
    const number = `${country.phone.replace('+', '')}-${phone}`;
    return onCheck(isEmail ? { email, phone: null } : { email: null, phone: number });
  };
  // Called by handleSubmit when a rule fails. The e-mail field has showsError off, so this toast
  // is what tells the user.
  const refuseEntry = () =>
    showToast({
      type: 'danger',
      ...(isEmail
        ? { message: t('authentication:INVALID_EMAIL'), testID: 'invalid_email_toast' }
        : { message: t('authentication:INVALID_PHONE') }),
    });
  // The keyboard's submit key calls this without passing the button, so the button's disabled
  // state is not enough and the test is repeated here.
  const onSubmit = () => {
    if (!canContinue) return;
    mixpanel.track('login_submit');
    if (!isEmail) mixpanel.track('login_phone_submit');
    void handleSubmit(check, refuseEntry)();
  };

  // This return has to stay below all hooks, since React needs the same hooks on each render. A
  // recipient with only a phone number passes an empty e-mail address to the password page.
  if (recipient) {
    return (
      <SignInOTP
        {...recipient}
        onPasswordLogin={() => go('Password SignIn', { email: recipient.email ?? '' })}
        onPressBack={onBack}
      />
    );
  }
  return (
    <AuthPage left={<Brand />} right={<LanguageSelector />} testID="scrollview">
      {isTall && (
        <Image
          contentFit="contain"
          source={require('@/assets/images/sign_in.webp')}
          style={styles.picture}
        />
      )}
      <Text role="heading" style={[authStyles.title, styles.title]}>
        {t('authentication:WELCOME')}
        {'\n'}
        <Text style={styles.bold} testID="auth_title_bold">
          {t('authentication:VEMORA_COMMUNITY')}
        </Text>
      </Text>
      {isEmail ? (
        <FormField
          autoCapitalize="none"
          autoComplete="email"
          autoCorrect={false}
          control={control}
          inputMode="email"
          name="email"
          onSubmitEditing={onSubmit}
          placeholder={t('authentication:EMAIL_PLACEHOLDER')}
          returnKeyType="go"
          rules={emailRules}
          showsError={false}
          testID="auth_email_input"
          withoutBlanks
        />
      ) : (
        <PhoneForm
          control={control}
          country={country}
          onSelectCountry={setCountry}
          onSubmit={onSubmit}
        />
      )}
      <Button
        disabled={!canContinue}
        isLoading={isLoading}
        onPress={onSubmit}
        style={[authStyles.button, styles.continue]}
        testID="auth_continue_btn"
        title={t('general:GENERAL_CONTINUE')}
      />
      <View style={styles.others}>
        <LineWithText text={t('authentication:AUTH_CONTINUE_WITH')} />
        <OtherAuthentication
          activeForm={form.active}
          isLoading={social.isLoading}
          onPressApple={() => void social.onPressApple()}
          onPressFacebook={() => void social.onPressFacebook()}
          onPressGoogle={() => void social.onPressGoogle()}
          onToggleForm={() => setForm({ active: isEmail ? 'phone' : 'email', language })}
        />
      </View>
      <TermsAndConditions style={styles.terms} termsOnly />
      <DualLogin isVisible={dualLogin.isVisible} onClose={dualLogin.onToggleVisibility} />
    </AuthPage>
  );
}

/**
 * The picture starts at 96 points and grows into free height up to 270. The automatic top margin
 * of the terms takes what is then left and pushes them to the bottom.
 */
const styles = StyleSheet.create({
  picture: { flexGrow: 1, flexBasis: 96, maxHeight: 270, marginHorizontal: -8 },
  title: {
    marginTop: 8,
    marginBottom: 16,
    fontFamily: fonts.lato.regular,
    textAlign: 'center',
  },
  bold: { fontFamily: fonts.lato.bold },
  continue: { marginTop: 12 },
  others: { gap: 14, marginTop: 16 },
  terms: { marginTop: 'auto', paddingTop: 14 },
});
