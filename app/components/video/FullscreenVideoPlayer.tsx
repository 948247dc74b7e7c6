/*
 * Shows a film in an overlay that covers the screen. The parent decides whether it is open and
 * keeps the time, while `Film` keeps its own pause and mute state, apart from that of the page.
 * Back, the full screen button and the overlay's own request all close it through `onClose`.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { FocusOverlay, type CloseOverlay } from '@/components/overlay/FocusOverlay';
import { useBlurEffect } from '@/hooks/useBlurEffect';
import { colors } from '@/theme';

import { VideoStage, type VideoStageProps } from './VideoStage';

interface FullscreenVideoPlayerProps extends Pick<
  VideoStageProps,
  'source' | 'repeat' | 'progress' | 'onProgress' | 'onEnd'
> {
  isVisible: boolean;
  onClose: CloseOverlay;
}

/** A video on the whole screen. Every opening begins at `progress`, playing and with sound. */
export function FullscreenVideoPlayer(props: FullscreenVideoPlayerProps) {
  const { isVisible, onClose } = props;
  return (
    <FocusOverlay
      backdropStyle={styles.black}
      fullScreen
      onClose={onClose}
      onRequestClose={onClose}
      showOverlay={isVisible}>
      <Film {...props} />
    </FocusOverlay>
  );
}

/**
 * The film is also paused by `isVisible`, so it stops on closing even if it is still mounted then.
 */
function Film({ isVisible, onClose, onEnd, ...film }: FullscreenVideoPlayerProps) {
  const [isPaused, setPaused] = useState(false);
  const [isMuted, setMuted] = useState(false);
  // Nothing resumes it when the focus returns; that takes the play button.
  useBlurEffect(() => setPaused(true));
  const close = () => onClose(false);
  return (
    <VideoStage
      {...film}
      isFullscreen
      isMuted={isMuted}
      onBack={close}
      onEnd={() => {
        // A film that doesn't repeat has stopped by itself, and the state follows so that the bar
        // offers play again.
        if (!film.repeat) setPaused(true);
        onEnd?.();
      }}
      onPause={() => setPaused(true)}
      onPlay={() => setPaused(false)}
      onToggleFullscreen={close}
      onToggleMute={() => setMuted(!isMuted)}
      paused={isPaused || !isVisible}
      style={styles.film}
    />
  );
}

const styles = StyleSheet.create({
  black: { backgroundColor: colors.black },
  film: { flex: 1 },
});
