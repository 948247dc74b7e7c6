import { StyleSheet } from 'react-native';

import { FocusOverlay, type CloseOverlay } from '@/components/overlay/FocusOverlay';
import type { Area } from '@/platform/editPhoto';
import { colors } from '@/theme';
import { lazyWithPreload } from '@/utils/lazyWithPreload';

import type { CropPhoto } from './CropStage';

const CropStage = lazyWithPreload(async () => (await import('../draggable')).CropStage);

interface PhotoCropperProps {
  photo: CropPhoto;
  isVisible: boolean;
  isSaving: boolean;
  onClose: CloseOverlay;
  onDone: (area: Area) => void;
}

/** The whole screen for choosing what stays of a photo. */
export function PhotoCropper({ isVisible, onClose, ...stage }: PhotoCropperProps) {
  return (
    <FocusOverlay
      backdropStyle={styles.black}
      fullScreen
      onClose={onClose}
      onRequestClose={stage.isSaving ? undefined : onClose}
      showOverlay={isVisible}>
      <CropStage {...stage} onCancel={() => onClose(false)} />
    </FocusOverlay>
  );
}

const styles = StyleSheet.create({
  black: { backgroundColor: colors.black },
});
