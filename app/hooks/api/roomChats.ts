import { groupChat } from '@/api/groupChat';
import type { ChatMessage } from '@/models/records';
import { submitSentry } from '@/services/crashReports';

import { usePagedList, type Page } from './pagedList';
import { fetchPendingChats, type PendingMessage } from './pendingMessages';
import { queryClient } from './queryClient';
import { gcQueryKeys } from './queryKeys';

/** A message of the server's, or one composed here, which keeps its `tempId` once the server has it. */
export type RoomMessage = ChatMessage | (PendingMessage & Partial<ChatMessage>);

const PAGE_SIZE = 25;

// What the socket missed comes with the next round, also while the app is in the background.
queryClient.setQueryDefaults([gcQueryKeys.roomChats], {
  refetchInterval: 180_000,
  refetchIntervalInBackground: true,
});

async function fetchRoomChats(roomId: string, page: number): Promise<Page<RoomMessage>> {
  try {
    const { messages } = (await groupChat.getRoomMessages(roomId, page, PAGE_SIZE)).data;
    const unsent = page === 1 ? await fetchPendingChats(roomId) : [];
    return {
      data: [...unsent, ...messages],
      ...(messages.length >= PAGE_SIZE && { nextPage: page + 1 }),
    };
  } catch (error) {
    submitSentry('@fetchRoomChats', error);
    throw error;
  }
}

/** A room's messages, newest first, those that wait to be sent in front. */
export function useFetchRoomChats(roomId: string) {
  const { data, ...list } = usePagedList({
    queryKey: [gcQueryKeys.roomChats, roomId],
    fetchPage: (page) => fetchRoomChats(roomId, page),
    identify: (message) => message._id ?? ('tempId' in message ? message.tempId : message),
  });
  return { ...list, chats: data };
}
