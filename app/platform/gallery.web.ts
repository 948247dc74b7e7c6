/*
 * Saves a picture by clicking a temporary download link, then tells the local back end its type
 * and size; no permission is needed.
 */
import type * as onPhones from './gallery';
import { tellLocalBackEnd } from './tellLocalBackEnd';

export const requestSavePermission: typeof onPhones.requestSavePermission = async () => 'granted';

/** Saves it as a download. */
export const savePhoto: typeof onPhones.savePhoto = async (file) => {
  const photo = await (await fetch(file)).blob();
  const link = document.createElement('a');
  link.href = URL.createObjectURL(photo);
  link.download = 'Vemora.jpg';
  link.click();
  // Until it is revoked, the address keeps the picture in memory.
  URL.revokeObjectURL(link.href);
  tellLocalBackEnd('gallery', 'save', { type: photo.type, size: photo.size });
};
