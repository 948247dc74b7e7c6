/** What was said in a room. */
import { useQuery } from '@tanstack/react-query';

import { groupChat } from '@/api/groupChat';
import type { RoomMessage } from '@/models/messages';
import type { ChatMessage } from '@/models/records';

import { useRefocusEffect } from '../../useRefocusEffect';
import { usePagedList } from '../pagedList';
import { queryClient } from '../queryClient';
import { gcQueryKeys } from '../queryKeys';
import { usePendingMessages } from './pendingMessages';
import { bodyOf, chatPage, orReport } from './roomQueries';
import { asSent } from './sentMessages';

const PAGE_SIZE = 25;
const ROUND = 180_000; // ms

// What the socket missed comes with the next round, also while the app is in the background.
queryClient.setQueryDefaults([gcQueryKeys.roomChats], {
  refetchInterval: ROUND,
  refetchIntervalInBackground: true,
});

const identify = ({ _id }: ChatMessage) => _id;
// A message that was confirmed late stands where it belongs.
const byTime = (a: ChatMessage, b: ChatMessage) =>
  a.createdAt === b.createdAt ? 0 : a.createdAt < b.createdAt ? 1 : -1;

/** What says nothing can't be drawn, and its neighbours look at it. */
const saysSomething = ({ contents }: Partial<ChatMessage>) => Boolean(contents?.[0]?.meta);

/** A room's messages, newest first, those that wait to be sent in front. */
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
 * The same for a row of a long list, which is drawn anew whenever it comes in sight: a room that was read
 * since the app started is known until the next round. What is said meanwhile is announced.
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
