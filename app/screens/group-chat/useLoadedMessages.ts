import { useState } from 'react';

import type { useFetchRoomChats } from '@/hooks/api/chat/roomChats';

/**
 * When a room is read again it has as many pages as before, and new messages push the oldest off them.
 * Who is reading back keeps those: their page is asked for at the list's end, as any other.
 */
export function useLoadedMessages(
  { chats, hasNextPage }: ReturnType<typeof useFetchRoomChats>,
  isReadingBack: boolean
) {
  const [loaded, setLoaded] = useState(chats);
  const oldest = chats.at(-1)?._id;
  const place =
    isReadingBack && hasNextPage ? loaded.findLastIndex(({ _id }) => _id === oldest) : -1;
  const all = place < 0 ? chats : [...chats, ...loaded.slice(place + 1)];
  if (all.length !== loaded.length || all.at(-1)?._id !== loaded.at(-1)?._id) setLoaded(all);
  return all;
}
