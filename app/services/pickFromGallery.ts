import { localStorageKeys } from '@/config/storageKeys';
import { requestMediaPermission } from '@/platform/mediaPermission';
import { pickedBefore, pickMedia } from '@/platform/pickMedia';
import { getOwnId } from '@/store/ownId';
import { getLocalStorage, removeLocalStorage, setLocalStorage } from '@/utils/storage';

import { showToast } from './toast';

type PickerOptions = Parameters<typeof pickMedia>[0] & { mediaTypes: 'images' | 'videos' };

/** The user and form for which the gallery was open when Android closed the app. */
let interrupted = getLocalStorage(localStorageKeys.choosingFor);
const usersForm = (form: string) => `${getOwnId()} ${form}`;

/** Whether files are waiting that the user chose for this form before Android closed the app. */
export const hasChosenBefore = (form: string) => usersForm(form) === interrupted;

/** The chosen files; none after a cancel, or without permission. */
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
