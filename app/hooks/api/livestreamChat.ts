/*
 * Joins a paged list of a stream's messages with the field for writing a new one. Sending goes
 * through `createOnce` and leaves the list alone; a new message shows once it is in the cached
 * list, and the event on the bus only decides which row is highlighted. The field is emptied after
 * success and keeps its text after a failure.
 */
import { useRef, useState } from 'react';

import { createMessage, getAllMessages } from '@/api/livestreams';
import type { LiveMessage } from '@/models/records';
import { useBusEvent } from '@/services/eventBus';
import { useOwnId } from '@/store/ownId';

import { useUserAction } from '../useUserAction';
import { pageOf, usePagedList } from './cache/pagedList';
import { queryKeys } from './cache/queryKeys';
import { createOnce } from './publishing/createOnce';

export interface LivestreamChatMessage extends LiveMessage {
  highlight: boolean; // the user's own newest message since the chat was opened
}

export type LivestreamChat = ReturnType<typeof useLivestreamChat>;

/**
 * A stream's chat, newest first; with `comments` that of a replay. Not optimistic: the server
 * announces the user's own messages, too, and they show then.
 */
export function useLivestreamChat(streamId: number, comments = false) {
  const userId = useOwnId() ?? 0;
  const list = usePagedList({
    queryKey: [queryKeys.livestreamChat, streamId, comments],
    fetchPage: async (page) => pageOf(await getAllMessages(streamId, { page, comments })),
    order: (a, b) => b.id - a.id,
  });
  const [latest, setLatest] = useState<LiveMessage>();
  useBusEvent(`LIVESTREAM_NEW_CHAT_${streamId}`, setLatest);
  // Only the latest event counts: after the user's 9001, somebody else's 9002 makes this
  // undefined, and no row is highlighted.
  const highlighted = latest?.user_id === userId ? latest.id : undefined;

  const [chatInput, setChatInput] = useState('');
  const sent = useRef(new Set<string>()); // and maybe not announced yet
  const { action, isLoading } = useUserAction({
    act: async (message: string) => {
      const said = { user_id: userId, live_streaming_id: streamId, message };
      await createOnce<LiveMessage>({
        list: `livestream ${streamId}`,
        key: message,
        // The reply doesn't contain the new message.
        send: async () => ({
          ...(await createMessage(said)),
          data: { ...said, id: 0, user: null },
        }),
        // The newest messages are on the first page, so a message whose reply was lost can be
        // found there.
        read: async () => (await getAllMessages(streamId, { page: 1, comments })).data.data,
        known: sent.current.has(message) ? undefined : list.data,
        // Author and text have to do, as the reply brings no id; an earlier message with the same
        // text matches, too. Once a text is in `sent`, `list.data` may still lack that earlier
        // one, so it isn't given as what is known.
        isIt: (made) => made.user_id === userId && made.message === message,
      });
      sent.current.add(message);
      // What the user has typed while the message was on its way stays.
      setChatInput((now) => (now === message ? '' : now));
    },
    failure: 'Failed to send comment',
  });
  return {
    data: list.data.map((said): LivestreamChatMessage => ({
      ...said,
      highlight: said.id === highlighted,
    })),
    onLoadMoreChat: list.onEndReached,
    onVisibleRows: list.onVisibleRows,
    chatInput,
    setChatInput,
    isSubmitting: isLoading,
    onSubmit: () => void action(chatInput),
  };
}
