/*
 * Wraps a lazily loaded picture in a touchable and keeps the full-screen view of the same picture
 * beside it. One visibility state links the two: a tap on the picture turns it on, and closing the
 * overlay turns it off. The full-screen button is only drawn, as the whole picture takes the tap.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Icon } from '@/components/controls/Icon';
import { Touchable } from '@/components/controls/Touchable';
import { OverlayImageContainer } from '@/components/overlay/OverlayImageContainer';
import { useVisibilityToggle } from '@/hooks/useVisibilityToggle';
import { useTranslation } from '@/i18n';
import { colors, radii } from '@/theme';

import { LazyImage } from './LazyImage';

interface ProgressiveImageProps {
  image: string; // made by `namedTransformation`
  style?: StyleProp<ViewStyle>;
  /**
   * Drawn over the picture but before the full-screen button, which therefore covers them where
   * they overlap.
   */
  children?: ReactNode;
}

/** A picture of a post; a tap opens it on the whole screen. */
export function ProgressiveImage({ image, style, children }: ProgressiveImageProps) {
  const { t } = useTranslation();
  // The same function opens and closes, so the overlay and the picture need no handlers of their
  // own.
  const { isVisible, onToggleVisibility } = useVisibilityToggle();
  return (
    <>
      <Touchable aria-label={t('general:GENERAL_FULL_SCREEN')} onPress={onToggleVisibility}>
        <LazyImage image={image} showsProgress style={style}>
          {children}
          <View style={styles.button}>
            <Icon set="material" name="fullscreen" color={colors.white} />
          </View>
        </LazyImage>
      </Touchable>
      <OverlayImageContainer image={image} isVisible={isVisible} onClose={onToggleVisibility} />
    </>
  );
}

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    right: 20,
    bottom: 20,
    padding: 4,
    borderRadius: radii.card,
    backgroundColor: colors.red_1,
  },
});
