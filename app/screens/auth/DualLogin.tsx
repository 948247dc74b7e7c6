/*
 * Shows a panel with a picture, a title, a text and one button, and leaves all state to its owner.
 * `isVisible` goes straight to the overlay, and both the overlay's own closing and the button end
 * in `onClose`. The panel therefore disappears only when the owner answers by changing
 * `isVisible`.
 */
import { StyleSheet } from 'react-native';

import { Button } from '@/components/controls/Button';
import { Picture } from '@/components/controls/Picture';
import { Text } from '@/components/controls/Text';
import { FocusOverlay, type CloseOverlay } from '@/components/overlay/FocusOverlay';
import { EnvConfig } from '@/config/env';
import { useTranslation } from '@/i18n';
import { colors, fonts, radii } from '@/theme';

interface DualLoginProps {
  isVisible: boolean;
  /**
   * The button calls it with `false`, the visibility that is wanted next.
   */
  onClose: CloseOverlay;
}

/** Says that an account can't sign in, because it is live on another device. */
export function DualLogin({ isVisible, onClose }: DualLoginProps) {
  const { t } = useTranslation();
  return (
    <FocusOverlay onClose={onClose} overlayStyle={styles.panel} showOverlay={isVisible}>
      <Picture
        fit="contain"
        placeholder={null}
        source={`${EnvConfig.PRODUCTION_ASSET_URL}web-assets/login_art_1.png`}
        style={styles.picture}
      />
      <Text role="heading" style={styles.title}>
        {t('authentication:DUAL_LOGIN_TITLE')}
      </Text>
      <Text style={styles.text}>{t('authentication:DUAL_LOGIN_TEXT')}</Text>
      <Button
        onPress={() => onClose(false)}
        style={styles.button}
        title={t('authentication:DUAL_LOGIN_BUTTON')}
      />
    </FocusOverlay>
  );
}

/**
 * The aspect ratio reserves the picture's height before the remote file has arrived, so the text
 * below doesn't jump. In a panel 320 wide, the padding leaves 280, and the picture is 210 high.
 */
const styles = StyleSheet.create({
  panel: { width: '80%', padding: 20 },
  picture: { alignSelf: 'stretch', aspectRatio: 4 / 3, borderRadius: radii.card },
  title: {
    marginTop: 16,
    fontFamily: fonts.lato.bold,
    fontSize: 18,
    lineHeight: 24,
    textAlign: 'center',
  },
  text: { marginTop: 8, color: colors.gray_2, lineHeight: 20, textAlign: 'center' },
  button: { marginTop: 20 },
});
