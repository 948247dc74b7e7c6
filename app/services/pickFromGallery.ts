import { localStorageKeys } from '@/config/storageKeys';
import { requestMediaPermission } from '@/platform/mediaPermission';
import { pickedBefore, pickMedia } from '@/platform/pickMedia';
import { getOwnId } from '@/store/ownId';
import { getLocalStorage, removeLocalStorage, setLocalStorage } from '@/utils/storage';

import { showToast } from './toast';

type PickerOptions = Parameters<typeof pickMedia>[0] & { mediaTypes: 'images' | 'videos' };

/** Who was choosing for which form when the system ended the app, as Android may do. */
let interrupted = getLocalStorage(localStorageKeys.choosingFor);
const usersForm = (form: string) => `${getOwnId()} ${form}`;

/** Whether something is there that this user chose for this form before the app was started. */
export const hasChosenBefore = (form: string) => usersForm(form) === interrupted;

/** What the user chose; nothing after a cancel or where the app may not look. */
export async function pickFromGallery(options: PickerOptions, form?: string) {
  if (form !== undefined && hasChosenBefore(form)) {
    interrupted = undefined;
    removeLocalStorage(localStorageKeys.choosingFor);
    return pickedBefore();
  }
  if (!(await requestMediaPermission(options.mediaTypes))) {
    showToast({ type: 'danger', message: 'Storage permission denied.' });
    return [];
  }
  if (form !== undefined) setLocalStorage(localStorageKeys.choosingFor, usersForm(form));
  try {
    return await pickMedia(options);
  } finally {
    removeLocalStorage(localStorageKeys.choosingFor);
  }
}
