/*
 * Lays the viewer's controls over a livestream: the header on top, the share overlay in the
 * middle, and chat, products and input at the bottom. The chat hook owns both the messages and the
 * text being typed, so Chats and LiveChatInput work from the same state. Reactions and closing are
 * left to the parent through callbacks.
 */
import { View } from 'react-native';

import { useLivestreamShare } from '@/components/livestreams/useLivestreamShare';
import { liveStreamType } from '@/config/constants';
import { useLivestreamChat } from '@/hooks/api/livestreamChat';
import type { TextKey } from '@/i18n';
import type { Livestream } from '@/models/records';
import { mixpanel } from '@/services/analytics';
import { productsOf } from '@/utils/livestreamProducts';

import { Chats } from './Chats';
import { LiveChatInput } from './LiveChatInput';
import { LiveHeader } from './LiveHeader';
import { ProductList } from './ProductList';
import { StreamOverlay } from './StreamOverlay';

export interface AudienceOverlayProps {
  livestream: Livestream;
  /**
   * Passed on to the header as it is, undefined included.
   */
  reactions: number | undefined;
  hostConnected: boolean;
  qualityMessage: TextKey | undefined;
  onClose: () => void;
  onPressReaction: () => void;
}

/** What a viewer sees over the host's picture. */
export function AudienceOverlay({
  livestream,
  reactions,
  onClose,
  onPressReaction,
}: AudienceOverlayProps) {
  // The type goes through Number before it is compared, so 1 and '1' both give the live label and
  // other values give practice.
  const { id, title, type, highest_views, user, user_id } = livestream;
  const chat = useLivestreamChat(id);
  // Used twice: the list is left out when there are no products, and the input gets their count.
  const products = productsOf(livestream);
  // The hook keeps the state of the overlay. The input's share button toggles it, and the body of
  // StreamOverlay renders it.
  const { onToggleShare, renderShareOverlay } = useLivestreamShare(livestream, 'invitation', {
    isDark: true,
  });
  return (
    <StreamOverlay
      footer={
        <>
          <Chats data={chat.data} onLoadMore={chat.onLoadMoreChat} />
          {products.length > 0 && <ProductList data={products} isAudience livestreamId={id} />}
          <LiveChatInput
            id={id}
            isAudience
            isLoading={chat.isSubmitting}
            itemCount={products.length}
            onChange={chat.setChatInput}
            onPressProducts={() => {}}
            onPressReaction={onPressReaction}
            onShare={() => {
              // Counts the press itself, whether or not the user goes on to share.
              mixpanel.track('livestream_share_press', { id });
              onToggleShare();
            }}
            onSubmit={chat.onSubmit}
            userId={user_id}
            value={chat.chatInput}
          />
        </>
      }
      header={
        <LiveHeader
          onClose={onClose}
          reactionCount={reactions}
          title={title}
          type={Number(type) === 1 ? liveStreamType.live : liveStreamType.practice}
          userAvatar={user?.avatar}
          userName={user?.name}
          viewsCount={highest_views}
        />
      }>
      <View>{renderShareOverlay()}</View>
    </StreamOverlay>
  );
}
