/*
 * Takes a new password twice and sends it together with the route parameters of the link. Both
 * fields live in one form, and the second is validated against the watched value of the first.
 * Once both pass, `submit` hands the password to `onResetPassword`, and the button shows the
 * request as running.
 */
import { useForm, useWatch } from 'react-hook-form';
import { StyleSheet } from 'react-native';

import { Button } from '@/components/controls/Button';
import { FormField } from '@/components/controls/FormField';
import { Text } from '@/components/controls/Text';
import { BackIcon } from '@/components/header/BackIcon';
import { useResetPassword } from '@/hooks/api/password';
import type { ScreenProps } from '@/routing/routes';
import { fonts } from '@/theme';
import { passwordRules, validateConfirmPassword } from '@/utils/formRules';

import { AuthPage } from './AuthPage';
import { authStyles } from './authStyles';
import { LanguageSelector } from './LanguageSelector';
import { useSecureInput } from './useSecureInput';

/** Opened by the mailed link: takes the new password and signs in with it. */
export function ResetPassword({ route }: ScreenProps<'Reset Password'>) {
  // After a failed submit the fields are checked again at the next submit, not on each keystroke,
  // so an error doesn't come and go during typing.
  const { control, handleSubmit } = useForm({
    defaultValues: { password: '', confirmPassword: '' },
    reValidateMode: 'onSubmit',
  });
  // The values arrive in the order of the names. Watching the first keeps the rule of the second
  // field comparing with its latest text.
  const [password, confirmPassword] = useWatch({ control, name: ['password', 'confirmPassword'] });
  // One hook for each field, so showing one password leaves the other hidden.
  const first = useSecureInput();
  const second = useSecureInput();
  const { onResetPassword, isLoading } = useResetPassword(route.params);

  // The repetition has done its work in the validation, so only `password` is passed on.
  const submit = () => void handleSubmit((form) => onResetPassword(form.password))();

  // Shared by both fields. `as const` keeps "none" and "new-password" as literal types; as plain
  // strings they wouldn't fit props that take fixed words.
  const field = {
    autoCapitalize: 'none',
    autoComplete: 'new-password',
    autoCorrect: false,
    control,
  } as const;
  // The button is disabled only while both fields are empty. With "abc" in one and nothing in the
  // other it can be pressed, and the rules decide.
  return (
    <AuthPage left={<BackIcon />} right={<LanguageSelector />} title="Reset Password">
      <Text style={styles.label}>New Password</Text>
      <FormField
        {...field}
        name="password"
        placeholder="New Password"
        rightIcon={first.icon}
        rules={passwordRules}
        secureTextEntry={first.isSecure}
      />
      <Text style={styles.label}>Confirm Password</Text>
      <FormField
        {...field}
        name="confirmPassword"
        onSubmitEditing={submit}
        placeholder="Confirm Password"
        returnKeyType="go"
        rightIcon={second.icon}
        rules={validateConfirmPassword(password)}
        secureTextEntry={second.isSecure}
      />
      <Button
        disabled={!password && !confirmPassword}
        isLoading={isLoading}
        onPress={submit}
        style={[authStyles.button, styles.save]}
        title="Save"
      />
    </AuthPage>
  );
}

const styles = StyleSheet.create({
  label: { marginTop: 20, marginBottom: 8, fontFamily: fonts.lato.bold, fontSize: 16 },
  save: { marginTop: 32 },
});
