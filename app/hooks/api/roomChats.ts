/** What was said in a room. */
import { useQuery } from '@tanstack/react-query';

import { groupChat } from '@/api/groupChat';
import type { RoomMessage } from '@/models/messages';
import type { ChatMessage } from '@/models/records';

import { usePendingMessages } from './messageSending';
import { usePagedList } from './pagedList';
import { queryClient } from './queryClient';
import { gcQueryKeys } from './queryKeys';
import { chatPage, orReport } from './roomQueries';

const PAGE_SIZE = 25;

// What the socket missed comes with the next round, also while the app is in the background.
queryClient.setQueryDefaults([gcQueryKeys.roomChats], {
  refetchInterval: 180_000,
  refetchIntervalInBackground: true,
});

const identify = (message: RoomMessage) => message._id;

/** A room's messages, newest first, those that wait to be sent in front. */
export function useFetchRoomChats(roomId: string) {
  const { data, ...list } = usePagedList<RoomMessage>({
    queryKey: [gcQueryKeys.roomChats, roomId],
    fetchPage: (page) =>
      orReport('@fetchRoomChats', async () => {
        const { messages } = (await groupChat.getRoomMessages(roomId, page, PAGE_SIZE)).data;
        return chatPage(messages, page, PAGE_SIZE);
      }),
    identify,
  });
  const unsent = usePendingMessages(roomId);
  return { ...list, chats: unsent.length > 0 ? [...unsent, ...data] : data };
}

const none: ChatMessage[] = [];

/** Newest pin first. */
export function useFetchPinnedMessages(roomId: string) {
  const { data = none, isLoading } = useQuery({
    queryKey: [gcQueryKeys.roomPinnedChats, roomId],
    queryFn: () =>
      orReport('@fetchPinMessages', async () => {
        const { messages = [] } = (await groupChat.fetchPinnedMessages(roomId)).data;
        return messages;
      }),
  });
  return { data, isLoading };
}
