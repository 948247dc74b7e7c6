/*
 * Stacks what a viewer sees: the cover at the bottom, the host's video over it once engine and
 * host are both there, and the controls on top. While the device is offline, a notice takes the
 * place of the controls.
 */
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

import { Picture } from '@/components/controls/Picture';
import type { Seat } from '@/hooks/api/livestreamOnAir';
import { useNetInfo } from '@/hooks/useNetInfo';
import { VideoSurface } from '@/platform/videoEngine';

import { AudienceOverlay } from './AudienceOverlay';
import { StreamOffline } from './StreamNotice';
import { useAudienceEngine } from './useAudienceEngine';

/**
 * The two omitted props come from useAudienceEngine below, so a caller cannot supply them.
 */
interface LivestreamAudienceProps extends Omit<
  ComponentProps<typeof AudienceOverlay>,
  'hostConnected' | 'qualityMessage'
> {
  /**
   * Undefined until a seat has been obtained; the cover shows in the meantime.
   */
  seat: Seat | undefined;
}

/** The host's picture, and over it all that a viewer can do. */
export function LivestreamAudience({ seat, ...overlay }: LivestreamAudienceProps) {
  const { user_id: hostId, thumbnail } = overlay.livestream;
  // Called whatever the connection is, so going offline swaps only the overlay and does not
  // unmount the engine's hook.
  const { engine, ...reception } = useAudienceEngine(seat, hostId);
  const connection = useNetInfo();
  return (
    <>
      <Picture source={thumbnail} style={StyleSheet.absoluteFill} />
      {engine && reception.hostConnected && (
        <VideoSurface engine={engine} hostId={hostId} style={StyleSheet.absoluteFill} />
      )}
      {connection.isConnected ? (
        <AudienceOverlay {...overlay} {...reception} />
      ) : (
        <StreamOffline {...connection} message="general:GENERAL_OFFLINE_TEXT" />
      )}
    </>
  );
}
