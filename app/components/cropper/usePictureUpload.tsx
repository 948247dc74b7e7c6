import { useState } from 'react';

import { usePhotoSelect } from '@/hooks/usePhotoSelect';
import { useUserAction } from '@/hooks/useUserAction';
import { useTranslation } from '@/i18n';
import { uploadImages } from '@/services/uploads';

import { usePhotoCropping } from './usePhotoCropping';

interface PictureUpload {
  onChange: (address: string) => void; // where it is stored
  onUploading: (isUploading: boolean) => void;
}

/**
 * Lets the user choose and crop a picture, and uploads it. Meanwhile `pendingPhoto` is
 * the picture to show, and no other can be chosen.
 */
export function usePictureUpload({ onChange, onUploading }: PictureUpload) {
  const { t } = useTranslation();
  const { selectPhotos } = usePhotoSelect(1);
  const { onPhotoCrop, cropper } = usePhotoCropping();
  const [pendingPhoto, setPendingPhoto] = useState('');
  const { action: upload, isLoading } = useUserAction({
    act: async (photo: string) => {
      setPendingPhoto(photo);
      onUploading(true);
      try {
        const [address = ''] = await uploadImages([photo]);
        onChange(address);
      } finally {
        setPendingPhoto('');
        onUploading(false);
      }
    },
    failure: t('createGroup:GROUP_FAIL_TOAST'),
  });
  const pick = () =>
    void selectPhotos(([photo]) => {
      if (photo) onPhotoCrop(photo, (cropped) => void upload(cropped));
    });
  return { pick, pendingPhoto, isLoading, cropper };
}
