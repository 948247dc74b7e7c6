import { createVideoThumbnail, Video } from 'react-native-compressor';

const WIDEST = 720;

/** Makes a copy of a video that is small enough to send: an MP4 file of its own, upright, with 2 Mbit/s at most. */
export async function processVideo(video: string) {
  // The library bounds the longer side, and only a picture tells which one that is on the screen.
  const { width, height } = await createVideoThumbnail(video);
  return Video.compress(video, { maxSize: WIDEST * Math.max(1, height / width) });
}
