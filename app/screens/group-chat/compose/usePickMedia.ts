import { usePhotoSelect } from '@/hooks/usePhotoSelect';
import { useVideoSelect } from '@/hooks/useVideoSelect';
import { mixpanel } from '@/services/analytics';

import type { Medium } from '../composeForm';

/** Lets the user pick photos, or the one video, for a message. */
export function usePickMedia(mostPhotos: number, onPicked: (picked: Medium[]) => void) {
  const { selectPhotos } = usePhotoSelect(mostPhotos);
  const selectVideo = useVideoSelect();
  return {
    pickPhotos() {
      mixpanel.track('media', { media_type: 'photo' });
      void selectPhotos(onPicked);
    },
    pickVideo() {
      mixpanel.track('media', { media_type: 'video' });
      void selectVideo((video) => onPicked([video]));
    },
  };
}
