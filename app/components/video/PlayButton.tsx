/*
 * Draws a white circle with a play symbol and reports its press; whether anything plays is up to
 * the parent.
 */
import { StyleSheet } from 'react-native';

import { Icon } from '@/components/controls/Icon';
import { Touchable } from '@/components/controls/Touchable';
import { useTranslation } from '@/i18n';
import { colors } from '@/theme';

/** The round button in the middle of a video's cover. */
export function PlayButton({ onPress }: { onPress: () => void }) {
  // The symbol has no text, so screen readers depend on this label.
  const { t } = useTranslation();
  return (
    <Touchable aria-label={t('general:GENERAL_PLAY')} onPress={onPress} style={styles.button}>
      <Icon set="material" name="play-arrow" color={colors.red_1} size={35} />
    </Touchable>
  );
}

/**
 * The radius is half the size, so change them together.
 */
const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 50,
    height: 50,
    borderRadius: 25,
    backgroundColor: colors.white,
  },
});
