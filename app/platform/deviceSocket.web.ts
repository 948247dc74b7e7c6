/** Lets the local back end act as push service and open links in a browser. */
import { io, type Socket } from 'socket.io-client';

import { apiUrl } from '@/config/addresses';
import type { LinkParams, Push } from '@/models/records';
import { firstScreenRendered } from '@/utils/firstScreenRendered';

const KEY = 'deviceToken';

function makeToken() {
  const token = `web-${crypto.getRandomValues(new Uint32Array(2)).join('')}`;
  window.localStorage.setItem(KEY, token);
  return token;
}
export let deviceToken = window.localStorage.getItem(KEY) ?? makeToken();

interface FromServer {
  push: (push: Push) => void;
  link: (link: LinkParams) => void;
}

interface ToServer {
  register: (device: { token: string; platform: 'web' }) => void;
  subscribe: (topic: string, done: () => void) => void;
  unsubscribe: (topic: string, done: () => void) => void;
}

// A separate connection, because the chat's is closed at sign-out.
const socket: Socket<FromServer, ToServer> = io(`${apiUrl}/device`, {
  autoConnect: false,
  forceNew: true,
  transports: ['websocket'],
});
const register = () => socket.emit('register', { token: deviceToken, platform: 'web' });
socket.on('connect', register);

export function renewDeviceToken() {
  deviceToken = makeToken();
  if (socket.connected) register();
}

/** Connects when it is first used, but not before the first screen has rendered. */
export function deviceSocket() {
  if (!socket.active) void firstScreenRendered.then(() => socket.connect());
  return socket;
}
