import { requestMediaPermission } from '@/platform/mediaPermission';
import { pickMedia } from '@/platform/pickMedia';

import { showToast } from './toast';

type PickerOptions = Parameters<typeof pickMedia>[0] & { mediaTypes: 'images' | 'videos' };

/** What the user chose; nothing after a cancel or where the app may not look. */
export async function pickFromGallery(options: PickerOptions) {
  if (await requestMediaPermission(options.mediaTypes)) return pickMedia(options);
  showToast({ type: 'danger', message: 'Storage permission denied.' });
  return [];
}
