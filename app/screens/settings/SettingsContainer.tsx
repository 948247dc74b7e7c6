/*
 * Builds the main settings page from four sections: account, accessibility, web pages and the app
 * version. A section reports only the index of the pressed row, which is looked up in the array
 * that the rows were made from. Entries therefore carry their own action or address, and rows can
 * be reordered without touching the handlers.
 */
import { EnvConfig } from '@/config/env';
import { languages } from '@/config/images';
import { codePushVersion, version } from '@/config/version';
import { useTranslation, type TextKey } from '@/i18n';
import { openUrl } from '@/platform/openUrl';
import { push } from '@/routing/navigate';
import { logAnalytics } from '@/services/analytics';
import { showToast } from '@/services/toast';

import { Section } from './Section';
import { SettingsPage } from './SettingsPage';
import { useAutoPlay } from './useAutoPlay';

const { SUPPORT_EMAIL, PRIVACY_URL, TERMS_URL, FAQ_PAGE_URL } = EnvConfig;

/**
 * Titles are kept as keys because this runs outside a component, where there is no t; they are
 * translated on render. An entry without an event, such as the FAQ, opens without being logged.
 */
const webPages: { title: TextKey; url: string; event?: string }[] = [
  { title: 'settings:SETTINGS_PRIVACY_POLICY', url: PRIVACY_URL, event: 'vm_privary_policy' },
  { title: 'settings:SETTINGS_TERMS_OF_USE', url: TERMS_URL, event: 'vm_terms_of_use' },
  { title: 'settings:SETTINGS_FAQ', url: FAQ_PAGE_URL },
];

function writeToSupport() {
  logAnalytics('vm_contact_us');
  // When the mail link can't be opened, the toast shows the address for 6 seconds, so that the
  // user can still read it.
  openUrl(`mailto:${SUPPORT_EMAIL}`).catch(
    () => showToast({ type: 'info', message: SUPPORT_EMAIL, duration: 6000 }) // there is no mail app
  );
}

export function SettingsContainer() {
  const { t, language } = useTranslation();
  const isAutoPlay = useAutoPlay();
  // The values show the current settings. A language that isn't in the list leaves the value
  // empty.
  const accessibility = [
    {
      title: t('settings:SETTINGS_LANGUAGE'),
      value: languages.find(({ id }) => id === language)?.name ?? '',
      open: () => push('Settings Language'),
    },
    {
      title: t('settings:SETTINGS_AUTOPLAY'),
      value: t(isAutoPlay ? 'settings:SETTINGS_ALWAYS_ON' : 'settings:SETTINGS_NEVER'),
      open: () => push('Settings Auto Play'),
    },
    { title: t('settings:SETTINGS_CONTACT_US'), value: '', open: writeToSupport },
  ];
  // Index 0 logs its event and then opens the privacy policy inside the app. An index outside the
  // array does nothing.
  const openWebPage = (index: number) => {
    const page = webPages[index];
    if (!page) return;
    if (page.event) logAnalytics(page.event);
    push('Settings Webview', { title: t(page.title), url: page.url });
  };
  // The version section has no onPress, so its row leads nowhere.
  return (
    <SettingsPage title={t('settings:SETTINGS_TITLE')}>
      <Section
        items={[{ title: t('settings:SETTINGS_EDIT_PROFILE'), value: '' }]}
        onPress={() => push('Settings Edit Profile')}
        title={t('settings:SETTINGS_ACCOUNT')}
      />
      <Section
        items={accessibility}
        onPress={(index) => accessibility[index]?.open()}
        title={t('settings:SETTINGS_ACCESSIBILITY')}
      />
      <Section
        items={webPages.map(({ title }) => ({ title: t(title), value: '' }))}
        onPress={openWebPage}
        title={t('settings:SETTINGS_TERMS_CONDITIONS')}
      />
      <Section
        items={[
          { title: t('settings:SETTINGS_APP_VERSION'), value: `${version} (${codePushVersion})` },
        ]}
      />
    </SettingsPage>
  );
}
