import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { changeStatus, useHeartbeat, useLivestreamOnAir } from '@/hooks/api/livestreamOnAir';
import { useOneAtATime } from '@/hooks/useOneAtATime';
import { useReplaceScreen } from '@/hooks/useReplaceScreen';
import { useReturnToApp } from '@/hooks/useReturnToApp';
import type { Livestream } from '@/models/records';
import { useKeepAwake } from '@/platform/keepAwake';
import { logAnalytics } from '@/services/analytics';
import { submitSentry } from '@/services/crashReports';
import { showFailure } from '@/services/failures';

import { useHostEngine } from './useHostEngine';

const WELCOME = 1500; // ms for "You're live!"

/**
 * Broadcasting, from the preview to the end. While another screen covers it a preview rests, camera
 * included; what is on air stays on air.
 */
export function useHostLivestream(opened: Livestream, isConnected: boolean) {
  const { id } = opened;
  const live = useLivestreamOnAir(id);
  const { stream = opened, reactions = stream.reactions } = live;
  const isRead = live.state === 'there'; // only such a record has the host's token for sure
  const status = Number(stream.status);
  useKeepAwake();

  const isFocused = useIsFocused();
  const [wasOnAir, setWasOnAir] = useState(false);
  const isOnAir = isRead && status === 2 && (isFocused || wasOnAir);
  if (isOnAir !== wasOnAir) setWasOnAir(isOnAir);
  const { channelName: name, token } = stream;
  const engine = useHostEngine({
    isUsed: status < 3 && (isFocused || isOnAir),
    channel: isOnAir && token ? { name, token } : undefined,
  });

  useHeartbeat(id, isOnAir && isConnected);
  useReturnToApp(() => void live.refresh());

  // Only a start that was seen here tells how long it has been.
  const start = useRef<number | 'awaited'>(undefined);
  useEffect(() => {
    if (isRead && status === 1) start.current = 'awaited';
    if (status === 2 && start.current === 'awaited') start.current = Date.now();
  }, [isRead, status]);
  const secondsOnAir = () =>
    typeof start.current === 'number' ? Math.floor((Date.now() - start.current) / 1000) : 0;

  const { run, isRunning: isLoading } = useOneAtATime();
  const [isPreparing, setPreparing] = useState(false);
  const startLivestream = () =>
    void run(async () => {
      setPreparing(true);
      try {
        const { type } = await changeStatus(id, { status: 2 });
        logAnalytics(`vm_livestream_start_${Number(type) === 1 ? 'public' : 'practice'}`);
        setTimeout(() => setPreparing(false), WELCOME);
      } catch {
        setPreparing(false);
        showFailure('Failed to start livestream.');
      }
    });

  const sent = useRef<number>(undefined); // the duration, once it is on its way
  const onEndLivestream = () =>
    void run(async () => {
      sent.current = secondsOnAir();
      try {
        await changeStatus(id, { status: 3, duration: sent.current });
      } catch (error) {
        sent.current = undefined;
        submitSentry('@useHostLivestream.@onEndLivestream', error);
        showFailure('Failed to end livestream.');
      }
    });

  const replace = useReplaceScreen();
  const showEnd = useEffectEvent(() => {
    const seconds = sent.current ?? secondsOnAir();
    // The server has ended it by itself, and doesn't know how long the host was there.
    if (sent.current === undefined && (isFocused || seconds > 0)) {
      changeStatus(id, { status: 3, duration: seconds }).catch(() => {});
    }
    const { title, thumbnail, user, highest_views: views } = stream;
    const isPublic = Number(stream.type) === 1;
    replace('Livestream Ended', { id, title, thumbnail, user, views, isPublic, seconds });
  });
  const hasEnded = isRead && status === 3;
  useEffect(() => {
    if (hasEnded) showEnd();
  }, [hasEnded]);

  return {
    ...engine,
    livestream: stream,
    isMissing: live.state === 'missing',
    reactions,
    isLoading,
    isPreparing,
    startLivestream,
    onEndLivestream,
  };
}
