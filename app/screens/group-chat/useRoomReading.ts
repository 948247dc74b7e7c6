import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import { AppState } from 'react-native';

import { isCurrent } from '@/hooks/api/chat/roomQueries';
import { useUpdateLastSeen } from '@/hooks/api/chat/roomReading';
import { useReturnToApp } from '@/hooks/useReturnToApp';
import { useWhenLeft } from '@/hooks/useWhenLeft';
import type { RoomMessage } from '@/models/messages';
import type { ChatRoomDetail } from '@/models/records';

import { keyOf, type Unseen } from './MessageList';

interface Reading {
  room: ChatRoomDetail | undefined;
  chats: RoomMessage[];
  isShown: boolean; // the messages are there, and the user may read them
  isFocused: boolean;
  entry: object; // another one each time that somebody goes to the room, not when they come back to it
  toNewest: () => void;
}

/**
 * What is said in a room counts as read while the newest of it is in sight. What was unread when the
 * room came in front stays marked until it is left.
 */
export function useRoomReading(roomId: string, reading: Reading) {
  const { room, chats, isShown, isFocused, entry, toNewest } = reading;
  const { unread = 0, haveReadUntil } = room?.member ?? {};
  const isThere = isFocused && room !== undefined;

  const [unseen, setUnseen] = useState<Unseen>();
  if (!isFocused && unseen) setUnseen(undefined);
  if (isThere) {
    if (!unseen) setUnseen({ since: haveReadUntil, until: undefined });
    else if (!unseen.until && haveReadUntil && haveReadUntil !== unseen.since) {
      setUnseen({ ...unseen, until: haveReadUntil });
    }
  }

  // A room's screen stays where it was left. Whoever goes there anew sees what was said since.
  const [isAtEnd, setAtEnd] = useState(true);
  const newest = chats[0] && keyOf(chats[0]);
  const [last, setLast] = useState({ entry, newest, isNews: false });
  if (isFocused && (last.entry !== entry || last.newest !== newest)) {
    const hasNews = unread > 0 || last.newest !== newest || !isCurrent(roomId);
    const isNews = last.entry !== entry && hasNews;
    setLast({ entry, newest, isNews });
    if (isNews) setAtEnd(true);
  }
  const show = useEffectEvent(toNewest);
  useLayoutEffect(() => {
    if (last.isNews) show();
  }, [last]);

  const { onSeen, onLeave } = useUpdateLastSeen(roomId);
  const isReading = isThere && isShown && isAtEnd;
  const see = () => {
    if (isReading && AppState.currentState !== 'background') onSeen();
  };
  const posted = chats.find(({ _id }) => _id);
  const seeNews = () => {
    if ((posted?.createdAt ?? '') > (haveReadUntil ?? '')) see();
  };
  const enter = useEffectEvent(see);
  const leave = useEffectEvent(onLeave);
  useEffect(() => {
    enter();
    return () => leave();
  }, [isReading]);
  const onNews = useEffectEvent(seeNews);
  useEffect(() => onNews(), [posted?._id, unread]);

  // Who comes back from another app enters the room anew. What was said meanwhile may still be to come.
  useWhenLeft(onLeave);
  useReturnToApp(() => {
    if (isThere) setUnseen(undefined);
    seeNews();
  });
  return { unseen, isAtEnd, setAtEnd };
}
