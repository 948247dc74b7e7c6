/*
 * Shows where the reset mail went and offers two ways on: open a mail app, or ask for the mail
 * again. The address arrives as a route parameter and serves both the text and the repeated
 * request. Opening the mailbox looks up the mail apps at the moment of the press and shows a sheet
 * only if there is a choice to make.
 */
import { Image } from 'expo-image';
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { Button } from '@/components/controls/Button';
import { Text } from '@/components/controls/Text';
import { BackIcon } from '@/components/header/BackIcon';
import { ActionSheet } from '@/components/overlay/ActionSheet';
import { useForgotPassword } from '@/hooks/api/password';
import { useVisibilityToggle } from '@/hooks/useVisibilityToggle';
import { useTranslation } from '@/i18n';
import { getMailApps, type MailApp } from '@/platform/mailApp';
import type { ScreenProps } from '@/routing/routes';
import { colors } from '@/theme';

import { AuthPage } from './AuthPage';
import { authStyles } from './authStyles';
import { LanguageSelector } from './LanguageSelector';
import { LinkLine } from './LinkLine';

/** Confirms that the link for a new password is on its way, and leads to the mail. */
export function ForgotPasswordSent({ route }: ScreenProps<'Forgot Password'>) {
  const { t } = useTranslation();
  const { email } = route.params;
  // Bound to the same address as the text, so a resend can't go to another one. Here the request
  // is tied to the resend line alone.
  const { isLoading, onForgotPassword } = useForgotPassword(email);
  // Kept in state because the sheet is rendered from it after the press. It stays empty until the
  // first press.
  const [mailApps, setMailApps] = useState<MailApp[]>([]);
  const { isVisible, onToggleVisibility } = useVisibilityToggle();
  // Branches on `found`, not on `mailApps`, since a state update is visible only in the next
  // render. Two or more apps open the sheet, one opens directly, and with none the optional call
  // does nothing.
  const openMailbox = () => {
    const found = getMailApps();
    setMailApps(found);
    if (found.length > 1) onToggleVisibility(true);
    else found[0]?.open();
  };
  return (
    <AuthPage
      left={<BackIcon />}
      right={<LanguageSelector />}
      title={t('authentication:AUTHENTICATION_FORGOT_PASSWORD')}>
      <View style={styles.middle}>
        <Image
          contentFit="contain"
          source={require('@/assets/images/mail_sent.webp')}
          style={styles.picture}
        />
        <Text style={[authStyles.text, styles.text]}>
          {t('authentication:PASSWORD_RESET_SENT_TO')} <Text style={authStyles.bold}>{email}</Text>
        </Text>
      </View>
      <Button
        onPress={openMailbox}
        style={authStyles.button}
        title={t('authentication:OPEN_MAILBOX')}
      />
      <View style={styles.resend}>
        {isLoading ? (
          <ActivityIndicator color={colors.red_1} size="large" />
        ) : (
          <LinkLine
            link={t('authentication:RESEND')}
            onPress={onForgotPassword}
            text={t('authentication:EMAIL_NOT_RECEIVE')}
          />
        )}
      </View>
      <ActionSheet
        isVisible={isVisible}
        onClose={onToggleVisibility}
        options={mailApps.map(({ name, open }) => ({ label: name, onPress: open }))}
        title="What app would you like to open?"
      />
    </AuthPage>
  );
}

/**
 * The minimum height of `resend` holds the place while the spinner stands in for the link, so the
 * content above moves less.
 */
const styles = StyleSheet.create({
  middle: { flexGrow: 1, justifyContent: 'center', gap: 24, paddingVertical: 24 },
  picture: { flexGrow: 1, flexBasis: 96, maxHeight: 280 },
  text: { textAlign: 'center' },
  resend: { justifyContent: 'center', minHeight: 72 },
});
