import { imagePickerGeneralOptions, multiImagePickerOptions } from '@/config/constants';
import { getTranslation } from '@/i18n';
import { editPhoto } from '@/platform/editPhoto';
import type { PickedMedia } from '@/platform/pickMedia';
import { mixpanel } from '@/services/analytics';
import { submitSentry } from '@/services/crashReports';
import { pickFromGallery } from '@/services/pickFromGallery';
import { showToast } from '@/services/toast';

import { useOneAtATime } from './useOneAtATime';

const LONGEST_SIDE = 1024;

/**
 * Lets the user pick photos. The operation hands over the addresses of copies that are small enough
 * to send, or calls `onNothing`: after a cancel, and after a failure, which it has told.
 */
export function usePhotoSelect(maxFiles: number) {
  const { run } = useOneAtATime();
  return (onPicked: (photos: string[]) => void, onNothing?: () => void) =>
    run(async () => {
      const photos = await selectPhotos(maxFiles);
      if (photos.length > 0) onPicked(photos);
      else onNothing?.();
    });
}

async function selectPhotos(maxFiles: number): Promise<string[]> {
  const { t } = getTranslation();
  let step = 'openPicker';
  try {
    const picked = await pickFromGallery(
      maxFiles === 1
        ? imagePickerGeneralOptions
        : { ...multiImagePickerOptions, selectionLimit: maxFiles }
    );
    const [first] = picked;
    if (!first) return [];
    if (picked.length > maxFiles) {
      showToast({ type: 'warning', message: t('toast:TOAST_MAX_PHOTOS') });
    }
    const { width, height, fileSize: size, mimeType: type } = first;
    mixpanel.track('photo_select', { width, height, size, type });
    step = 'resize';
    return await scaleDown(picked.slice(0, maxFiles));
  } catch (error) {
    submitSentry(`@usePhotoSelect.@${step}`, error);
    showToast({ type: 'danger', message: t('createGroup:GROUP_FAIL_TOAST') });
    return [];
  }
}

/** Three side by side: nine photos of a good camera at once don't fit into a phone's memory. */
async function scaleDown(photos: PickedMedia[]) {
  const copies: string[] = [];
  const waiting = photos.entries();
  const takeOneByOne = async () => {
    for (const [index, { uri, width, height }] of waiting) {
      const longSide = width > height ? { width: LONGEST_SIDE } : { height: LONGEST_SIDE };
      const isLarge = Math.max(width, height) > LONGEST_SIDE;
      const copy = await editPhoto(uri, { quality: 0.8, ...(isLarge && { resize: longSide }) });
      copies[index] = copy.uri;
    }
  };
  await Promise.all([takeOneByOne(), takeOneByOne(), takeOneByOne()]);
  return copies;
}
