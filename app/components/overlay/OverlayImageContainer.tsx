import { useEffect, useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { ResumableZoom } from 'react-native-zoom-toolkit';

import { Icon } from '@/components/controls/Icon';
import { Picture } from '@/components/controls/Picture';
import { Touchable } from '@/components/controls/Touchable';
import { useTranslation } from '@/i18n';
import { colors } from '@/theme';
import { windowWidth } from '@/utils/windowSize';

import { FocusOverlay, type CloseOverlay } from './FocusOverlay';

interface OverlayImageContainerProps {
  isVisible: boolean;
  onClose: CloseOverlay;
  image: string;
}

/** A picture on the whole screen, to look at closely with two fingers. */
export function OverlayImageContainer({ isVisible, onClose, image }: OverlayImageContainerProps) {
  const [frame, setFrame] = useState({ width: 0, height: 0 });
  useEffect(() => {
    let isCurrent = true;
    Image.getSize(
      image,
      (width, height) => {
        if (isCurrent) setFrame({ width: windowWidth, height: (windowWidth * height) / width });
      },
      () => {} // the close button is left
    );
    return () => {
      isCurrent = false;
    };
  }, [image]);

  const { t } = useTranslation();
  return (
    <FocusOverlay
      backdropStyle={styles.black}
      fullScreen
      onBackdropPress={onClose}
      onClose={onClose}
      onRequestClose={onClose}
      showOverlay={isVisible}>
      <ResumableZoom style={styles.zoom}>
        <Picture placeholder={null} source={image} style={[styles.black, frame]} />
      </ResumableZoom>
      <Touchable
        aria-label={t('general:GENERAL_CANCEL')}
        hitSlop={12}
        onPress={() => onClose(false)}
        style={styles.close}>
        <Icon set="material" name="close" color={colors.white} size={18} />
      </Touchable>
    </FocusOverlay>
  );
}

const styles = StyleSheet.create({
  black: { backgroundColor: colors.black },
  zoom: { flex: 1, pointerEvents: 'box-none' }, // a tap beside the picture closes
  close: {
    position: 'absolute',
    bottom: 100,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: 30,
    height: 30,
    borderWidth: 2,
    borderColor: colors.white,
    borderRadius: 15,
    backgroundColor: colors.black,
  },
});
