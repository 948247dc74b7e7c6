/*
 * Puts the viewer's controls over the host's video: header, chat, reactions, a notice about the
 * host's connection and a fading hint about quality. The livestream's data and connection state
 * come from the parent; the overlay itself keeps whether the viewer list is open and whether the
 * host has been gone for long enough to say so. The viewer list and the share overlay are rendered
 * beside ViewerOverlay, not inside it. The header is marked live or practice by whether the
 * livestream is public.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';

import { useLivestreamShare } from '@/components/livestreams/useLivestreamShare';
import { liveStreamType } from '@/config/constants';
import type { LivestreamChat } from '@/hooks/api/livestreamChat';
import { useFadeAnimation } from '@/hooks/useFadeAnimation';
import { useVisibilityToggle } from '@/hooks/useVisibilityToggle';
import { useTranslation, type TextKey } from '@/i18n';
import type { Livestream } from '@/models/records';
import { mixpanel } from '@/services/analytics';
import { isPublic } from '@/utils/livestreamStatus';

import { HostConnection } from './HostConnection';
import { LiveHeader } from './LiveHeader';
import { StreamHint } from './StreamHint';
import { ViewerOverlay } from './ViewerOverlay';
import { Viewers } from './Viewers';

interface AudienceOverlayProps {
  livestream: Livestream;
  chat: LivestreamChat;
  reactions: number | undefined;
  hostConnected: boolean;
  /**
   * A text key, translated here. Without one the hint's text is empty.
   */
  qualityMessage: TextKey | undefined;
  onClose: () => void;
  onPressReaction: () => void;
}

/** The viewer's controls over the host's video. */
export function AudienceOverlay({
  livestream,
  chat,
  reactions,
  hostConnected,
  qualityMessage,
  onClose,
  onPressReaction,
}: AudienceOverlayProps) {
  const { t } = useTranslation();
  const { id, title, highest_views, user } = livestream;
  // Lags behind hostConnected, so a brief drop doesn't make the notice flicker. The hint's
  // position depends on it as well.
  const isHostMissed = useHostMissed(hostConnected);
  const { fadeOpacity, toggleOpacity } = useFadeAnimation(false);
  // As an effect event it calls the latest toggleOpacity without being a dependency, so a new
  // function on a later render doesn't start the fade again.
  const showQuality = useEffectEvent(toggleOpacity);
  // Runs when the message changes. The same message twice in a row fades in once; it shows again
  // after another message or undefined in between.
  useEffect(() => {
    if (qualityMessage) showQuality();
  }, [qualityMessage]);

  const viewers = useVisibilityToggle();
  // The hook supplies both the toggle and the overlay, so renderShareOverlay has to be rendered
  // below for sharing to appear.
  const { onToggleShare, renderShareOverlay } = useLivestreamShare(livestream, 'invitation', {
    isDark: true,
  });
  return (
    <>
      <ViewerOverlay
        chat={chat}
        header={
          <LiveHeader
            onClose={onClose}
            onPressViewers={viewers.onToggleVisibility}
            reactionCount={reactions}
            title={title}
            type={isPublic(livestream) ? liveStreamType.live : liveStreamType.practice}
            userAvatar={user?.avatar}
            userName={user?.name}
            viewsCount={highest_views}
          />
        }
        hintAt={isHostMissed ? 100 : 150}
        livestream={livestream}
        onPressReaction={onPressReaction}
        onShare={() => {
          mixpanel.track('livestream_share_press', { id });
          onToggleShare();
        }}
        reactions={reactions}>
        {isHostMissed && <HostConnection />}
        <StreamHint opacity={fadeOpacity} style={styles.quality}>
          {qualityMessage ? t(qualityMessage) : ''}
        </StreamHint>
      </ViewerOverlay>
      <Viewers
        id={id}
        isVisible={viewers.isVisible}
        onClose={viewers.onToggleVisibility}
        onShare={onToggleShare}
      />
      {renderShareOverlay()}
    </>
  );
}

const PATIENCE = 500; // ms; shorter interruptions aren't reported

/**
 * Follows the connection with a delay in both directions. Lost at 0 ms and back at 300, the first
 * timer is cleared and the second sets false at 800, so nothing was shown. After a longer loss the
 * notice stays until the connection has held for 500 ms.
 */
function useHostMissed(isConnected: boolean) {
  // Starts as false, so a viewer who joins before the host is connected isn't told at once.
  const [isMissed, setMissed] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setMissed(!isConnected), PATIENCE);
    // Without this an outdated timer could still report a state that has since changed.
    return () => clearTimeout(timer);
  }, [isConnected]);
  return isMissed;
}

const styles = StyleSheet.create({ quality: { alignSelf: 'stretch', marginTop: 'auto' } });
