import { createVideoThumbnail, Video } from 'react-native-compressor';
import { Platform } from 'react-native';

import { localStorageKeys } from '@/config/storageKeys';
import { limitConcurrency } from '@/utils/limitConcurrency';
import { parseList } from '@/utils/parseList';
import { getLocalStorage, setLocalStorage } from '@/utils/storage';

const WIDEST = 720;
const MOST_ENDS = 3; // of the app

const interruptedVideos = () =>
  parseList<string>(getLocalStorage(localStorageKeys.interruptedVideos));
const write = (names: string[]) =>
  setLocalStorage(localStorageKeys.interruptedVideos, JSON.stringify(names));

/** An update of the app moves the file, but its name stays. */
const nameOf = (video: string) => video.slice(video.lastIndexOf('/') + 1);

/**
 * Whether the app has ended three times while it compressed this video: some are too much for a
 * phone. Only the user may then try it again, or every start would end the same way.
 */
export const endsApp = (video: string) =>
  interruptedVideos().filter((name) => name === nameOf(video)).length >= MOST_ENDS;

/** Makes a smaller copy of a video for the upload: an upright MP4 file with at most 2 Mbit/s. */
export const processVideo = limitConcurrency(1, async (video: string) => {
  const before = interruptedVideos();
  write([...before, nameOf(video)]); // before the work, which may end the app
  if (interruptedVideos().length === before.length) throw new Error('The device is full');
  try {
    return await compress(video);
  } finally {
    write(before.filter((name) => name !== nameOf(video)));
  }
});

async function compress(video: string) {
  // The library limits the longer side, and only a thumbnail tells which side that is on the
  // screen.
  const { width, height } = await createVideoThumbnail(video);
  const maxSize = WIDEST * Math.max(1, height / width);
  return whileAwake(() => Video.compress(video, { maxSize }));
}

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
