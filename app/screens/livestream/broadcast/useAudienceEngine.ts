/*
 * Opens a video engine for the audience once there are a token and a user id, joins the channel
 * when it is ready, and closes it when either changes or the component unmounts. Callbacks of the
 * engine feed the state, and the quality among them picks the layer to receive.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import type { ChannelToken } from '@/hooks/api/livestreamOnAir';
import type { TextKey } from '@/i18n';
import { openVideoEngine, type VideoEngine } from '@/platform/videoEngine';
import { submitSentry } from '@/services/crashReports';
import { useOwnId } from '@/store/ownId';

const qualityMessages = {
  high: 'livestream:LIVESTREAM_HIGH_QUALITY',
  low: 'livestream:LIVESTREAM_LOW_QUALITY',
} as const satisfies Record<string, TextKey>;

/**
 * 1 and 2 give 'high', 3 to 6 give 'low'. Anything else, such as 0 or 7, gives undefined, and the
 * caller then keeps the layer it has.
 */
const layerFor = (quality: number) => {
  if (quality < 1 || quality > 6) return undefined;
  return quality <= 2 ? 'high' : 'low';
};

/** Receives the host's video and sound, in a quality that fits the network. */
export function useAudienceEngine(channelToken: ChannelToken | undefined, hostId: number) {
  const userId = useOwnId();
  const [engine, setEngine] = useState<VideoEngine>();
  const [isHostThere, setHostThere] = useState(false);
  const [isPictureOn, setPictureOn] = useState(true);
  const [layer, setLayer] = useState<'high' | 'low'>();
  const onQuality = useEffectEvent((quality: number) => setLayer(layerFor(quality) ?? layer));

  useEffect(() => {
    if (!channelToken || userId === undefined) return undefined;
    const { channelName: name, token, uid } = channelToken;
    const opened = openVideoEngine({
      role: 'audience',
      userId,
      // Uses `opened`, so it must not be called before `openVideoEngine` has returned.
      onReady() {
        opened.join({ name, token, uid });
        setEngine(opened);
      },
      onFailure: (error) => submitSentry('LivestreamAudience.@init', error),
      onQuality: (quality) => onQuality(quality),
      onHost: setHostThere,
      onPicture: setPictureOn,
    });
    return () => {
      opened.close();
      setEngine(undefined);
      setHostThere(false);
      setPictureOn(true);
    };
  }, [channelToken, userId]);
  // Runs again for a new engine too, because the layer outlives the old one.
  useEffect(() => {
    if (layer) engine?.chooseLayer(hostId, layer);
  }, [engine, hostId, layer]);

  return {
    engine,
    isPictureOn,
    hostConnected: isHostThere || !engine, // nothing is missed before joining
    qualityMessage: layer && qualityMessages[layer],
  };
}
