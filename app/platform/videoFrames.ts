import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { createVideoPlayer, type VideoThumbnail } from 'expo-video';

const largest = { maxWidth: 1280, maxHeight: 1280 }; // several at once have to fit into memory

/**
 * Takes pictures of a video at these times (ms) and hands each over as soon as it is there. One that
 * fails is left out. The result ends it.
 */
export function takeFrames(video: string, times: number[], onFrame: (picture: string) => void) {
  let isStopped = false;
  const player = createVideoPlayer(video);
  const takeFrame = async (time: number) => {
    const [frame] = await player.generateThumbnailsAsync([time / 1000], largest);
    const picture = frame && (await savePicture(frame));
    if (picture && !isStopped) onFrame(picture);
  };
  // Before it is ready it has nothing to take pictures of.
  const subscription = player.addListener('statusChange', ({ status }) => {
    if (status !== 'readyToPlay' && status !== 'error') return;
    subscription.remove();
    const wanted = isStopped || status === 'error' ? [] : times;
    void Promise.allSettled(wanted.map(takeFrame)).then(() => player.release());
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
