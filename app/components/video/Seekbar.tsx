/*
 * Shows a film's time and buttons above a track, and turns touches on the track into times. The
 * parent holds the progress, pause and mute state; only the time under a dragging finger is kept
 * here. A drag locks the pager around it and moves the knob, and its release calls `onSeek` once.
 */
import { use, useState } from 'react';
import { StyleSheet, View, type GestureResponderEvent } from 'react-native';

import { Text } from '@/components/controls/Text';
import { LockPager } from '@/components/paging/Pager';
import { useLayout } from '@/hooks/useLayout';
import { useKeyboardOffset } from '@/platform/keyboard';
import { colors, styling } from '@/theme';
import { formatVideoTime } from '@/utils/numbers';

import { VideoButton } from './VideoButton';

export interface SeekbarProps {
  progress: number; // seconds, like all times here
  duration: number;
  onSeek: (time: number) => void;
  paused: boolean;
  onPlay: () => void;
  onPause: () => void;
  isMuted: boolean;
  onToggleMute: () => void;
  isFullscreen?: boolean;
  onToggleFullscreen?: (() => void) | undefined; // without it there is no such button
}

const KNOB = 15;

/** A video's seek bar with its buttons. It hides while the keyboard is open. */
export function Seekbar({
  progress,
  duration,
  onSeek,
  paused,
  onPlay,
  onPause,
  isMuted,
  onToggleMute,
  isFullscreen = false,
  onToggleFullscreen,
}: SeekbarProps) {
  const { layout, onLayout } = useLayout();
  // Undefined unless a finger is down. While set, it takes the place of `progress`, so that
  // playback doesn't pull the knob away from the finger.
  const [draggedTo, setDraggedTo] = useState<number>();
  const lockPager = use(LockPager);
  const isKeyboardShown = useKeyboardOffset() > 0;
  // This has to stay below the hooks, since React needs the same ones in each render.
  if (isKeyboardShown) return null;

  // Zero until the track is laid out, which puts the knob at the left end.
  const width = layout?.width ?? 0;
  const time = draggedTo ?? progress;
  // At 30 of 120 seconds on a track of 300 points, the knob's centre is at 75. A duration of 0
  // would divide by zero, and a time past the end stays at the right end.
  const knob = duration > 0 ? Math.min(time / duration, 1) * width : 0;
  // With a track of 300 points and 80 seconds, a touch at 150 gives 40 seconds. The limits matter
  // because a drag can leave the track: -20 gives 0.
  const timeUnder = ({ nativeEvent: { locationX } }: GestureResponderEvent) =>
    Math.min(Math.max(locationX / width, 0), 1) * duration;
  const drag = (event: GestureResponderEvent) => setDraggedTo(timeUnder(event));
  // Shared by release and termination, so that the pager is unlocked either way. A terminated drag
  // doesn't seek, and the knob returns to `progress`.
  const letGo = () => {
    setDraggedTo(undefined);
    lockPager(false);
  };
  return (
    <View style={styles.bar}>
      <View style={styles.buttons}>
        {paused ? (
          <VideoButton icon="play-arrow" label="general:GENERAL_PLAY" onPress={onPlay} />
        ) : (
          <VideoButton icon="pause" label="general:GENERAL_PAUSE" onPress={onPause} />
        )}
        <Text numberOfLines={1} style={styles.time}>
          {formatVideoTime(time)} / {formatVideoTime(duration)}
        </Text>
        <VideoButton
          icon={isMuted ? 'volume-off' : 'volume-up'}
          label={isMuted ? 'general:GENERAL_SOUND_ON' : 'general:GENERAL_SOUND_OFF'}
          onPress={onToggleMute}
        />
        {onToggleFullscreen && (
          <VideoButton
            icon={isFullscreen ? 'fullscreen-exit' : 'fullscreen'}
            label={
              isFullscreen ? 'general:GENERAL_LEAVE_FULL_SCREEN' : 'general:GENERAL_FULL_SCREEN'
            }
            onPress={onToggleFullscreen}
          />
        )}
      </View>
      <View
        aria-valuemax={Math.floor(duration)}
        aria-valuemin={0}
        aria-valuenow={Math.floor(time)}
        onLayout={onLayout}
        onResponderGrant={(event) => {
          lockPager(true);
          drag(event);
          return true; // Android: nothing around it scrolls
        }}
        onResponderMove={drag}
        onResponderRelease={(event) => {
          // The time comes from this event, as the last move may not have been rendered yet.
          onSeek(timeUnder(event));
          letGo();
        }}
        onResponderTerminate={letGo}
        onResponderTerminationRequest={() => false} // a list around it stays where it is
        onStartShouldSetResponder={() => true}
        role="slider"
        style={styles.track}>
        <View style={styles.line} />
        <View style={[styles.line, styles.played, { width: knob }]} />
        <View style={[styles.knob, { left: knob - KNOB / 2 }]} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { paddingHorizontal: 16 },
  buttons: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  time: { flex: 1, color: colors.white, fontSize: 12 },
  // Only the track receives touches: positions are relative to the touched element, and the knob
  // moves.
  track: { height: styling.touch, justifyContent: 'center', pointerEvents: 'box-only' },
  line: { position: 'absolute', width: '100%', height: 5, backgroundColor: colors.gray_2 },
  played: { backgroundColor: colors.red_1 },
  knob: {
    position: 'absolute',
    width: KNOB,
    height: KNOB,
    borderRadius: KNOB / 2,
    backgroundColor: colors.white,
  },
});
