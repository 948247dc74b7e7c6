/*
 * Records which kind of media is wanted, then hands add a function that opens the matching picker.
 */
import { usePhotoSelect } from '@/hooks/usePhotoSelect';
import { useVideoSelect } from '@/hooks/useVideoSelect';
import { mixpanel } from '@/services/analytics';

import type { AddMedia } from '../composeForm';

/** Lets the user pick photos, or the one video, for a message. */
export function usePickMedia(mostPhotos: number, add: AddMedia) {
  const { selectPhotos } = usePhotoSelect(mostPhotos);
  const selectVideo = useVideoSelect();
  return {
    pickPhotos() {
      mixpanel.track('media', { media_type: 'photo' });
      add(selectPhotos);
    },
    pickVideo() {
      mixpanel.track('media', { media_type: 'video' });
      // The video picker yields a single video, but add expects a list, so it is wrapped.
      add((onPicked) => selectVideo((video) => onPicked([video])));
    },
  };
}
