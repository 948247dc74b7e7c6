import { useEffect } from 'react';

import type { ChatMessage, ChatRoom } from '@/models/records';
import { mixpanel } from '@/services/analytics';
import { chatSocket, connectSocket } from '@/services/chatSocket';
import { submitSentry } from '@/services/crashReports';
import { getLoginToken } from '@/services/loginToken';
import { useAppSelector } from '@/store';

import { applyRoomEvent } from './api/chatCache';
import { queryClient } from './api/queryClient';
import { gcQueryKeys } from './api/queryKeys';

/** Keeps the chat connected, and the cached rooms up to date with what it tells. */
export function useChatSocket() {
  const userId = useAppSelector(({ authentication }) => authentication.profileData.id);

  useEffect(() => {
    let isConnected = false;
    const onConnect = () => {
      isConnected = true;
      mixpanel.timeEvent('socket_connected');
      // What was said before, or during a break, isn't told any more.
      for (const name of [gcQueryKeys.userRooms, gcQueryKeys.roomChats]) {
        void queryClient.invalidateQueries({ queryKey: [name] });
      }
    };
    const onDisconnect = () => {
      // Attempts that fail are told too.
      if (isConnected) mixpanel.track('socket_connected'); // with the time it lasted
      isConnected = false;
    };
    chatSocket.on('connect', onConnect).on('disconnect', onDisconnect).onAny(onChatEvent);
    return () => {
      chatSocket.off('connect', onConnect).off('disconnect', onDisconnect).offAny(onChatEvent);
    };
  }, []);

  useEffect(() => {
    if (userId === undefined) return;
    getLoginToken().then(
      (token) => token && connectSocket(userId, token),
      (error: unknown) => submitSentry('GroupChat.@socketConnect', error)
    );
  }, [userId]);
}

/** The server sends "room:12" for every room in which the user is active at that moment. */
function onChatEvent(event: string, message: ChatMessage) {
  const [kind, roomId] = event.split(':');
  if (kind !== 'room' || !roomId) return;
  const rooms = queryClient.getQueryData<ChatRoom[]>([gcQueryKeys.userRooms]);
  const room = rooms?.find(({ id }) => id === roomId);
  if (room?.member.status === 'active') {
    try {
      applyRoomEvent(message, roomId);
    } catch (error) {
      submitSentry('GroupChat.@socketConnect', error);
    }
  } else {
    // Somebody has just let the user in.
    for (const key of [[gcQueryKeys.userRooms], [gcQueryKeys.room, roomId]]) {
      void queryClient.invalidateQueries({ queryKey: key }, { cancelRefetch: false });
    }
  }
}
