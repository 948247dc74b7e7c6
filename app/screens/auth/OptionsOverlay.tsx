/*
 * Lists the languages as check boxes and holds the ticked one as a draft until the button is
 * pressed. The draft starts from the `language` prop, and a tap changes only the draft. Confirming
 * closes the overlay and hands the draft to the parent, while the other ways to close pass through
 * `onClose` and confirm nothing.
 */
import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/controls/Button';
import { CheckBox } from '@/components/controls/CheckBox';
import { Text } from '@/components/controls/Text';
import { FocusOverlay, type CloseOverlay } from '@/components/overlay/FocusOverlay';
import { languages } from '@/config/images';
import { useTranslation, type Language } from '@/i18n';
import { colors, fonts, radii } from '@/theme';

interface OptionsOverlayProps {
  isVisible: boolean;
  onClose: CloseOverlay;
  language: Language;
  onConfirm: (language: Language) => void;
}

/** Offers the languages; a choice counts once it is confirmed. */
export function OptionsOverlay({ isVisible, onClose, language, onConfirm }: OptionsOverlayProps) {
  const { t } = useTranslation();
  // The selected option is reset when the language changes.
  const [choice, setChoice] = useState({ language, since: language });
  // Setting state while rendering makes React render again before it shows the children. The
  // comparison ends this after one round, because `since` then equals `language`. For example, a
  // draft made under "en" is replaced when the prop turns to "id". Without the condition it would
  // loop.
  if (choice.since !== language) setChoice({ language, since: language });
  // Asks to close before reporting the choice, so the parent's reaction to the new language comes
  // after the request to hide the overlay.
  const confirm = () => {
    onClose(false);
    onConfirm(choice.language);
  };
  // Backdrop, close and system back requests share one handler.
  return (
    <FocusOverlay
      onBackdropPress={onClose}
      onClose={onClose}
      onRequestClose={onClose}
      overlayStyle={styles.panel}
      showOverlay={isVisible}
      testID="auth_lang_popup">
      <Text role="heading" style={styles.title}>
        {t('general:GENERAL_CHOOSE_LANGUAGE')}
      </Text>
      <View>
        {languages.map(({ id, name, icon }) => (
          <CheckBox
            checked={choice.language === id}
            key={id}
            onPress={() => setChoice({ language: id, since: language })}
            picture={<Image source={icon} style={styles.icon} />}
            style={styles.row}
            testID={`auth_lang_${id}_btn`}
            title={name}
            titleStyle={styles.name}
          />
        ))}
      </View>
      <Button
        onPress={confirm}
        testID="auth_lang_confirm_btn"
        title={t('general:GENERAL_CONFIRM')}
      />
    </FocusOverlay>
  );
}

const styles = StyleSheet.create({
  panel: { width: '80%', gap: 16, padding: 20 },
  title: { fontFamily: fonts.lato.bold, fontSize: 18, textAlign: 'center' },
  row: { gap: 12, minHeight: 52 },
  icon: {
    width: 28,
    height: 28,
    borderWidth: 1,
    borderColor: colors.gray_12,
    borderRadius: radii.card,
  },
  name: { fontSize: 16 },
});
