/*
 * Reads frames from a video with a hidden player and a canvas. Each finished seek draws a frame,
 * passes it on and starts the next seek, so frames arrive one by one in the order of the times.
 */
import type * as onPhones from './videoFrames';

/** A hidden player. `onEnd` is called if it can't play the file. */
function load(video: string, onReady: () => void, onEnd: () => void) {
  const player = document.createElement('video');
  player.onloadeddata = onReady;
  player.onerror = onEnd;
  player.crossOrigin = 'anonymous'; // or its pictures can't be read
  player.muted = true;
  player.preload = 'auto';
  player.src = video;
  return player;
}

function unload(player: HTMLVideoElement) {
  // Removed first, so that nothing that happens while the player is emptied counts as a failure.
  player.onerror = null;
  player.removeAttribute('src');
  player.load();
}

export const isPlayable: typeof onPhones.isPlayable = (video) =>
  new Promise((tell) => {
    const end = (isReady: boolean) => () => {
      unload(player);
      tell(isReady);
    };
    const player = load(video, end(true), end(false));
  });

/** Seeks from one time to the next. */
export const takeFrames: typeof onPhones.takeFrames = (video, times, onFrame, onEnd) => {
  // A copy, because `shift` empties it. A time of 1500 becomes a seek to 1.5 seconds.
  const waiting = [...times];
  let isStopped = false;
  const goToNext = () => {
    const time = waiting.shift();
    if (time !== undefined) player.currentTime = time / 1000;
    else {
      unload(player);
      onEnd();
    }
  };
  const player = load(video, goToNext, onEnd);
  player.onseeked = () => {
    const canvas = document.createElement('canvas');
    canvas.width = player.videoWidth;
    canvas.height = player.videoHeight;
    canvas.getContext('2d')?.drawImage(player, 0, 0);
    canvas.toBlob((picture) => {
      // The picture is encoded asynchronously, so the caller may have stopped meanwhile.
      if (isStopped) return;
      if (picture) onFrame(URL.createObjectURL(picture));
      goToNext();
    });
  };
  return () => {
    isStopped = true;
    unload(player);
  };
};
