import { imagePickerGeneralOptions, multiImagePickerOptions } from '@/config/constants';
import { getTranslation } from '@/i18n';
import { editPhoto } from '@/platform/editPhoto';
import type { PickedMedia } from '@/platform/pickMedia';
import { mixpanel } from '@/services/analytics';
import { submitSentry } from '@/services/crashReports';
import { pickFromGallery } from '@/services/pickFromGallery';
import { showToast } from '@/services/toast';
import { limitConcurrency } from '@/utils/limitConcurrency';

import { useOneAtATime } from './useOneAtATime';

const LONGEST_SIDE = 1024;

interface PhotoChoice {
  onNothing?: () => void; // after a cancel or a failure
  /** Scaling takes a moment: this gets the originals at once, to show and keep meanwhile. */
  onChosen?: (photos: PickedMedia[]) => void;
  originals?: PickedMedia[] | undefined; // to scale; no gallery opens
}

/**
 * Lets the user choose photos. `selectPhotos` passes on the addresses of smaller copies; a failure
 * shows a toast, and the result is false. Android may close the app while the gallery is open: with
 * `form` the photos aren't lost, see `useDraftPhotos`.
 */
export function usePhotoSelect(maxFiles: number, form?: string) {
  const { isRunning: isSelecting, run } = useOneAtATime();
  const selectPhotos = (onPicked: (photos: string[]) => void, choice: PhotoChoice = {}) =>
    run(async () => {
      const photos = await pickPhotos(maxFiles, form, choice);
      if (photos?.length) onPicked(photos);
      else choice.onNothing?.();
      return photos !== undefined;
    });
  return { selectPhotos, isSelecting };
}

async function pickPhotos(
  maxFiles: number,
  form: string | undefined,
  { onChosen, originals }: PhotoChoice
): Promise<string[] | undefined> {
  const { t } = getTranslation();
  let step = 'openPicker';
  try {
    const picked =
      originals ??
      (await pickFromGallery(
        maxFiles === 1
          ? imagePickerGeneralOptions
          : { ...multiImagePickerOptions, selectionLimit: maxFiles },
        form
      ));
    const [first] = picked;
    if (!first) return [];
    const { width, height, fileSize: size, mimeType: type } = first;
    mixpanel.track('photo_select', { width, height, size, type });
    step = 'resize';
    const kept = picked.slice(0, maxFiles);
    onChosen?.(kept.map(({ uri, width, height }) => ({ uri, width, height })));
    const copies = Promise.all(kept.map((photo) => scaleDown(photo)));
    const photos = await (onChosen ? copies : withLoadingToast(copies));
    if (picked.length > maxFiles) {
      showToast({ type: 'warning', message: t('toast:TOAST_MAX_PHOTOS') });
    }
    return photos;
  } catch (error) {
    submitSentry(`@usePhotoSelect.@${step}`, error);
    showToast({ type: 'danger', message: t('createGroup:GROUP_FAIL_TOAST') });
    return undefined;
  }
}

/** Shows a message if it takes long: a slow phone needs seconds for a few large photos. */
async function withLoadingToast<Result>(work: Promise<Result>) {
  let endMessage = () => {};
  const timer = setTimeout(() => {
    const message = getTranslation().t('general:GENERAL_LOADING');
    endMessage = showToast({ type: 'info', message, duration: 60_000 });
  }, 300);
  try {
    return await work;
  } finally {
    clearTimeout(timer);
    endMessage();
  }
}

/** Nine large photos at once don't fit into a phone's memory. */
const scaleDown = limitConcurrency(3, async ({ uri, width, height }: PickedMedia) => {
  const longSide = width > height ? { width: LONGEST_SIDE } : { height: LONGEST_SIDE };
  const isLarge = Math.max(width, height) > LONGEST_SIDE;
  const copy = await editPhoto(uri, { quality: 0.8, ...(isLarge && { resize: longSide }) });
  return copy.uri;
});
