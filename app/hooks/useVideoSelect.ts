import { videoPickerGeneralOptions } from '@/config/constants';
import { getTranslation, type TextKey } from '@/i18n';
import type { SelectedVideo } from '@/models/forms';
import { persistVideo } from '@/platform/persistFile';
import { isPlayable } from '@/platform/videoFrames';
import { submitSentry } from '@/services/crashReports';
import { pickFromGallery } from '@/services/pickFromGallery';
import { showToast } from '@/services/toast';

import { useOneAtATime } from './useOneAtATime';

const LARGEST_VIDEO = 300 * 1024 * 1024; // bytes
const LONGEST_VIDEO = 92_000; // ms
const PATIENCE = 5000; // ms

/**
 * Lets the user choose a video, which `onPicked` gets. Resolves to false if it is too large, too
 * long or broken; the user has seen a toast then.
 */
export function useVideoSelect() {
  const { run } = useOneAtATime();
  return (onPicked: (video: SelectedVideo) => void) =>
    run(async () => {
      const video = await selectVideo();
      if (video) onPicked(video);
      return video !== null;
    });
}

/** A video that only takes long to load isn't broken. */
const isBroken = (video: string) =>
  Promise.race([
    isPlayable(video).then((isGood) => !isGood),
    new Promise<false>((tell) => setTimeout(() => tell(false), PATIENCE)),
  ]);

async function selectVideo(): Promise<SelectedVideo | null | undefined> {
  const refuse = (reason: TextKey) => {
    showToast({ type: 'danger', message: getTranslation().t(reason) });
    return null;
  };
  try {
    const [picked] = await pickFromGallery(videoPickerGeneralOptions);
    if (!picked) return undefined;
    const { uri, mimeType: contentType = 'video/mp4', fileSize = 0 } = picked;
    const duration = picked.duration ?? 0;
    if (fileSize > LARGEST_VIDEO) return refuse('general:GENERAL_VIDEO_SIZE_ERROR');
    if (duration > LONGEST_VIDEO) return refuse('general:GENERAL_VIDEO_VALIDATION_ERROR');
    if (await isBroken(uri)) return refuse('createGroup:GROUP_FAIL_TOAST');
    const extention = contentType.slice(contentType.indexOf('/') + 1);
    return { uri: await persistVideo(uri), extention, contentType, fileSize, duration };
  } catch (error) {
    submitSentry('useVideoSelect.@onSelectVideo', error);
    return refuse('createGroup:GROUP_FAIL_TOAST');
  }
}
