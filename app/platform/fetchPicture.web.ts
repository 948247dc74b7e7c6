import { Image } from 'expo-image';

import { firstScreen } from '@/utils/firstScreen';

import type { fetchPicture as onPhones } from './fetchPicture';

export const fetchPicture: typeof onPhones = (picture) => {
  void firstScreen.then(() => Image.loadAsync(picture)).catch(() => {});
};
