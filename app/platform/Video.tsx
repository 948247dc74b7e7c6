import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView, type VideoPlayer } from 'expo-video';
import { useEffect, useImperativeHandle, useState, type Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** All times are in seconds. */
export interface VideoHandle {
  seek: (time: number) => void;
}

export interface VideoProps {
  source: string;
  paused: boolean;
  muted?: boolean;
  repeat?: boolean;
  fit?: 'contain' | 'cover';
  startAt?: number;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<VideoHandle>;
  onReady?: (duration: number) => void; // its first frame is visible
  onProgress?: (time: number) => void;
  onEnd?: (() => void) | undefined; // also at the end of each loop
  onError?: () => void;
}

const bufferOptions = { preferredForwardBufferDuration: 7.5, minBufferForPlayback: 2.5 };

/** In a function because React's lint rules forbid changing what a hook has returned. */
const change = (player: VideoPlayer, settings: Partial<VideoPlayer>) =>
  Object.assign(player, settings);

function play(player: VideoPlayer) {
  const isAtEnd = player.duration > 0 && player.duration - player.currentTime < 0.1;
  if (isAtEnd) player.replay();
  else player.play();
}

/** A video without controls. Transparent until its first frame is loaded. */
export function Video({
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
}: VideoProps) {
  const [isReady, setReady] = useState(false);
  // Caches videos on the device, for when they are played again or in another view.
  const isStream = source.includes('.m3u8');
  const player = useVideoPlayer({ uri: source, useCaching: !isStream }, (created) => {
    change(created, { bufferOptions, timeUpdateEventInterval: 0.25 });
  });
  useEffect(() => {
    change(player, { muted, loop: repeat });
  }, [player, muted, repeat]);
  useEffect(() => {
    if (paused) player.pause();
    else play(player);
  }, [player, paused]);

  const seek = (time: number) => void change(player, { currentTime: time });
  useImperativeHandle(ref, () => ({ seek }));
  const goToStart = () => {
    if (!isReady && player.currentTime < startAt) seek(startAt);
  };
  useEventListener(player, 'sourceLoad', goToStart);
  useEventListener(player, 'timeUpdate', ({ currentTime }) => {
    if (isReady) onProgress?.(currentTime);
  });
  useEventListener(player, 'playToEnd', () => onEnd?.());
  useEventListener(player, 'statusChange', ({ status }) => {
    if (status === 'error') onError?.();
  });
  return (
    <VideoView
      contentFit={fit}
      nativeControls={false}
      onFirstFrameRender={() => {
        goToStart(); // the video may have loaded before the listener was added
        setReady(true);
        onReady?.(player.duration);
      }}
      player={player}
      // A fully transparent video never loads its first frame.
      style={[style, !isReady && { opacity: 0.01 }]}
      surfaceType="textureView" // the other one can't fade and lags behind a scrolled page
    />
  );
}
