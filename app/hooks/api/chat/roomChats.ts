/** The messages of a room. */
import { useQuery } from '@tanstack/react-query';

import { groupChat } from '@/api/groupChat';
import type { RoomMessage } from '@/models/messages';
import type { ChatMessage } from '@/models/records';

import { useRefocusEffect } from '../../useRefocusEffect';
import { usePagedList } from '../cache/pagedList';
import { queryClient } from '../cache/queryClient';
import { gcQueryKeys } from '../cache/queryKeys';
import { usePendingMessages } from './pendingMessages';
import { bodyOf, chatPage, orReport } from './roomQueries';
import { asSent } from './sentMessages';

const PAGE_SIZE = 25;
const ROUND = 180_000; // ms

// Polls for messages that the socket has missed, also in the background.
queryClient.setQueryDefaults([gcQueryKeys.roomChats], {
  refetchInterval: ROUND,
  refetchIntervalInBackground: true,
});

const identify = ({ _id }: ChatMessage) => _id;
// A message that was confirmed late is sorted by its time.
const byTime = (a: ChatMessage, b: ChatMessage) =>
  a.createdAt === b.createdAt ? 0 : a.createdAt < b.createdAt ? 1 : -1;

/** A message without contents would crash its row and its neighbours. */
const saysSomething = ({ contents }: Partial<ChatMessage>) => Boolean(contents?.[0]?.meta);

/** A room's messages, newest first, beginning with the unsent ones. */
export function useFetchRoomChats(roomId: string, staleTime = () => 0) {
  const { data, ...list } = usePagedList({
    queryKey: [gcQueryKeys.roomChats, roomId],
    fetchPage: (page) =>
      orReport('@fetchRoomChats', async () => {
        const { messages } = bodyOf(await groupChat.getRoomMessages(roomId, page, PAGE_SIZE));
        const { data, ...rest } = chatPage(messages, page, PAGE_SIZE);
        return { ...rest, data: data.filter(saysSomething) };
      }),
    identify,
    order: byTime,
    staleTime,
  });
  const unsent = usePendingMessages(roomId);
  const chats: RoomMessage[] = [...unsent, ...data.map(asSent)];
  return { ...list, chats };
}

const started = Date.now();

/**
 * The same for a row of Home, which is mounted again whenever it is scrolled into view. Messages
 * that were fetched since the app started stay fresh until the next poll: the socket announces new
 * ones.
 */
export const useRowChats = (roomId: string) =>
  useFetchRoomChats(roomId, () => Math.min(ROUND, Date.now() - started));

const none: ChatMessage[] = [];

/** Newest pin first. No event tells of a new one. */
export function useFetchPinnedMessages(roomId: string) {
  const {
    data = none,
    isLoading,
    refetch,
  } = useQuery({
    queryKey: [gcQueryKeys.roomPinnedChats, roomId],
    queryFn: () =>
      orReport('@fetchPinMessages', async () => {
        const { messages = [] } = bodyOf(await groupChat.fetchPinnedMessages(roomId));
        return messages.filter(saysSomething);
      }),
  });
  useRefocusEffect(() => void refetch());
  return { data, isLoading };
}
