/*
 * Lays the touch area, mute sign, back button and seek bar over a film. The time makes a round
 * trip: the film reports it through `onProgress`, the parent stores it and passes it back as
 * `progress`. `useFilm` supplies the duration, failures and retries, and `useControls` the
 * position from which header and footer slide in. Pause and mute are only passed on, as the parent
 * decides them.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useImperativeHandle, useState, type Ref } from 'react';
import {
  ActivityIndicator,
  Animated,
  Easing,
  Pressable,
  StyleSheet,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Icon } from '@/components/controls/Icon';
import { useTranslation } from '@/i18n';
import { useNativeDriver } from '@/platform/animation';
import { Video, type VideoHandle } from '@/platform/Video';
import { colors, hexAlpha } from '@/theme';

import { MuteIndicator } from './MuteIndicator';
import { Seekbar, type SeekbarProps } from './Seekbar';
import { useFilm } from './useFilm';
import { VideoButton } from './VideoButton';

/**
 * The duration comes from the film and seeking is handled here, so callers give neither.
 */
export interface VideoStageProps extends Omit<SeekbarProps, 'duration' | 'onSeek'> {
  source: string;
  repeat?: boolean | undefined;
  /**
   * Also called on a seek. A parent that doesn't store the time leaves the knob where it was.
   */
  onProgress: (time: number) => void;
  onEnd?: (() => void) | undefined;
  onBack?: (() => void) | undefined; // without it there is no back button
  /** The parent shows a cover below it until the first frame has loaded. */
  hasCover?: boolean | undefined;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<VideoHandle>;
}

const CONTROLS_TIME = 5000; // ms, from the last tap
const SLIDE_TIME = 500;

/**
 * The base of all players: a video that starts at `progress`, and controls that show after a tap.
 */
export function VideoStage({
  source,
  repeat = false,
  progress,
  onProgress,
  onEnd,
  onBack,
  hasCover = false,
  style,
  ref,
  ...bar
}: VideoStageProps) {
  const { paused, isMuted, isFullscreen = false } = bar;
  // `attempt` is the video's key: when it changes, a new player is mounted, and starts at the
  // current `progress`.
  const { film, attempt, duration, hasFailed, retry, ...video } = useFilm();
  // Compared with undefined, so a duration of 0 counts as ready.
  const isReady = duration !== undefined;
  const { areShown, position, showControls } = useControls();
  const insets = useSafeAreaInsets();
  const { t } = useTranslation();

  const seek = (time: number) => {
    video.seek(time);
    onProgress(time); // a paused video doesn't report its time
  };
  // Parents get this `seek`, not the film's own, so their seeks are reported through `onProgress`
  // too.
  useImperativeHandle(ref, () => ({ seek }));

  // Position 0 is off by the whole distance and 1 is in place: with 160, a position of 0.5 leaves
  // the footer 80 points too low. A negative distance comes from above.
  const slideFrom = (distance: number) => ({
    transform: [
      { translateY: position.interpolate({ inputRange: [0, 1], outputRange: [distance, 0] }) },
    ],
  });
  // Later children lie on top, so the buttons get their touches before the area that fills the
  // stage. With a cover, the ground stays clear until the film is ready, or it would hide the
  // cover. The key of the mute sign mounts a new one at each change, which shows it again.
  return (
    <View style={[styles.stage, (isReady || !hasCover) && styles.black, style]}>
      <Video
        {...film}
        key={attempt}
        muted={isMuted}
        onEnd={onEnd}
        onProgress={onProgress}
        paused={paused}
        repeat={repeat}
        source={source}
        startAt={progress}
        style={StyleSheet.absoluteFill}
      />
      <Pressable
        aria-label={t(
          hasFailed ? 'general:GENERAL_OFFLINE_RETRY' : 'general:GENERAL_SHOW_CONTROLS'
        )}
        onPress={hasFailed ? retry : showControls}
        role="button"
        style={[StyleSheet.absoluteFill, styles.middle]}>
        {hasFailed ? (
          <Icon set="material" name="refresh" color={colors.white} size={40} />
        ) : (
          !isReady && !paused && <ActivityIndicator color={colors.white} />
        )}
      </Pressable>
      {isFullscreen && isReady && <MuteIndicator isMuted={isMuted} key={String(isMuted)} />}
      {areShown && onBack && (
        <Animated.View
          style={[
            styles.header,
            { paddingTop: isFullscreen ? insets.top + 12 : 12 },
            slideFrom(-160),
          ]}>
          <VideoButton
            icon="chevron-left"
            label="general:GENERAL_BACK"
            onPress={onBack}
            size={40}
          />
        </Animated.View>
      )}
      {areShown && isReady && (
        <Animated.View style={[styles.footer, slideFrom(160)]}>
          <LinearGradient
            colors={[colors.black + hexAlpha[0], colors.black + hexAlpha[70]]}
            style={{ paddingTop: 20, paddingBottom: isFullscreen ? insets.bottom + 12 : 8 }}>
            <Seekbar
              {...bar}
              duration={duration}
              onSeek={(time) => {
                seek(time);
                // Counts as a tap, so the bar stays for another 5 seconds after a seek.
                showControls();
              }}
              progress={progress}
            />
          </LinearGradient>
        </Animated.View>
      )}
    </View>
  );
}

/** The controls are hidden at first. A tap shows them for a few seconds. */
function useControls() {
  // Created once and kept, since a new value in each render would lose the position of a running
  // slide.
  const [position] = useState(() => new Animated.Value(0));
  // 0 means hidden. Counting makes each further tap run the effect again and restart the waiting
  // time.
  const [taps, setTaps] = useState(0);
  useEffect(() => {
    if (taps === 0) return undefined;
    // If the controls are just sliding out, this stops that animation on the same value and brings
    // them back from where they are.
    slide(position, 1).start();
    const timer = setTimeout(() => {
      slide(position, 0).start(({ finished }) => {
        // The controls are removed only after they have slid out. A slide that a new tap
        // interrupted isn't finished, and resetting the count then would hide what was just called
        // back.
        if (finished) setTaps(0);
      });
    }, CONTROLS_TIME);
    // Without this, the timer of an earlier tap would hide the controls too soon.
    return () => clearTimeout(timer);
  }, [position, taps]);
  return { areShown: taps > 0, position, showControls: () => setTaps((count) => count + 1) };
}

/**
 * The wait and the slide in start together, so the controls are gone about 5.5 seconds after the
 * last tap.
 */
const slide = (position: Animated.Value, toValue: 0 | 1) =>
  Animated.timing(position, {
    toValue,
    duration: SLIDE_TIME,
    easing: Easing.out(Easing.cubic),
    useNativeDriver,
  });

const styles = StyleSheet.create({
  stage: { overflow: 'hidden' },
  black: { backgroundColor: colors.black },
  middle: { alignItems: 'center', justifyContent: 'center' },
  header: { position: 'absolute', top: 0, left: 0, paddingHorizontal: 8 },
  footer: { position: 'absolute', bottom: 0, left: 0, right: 0 },
});
