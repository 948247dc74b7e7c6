import { createVideoThumbnail, Video } from 'react-native-compressor';
import { Platform } from 'react-native';

import { limitConcurrency } from '@/utils/limitConcurrency';

const WIDEST = 720;

/** Makes a smaller copy of a video for the upload: an upright MP4 file with at most 2 Mbit/s. */
export const processVideo = limitConcurrency(1, async (video: string) => {
  // The library limits the longer side, and only a thumbnail tells which side that is on the
  // screen.
  const { width, height } = await createVideoThumbnail(video);
  const maxSize = WIDEST * Math.max(1, height / width);
  return whileAwake(() => Video.compress(video, { maxSize }));
});

/**
 * Otherwise an iPhone suspends the app soon after the user has left it. Only one such task at a
 * time is allowed.
 */
async function whileAwake<Result>(work: () => Promise<Result>) {
  if (Platform.OS !== 'ios') return work();
  await Video.activateBackgroundTask().catch(() => {});
  try {
    return await work();
  } finally {
    await Video.deactivateBackgroundTask().catch(() => {}); // the time was up already
  }
}
