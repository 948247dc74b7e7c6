/*
 * Asks whether to switch region and leaves the switch itself to the caller. The only state is the
 * tick in the checkbox, which lives as long as the component and is written to storage when the
 * user declines. Three ways of declining, the Later button, a press on the backdrop and a close
 * request, run through the same function, so the tick counts in each of them.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/controls/Button';
import { Icon } from '@/components/controls/Icon';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { localStorageKeys } from '@/config/storageKeys';
import { useTranslation } from '@/i18n';
import { colors } from '@/theme';
import { setLocalStorage } from '@/utils/storage';

import { StartupPopup } from './StartupPopup';

/**
 * Visibility is the owner's: neither callback hides the popup from in here, so both have to lead
 * to `isVisible` becoming false.
 */
interface CountryChangePopupProps {
  isVisible: boolean;
  onCancel: () => void;
  onConfirm: () => void;
}

/** Offers a traveller the community of the country that the device is in now. */
export function CountryChangePopup({ isVisible, onCancel, onConfirm }: CountryChangePopupProps) {
  const { t } = useTranslation();
  // Ticking alone stores nothing. A user who ticks the box, unticks it and then declines will be
  // asked again.
  const [isLastTime, setLastTime] = useState(false);
  const cancel = () => {
    // Written before the owner is told, so the choice is already on its way to storage when
    // `onCancel` runs. With the box ticked, Later stores `true`; with it empty, the stored value
    // is left as it was. Confirming doesn't pass through here and so ignores the tick.
    if (isLastTime) setLocalStorage(localStorageKeys.countryChangedDontShow, true);
    onCancel();
  };
  return (
    <StartupPopup
      isVisible={isVisible}
      message={t('settings:SETTINGS_CHANGE_REGION_DESC')}
      onBackdropPress={cancel}
      onRequestClose={cancel}
      picture={require('@/assets/images/startup/new_region.webp')}
      testID="country_change_popup"
      title={t('settings:SETTINGS_CHANGE_REGION')}>
      <Touchable
        aria-checked={isLastTime}
        onPress={() => setLastTime(!isLastTime)}
        role="checkbox"
        style={styles.option}>
        <Icon
          set="material"
          name={isLastTime ? 'check-box' : 'check-box-outline-blank'}
          color={isLastTime ? colors.red_1 : colors.gray_5}
        />
        <Text>{t('settings:SETTINGS_DO_NOT_SHOW')}</Text>
      </Touchable>
      <View style={styles.buttons}>
        <Button
          onPress={cancel}
          style={[styles.button, styles.gray]}
          title={t('general:GENERAL_LATER')}
          titleStyle={styles.grayTitle}
          variant="outline"
        />
        <Button onPress={onConfirm} style={styles.button} title={t('general:GENERAL_CHANGE')} />
      </View>
    </StartupPopup>
  );
}

/**
 * `flex: 1` gives both buttons the same width, whatever the length of their translated titles.
 */
const styles = StyleSheet.create({
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    marginTop: 12,
    paddingVertical: 8,
  },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 12 },
  button: { flex: 1 },
  gray: { borderColor: colors.gray_17 },
  grayTitle: { color: colors.gray_2 },
});
