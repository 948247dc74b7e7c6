import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import {
  changeStatus,
  useHeartbeat,
  useHosting,
  useLivestreamOnAir,
} from '@/hooks/api/livestreamOnAir';
import { useForegroundEffect } from '@/hooks/useForegroundEffect';
import { useOneAtATime } from '@/hooks/useOneAtATime';
import { useReplaceScreen } from '@/hooks/useReplaceScreen';
import type { Livestream } from '@/models/records';
import { useKeepAwake } from '@/platform/keepAwake';
import { logAnalytics } from '@/services/analytics';
import { submitSentry } from '@/services/crashReports';
import { showFailure } from '@/services/failures';
import { isPublic, LivestreamStatus, statusOf } from '@/utils/livestreamStatus';

import { useHostEngine } from './useHostEngine';

const WELCOME = 1500; // ms for "You're live!"

/** Once "Start" is pressed, the steps go on even if another page is in front. */
type Step = 'preview' | 'starting' | 'welcome' | 'onAir' | 'ending';

/**
 * Broadcasting, from preview to end. Behind another screen the preview pauses, camera included; a
 * live stream goes on.
 */
export function useHostLivestream(opened: Livestream, isConnected: boolean) {
  const { id } = opened;
  const live = useLivestreamOnAir(id);
  const { stream = opened, reactions = stream.reactions } = live;
  const isRead = live.state === 'there'; // a record from the cache may lack the host's token
  const isMissing = live.state === 'missing' || live.isDeleted; // perhaps on another device
  const status = statusOf(stream);
  const isLive = isRead && status === LivestreamStatus.live;
  const hasEnded = status === LivestreamStatus.ended;
  useKeepAwake();

  const isFocused = useIsFocused();
  const [step, setStep] = useState<Step>(
    statusOf(opened) === LivestreamStatus.created ? 'preview' : 'onAir'
  );
  const [startedAt, setStartedAt] = useState<number>();
  // Started on another device, or here though the reply got lost.
  if (step === 'preview' && isLive && (isFocused || startedAt)) setStep('onAir');
  const isHosting = step !== 'preview' && !hasEnded && !isMissing;
  const isOnAir = isHosting && isLive;
  const { channelName: name, token } = stream;
  const engine = useHostEngine({
    isUsed: isHosting || (isFocused && !hasEnded),
    channel: isOnAir && token ? { name, token } : undefined,
  });

  useHosting(isHosting);
  useHeartbeat(id, isOnAir && isConnected);
  useForegroundEffect(() => void live.refresh());

  const { run } = useOneAtATime();
  const startLivestream = () =>
    void run(async () => {
      setStep('starting');
      try {
        const started = await changeStatus(id, { status: LivestreamStatus.live });
        logAnalytics(`vm_livestream_start_${isPublic(started) ? 'public' : 'practice'}`);
        setStep('welcome');
        setTimeout(() => setStep((now) => (now === 'welcome' ? 'onAir' : now)), WELCOME);
      } catch {
        setStep('preview');
        showFailure('Failed to start livestream.');
        void live.refresh(); // the server may have started it all the same
      }
      setStartedAt(Date.now()); // also after an error: the server may have acted
    });

  const duration = useRef(0);
  const secondsOnAir = () => (startedAt ? Math.floor((Date.now() - startedAt) / 1000) : 0);
  const onEndLivestream = () =>
    void run(async () => {
      setStep('ending');
      duration.current = secondsOnAir();
      try {
        await changeStatus(id, { status: LivestreamStatus.ended, duration: duration.current });
      } catch (error) {
        setStep('onAir');
        submitSentry('@useHostLivestream.@onEndLivestream', error);
        showFailure('Failed to end livestream.');
        void live.refresh();
      }
    });

  const replace = useReplaceScreen();
  const showEnd = useEffectEvent(() => {
    const seconds = step === 'ending' ? duration.current : secondsOnAir();
    // The server has ended the stream itself, and doesn't know its duration.
    if (step !== 'ending' && (isFocused || seconds > 0)) {
      changeStatus(id, { status: LivestreamStatus.ended, duration: seconds }).catch(() => {});
    }
    const { title, thumbnail, user, highest_views: views } = stream;
    replace('Livestream Ended', {
      id,
      title,
      thumbnail,
      user,
      views,
      isPublic: isPublic(stream),
      seconds,
    });
  });
  const isOver = isRead && hasEnded && !isMissing;
  useEffect(() => {
    if (isOver) showEnd();
  }, [isOver]);

  return {
    ...engine,
    livestream: stream,
    isMissing,
    reactions,
    step,
    isHosting,
    startLivestream,
    onEndLivestream,
  };
}
