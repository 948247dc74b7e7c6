import { useEffectEvent, useLayoutEffect, useState } from 'react';

import { isCurrent } from '@/hooks/api/chat/roomQueries';
import type { ChatRoomDetail } from '@/models/records';

interface Place {
  room: ChatRoomDetail | undefined;
  newest: string | undefined; // key of the newest message
  isFocused: boolean;
  entry: object; // another one each time that somebody goes to the room, not when they come back to it
  toNewest: () => void;
}

/**
 * A room's screen stays where it was left. Whoever goes there anew sees what was said since. Tells whether
 * the newest message is in sight.
 */
export function useScrollToNews(roomId: string, place: Place) {
  const { room, newest, isFocused, entry, toNewest } = place;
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
