import { useEffect, useEffectEvent, useState } from 'react';
import { AppState } from 'react-native';

import { useUpdateLastSeen } from '@/hooks/api/chat/roomReading';
import { useReturnToApp } from '@/hooks/useReturnToApp';
import type { ChatRoomDetail } from '@/models/records';

import type { Unseen } from './MessageList';

interface Reading {
  room: ChatRoomDetail | undefined;
  isFocused: boolean;
  isNew: boolean; // still to be introduced to the room
  newest: string | undefined; // id of the last message that is posted
}

/**
 * While a room is in front, what is said there counts as read. What was unread when it came in front
 * stays marked until it is left.
 */
export function useRoomReading(roomId: string, { room, isFocused, isNew, newest }: Reading) {
  const { unread = 0, haveReadUntil, role, status } = room?.member ?? {};
  const isThere = isFocused && room !== undefined;

  const [unseen, setUnseen] = useState<Unseen>();
  if (!isFocused && unseen) setUnseen(undefined);
  if (isThere) {
    if (!unseen) setUnseen({ since: haveReadUntil, until: undefined });
    else if (!unseen.until && haveReadUntil && haveReadUntil !== unseen.since) {
      setUnseen({ ...unseen, until: haveReadUntil });
    }
  }

  const updateLastSeen = useUpdateLastSeen(roomId);
  const onSeen = useEffectEvent(() => void updateLastSeen());
  const onLeave = useEffectEvent(() => {
    if (!isNew) void updateLastSeen();
  });
  useEffect(() => {
    if (!isThere) return undefined;
    onSeen();
    return () => onLeave();
  }, [isThere, isNew, role, status]);

  const [isAtEnd, setAtEnd] = useState(true);
  const onNews = useEffectEvent(() => {
    if (isThere && isAtEnd && AppState.currentState !== 'background') void updateLastSeen();
  });
  useEffect(() => {
    if (unread > 0) onNews();
  }, [isAtEnd, unread]);
  useEffect(() => onNews(), [newest]); // what the socket has missed isn't counted here

  // Who comes back from another app enters the room anew: it may not know yet what was said meanwhile.
  useReturnToApp(() => {
    if (!isThere) return;
    setUnseen(undefined);
    void updateLastSeen();
  });
  return { unseen, isAtEnd, setAtEnd };
}
