/**
 * Signalling for live video between browsers: they find each other through these sockets. Pictures
 * and sound then go directly from one to the other.
 */
import type { Socket } from 'socket.io';
import type { Time } from '../app/models/records';
import type { Backend, Connection } from './backend';
import { malformed, number, ok, text, type Calls } from './call';
import { object } from './calls/input';
import { onMessages } from './socketMessages';
import { StreamStatus } from './stored';

const roles = ['host', 'audience'] as const;
const layers = ['high', 'low'] as const;

/**
 * What a browser sends to join. `uid` is its number within the channel, by which the others
 * address it, and is kept apart from the account in `user_id`.
 */
interface Participant {
  channel: string;
  uid: number;
  role: (typeof roles)[number];
}

/** One for each time that somebody joined. */
export interface Seat extends Participant {
  user_id: number | null;
  /** The qualities of the host's picture that it asked for: "high" or "low". */
  layers: (typeof layers)[number][];
  joined: Time;
  /**
   * Null while the seat is taken. A seat stays in `backend.seats` after that, so `GET _test/video`
   * also reports those who left.
   */
  left: Time | null;
  connection: Connection;
}

/** Serves one window; the socket's `data` is its connection. */
export const serveVideo = (backend: Backend) => (socket: Socket) => {
  const connection = socket.data as Connection;
  const now = () => backend.now().toISOString();
  // One socket holds one seat at a time. After `leave` the variable still points to the closed
  // seat, whose `left` shows that it is over.
  let seat: Seat | undefined;
  // Worked out anew at each call, from the seat of that moment. Before the first join there is no
  // channel to match, so the list is empty and nothing is sent.
  const others = () =>
    backend.seats.filter((one) => one !== seat && !one.left && one.channel === seat?.channel);
  const tell = (event: string, payload: object) =>
    others().forEach((one) => one.connection.send(event, payload));

  // A second call does nothing. That also covers a seat that a newer socket with the same `uid`
  // took over: when the stale socket closes at last, nobody hears "offline" about somebody who is
  // back.
  const leave = () => {
    if (!seat || seat.left) return;
    seat.left = now();
    tell('offline', { uid: seat.uid, role: seat.role });
  };

  onMessages(socket, {
    join(sent) {
      const fields = object(sent, 'join');
      const participant: Participant = {
        channel: text(fields, 'channel'),
        uid: number(fields, 'uid'),
        role: roles.find((role) => role === fields['role']) ?? malformed('role'),
      };
      // Comes before any change, so a refused join leaves the socket's earlier seat as it was.
      if (!mayJoin(backend, connection.userId(), participant, text(fields, 'token'))) {
        return 'unauthorized';
      }
      // Must run while `seat` is still the old one: the old channel hears "offline", and the old
      // seat is closed.
      leave();
      seat = {
        ...participant,
        user_id: connection.userId(),
        layers: [],
        joined: now(),
        left: null,
        connection,
      };
      const { channel, uid, role } = seat;
      // Whoever comes back after a break takes over the old seat.
      for (const old of others()) if (old.uid === uid) old.left = seat.joined;
      // Read after the takeover above, so the newcomer is not told about an earlier self.
      const there = others();
      for (const one of there) connection.send('joined', { uid: one.uid, role: one.role });
      const stream = findStream(backend, channel);
      // A live stream with a film gets its owner announced as host, with the film, unless a real
      // host has a seat.
      if (
        stream?.film &&
        stream.status === StreamStatus.live &&
        !there.some((one) => one.role === 'host')
      ) {
        connection.send('joined', { uid: stream.user_id, role: 'host', film: stream.film });
      }
      backend.seats.push(seat);
      tell('joined', { uid, role });
      // Viewers may have chosen a quality before this host came. Only the latest choice counts:
      // after "high" and then "low" the host gets "low".
      if (role === 'host') {
        for (const one of there) {
          const layer = one.layers.at(-1);
          if (layer) connection.send('layer', { from: one.uid, layer });
        }
      }
      return null;
    },

    signal(sent) {
      const { data, ...fields } = object(sent, 'signal');
      const to = number(fields, 'to');
      // Only somebody seated in the same channel can be reached. If that one has left, the signal
      // is dropped silently.
      const meant = others().find((one) => one.uid === to);
      meant?.connection.send('signal', { from: seat?.uid, data });
    },

    layer(wanted) {
      const layer = layers.find((one) => one === wanted) ?? malformed('layer');
      // Noted even when no host is there, since `join` passes it on to a host who comes later.
      seat?.layers.push(layer);
      const host = others().find((one) => one.role === 'host');
      host?.connection.send('layer', { from: seat?.uid, layer });
    },
  });

  socket.on('disconnect', leave);
};

const findStream = ({ store }: Backend, channel: string) =>
  store['live-streaming'].find((stream) => stream.channelName === channel);

/** The host's token comes with the livestream, a viewer's with `generate-token`. */
function mayJoin(
  backend: Backend,
  userId: number | null,
  { channel, uid, role }: Participant,
  token: string
) {
  const stream = findStream(backend, channel);
  // Without a stream the left side is undefined, which equals neither an id nor null, so the host
  // is refused.
  if (role === 'host') return stream?.user_id === userId && token === `host-${channel}`;
  // Number and token must belong to the same viewer; a stream without viewers admits none.
  return stream?.viewers?.some((viewer) => viewer.id === uid && viewer.token === token) ?? false;
}

export const videoLevers = (backend: Backend): Calls => ({
  'GET _test/video': ({ query }) => {
    const wanted = text(query, 'channel', '');
    return backend.seats
      .filter(({ channel }) => wanted === '' || channel === wanted)
      .map(({ user_id, uid, role, layers, joined, left }) => ({
        user_id,
        uid,
        role,
        layers,
        joined,
        left,
      }));
  },

  'POST _test/video': ({ body }) => {
    const user = number(body, 'user');
    const { host } = body;
    if ('host' in body && host !== 'joined' && host !== 'offline') malformed('host');
    // With both fields in the body, `host` wins and `quality` is not read. The report goes to each
    // video connection of the user, and the reply is `ok` even if there is none.
    const report = 'host' in body ? { host } : { quality: number(body, 'quality') };
    for (const connection of backend.connections) {
      if (connection.channel === 'video' && connection.userId() === user) {
        connection.send('report', report);
      }
    }
    return ok;
  },
});
