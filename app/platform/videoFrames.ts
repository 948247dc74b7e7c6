import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { createVideoPlayer, type VideoThumbnail } from 'expo-video';

const largest = { maxWidth: 1280, maxHeight: 1280 }; // several frames have to fit into memory

/** A player with the loaded video; undefined if it can't be played. */
async function load(video: string) {
  const player = createVideoPlayer(video);
  const isReady = await new Promise<boolean>((tell) => {
    const subscription = player.addListener('statusChange', ({ status }) => {
      if (status !== 'readyToPlay' && status !== 'error') return;
      subscription.remove();
      tell(status === 'readyToPlay');
    });
  });
  if (isReady) return player;
  player.release();
  return undefined;
}

export async function isPlayable(video: string) {
  const player = await load(video);
  player?.release();
  return player !== undefined;
}

/**
 * Takes frames of a video at these times (ms) and passes each on as soon as it is there. Failed
 * ones are skipped. The result stops it.
 */
export function takeFrames(
  video: string,
  times: number[],
  onFrame: (picture: string) => void,
  onEnd: () => void
) {
  let isStopped = false;
  void load(video).then(async (player) => {
    const takeFrame = async (time: number) => {
      const [frame] = (await player?.generateThumbnailsAsync([time / 1000], largest)) ?? [];
      const picture = frame && (await savePicture(frame));
      if (picture && !isStopped) onFrame(picture);
    };
    await Promise.allSettled(isStopped ? [] : times.map(takeFrame));
    player?.release();
    if (!isStopped) onEnd();
  });
  return () => {
    isStopped = true;
  };
}

async function savePicture(frame: VideoThumbnail) {
  const picture = await ImageManipulator.manipulate(frame).renderAsync();
  try {
    return (await picture.saveAsync({ format: SaveFormat.PNG })).uri;
  } finally {
    frame.release();
    picture.release();
  }
}
