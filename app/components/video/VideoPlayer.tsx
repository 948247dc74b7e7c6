import { useEffect, useRef, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { useBlurEffect } from '@/hooks/useBlurEffect';
import type { VideoHandle } from '@/platform/Video';
import { mixpanel } from '@/services/analytics';

import { FullscreenVideoPlayer } from './FullscreenVideoPlayer';
import { useVideosMuted } from './useVideosMuted';
import { VideoStage } from './VideoStage';

interface VideoPlayerProps {
  source: string;
  /** Decided by the parent. The controls, and leaving the screen, call `onPlay` and `onPause`. */
  paused: boolean;
  onPlay: () => void;
  onPause: () => void;
  onEnd?: (() => void) | undefined; // also when it repeats
  repeat?: boolean;
  onBack?: () => void;
  disableBack?: boolean;
  disableFullscreen?: boolean;
  /** The parent shows it in full screen: it has its own mute state then, and `onBack` closes it. */
  isFullscreen?: boolean;
  hasCover?: boolean;
  style?: StyleProp<ViewStyle>;
}

const RESUME_DELAY = 1000; // ms

/** A video inside a page. A button beside its seek bar switches to full screen and back. */
export function VideoPlayer({
  source,
  paused,
  onPlay,
  onPause,
  onEnd,
  repeat,
  onBack,
  disableBack = false,
  disableFullscreen = false,
  isFullscreen = false,
  hasCover,
  style,
}: VideoPlayerProps) {
  const video = useRef<VideoHandle>(null);
  const [progress, setProgress] = useState(0);
  const [mode, setMode] = useState<'inline' | 'fullscreen' | 'returning'>('inline');
  const shared = useVideosMuted();
  const [isOwnMuted, setOwnMuted] = useState(false);
  const own = { isMuted: isOwnMuted, onToggleMute: () => setOwnMuted(!isOwnMuted) };

  useBlurEffect(onPause); // also while paused: the parent may have paused it only for a moment
  if (mode === 'returning' && paused) setMode('inline');
  useEffect(() => {
    if (mode !== 'returning') return undefined;
    const timer = setTimeout(() => setMode('inline'), RESUME_DELAY);
    return () => clearTimeout(timer);
  }, [mode]);

  useEffect(() => {
    if (paused) return undefined;
    mixpanel.timeEvent('video_playing');
    return () => mixpanel.track('video_playing'); // with the time it played
  }, [paused]);

  const toggleFullscreen = isFullscreen ? onBack : () => setMode('fullscreen');
  return (
    <>
      <VideoStage
        {...(isFullscreen ? own : shared)}
        hasCover={hasCover}
        isFullscreen={isFullscreen}
        onBack={disableBack ? undefined : onBack}
        onEnd={onEnd}
        onPause={onPause}
        onPlay={onPlay}
        onProgress={(time) => {
          if (mode !== 'fullscreen') setProgress(time);
        }}
        onToggleFullscreen={disableFullscreen ? undefined : toggleFullscreen}
        paused={paused || mode !== 'inline'}
        progress={progress}
        ref={video}
        repeat={repeat}
        source={source}
        style={style}
      />
      {!isFullscreen && (
        <FullscreenVideoPlayer
          isVisible={mode === 'fullscreen'}
          onClose={() => {
            video.current?.seek(progress);
            setMode('returning');
          }}
          onEnd={onEnd}
          onProgress={setProgress}
          progress={progress}
          repeat={repeat}
          source={source}
        />
      )}
    </>
  );
}
