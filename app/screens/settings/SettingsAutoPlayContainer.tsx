/*
 * Lets the user turn automatic playing on or off. A choice is written straight to local storage,
 * and the ticked value comes from useAutoPlay, so the page has no state of its own to keep in
 * step.
 */
import { StyleSheet } from 'react-native';

import { Text } from '@/components/controls/Text';
import { localStorageKeys } from '@/config/storageKeys';
import { useTranslation } from '@/i18n';
import { colors, styling, textStyles } from '@/theme';
import { setLocalStorage } from '@/utils/storage';

import { Choices } from './Choices';
import { SettingsPage } from './SettingsPage';
import { useAutoPlay } from './useAutoPlay';

export function SettingsAutoPlayContainer() {
  const { t } = useTranslation();
  // The ids are the booleans that get stored. The settings overview names true and false with the
  // same two texts.
  return (
    <SettingsPage title={t('settings:SETTINGS_AUTOPLAY')}>
      <Text style={styles.text}>{t('settings:SETTINGS_AUTOPLAY_DESC')}</Text>
      <Choices
        choices={[
          { id: true, name: t('settings:SETTINGS_ALWAYS_ON') },
          { id: false, name: t('settings:SETTINGS_NEVER') },
        ]}
        chosen={useAutoPlay()}
        onChoose={(isOn) => setLocalStorage(localStorageKeys.settingsAutoPlay, isOn)}
      />
    </SettingsPage>
  );
}

const styles = StyleSheet.create({
  text: { ...textStyles.text, marginHorizontal: styling.margin, color: colors.gray_2 },
});
