/*
 * Starts loading a picture only after the first screen has rendered; a failure is dropped, since
 * callers get no promise.
 */
import { Image } from 'expo-image';

import { firstScreenRendered } from '@/utils/firstScreenRendered';

import type { fetchPicture as onPhones } from './fetchPicture';

export const fetchPicture: typeof onPhones = (picture) => {
  void firstScreenRendered.then(() => Image.loadAsync(picture)).catch(() => {});
};
