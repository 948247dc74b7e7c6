/*
 * Decides what a viewer gets for a stream id: a waiting page, a card, the live picture or the
 * replay screen. Two views of the same stream drive this. The one first received settles whether
 * to move to the replay or to leave, while the current one chooses between the card and the
 * broadcast. The hooks run before the first early return, so their order is the same in each
 * render.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import { sendReaction, useChannelToken, useLivestreamOnAir } from '@/hooks/api/livestreamOnAir';
import { useGoBack } from '@/hooks/useGoBack';
import { useLeaveWhenMissing } from '@/hooks/useLeaveWhenMissing';
import { useReplaceScreen } from '@/hooks/useReplaceScreen';
import type { Livestream } from '@/models/records';
import { useKeepAwake } from '@/platform/keepAwake';
import type { ScreenProps } from '@/routing/routes';
import { mixpanel } from '@/services/analytics';
import { LivestreamStatus, statusOf } from '@/utils/livestreamStatus';

import { LivestreamAudience } from './LivestreamAudience';
import { StreamCard } from './StreamCard';
import { StreamPage, StreamUnavailable, StreamWaiting } from './StreamPage';

/** The page of somebody else's stream: planned, live, ended or recorded. */
export const LivestreamAudienceContainer = ({ route }: ScreenProps<'Livestream Audience'>) => (
  <StreamPage id={route.params.id}>{(id) => <Stream id={id} key={id} />}</StreamPage>
);

const stateOf = (stream: Livestream) => {
  const status = statusOf(stream);
  if (status === LivestreamStatus.created) return stream.start_date ? 'early' : 'not_started';
  // A status other than created or ended counts as live.
  return status === LivestreamStatus.ended ? 'ended' : 'live';
};

function Stream({ id }: { id: number }) {
  const { stream, state, reactions } = useLivestreamOnAir(id);
  useKeepAwake();
  const goBack = useGoBack();
  const replace = useReplaceScreen();

  // Decided when the page opens: a viewer who watches until the end stays.
  const [opened, setOpened] = useState(stream);
  // Set while rendering, so React renders again at once with it; later updates of the stream leave
  // it alone.
  if (stream && !opened) setOpened(stream);
  const isRecorded = Boolean(opened?.recorded_file);
  const hasEnded = opened !== undefined && stateOf(opened) === 'ended';
  // A stream that ends while it is watched doesn't set this, since `opened` still has the live
  // status; the viewer then gets the card for 'ended'.
  const isOver = state === 'failed' || (hasEnded && !isRecorded);
  useLeaveWhenMissing(isOver, 'Livestream has been finished');
  const openReplay = useEffectEvent(() => replace('Livestream Replay', { id }));
  useEffect(() => {
    if (isRecorded) openReplay();
  }, [isRecorded]);

  const isLive = stream && !isRecorded && stateOf(stream) === 'live';
  // No channel name is passed before the stream is live.
  const channelToken = useChannelToken(id, isLive ? stream.channelName : undefined);
  if (state === 'missing') return <StreamUnavailable />;
  if (!stream || isRecorded || isOver) return <StreamWaiting id={id} />;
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
      channelToken={channelToken}
    />
  );
}
