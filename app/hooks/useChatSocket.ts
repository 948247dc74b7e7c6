import { useEffect } from 'react';

import { normalize } from '@/models/normalize';
import type { ChatMessage, ChatRoom } from '@/models/records';
import { mixpanel } from '@/services/analytics';
import { chatSocket, connectSocket } from '@/services/chatSocket';
import { submitSentry } from '@/services/crashReports';
import { getLoginToken } from '@/services/loginToken';
import { useOwnId } from '@/store/ownId';

import { invalidate } from './api/cache/optimisticUpdates';
import { queryClient } from './api/cache/queryClient';
import { gcQueryKeys } from './api/cache/queryKeys';
import { applyRoomEvent } from './api/chat/roomEvents';

const { userRooms, joinnableRooms, ...ofOneRoom } = gcQueryKeys;

/** Keeps the chat socket connected, and the cached rooms up to date. */
export function useChatSocket() {
  const userId = useOwnId();

  useEffect(() => {
    let isConnected = false;
    let hasBeenConnected = false;
    const onConnect = () => {
      mixpanel.timeEvent('socket_connected');
      if (hasBeenConnected) readAllAgain();
      else void catchUp();
      isConnected = true;
      hasBeenConnected = true;
    };
    const onDisconnect = () => {
      // Failed attempts to connect also end here.
      if (isConnected) mixpanel.track('socket_connected'); // logs how long the connection lasted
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

const cachedRooms = () => queryClient.getQueryData<ChatRoom[]>([userRooms]) ?? [];

/** Events during the disconnect are lost, and pins and deletions never have any. */
function readAllAgain() {
  for (const name of Object.values(gcQueryKeys)) void invalidate([name]);
}

function readRoomAgain(roomId: string) {
  for (const name of Object.values(ofOneRoom)) void invalidate([name, roomId]);
}

/**
 * The first screen fetches the rooms before the socket is connected. A room with messages from that
 * gap has changed by then, and only such rooms are refetched.
 */
async function catchUp() {
  const before = cachedRooms();
  await invalidate([userRooms]);
  for (const room of cachedRooms()) {
    if (!before.includes(room)) readRoomAgain(room.id); // unchanged rooms keep their identity
  }
}

/** The server sends "room:12" for every room in which the user is active at that moment. */
function onChatEvent(event: string, message: ChatMessage) {
  const [kind, roomId] = event.split(':');
  if (kind !== 'room' || !roomId) return;
  const room = cachedRooms().find(({ id }) => id === roomId);
  if (room?.member.status === 'active') {
    try {
      applyRoomEvent(normalize(message) as ChatMessage, roomId);
    } catch (error) {
      submitSentry('GroupChat.@socketConnect', error);
    }
  } else {
    // The user was just let into this room.
    for (const name of [userRooms, joinnableRooms]) void invalidate([name]);
    readRoomAgain(roomId);
  }
}
