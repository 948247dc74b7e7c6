import { launchImageLibraryAsync } from 'expo-image-picker';

import type { pickMedia as onPhones } from './pickMedia';

/** By the browser's file chooser, which tells how long a video is in seconds. */
export const pickMedia: typeof onPhones = async (options) => {
  const { assets } = await launchImageLibraryAsync(options);
  return (assets ?? []).map(({ duration, ...file }) => ({
    ...file,
    duration: (duration ?? 0) * 1000,
  }));
};
