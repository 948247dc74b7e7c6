/** The only connection to the chat server, made for a signed-in user. */
import { io } from 'socket.io-client';

import { csUrl } from '@/config/addresses';

import { onSignOut } from './session';

export const chatSocket = io(csUrl, { transports: ['websocket'], autoConnect: false, auth: {} });

/** Connects as this user, and first closes a connection of another one. */
export function connectSocket(userId: number, token: string) {
  const auth = { userId: String(userId), token };
  const current = chatSocket.auth as Partial<typeof auth>;
  const isSame = current.userId === auth.userId && current.token === auth.token;
  if (chatSocket.active && isSame) return;
  chatSocket.disconnect();
  chatSocket.auth = auth;
  chatSocket.connect();
}

function disconnectSocket() {
  chatSocket.disconnect();
}

onSignOut('chatSocket', () => {
  disconnectSocket();
  chatSocket.auth = {};
  chatSocket.off();
});
