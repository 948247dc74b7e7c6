import { useEffect, useEffectEvent } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';

import { PageLoader } from '@/components/states/PageLoader';
import { sendReaction, useLivestreamOnAir, useSeat } from '@/hooks/api/livestreamOnAir';
import { useGoBack } from '@/hooks/useGoBack';
import { useReplaceScreen } from '@/hooks/useReplaceScreen';
import { useTranslation } from '@/i18n';
import type { Livestream } from '@/models/records';
import { useKeepAwake } from '@/platform/keepAwake';
import { go } from '@/routing/navigate';
import type { ScreenProps } from '@/routing/routes';
import { mixpanel } from '@/services/analytics';
import { showToast } from '@/services/toast';
import { colors } from '@/theme';

import { LivestreamAudience } from './LivestreamAudience';
import { StreamCard } from './StreamCard';

/** Somebody else's stream, whatever it is at the moment. */
export function LivestreamAudienceContainer({ route }: ScreenProps<'Livestream Audience'>) {
  const { id } = route.params;
  return (
    <View style={styles.page}>
      <StatusBar barStyle="light-content" />
      {/^\d+$/.test(String(id)) ? <Stream id={Number(id)} key={id} /> : <Unavailable />}
    </View>
  );
}

function Unavailable() {
  const { t } = useTranslation();
  const leave = useEffectEvent(() => {
    showToast({ type: 'danger', message: t('toast:LIVESTREAM_UNAVAILABLE') });
    go('Experiences Live');
  });
  useEffect(() => leave(), []);
  return null;
}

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
  const seat = useSeat(id, isLive ? stream.channelName : undefined);
  if (state === 'missing') return <Unavailable />;
  if (!stream) return <PageLoader />;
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

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.black } });
