/*
 * Shows the current language as a pill and opens an overlay to pick another. The language itself
 * comes from `useTranslation`, so nothing is copied into state here except whether the overlay is
 * open. A confirmed choice returns through `confirm`, which changes the language and then tells
 * the parent.
 */
import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';

import { Icon } from '@/components/controls/Icon';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { languages } from '@/config/images';
import { useVisibilityToggle } from '@/hooks/useVisibilityToggle';
import { changeLanguage, useTranslation, type Language } from '@/i18n';
import { colors, fonts, radii } from '@/theme';

import { OptionsOverlay } from './OptionsOverlay';

/** Shows the interface language and changes it; the content's language stays. */
export function LanguageSelector({ onSuccess }: { onSuccess?: () => void }) {
  const { language, t } = useTranslation();
  const { isVisible, onToggleVisibility } = useVisibilityToggle();
  // A language without an entry in the list gives undefined. The pill then leaves the picture out
  // and still shows the code.
  const icon = languages.find(({ id }) => id === language)?.icon;
  // Runs after the overlay has asked to be closed. `onSuccess` follows the change at once, without
  // waiting for any result of it, and also runs if the language chosen is the current one.
  const confirm = (chosen: Language) => {
    changeLanguage(chosen);
    onSuccess?.();
  };
  return (
    <>
      <Touchable
        aria-label={t('general:GENERAL_CHOOSE_LANGUAGE')}
        onPress={onToggleVisibility}
        style={styles.pill}
        testID="auth_lang_btn">
        {icon && <Image source={icon} style={styles.icon} />}
        <Text style={styles.code} testID={`auth_lang_${language}`}>
          {language.toUpperCase()}
        </Text>
        <Icon set="material" name="arrow-drop-down" color={colors.gray_2} size={14} />
      </Touchable>
      <OptionsOverlay
        isVisible={isVisible}
        language={language}
        onClose={onToggleVisibility}
        onConfirm={confirm}
      />
    </>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingLeft: 12,
    paddingRight: 10,
    borderWidth: 1,
    borderColor: colors.gray_7,
    borderRadius: radii.round,
    backgroundColor: colors.white,
  },
  icon: {
    width: 20,
    height: 20,
    borderWidth: 1,
    borderColor: colors.gray_12,
    borderRadius: 10,
  },
  code: { fontFamily: fonts.lato.bold, fontSize: 14 },
});
