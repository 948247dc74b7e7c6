/** The native modules below React Native's XMLHttpRequest and WebSocket. */
import { request, type ClientRequest } from 'node:http';
import { WebSocket } from 'ws';

export type Emit = (event: string, payload: unknown) => void;

type Data = { string?: string } | null;

const nothing = () => {};
const listens = { addListener: nothing, removeListeners: nothing };

/**
 * Sends the app's requests over real HTTP and reports each as events in React Native's form. A
 * request is in `open` from its start until it completes, fails or is aborted.
 */
export function network(os: 'ios' | 'android', emit: Emit) {
  const open = new Map<number, ClientRequest>();
  const send = (
    id: number,
    method: string,
    url: string,
    headers: Record<string, string>,
    data: Data
  ) => {
    const over = (message = '') => {
      // Whoever removes the id first reports the end, so there is one such event at most, and none
      // after an abort.
      if (open.delete(id)) emit('didCompleteNetworkResponse', [id, message, false]);
    };
    const call = request(url, { method, headers }, (reply) => {
      const chunks: Buffer[] = [];
      reply.on('data', (chunk: Buffer) => chunks.push(chunk));
      reply.on('error', ({ message }) => over(message));
      reply.on('end', () => {
        emit('didReceiveNetworkResponse', [id, reply.statusCode, reply.headers, url]);
        // Decoded as a whole: a character of several bytes may be split between two chunks.
        emit('didReceiveNetworkData', [id, Buffer.concat(chunks).toString()]);
        over();
      });
    });
    call.on('error', ({ message }) => over(message));
    // Errors are emitted after this code has run, so `over` finds the entry.
    open.set(id, call.end(data?.string));
  };

  let last = 0;
  const onIos = (
    ask: { method: string; url: string; headers: Record<string, string>; data: Data },
    tellId: (id: number) => void
  ) => {
    last += 1;
    // On iOS the module hands out the ids. The app learns its id before any event can carry it.
    tellId(last);
    send(last, ask.method, ask.url, { ...ask.headers }, ask.data);
  };
  // On Android the app brings the id, and headers come as pairs. Of two with the same name the
  // last one stays.
  const onAndroid = (
    method: string,
    url: string,
    id: number,
    headers: [string, string][],
    data: Data
  ) => send(id, method, url, Object.fromEntries(headers), data);

  return {
    isBusy: () => open.size > 0,
    module: {
      sendRequest: os === 'ios' ? onIos : onAndroid,
      abortRequest(id: number) {
        const call = open.get(id);
        // Before `destroy`, whose error would otherwise be reported as a failed request.
        open.delete(id);
        call?.destroy();
      },
      clearCookies: nothing,
      ...listens,
    },
  };
}

export function sockets(emit: Emit) {
  const open = new Map<number, WebSocket>();
  return {
    // Drops the connections at once, without the closing handshake.
    closeAll: () => open.forEach((socket) => socket.terminate()),
    module: {
      connect(
        url: string,
        protocols: string[] | null,
        options: { headers?: Record<string, string> } | null,
        id: number
      ) {
        // Null for the protocols or options means none.
        const socket = new WebSocket(url, protocols ?? [], { headers: { ...options?.headers } });
        open.set(id, socket);
        socket.on('open', () => emit('websocketOpen', { id, protocol: socket.protocol }));
        socket.on('message', (data) =>
          emit('websocketMessage', { id, type: 'text', data: String(data) })
        );
        socket.on('close', (code, reason) =>
          emit('websocketClosed', { id, code, reason: String(reason) })
        );
        socket.on('error', ({ message }) => emit('websocketFailed', { id, message }));
      },
      // An unknown id is ignored, here and in the two methods below.
      send: (text: string, id: number) => open.get(id)?.send(text),
      ping: (id: number) => open.get(id)?.ping(),
      close: (code: number, reason: string, id: number) => open.get(id)?.close(code, reason),
      ...listens,
    },
  };
}
