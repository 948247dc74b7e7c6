/*
 * Renders the end of the road for a banned account: the ban text wraps round the account's own
 * contact, and one button starts a mail to support. The data comes from the `contact` prop, the
 * translations and the environment config, and the component keeps no state. The header holds the
 * brand where other auth pages have a back button.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/controls/Button';
import { Text } from '@/components/controls/Text';
import { EnvConfig } from '@/config/env';
import { useTranslation } from '@/i18n';
import { openUrl } from '@/platform/openUrl';

import { AuthPage } from './AuthPage';
import { authStyles } from './authStyles';
import { Brand } from './Brand';
import { LanguageSelector } from './LanguageSelector';

/**
 * Read once when the module loads. The text and the mail link share it, so the address shown is
 * the one written to.
 */
const { SUPPORT_EMAIL } = EnvConfig;

/** All that a banned account sees of the app. `contact` is its address or number. */
export function BannedScreen({ contact }: { contact: string }) {
  const { t } = useTranslation();
  // A refused `openUrl` is swallowed, so no rejection goes unhandled. The address can still be
  // read in the text.
  const writeToSupport = () => {
    openUrl(`mailto:${SUPPORT_EMAIL}`).catch(() => {}); // no mail app on this device
  };
  return (
    <AuthPage hasLine left={<Brand />} right={<LanguageSelector />}>
      <View style={styles.middle}>
        <Image
          contentFit="contain"
          source={require('@/assets/images/account_banned.webp')}
          style={styles.picture}
        />
        <Text role="heading" style={[authStyles.title, styles.center]}>
          {t('authentication:ACCOUNT_BANNED')}
        </Text>
        <Text style={[authStyles.text, styles.center]}>
          {t('authentication:ACCOUNT_BANNED_TEXT_1')}
          <Text style={authStyles.bold}>{contact}</Text>
          {t('authentication:ACCOUNT_BANNED_TEXT_2')}
          <Text style={[authStyles.bold, styles.support]}>{SUPPORT_EMAIL}</Text>
        </Text>
      </View>
      <Button
        onPress={writeToSupport}
        style={authStyles.button}
        title={t('authentication:ACCOUNT_BANNED_BUTTON')}
      />
    </AuthPage>
  );
}

/**
 * The picture grows from 96 up to 240 high and so takes spare height first on tall screens.
 */
const styles = StyleSheet.create({
  middle: { flexGrow: 1, justifyContent: 'center', gap: 12, paddingVertical: 16 },
  picture: { flexGrow: 1, flexBasis: 96, maxHeight: 240 },
  center: { textAlign: 'center' },
  support: { textDecorationLine: 'underline' },
});
