import { useState } from 'react';

import { usePhotoCropping } from '@/components/cropper/usePhotoCropping';
import { ownProfile } from '@/hooks/api/ownProfile';
import { useProfileAvatar } from '@/hooks/api/profiles';
import { usePhotoSelect } from '@/hooks/usePhotoSelect';
import { useAppSelector } from '@/store';

/**
 * The user's picture, and how to change it. A new one shows as soon as it is cropped. After the
 * upload the local copy stays visible, so that nothing flickers.
 */
export function useNewPicture() {
  const stored = useAppSelector(({ authentication }) => authentication.profileData.avatar);
  const { selectPhotos } = usePhotoSelect(1);
  const { onPhotoCrop, cropper } = usePhotoCropping();
  const { onAvatarChange, isLoading } = useProfileAvatar();
  // Undefined unless one is being uploaded.
  const [chosen, setChosen] = useState<{ photo: string; address?: string }>();

  const save = async (photo: string) => {
    setChosen({ photo });
    const isStored = await onAvatarChange(photo);
    setChosen(isStored ? { photo, address: ownProfile().avatar ?? '' } : undefined);
  };
  const pick = () =>
    void selectPhotos(([photo]) => {
      if (photo) onPhotoCrop(photo, (cropped) => void save(cropped));
    });
  const isShown = chosen && (chosen.address ?? stored) === stored;
  return { picture: isShown ? chosen.photo : stored, pick, isLoading, cropper };
}
