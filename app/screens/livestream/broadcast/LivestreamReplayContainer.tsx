/*
 * Plays the recording of a finished stream, and sends the viewer to the live screen if the stream
 * isn't over yet. The outer part loads the stream and sorts the cases; the inner part counts the
 * view and owns the playback state. Play, pause and seek come from the seek bar, change that
 * state, and reach the player through its props, while the player reports its progress back for
 * the bar to show.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/controls/IconButton';
import { Seekbar } from '@/components/video/Seekbar';
import { useFilm } from '@/components/video/useFilm';
import { useVideosMuted } from '@/components/video/useVideosMuted';
import { useLivestreamOnAir } from '@/hooks/api/livestreamOnAir';
import { useLivestreamIncrementViews } from '@/hooks/api/livestreams';
import { useBlurEffect } from '@/hooks/useBlurEffect';
import { useGoBack } from '@/hooks/useGoBack';
import { useReplaceScreen } from '@/hooks/useReplaceScreen';
import { useTranslation } from '@/i18n';
import type { Livestream } from '@/models/records';
import { Video } from '@/platform/Video';
import type { ScreenProps } from '@/routing/routes';
import { mixpanel } from '@/services/analytics';
import { colors, radii, styling } from '@/theme';
import { LivestreamStatus, statusOf } from '@/utils/livestreamStatus';

import { ReplayOverlay } from './ReplayOverlay';
import { StreamCover } from './StreamCover';
import { StreamHint } from './StreamHint';
import { StreamPage, StreamUnavailable, StreamWaiting } from './StreamPage';
import { GROUND, StreamLoader } from './StreamShade';

/** A stream that is over, to watch again. */
export const LivestreamReplayContainer = ({ route }: ScreenProps<'Livestream Replay'>) => (
  <StreamPage id={route.params.id}>{(id) => <Recorded id={id} key={id} />}</StreamPage>
);

function Recorded({ id }: { id: number }) {
  const { stream, state } = useLivestreamOnAir(id);
  const replace = useReplaceScreen();
  // What is shared in a chat room leads here, also before the stream is over.
  const isOver = stream && (stream.recorded_file || statusOf(stream) === LivestreamStatus.ended);
  // Without a stream this is false, so a page that is still loading isn't sent elsewhere.
  const isEarly = stream !== undefined && !isOver;
  const openStream = useEffectEvent(() => replace('Livestream Audience', { id }));
  useEffect(() => {
    if (isEarly) openStream();
  }, [isEarly]);
  if (isOver) return <Replay stream={stream} />;
  // When early, the waiting page covers the moment until the effect has replaced the screen.
  // Otherwise there is no stream, and `state` tells loading from unavailable.
  return isEarly || state === 'loading' ? <StreamWaiting id={id} /> : <StreamUnavailable />;
}

/** The recording may not be ready yet, for instance right after the stream. */
function Replay({ stream }: { stream: Livestream }) {
  const { id, recorded_file, thumbnail, highest_views } = stream;
  const { t } = useTranslation();
  // State keeps its first value: opened at 40 views, the page goes on showing 40 when the stream
  // is updated to 41.
  const [views] = useState(highest_views); // without this one
  const { onIncrementViews } = useLivestreamIncrementViews();
  // Runs once for each stream as long as `onIncrementViews` stays the same function; a new one in
  // each render would count the view again and again.
  useEffect(() => {
    mixpanel.track('livestream_replay_view', { id });
    onIncrementViews(id);
  }, [id, onIncrementViews]);

  // `attempt` serves as the player's key, so a changed value mounts a fresh player, which receives
  // the last `progress` as its starting point.
  const { film, attempt, duration, hasFailed, retry, seek } = useFilm();
  const [progress, setProgress] = useState(0);
  const [isPlaying, setPlaying] = useState(true);
  // This changes `isPlaying` itself, so the film stays paused afterwards until play is pressed.
  useBlurEffect(() => setPlaying(false));
  // Kept apart from `isPlaying`: the player pauses if either one says so, and a page that is
  // covered stays silent even when `isPlaying` is true.
  const isFocused = useIsFocused(); // it may have come below another page
  const sound = useVideosMuted();
  // `useGoBack` is called inside this JSX. That works because each render gets here and the prop
  // isn't within a condition; moving it into a branch would break the order of hooks.
  return (
    <>
      <StreamCover thumbnail={thumbnail} />
      {recorded_file && (
        <Video
          {...film}
          fit="cover"
          key={attempt}
          muted={sound.isMuted}
          onProgress={setProgress}
          paused={!isPlaying || !isFocused}
          repeat
          source={recorded_file}
          startAt={progress}
          style={StyleSheet.absoluteFill}
        />
      )}
      <ReplayOverlay
        livestream={stream}
        onClose={useGoBack()}
        seekbar={
          duration === undefined ? (
            <View style={styles.space} />
          ) : (
            <View style={styles.seekbar}>
              <Seekbar
                {...sound}
                duration={duration}
                onPause={() => setPlaying(false)}
                onPlay={() => setPlaying(true)}
                onSeek={(time) => {
                  seek(time);
                  setProgress(time); // a film that stands still doesn't tell
                }}
                paused={!isPlaying}
                progress={progress}
              />
            </View>
          )
        }
        views={views}>
        {!recorded_file ? (
          <StreamHint>{t('livestream:REPLAY_AWAITED')}</StreamHint>
        ) : hasFailed ? (
          <IconButton
            color={colors.white}
            disc={GROUND}
            icon={{ set: 'material', name: 'refresh' }}
            label={t('general:GENERAL_OFFLINE_RETRY')}
            onPress={retry}
          />
        ) : (
          duration === undefined && <StreamLoader />
        )}
      </ReplayOverlay>
    </>
  );
}

/**
 * `space` reserves room while the duration is unknown, so the controls needn't jump when the seek
 * bar appears.
 */
const styles = StyleSheet.create({
  space: { height: 2 * styling.touch }, // of the seek bar
  seekbar: { marginHorizontal: 4, borderRadius: radii.card, backgroundColor: GROUND },
});
