import type { takeFrames as onPhones } from './videoFrames';

/** A hidden player goes from one time to the next. */
export const takeFrames: typeof onPhones = (video, times, onFrame) => {
  const player = document.createElement('video');
  const waiting = [...times];
  let isStopped = false;
  const stop = () => {
    isStopped = true;
    player.removeAttribute('src');
    player.load();
  };
  const goToNext = () => {
    const time = waiting.shift();
    if (time === undefined) player.removeAttribute('src');
    else player.currentTime = time / 1000;
  };
  player.onloadeddata = goToNext;
  player.onseeked = () => {
    const canvas = document.createElement('canvas');
    canvas.width = player.videoWidth;
    canvas.height = player.videoHeight;
    canvas.getContext('2d')?.drawImage(player, 0, 0);
    canvas.toBlob((picture) => {
      if (isStopped) return;
      if (picture) onFrame(URL.createObjectURL(picture));
      goToNext();
    });
  };
  player.crossOrigin = 'anonymous'; // or its pictures can't be read
  player.muted = true;
  player.preload = 'auto';
  player.src = video;
  return stop;
};
