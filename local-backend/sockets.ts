/** The sockets for realtime events, chat, live video and pushes. */
import type { Server as HttpServer } from 'node:http';
import { Server, type Socket } from 'socket.io';
import { WebSocketServer } from 'ws';
import type { Backend, Connection } from './backend';
import { text } from './call';
import { filled, object } from './calls/input';
import { readAddress } from './http';
import { onMessages } from './socketMessages';
import { serveVideo } from './video';

/**
 * Both kinds of sockets share the HTTP server's port, and both see every upgrade request. The path
 * decides whose it is: `openRealtime` takes its own, leaves those of socket.io alone and closes
 * the rest.
 */
export function openSockets(server: HttpServer, backend: Backend): void {
  openRealtime(server, backend);
  // Left to its default, `destroyUpgrade` would have socket.io close upgrades on other paths that
  // it believes nobody handles. `openRealtime` takes care of those.
  const io = new Server(server, {
    transports: ['websocket'],
    serveClient: false,
    destroyUpgrade: false,
  });
  // This covers the default namespace only, which is the chat. `/video` has its own check, and
  // `/device` has none, since a device needs no login.
  io.use(admitUser(backend, 'chat'));
  // The check runs before the `connection` listener although it is added after it: socket.io calls
  // middleware first.
  io.of('/video').on('connection', serveVideo(backend)).use(admitUser(backend, 'video'));
  openPush(io, backend);
}

/** The Pusher protocol, as far as a public channel needs it. */
function openRealtime(server: HttpServer, backend: Backend): void {
  // With `noServer` it doesn't listen for upgrades itself, but gets them from the listener below,
  // once the path is known.
  const sockets = new WebSocketServer({ noServer: true });
  server.on('upgrade', (request, socket, head) => {
    const { path } = readAddress(request.url ?? '');
    if (path.startsWith('socket.io/')) return;
    if (path !== 'app/local') return void socket.destroy();
    sockets.handleUpgrade(request, socket, head, (client) => {
      // `data` has to be text, as the protocol encodes it on its own inside the frame. `more` adds
      // fields beside it, such as the channel.
      const tell = (event: string, data: string, more?: object) =>
        client.send(JSON.stringify({ event, ...more, data }));
      const connection: Connection = {
        channel: 'realtime',
        userId: () => null,
        // `data` should already be encoded: an object would arrive as "[object Object]".
        send: (event, data) => tell(event, String(data), { channel: 'App.User.All' }),
        close: () => client.terminate(),
      };
      if (!backend.admit(connection)) return;
      client.on('close', () => backend.connections.delete(connection));
      // An `error` event without a listener would be thrown and end the process.
      client.on('error', () => client.terminate());
      client.on('message', (frame) => {
        const { event, data } = readFrame(String(frame));
        if (event === 'pusher:ping') tell('pusher:pong', '{}');
        if (event === 'pusher:subscribe') {
          tell('pusher_internal:subscription_succeeded', '{}', { channel: data?.channel });
        }
      });
      const socketId = `${process.pid}.${Math.floor(Math.random() * 1e9)}`;
      // Clients wait for this before they subscribe. The timeout is in seconds: after a quiet
      // minute they send the ping that is answered above.
      tell(
        'pusher:connection_established',
        JSON.stringify({ socket_id: socketId, activity_timeout: 60 })
      );
    });
  });
}

/**
 * Never throws. Text that isn't JSON gives an empty object, and `Object` does the same for `null`,
 * which couldn't be destructured. Such a frame matches no event and is ignored.
 */
function readFrame(text: string): { event?: string; data?: { channel?: string } } {
  try {
    return Object(JSON.parse(text));
  } catch {
    return {};
  }
}

/** Lets in whom the login token names. */
function admitUser(backend: Backend, channel: 'chat' | 'video') {
  return (socket: Socket, next: (refusal?: Error) => void) => {
    const { userId, token } = socket.handshake.auth;
    const id = backend.tokens.get(token) ?? null;
    // The client sends its user id as text, so "1" matches the id 1, while the number 1 would be
    // refused.
    if (id === null || String(id) !== userId) return next(new Error('unauthorized'));
    const connection: Connection = {
      channel,
      userId: () => id,
      send: (event, message) => socket.emit(event, message),
      // Closes the connection, not the socket: only after a lost connection the app reconnects.
      close: () => socket.conn.close(),
    };
    // Calls `next` neither with an error nor without: after a refusal by middleware, a socket.io
    // client doesn't reconnect by itself.
    if (!backend.admit(connection)) return;
    // One of them may come without the other: several sockets of a browser share one connection.
    const forget = () => backend.connections.delete(connection);
    socket.on('disconnect', forget);
    socket.conn.on('close', forget);
    // Set before `next()`, which leads to the `connection` listener: that is given only the socket
    // and can find the connection here.
    socket.data = connection;
    next();
  };
}

function openPush(io: Server, backend: Backend): void {
  io.of('/device').on('connection', (socket) => {
    const connection: Connection = {
      channel: 'device',
      // Looked up at each call, because a user's `device_id` may be set after the socket has
      // registered.
      userId: () => {
        const token = connection.device?.token;
        return backend.store.user.find((user) => user.device_id === token)?.id ?? null;
      },
      send: (event, payload) => socket.emit(event, payload),
      close: () => socket.conn.close(),
    };
    if (!backend.admit(connection)) return;
    socket.on('disconnect', () => backend.connections.delete(connection));

    onMessages(socket, {
      register(sent) {
        const fields = object(sent, 'register');
        const token = filled(fields, 'token');
        const platform = text(fields, 'platform', 'web');
        const known = backend.devices.get(token);
        // A device that is known keeps its topics and waiting pushes when the app restarts and
        // registers over a new socket.
        const device = known ?? { token, platform, topics: new Set(), waiting: [] };
        backend.devices.set(token, device);
        connection.device = device;
        // Checked again, because only now it is known whose connection this is.
        if (!backend.admit(connection)) return;
        // `splice(0)` empties the list, so that a waiting push is sent once and not again at the
        // next registration.
        for (const push of device.waiting.splice(0)) connection.send('push', push);
      },
      subscribe(sent) {
        // The client sends the bare topic. Wrapping it gives the check a field name to put into
        // its refusal.
        const topic = filled({ topic: sent }, 'topic');
        // Before `register` there is no device, so the topic isn't kept, and the client gets no
        // error.
        connection.device?.topics.add(topic);
      },
      unsubscribe(sent) {
        const topic = filled({ topic: sent }, 'topic');
        connection.device?.topics.delete(topic);
      },
    });
  });
}
