/*
 * Explains in text how an account is closed and offers a link button that opens the web page for
 * it. Nothing is deleted from here: the press logs an event and hands the address to openUrl.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/controls/Button';
import { Text } from '@/components/controls/Text';
import { EnvConfig } from '@/config/env';
import { useTranslation } from '@/i18n';
import { openUrl } from '@/platform/openUrl';
import { logAnalytics } from '@/services/analytics';
import { showFailure } from '@/services/failures';
import { colors, fonts, styling, textStyles } from '@/theme';

import { SettingsPage } from './SettingsPage';

/**
 * The path is appended without a slash, so WEB_APP_URL has to end in one. If the page can't be
 * opened, the user sees the general failure message.
 */
function openDeletionPage() {
  logAnalytics('vm_delete_account');
  openUrl(`${EnvConfig.WEB_APP_URL}delete-account-data/`).catch(() => showFailure());
}

/** How to close the account, which is asked for on the website. */
export function SettingsCloseAccountContainer() {
  const { t } = useTranslation();
  // The five sentence parts are nested in one Text so that they wrap as a single paragraph with
  // bold and italic inside. Nothing adds spaces between them, so the translations must carry their
  // own. The last paragraph is trimmed at its end, since trailing line breaks would show as empty
  // space in the block.
  return (
    <SettingsPage title={t('settings:SETTINGS_CLOSE_ACCOUNT')}>
      <View style={styles.block}>
        <Text role="heading" style={styles.heading}>
          {t('settings:SETTINGS_DELETE_MY_ACCOUNT')}
        </Text>
        <Text style={styles.text}>{t('settings:SETTINGS_DELETE_MY_ACCOUNT_PARAGRAPH_1')}</Text>
        <Text style={styles.text}>
          {t('settings:SETTINGS_DELETE_MY_ACCOUNT_SENTENCE_1')}
          <Text style={styles.bold}>{t('settings:SETTINGS_DELETE_MY_ACCOUNT_SENTENCE_2')}</Text>
          {t('settings:SETTINGS_DELETE_MY_ACCOUNT_SENTENCE_3')}
          <Text style={styles.italic}>{t('settings:SETTINGS_DELETE_MY_ACCOUNT_SENTENCE_4')}</Text>
          {t('settings:SETTINGS_DELETE_MY_ACCOUNT_SENTENCE_5')}
        </Text>
        <Text role="heading" style={[styles.heading, styles.second]}>
          {t('settings:SETTINGS_OTHER_THINGS')}
        </Text>
        <Text style={styles.text}>{t('settings:SETTINGS_OTHER_THINGS_PARAGRAPH').trimEnd()}</Text>
      </View>
      <Button
        onPress={openDeletionPage}
        style={styles.link}
        testID="delete_account_btn"
        title={t('settings:SETTINGS_DELETE_ACCOUNT').toUpperCase()}
        titleStyle={styles.linkTitle}
        variant="link"
      />
    </SettingsPage>
  );
}

const styles = StyleSheet.create({
  block: { gap: 12, padding: styling.margin, backgroundColor: colors.white },
  heading: { ...textStyles.reading, fontFamily: fonts.lato.bold },
  second: { marginTop: 12 },
  text: textStyles.text,
  bold: { fontFamily: fonts.lato.bold },
  italic: { fontStyle: 'italic' },
  link: { alignSelf: 'center' },
  linkTitle: { color: colors.gray_2, fontSize: 14 },
});
