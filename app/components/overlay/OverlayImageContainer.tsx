/*
 * Shows a picture on a black backdrop that covers the screen, and lets it be zoomed.
 * `PictureWindow` is the shared base: it ties the ways of closing to one `onClose` and takes the
 * visible way back as children, for which `OverlayImageContainer` supplies a round button. The
 * zoom is loaded on demand, and until it is there the same picture stands still in its place.
 */
import { Suspense, type ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { CloseButton } from '@/components/controls/CloseButton';
import { Picture } from '@/components/controls/Picture';
import { usePictureSize } from '@/hooks/usePictureSize';
import { colors, radii } from '@/theme';
import { lazyWithPreload } from '@/utils/lazyWithPreload';

import { FocusOverlay, type CloseOverlay } from './FocusOverlay';

/**
 * Imported dynamically, so that the module with the gestures isn't loaded together with this one.
 */
const ResumableZoom = lazyWithPreload(async () => (await import('../draggable')).ResumableZoom);

interface OverlayImageContainerProps {
  isVisible: boolean;
  onClose: CloseOverlay;
  image: string;
}

interface PictureWindowProps extends OverlayImageContainerProps {
  children: ReactNode; // above the picture: the way back
}

/** A picture on the whole screen, to look at closely with two fingers. */
export function PictureWindow({ isVisible, onClose, image, children }: PictureWindowProps) {
  // The children stand outside the `Suspense` and after it. So the way back is drawn above the
  // picture and can be used while the zoom is still loading.
  return (
    <FocusOverlay
      backdropStyle={styles.black}
      fullScreen
      onBackdropPress={onClose}
      onClose={onClose}
      onRequestClose={onClose}
      showOverlay={isVisible}>
      <Suspense
        fallback={
          <View style={[styles.zoom, styles.middle]}>
            <FittedPicture image={image} />
          </View>
        }>
        <ResumableZoom style={styles.zoom}>
          <FittedPicture image={image} />
        </ResumableZoom>
      </Suspense>
      {children}
    </FocusOverlay>
  );
}

/** One that is closed at its foot. */
export const OverlayImageContainer = (props: OverlayImageContainerProps) => (
  <PictureWindow {...props}>
    <CloseButton
      color={colors.white}
      onPress={() => props.onClose(false)}
      size={20}
      style={styles.close}
    />
  </PictureWindow>
);

/** As wide as the window; nothing while its shape isn't known. */
function FittedPicture({ image }: { image: string }) {
  const size = usePictureSize(image);
  const { width } = useWindowDimensions();
  // Keeps the picture's proportions: one of 1200 by 800 in a window 390 wide becomes 390 * 800 /
  // 1200 = 260 high.
  const frame = size && { width, height: (width * size.height) / size.width };
  return frame && <Picture placeholder={null} source={image} style={[styles.black, frame]} />;
}

const styles = StyleSheet.create({
  black: { backgroundColor: colors.black },
  zoom: { flex: 1, pointerEvents: 'box-none' }, // a tap beside the picture closes
  middle: { justifyContent: 'center' },
  close: {
    position: 'absolute',
    bottom: 100,
    alignSelf: 'center',
    borderWidth: 2,
    borderColor: colors.white,
    borderRadius: radii.round,
    backgroundColor: colors.black,
  },
});
