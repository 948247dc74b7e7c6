import { useState } from 'react';
import { Image } from 'react-native';

import { useOneAtATime } from '@/hooks/useOneAtATime';
import { useVisibilityToggle } from '@/hooks/useVisibilityToggle';
import { editPhoto, type Area } from '@/platform/editPhoto';
import { fileSize } from '@/platform/files';
import { mixpanel } from '@/services/analytics';
import { submitSentry } from '@/services/crashReports';

import type { CropPhoto } from './CropStage';
import { PhotoCropper } from './PhotoCropper';

interface Crop {
  photo: CropPhoto;
  onCropped: (uri: string) => void;
}

/**
 * Lets the user crop a photo. `onPhotoCrop` opens the cropper and passes on the cropped copy; a
 * cancel changes nothing. `cropper` has to be rendered, inside the overlay if the photo is on one.
 */
export function usePhotoCropping() {
  const { isVisible, onToggleVisibility } = useVisibilityToggle();
  const [crop, setCrop] = useState<Crop>();
  const { isRunning: isSaving, run } = useOneAtATime();

  const onPhotoCrop = (uri: string, onCropped: (uri: string) => void) =>
    Image.getSize(
      uri,
      (width, height) => {
        setCrop({ photo: { uri, width, height }, onCropped });
        onToggleVisibility(true);
      },
      () => {} // nothing there to crop
    );

  const save = async ({ photo, onCropped }: Crop, area: Area) => {
    try {
      const { uri, width, height } = await editPhoto(photo.uri, { crop: area, quality: 1 });
      const size = await fileSize(uri);
      mixpanel.track('photo_crop', { width, height, size, type: 'image/jpeg' });
      onCropped(uri);
    } catch (error) {
      submitSentry('@usePhotoCropping.@resize', error);
    }
    onToggleVisibility(false);
  };

  const cropper = crop && (
    <PhotoCropper
      isSaving={isSaving}
      isVisible={isVisible}
      onClose={onToggleVisibility}
      onDone={(area) => void run(() => save(crop, area))}
      photo={crop.photo}
    />
  );
  return { isLoading: isVisible, onPhotoCrop, cropper };
}
