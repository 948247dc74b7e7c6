import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';

import { useUpdateLastSeen } from '@/hooks/api/chat/lastSeen';
import { useBlurEffect } from '@/hooks/useBlurEffect';
import { useForegroundEffect } from '@/hooks/useForegroundEffect';
import type { RoomMessage } from '@/models/messages';
import type { ChatRoomDetail } from '@/models/records';

interface Reading {
  room: ChatRoomDetail | undefined;
  chats: RoomMessage[];
  isReading: boolean; // the newest message is visible
}

/** Marks messages as read while the newest one is visible. */
export function useMarkAsRead(roomId: string, { room, chats, isReading }: Reading) {
  const { unread = 0, haveReadUntil } = room?.member ?? {};
  const { onSeen, onLeave } = useUpdateLastSeen(roomId);
  const see = () => {
    if (isReading && AppState.currentState !== 'background') onSeen();
  };
  const posted = chats.find(({ _id }) => _id);
  const seeNews = () => {
    // Equal times: the message came in the same millisecond as the last read mark.
    if (posted?.createdAt && posted.createdAt >= (haveReadUntil ?? '')) see();
  };
  const enter = useEffectEvent(see);
  const leave = useEffectEvent(onLeave);
  useEffect(() => {
    enter();
    return () => leave();
  }, [isReading]);
  const onNews = useEffectEvent(seeNews);
  useEffect(() => onNews(), [posted?._id, unread]);

  useBlurEffect(onLeave);
  useForegroundEffect(seeNews); // messages from meanwhile may arrive later
}
