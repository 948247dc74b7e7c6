/*
 * Stacks what a viewer sees during a broadcast: the cover at the bottom, the host's video above
 * it, and the controls or an offline notice on top. The engine hook takes the channel token and
 * gives back the video engine and the state of reception, which goes on to the controls together
 * with the chat. Losing the connection swaps the top layer and leaves the chat state here
 * untouched.
 */
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

import { useLivestreamChat } from '@/hooks/api/livestreamChat';
import type { ChannelToken } from '@/hooks/api/livestreamOnAir';
import { useNetInfo } from '@/hooks/useNetInfo';
import { VideoSurface } from '@/platform/videoEngine';

import { AudienceOverlay } from './AudienceOverlay';
import { StreamCover } from './StreamCover';
import { StreamOffline } from './StreamNotice';
import { useAudienceEngine } from './useAudienceEngine';

/**
 * The three omitted props are made in the component from its own hooks, so a caller can't pass
 * them.
 */
interface LivestreamAudienceProps extends Omit<
  ComponentProps<typeof AudienceOverlay>,
  'chat' | 'hostConnected' | 'qualityMessage'
> {
  channelToken: ChannelToken | undefined;
}

/** The host's picture, and over it all that a viewer can do. */
export function LivestreamAudience({ channelToken, ...overlay }: LivestreamAudienceProps) {
  const { id, user_id: hostId, thumbnail } = overlay.livestream;
  const { engine, isPictureOn, ...reception } = useAudienceEngine(channelToken, hostId);
  const connection = useNetInfo();
  const chat = useLivestreamChat(id); // keeps the typed text when the connection breaks
  return (
    <>
      <StreamCover thumbnail={thumbnail} />
      {engine && reception.hostConnected && (
        <VideoSurface
          engine={engine}
          hostId={hostId}
          style={[StyleSheet.absoluteFill, !isPictureOn && styles.hidden]}
        />
      )}
      {connection.isConnected ? (
        <AudienceOverlay {...overlay} {...reception} chat={chat} />
      ) : (
        <StreamOffline {...connection} message="general:GENERAL_OFFLINE_TEXT" />
      )}
    </>
  );
}

const styles = StyleSheet.create({ hidden: { display: 'none' } }); // its sound goes on
