import { createVideoThumbnail, Video } from 'react-native-compressor';
import { Platform } from 'react-native';

import { limitConcurrency } from '@/utils/limitConcurrency';

const WIDEST = 720;

/** Makes a copy of a video that is small enough to send: an MP4 file of its own, upright, with 2 Mbit/s at most. */
export const processVideo = limitConcurrency(1, async (video: string) => {
  // The library bounds the longer side, and only a picture tells which one that is on the screen.
  const { width, height } = await createVideoThumbnail(video);
  const maxSize = WIDEST * Math.max(1, height / width);
  return whileAwake(() => Video.compress(video, { maxSize }));
});

/** An iPhone would put the app to sleep soon after the user has left it. It allows one such work at a time. */
async function whileAwake<Result>(work: () => Promise<Result>) {
  if (Platform.OS !== 'ios') return work();
  await Video.activateBackgroundTask().catch(() => {});
  try {
    return await work();
  } finally {
    await Video.deactivateBackgroundTask().catch(() => {}); // the time is up already
  }
}
