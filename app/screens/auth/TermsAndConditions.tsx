/*
 * Renders one centred sentence with two links in it, each of which logs its own event and then
 * opens its page in the browser.
 */
import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';

import { Text } from '@/components/controls/Text';
import { EnvConfig } from '@/config/env';
import { useTranslation } from '@/i18n';
import { openUrl } from '@/platform/openUrl';
import { logAnalytics } from '@/services/analytics';
import { colors, fonts } from '@/theme';

const { TERMS_URL, PRIVACY_URL } = EnvConfig;

interface TermsAndConditionsProps {
  /**
   * True leaves out the last sentence, which otherwise follows on a new line after the full stop.
   */
  termsOnly?: boolean;
  style?: StyleProp<TextStyle>;
}

/** What signing in agrees to, with both pages to read. */
export function TermsAndConditions({ termsOnly = false, style }: TermsAndConditionsProps) {
  const { t } = useTranslation();
  // Calling this while rendering only builds the press handler. The event is logged before the
  // page opens, so a press counts even if opening fails, and the caught rejection leaves the user
  // where they are.
  const open = (event: string, url: string) => () => {
    logAnalytics(event);
    openUrl(url).catch(() => {}); // no browser on this device
  };
  return (
    <Text style={[styles.text, style]} testID="tnc_and_privacy">
      {t('authentication:TERMS_BY_SIGNING_UP')}{' '}
      <Text onPress={open('vm_terms_of_use', TERMS_URL)} role="link" style={styles.link}>
        {t('authentication:TERMS_OF_USE')}
      </Text>{' '}
      {t('authentication:TERMS_AND')}{' '}
      <Text onPress={open('vm_privary_policy', PRIVACY_URL)} role="link" style={styles.link}>
        {t('authentication:TERMS_PRIVACY_NOTICE')}
      </Text>
      .{!termsOnly && `\n${t('authentication:TERMS_NOT_POSTING_SOCIAL_MEDIA')}`}
    </Text>
  );
}

const styles = StyleSheet.create({
  text: { color: colors.gray_11, fontSize: 12, lineHeight: 18, textAlign: 'center' },
  link: { color: colors.gray_4, fontFamily: fonts.lato.bold, textDecorationLine: 'underline' },
});
