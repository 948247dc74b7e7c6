/*
 * Stacks the comments, the products and the input row, and splits `chat` between them: the list
 * gets the data and paging, the input gets the draft and the submitting. The button handlers
 * aren't read here but pass through `row` to the input. Reactions float over the input row, as
 * both share one view.
 */
import { View } from 'react-native';

import type { LivestreamChat } from '@/hooks/api/livestreamChat';
import type { Livestream } from '@/models/records';
import { productsOf } from '@/utils/livestreamProducts';

import { Chats } from './Chats';
import { FloatingReactions } from './FloatingReactions';
import { LiveChatInput } from './LiveChatInput';
import { ProductList } from './ProductList';

interface StreamFooterProps {
  livestream: Livestream;
  chat: LivestreamChat;
  isReplay?: boolean;
  isAudience?: boolean;
  /**
   * False removes only the comments; the products and the text field stay.
   */
  showsChat?: boolean;
  reactions?: number | undefined; // each change lets one float
  onPressProducts: () => void;
  onPressReaction?: () => void;
  onShare: () => void;
}

/** The bottom of a stream: comments, products and the text field. */
export function StreamFooter({
  livestream,
  chat,
  isReplay = false,
  isAudience = false,
  showsChat = true,
  reactions = 0,
  ...row
}: StreamFooterProps) {
  const { id, user_id } = livestream;
  // Feeds both the list and `itemCount`, so the number at the input matches the products shown.
  const products = productsOf(livestream);
  return (
    <>
      {showsChat && (
        <Chats
          data={chat.data}
          onLoadMore={chat.onLoadMoreChat}
          onVisibleRows={chat.onVisibleRows}
        />
      )}
      <ProductList data={products} isAudience={isAudience} livestreamId={id} />
      <View>
        <LiveChatInput
          {...row}
          id={id}
          isAudience={isAudience}
          isLoading={chat.isSubmitting}
          itemCount={products.length}
          onChange={chat.setChatInput}
          onSubmit={chat.onSubmit}
          userId={user_id}
          value={chat.chatInput}
          {...(isReplay && { placeholder: 'Leave a comment' })}
        />
        <FloatingReactions count={reactions} />
      </View>
    </>
  );
}
