import { launchImageLibraryAsync } from 'expo-image-picker';

import type * as onPhones from './pickMedia';

/** Opens the browser's file chooser. It returns a video's duration in seconds. */
export const pickMedia: typeof onPhones.pickMedia = async (options) => {
  const { assets } = await launchImageLibraryAsync(options);
  return (assets ?? []).map(({ duration, ...file }) => ({
    ...file,
    duration: (duration ?? 0) * 1000,
  }));
};

export const pickedBefore: typeof onPhones.pickedBefore = async () => [];
