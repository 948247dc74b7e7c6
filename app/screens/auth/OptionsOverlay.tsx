import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/controls/Button';
import { CheckBox } from '@/components/controls/CheckBox';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { FocusOverlay, type CloseOverlay } from '@/components/overlay/FocusOverlay';
import { languages } from '@/config/images';
import { useTranslation, type Language } from '@/i18n';
import { colors, fonts } from '@/theme';

interface OptionsOverlayProps {
  isVisible: boolean;
  onClose: CloseOverlay;
  language: Language;
  onConfirm: (language: Language) => void;
}

/** Offers the languages; a choice counts once it is confirmed. */
export function OptionsOverlay({ isVisible, onClose, language, onConfirm }: OptionsOverlayProps) {
  const { t } = useTranslation();
  // The choice lasts until the language changes, also from elsewhere.
  const [choice, setChoice] = useState({ language, since: language });
  if (choice.since !== language) setChoice({ language, since: language });
  const confirm = () => {
    onClose(false);
    onConfirm(choice.language);
  };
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
        {languages.map(({ id, name, icon }) => {
          const choose = () => setChoice({ language: id, since: language });
          return (
            <Touchable
              key={id}
              onPress={choose}
              role="none"
              style={styles.row}
              testID={`auth_lang_${id}_btn`}>
              <CheckBox checked={choice.language === id} onPress={choose} />
              <Image source={icon} style={styles.icon} />
              <Text style={styles.name}>{name}</Text>
            </Touchable>
          );
        })}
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
  panel: { width: '80%', maxWidth: 400, gap: 16, padding: 20, borderRadius: 20 },
  title: { fontFamily: fonts.lato.bold, fontSize: 18, textAlign: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 52 },
  icon: {
    width: 28,
    height: 28,
    borderWidth: 1,
    borderColor: colors.gray_12,
    borderRadius: 14,
  },
  name: { fontSize: 16 },
});
