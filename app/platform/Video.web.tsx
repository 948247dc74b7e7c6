/*
 * Plays a film in a plain video element, inside a View that stays transparent until a frame is
 * there. Either the element's load events reveal it, or a check on mount does if it had loaded by
 * then. Both ways go to the start position and report the duration.
 */
import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';

import { playWithSound } from './playWithSound.web';
import type * as onPhones from './Video';

export type { VideoHandle, VideoProps } from './Video';

export const Video: typeof onPhones.Video = ({
  source,
  paused,
  muted = false,
  repeat = false,
  fit = 'contain',
  startAt = 0,
  style,
  ref,
  onReady,
  onProgress,
  onEnd,
  onError,
}) => {
  const [isReady, setReady] = useState(false);
  const element = useRef<HTMLVideoElement>(null);
  useImperativeHandle(ref, () => ({
    seek(time) {
      if (element.current) element.current.currentTime = time;
    },
  }));
  // Depends on `source` too, because an element that gets a new address has to be started again.
  useEffect(() => {
    if (paused) element.current?.pause();
    else if (element.current) playWithSound(element.current);
  }, [paused, source]);

  const goToStart = (video: HTMLVideoElement) => {
    // Only moves forward: with `startAt` 3, a film at 0 jumps to 3 and one at 5 stays there.
    if (video.currentTime < startAt) video.currentTime = startAt;
  };
  const show = (video: HTMLVideoElement) => {
    setReady(true);
    onReady?.(video.duration);
  };
  const showLoaded = useEffectEvent((video: HTMLVideoElement) => {
    // With less data than this, `onLoadedData` is still to come and will show the film.
    if (video.readyState < HTMLMediaElement.HAVE_CURRENT_DATA) return;
    goToStart(video);
    show(video);
  });
  useEffect(() => {
    // A cached video may have loaded before the listener was added.
    if (element.current) showLoaded(element.current);
  }, []);
  return (
    <View style={[style, !isReady && { opacity: 0 }]}>
      <video
        muted={muted}
        onEnded={({ currentTarget }) => {
          // Repeats by hand: an element with the `loop` attribute doesn't fire "ended", and
          // `onEnd` is due after each round.
          if (repeat) playWithSound(currentTarget);
          onEnd?.();
        }}
        onError={onError}
        onLoadedData={({ currentTarget }) => show(currentTarget)}
        onLoadedMetadata={({ currentTarget }) => goToStart(currentTarget)}
        onTimeUpdate={({ currentTarget }) => onProgress?.(currentTarget.currentTime)}
        playsInline
        ref={element}
        src={source}
        style={{ position: 'absolute', width: '100%', height: '100%', objectFit: fit }}
      />
    </View>
  );
};
