/*
 * Asks for the password of an address that an earlier step passed on as a route parameter. The
 * form holds both values, but only the password has a field. Submitting goes through `submit`,
 * then the form's validation, then `onLogin`, and a refusal comes back through `onRefusal` as an
 * error on the field. The forgotten-password link uses the same address.
 */
import { useController, useForm, useWatch } from 'react-hook-form';
import { StyleSheet } from 'react-native';

import { Button } from '@/components/controls/Button';
import { FormField } from '@/components/controls/FormField';
import { Text } from '@/components/controls/Text';
import { BackIcon } from '@/components/header/BackIcon';
import { useForgotPassword } from '@/hooks/api/password';
import { useLoginPassword } from '@/hooks/api/signIn';
import { useTranslation } from '@/i18n';
import type { ScreenProps } from '@/routing/routes';
import { emailRules, passwordRules } from '@/utils/formRules';

import { AuthPage } from './AuthPage';
import { authStyles } from './authStyles';
import { Brand } from './Brand';
import { TermsAndConditions } from './TermsAndConditions';
import { useSecureInput } from './useSecureInput';

/** For an account that has a password, in place of a one-time code. */
export function PasswordSignIn({ route }: ScreenProps<'Password SignIn'>) {
  const { t } = useTranslation();
  const { email } = route.params;
  const { control, handleSubmit, setError } = useForm({ defaultValues: { email, password: '' } });
  // Registering the address without a field puts its rules into the validation, so an address that
  // breaks them keeps `onLogin` from being called.
  useController({ control, name: 'email', rules: emailRules }); // checked, but not shown
  // Watching renders the page again on each keystroke, which keeps `isComplete` up to date.
  const password = useWatch({ control, name: 'password' });
  const { isSecure, icon } = useSecureInput();
  const { onLogin, isLoading } = useLoginPassword();
  const forgot = useForgotPassword(email);

  // The button shows either request as busy, while the field is locked only during the login
  // itself.
  const isBusy = isLoading || forgot.isLoading;
  // Five characters leave the button disabled, six enable it. The full rules are checked on
  // submit.
  const isComplete = password.length >= 6;
  // Given to `onLogin` for it to call. It marks the field and moves the focus back there for
  // another try. As `showsError` is false on that field, the error's type is set without a message
  // text.
  const onRefusal = () => {
    setError('password', { type: 'refused' }, { shouldFocus: true });
    return false;
  };
  // The keyboard's "go" key gets here without passing the button, so the length is checked again.
  // `handleSubmit` returns a function, hence the second pair of brackets, and `void` marks its
  // promise as deliberately not awaited.
  const submit = () => {
    if (isComplete) void handleSubmit((form) => onLogin({ form, onRefusal }))();
  };
  return (
    <AuthPage left={<BackIcon />} right={<Brand />}>
      <Text role="heading" style={[authStyles.title, styles.title]} testID="auth_password_title">
        {t('authentication:AUTHENTICATION_PASSWORD')}
      </Text>
      <FormField
        autoCapitalize="none"
        autoComplete="current-password"
        autoCorrect={false}
        control={control}
        editable={!isLoading}
        name="password"
        onSubmitEditing={submit}
        placeholder={t('authentication:AUTHENTICATION_PASSWORD')}
        returnKeyType="go"
        rightIcon={icon}
        rules={passwordRules}
        showsError={false}
        secureTextEntry={isSecure}
        testID="auth_password_input"
      />
      <Text
        onPress={forgot.onForgotPassword}
        role="link"
        style={[authStyles.link, styles.forgot]}
        testID="auth_forgot_password_link">
        {t('authentication:AUTHENTICATION_FORGOT_PASSWORD')}?
      </Text>
      <Button
        disabled={!isComplete}
        isLoading={isBusy}
        onPress={submit}
        style={authStyles.button}
        testID="auth_confirm_password_btn"
        title={t('general:GENERAL_SUBMIT')}
      />
      <TermsAndConditions style={styles.terms} termsOnly />
    </AuthPage>
  );
}

const styles = StyleSheet.create({
  title: { marginTop: 24, marginBottom: 20 },
  forgot: { alignSelf: 'flex-end', paddingVertical: 14 },
  terms: { marginTop: 24 },
});
