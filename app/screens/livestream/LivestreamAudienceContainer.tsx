/*
 * Decides what a viewer gets for a stream id: a replay, a card, a waiting page or the live
 * picture. The first completed read may lead to another screen; later changes only alter what is
 * rendered here. The stream is keyed by its id, so another id starts with fresh state and a new
 * first read.
 */
import { useEffect, useEffectEvent } from 'react';

import { sendReaction, useLivestreamOnAir, useSeat } from '@/hooks/api/livestreamOnAir';
import { useGoBack } from '@/hooks/useGoBack';
import { useReplaceScreen } from '@/hooks/useReplaceScreen';
import type { Livestream } from '@/models/records';
import { useKeepAwake } from '@/platform/keepAwake';
import type { ScreenProps } from '@/routing/routes';
import { mixpanel } from '@/services/analytics';
import { showToast } from '@/services/toast';

import { LivestreamAudience } from './LivestreamAudience';
import { StreamCard } from './StreamCard';
import { StreamPage, StreamUnavailable, StreamWaiting } from './StreamPage';

/** Somebody else's stream, whatever it is at the moment. */
export const LivestreamAudienceContainer = ({ route }: ScreenProps<'Livestream Audience'>) => (
  <StreamPage id={route.params.id}>{(id) => <Stream id={id} key={id} />}</StreamPage>
);

/**
 * Status may be text, hence Number. Status 1 with a start date gives 'early', without one
 * 'not_started'; 3 gives 'ended', and every other value counts as 'live'.
 */
const stateOf = ({ status, start_date }: Livestream) => {
  if (Number(status) === 1) return start_date ? 'early' : 'not_started';
  return Number(status) === 3 ? 'ended' : 'live';
};

function Stream({ id }: { id: number }) {
  const { stream, state, reactions } = useLivestreamOnAir(id);
  useKeepAwake();
  const goBack = useGoBack();
  const replace = useReplaceScreen();

  // Only what it is at first leads away: who watches until the end stays.
  const isRead = state !== 'loading';
  // An effect event reads the current stream and state without making them dependencies, so later
  // updates do not run it again. The recording is checked first: a finished stream that has one
  // opens as a replay and shows no toast.
  const begin = useEffectEvent(() => {
    if (stream?.recorded_file) replace('Livestream Replay', { id });
    else if (state === 'failed' || Number(stream?.status) === 3) {
      showToast({ type: 'danger', message: 'Livestream has been finished' });
      goBack();
    }
  });
  useEffect(() => {
    if (isRead) begin();
  }, [isRead]);

  const isLive = stream && !stream.recorded_file && stateOf(stream) === 'live';
  // Hooks must run on every render, so this stands above the early returns and gets undefined
  // unless the stream is live and has no recording.
  const seat = useSeat(id, isLive ? stream.channelName : undefined);
  if (state === 'missing') return <StreamUnavailable />;
  if (!stream) return <StreamWaiting />;
  const now = stateOf(stream);
  if (now !== 'live') return <StreamCard state={now} stream={stream} />;
  return (
    <LivestreamAudience
      livestream={stream}
      onClose={() => {
        mixpanel.track('close_livestream');
        goBack();
      }}
      onPressReaction={() => sendReaction(id)}
      reactions={reactions}
      seat={seat}
    />
  );
}
