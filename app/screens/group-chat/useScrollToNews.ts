import { useEffectEvent, useLayoutEffect, useState } from 'react';

import { isCurrent } from '@/hooks/api/chat/roomQueries';
import type { ChatRoomDetail } from '@/models/records';

interface RoomVisit {
  room: ChatRoomDetail | undefined;
  newest: string | undefined; // the newest message's key
  isFocused: boolean;
  entry: object; // a new object with each visit, but not when the user comes back to it
  toNewest: () => void;
}

/**
 * Scrolls to the newest messages when the room is opened again: its screen stays mounted, and with
 * it the old scroll position. Returns whether the newest message is visible.
 */
export function useScrollToNews(roomId: string, visit: RoomVisit) {
  const { room, newest, isFocused, entry, toNewest } = visit;
  const { unread = 0 } = room?.member ?? {};
  const [isAtEnd, setAtEnd] = useState(true);
  const [last, setLast] = useState({ entry, newest, isNews: false });
  if (isFocused && (last.entry !== entry || last.newest !== newest)) {
    const hasNews = unread > 0 || last.newest !== newest || !isCurrent(roomId);
    const isNews = last.entry !== entry && hasNews;
    setLast({ entry, newest, isNews });
    if (isNews) setAtEnd(true);
  }
  const scroll = useEffectEvent(toNewest);
  useLayoutEffect(() => {
    if (last.isNews) scroll();
  }, [last]);
  return { isAtEnd, setAtEnd };
}
