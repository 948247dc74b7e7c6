/*
 * Joins the header, chat and sharing of a recorded stream around a player that the parent owns.
 * The seek bar and the children pass through unopened to the viewer overlay, so playback state
 * stays out of here.
 */
import type { ReactNode } from 'react';

import { useLivestreamShare } from '@/components/livestreams/useLivestreamShare';
import { liveStreamType } from '@/config/constants';
import { useLivestreamChat } from '@/hooks/api/livestreamChat';
import type { Livestream } from '@/models/records';
import { mixpanel } from '@/services/analytics';

import { LiveHeader } from './LiveHeader';
import { ViewerOverlay } from './ViewerOverlay';

interface ReplayOverlayProps {
  livestream: Livestream;
  /**
   * Separate from `livestream` because the parent holds the count as it was on opening, while
   * `highest_views` may have moved on.
   */
  views: number;
  onClose: () => void;
  /**
   * The parent passes an empty spacer until the duration is known.
   */
  seekbar: ReactNode;
  children: ReactNode; // shown instead of a video that is loading or has failed
}

/** The controls over a recorded stream. */
export function ReplayOverlay({ livestream, views, onClose, ...overlay }: ReplayOverlayProps) {
  const { id, title, thumbnail, reactions, user } = livestream;
  const chat = useLivestreamChat(id, true);
  const { onToggleShare, renderShareOverlay } = useLivestreamShare(livestream, 'replay', {
    imageUri: thumbnail,
    isDark: true,
  });
  // The share overlay is rendered after the controls, as their sibling, and so isn't confined to
  // their layout.
  return (
    <>
      <ViewerOverlay
        {...overlay}
        chat={chat}
        header={
          <LiveHeader
            onClose={onClose}
            reactionCount={reactions}
            title={title}
            type={liveStreamType.replay}
            userAvatar={user?.avatar}
            userName={user?.name}
            viewsCount={views}
          />
        }
        isReplay
        livestream={livestream}
        onShare={() => {
          mixpanel.track('livestream_replay_share_press', { id });
          onToggleShare();
        }}
      />
      {renderShareOverlay()}
    </>
  );
}
