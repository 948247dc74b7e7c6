/*
 * Opens a video engine for the host while one is wanted and the user is known, and keeps it in
 * state once it reports ready. Three effects then drive it: one joins the channel, the others pass
 * on the camera and microphone switches. The two switches live here and not in the engine, so they
 * outlast it: a host who muted before the engine was closed is still muted on air with the next
 * one.
 */
import { useEffect, useState } from 'react';

import { openVideoEngine, type VideoEngine } from '@/platform/videoEngine';
import { submitSentry } from '@/services/crashReports';
import { useOwnId } from '@/store/ownId';

interface HostEngineOptions {
  isUsed: boolean;
  /** The channel to broadcast in; undefined before the start. */
  channel: { name: string; token: string } | undefined;
}

/** The host's camera and microphone. They are released while `isUsed` is false. */
export function useHostEngine({ isUsed, channel }: HostEngineOptions) {
  const userId = useOwnId();
  const [engine, setEngine] = useState<VideoEngine>();
  const [quality, setQuality] = useState<number>();
  const [isMicEnabled, setMicEnabled] = useState(true);
  const [isCameraEnabled, setCameraEnabled] = useState(true);

  useEffect(() => {
    if (!isUsed || userId === undefined) return undefined;
    const opened = openVideoEngine({
      role: 'host',
      userId,
      // `opened` has no value until `openVideoEngine` returns, so this callback must not run
      // during that call.
      onReady: () => setEngine(opened),
      onFailure: (error) => submitSentry('@useHostLivestream.@init', error),
      onQuality: setQuality,
    });
    // Runs when `isUsed` turns false, the user changes or the component unmounts. Clearing the
    // state keeps the effects below from calling a closed engine.
    return () => {
      opened.close();
      setEngine(undefined);
    };
  }, [isUsed, userId]);

  const { name, token } = channel ?? {};
  const isOnAir = name !== undefined && token !== undefined;
  useEffect(() => {
    if (isOnAir && userId !== undefined) engine?.join({ name, token, uid: userId });
  }, [engine, isOnAir, name, token, userId]);
  // A new engine starts with both on, so these effects also run for a new one.
  useEffect(() => {
    if (isOnAir) engine?.setCamera(isCameraEnabled);
  }, [engine, isOnAir, isCameraEnabled]);
  useEffect(() => {
    if (isOnAir) engine?.setMicrophone(isMicEnabled);
  }, [engine, isOnAir, isMicEnabled]);

  return {
    engine,
    quality: quality === undefined ? '' : nameOf(quality),
    isMicEnabled,
    isCameraEnabled,
    onPressMic: () => setMicEnabled(!isMicEnabled),
    onPressCamera: () => setCameraEnabled(!isCameraEnabled),
    onSwitchCamera: () => engine?.flipCamera(),
  };
}

export type NetworkQuality = 'Excellent' | 'Poor' | 'Bad' | '';

function nameOf(quality: number): NetworkQuality {
  // After this, 3 and 4 give 'Poor', 5 and 6 give 'Bad', and 7 or more gives the empty name.
  if (quality === 1 || quality === 2) return 'Excellent';
  if (quality <= 4) return 'Poor';
  return quality <= 6 ? 'Bad' : '';
}
