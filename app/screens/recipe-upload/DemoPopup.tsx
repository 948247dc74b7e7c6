/*
 * Shows a translated text, an animated picture for the current language and a button in an
 * overlay, whose visibility is owned by the caller.
 */
import { StyleSheet } from 'react-native';

import { Button } from '@/components/controls/Button';
import { Picture } from '@/components/controls/Picture';
import { Text } from '@/components/controls/Text';
import { FocusOverlay, type CloseOverlay } from '@/components/overlay/FocusOverlay';
import { webAssetsUrl } from '@/config/addresses';
import { useTranslation, type TextKey } from '@/i18n';
import { colors, radii, styling, textStyles } from '@/theme';
import { windowHeight, windowWidth } from '@/utils/windowSize';

interface DemoPopupProps {
  isVisible: boolean;
  onClose: CloseOverlay;
  text: TextKey;
  /**
   * Becomes part of the file name: 'steps' with the language 'en' loads demo/steps_en.gif, so a
   * new value needs a picture for each language.
   */
  picture: 'ingredients' | 'steps';
}

/** Shows how a list gets into the wizard. */
export function DemoPopup({ isVisible, onClose, text, picture }: DemoPopupProps) {
  const { t, language } = useTranslation();
  return (
    <FocusOverlay
      onClose={onClose}
      onRequestClose={onClose}
      overlayStyle={styles.popup}
      showOverlay={isVisible}>
      <Text style={styles.text}>{t(text)}</Text>
      <Picture
        fit="contain"
        source={`${webAssetsUrl}demo/${picture}_${language}.gif`}
        style={styles.picture}
      />
      <Button onPress={() => onClose(false)} title={t('recipeUpload:DEMO_OKAY')} />
    </FocusOverlay>
  );
}

const width = windowWidth * 0.8;
/**
 * Height at a ratio of 3 to 4 within the padding, capped at 55% of the window. With a width of 320
 * and a margin of 20 that is 280 * 4 / 3 = 373; if the cap is 330, the picture narrows to 247.5.
 */
const height = Math.min(((width - 2 * styling.margin) * 4) / 3, windowHeight * 0.55);

const styles = StyleSheet.create({
  popup: { gap: 16, width, padding: styling.margin },
  text: { ...textStyles.reading, color: colors.gray_4, textAlign: 'center' },
  picture: { alignSelf: 'center', width: (height * 3) / 4, height, borderRadius: radii.card },
});
