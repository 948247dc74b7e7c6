import { languages } from '@/config/images';
import { changeLanguage, useTranslation } from '@/i18n';

import { Choices } from './Choices';
import { SettingsPage } from './SettingsPage';

/** The language of the interface. That of the content follows the country. */
export function SettingsLanguageContainer() {
  const { t, language } = useTranslation();
  return (
    <SettingsPage title={t('settings:SETTINGS_LANGUAGE')}>
      <Choices choices={languages} chosen={language} onChoose={changeLanguage} />
    </SettingsPage>
  );
}
