/** The state of the running back end, its clock, and the events and pushes that it sends. */
import type { Push } from '../app/models/records';
import type { Link, Sent, Settings, Store, World } from './call';
import { release, type SetFault } from './faults';
import { sample } from './sample';
import { fillStore } from './store';
import type { Seat } from './video';

export type Channel = 'realtime' | 'chat' | 'device' | 'video';

/** An open socket. */
export interface Connection {
  channel: Channel;
  userId(): number | null;
  /** The device that registered on it. */
  device?: Device;
  send(event: string, payload: unknown): void;
  close(): void;
}

export interface Device {
  token: string;
  platform: string;
  topics: Set<string>;
  /** Pushes that start the app: delivered when it registers next. */
  waiting: Push[];
}

export interface Logged {
  n: number;
  at: string;
  method: string;
  path: string;
  query: object;
  headers: object;
  body: unknown;
  user_id: number | null;
  /** Whether there is such a call. */
  exists: boolean;
  status: number | null;
}

interface Upload {
  type: string;
  /** The secret in the upload's address; null once it has been used. */
  ticket: string | null;
  bytes: Buffer | null;
}

interface Wait {
  until: number;
  run: () => void;
  timer: NodeJS.Timeout | undefined;
}

interface Cut {
  channel: Channel;
  user: number | null;
  until: number;
}

/** The state that a reset replaces. */
interface Memory {
  store: Store;
  settings: Settings;
  tokens: Map<string, number>;
  outbox: Sent[];
  links: Map<string, Link>;
  requests: Logged[];
  /** What the device and outside services got from the app: opened addresses, analytics … */
  did: Record<string, unknown>[];
  faults: SetFault[];
  /** By file name, "uploads/….jpg". */
  uploads: Map<string, Upload>;
  devices: Map<string, Device>;
  /** Everybody who has joined a live video, also those who have left. */
  seats: Seat[];
  cuts: Cut[];
  waits: Set<Wait>;
}

export interface Backend extends World, Memory {
  connections: Set<Connection>;
  /** Keeps a new connection, unless its channel is cut. */
  admit(connection: Connection): boolean;
  emit(event: string, data: string): void;
  sendToRoom(roomId: number, userIds: number[], message: unknown): void;
  deliver(device: Device, push: Push): void;
  /** Closes the sockets of one user, or of all, and refuses new ones for some seconds. */
  cut(channel: Channel, user: number | null, seconds: number): void;
  /** Runs what is due by the new time. */
  clockMoved(): void;
  reset(): void;
  close(): void;
}

/** The longest delay that `setTimeout` takes, in ms. After a longer one it would fire at once. */
const LONGEST_TIMER = 2 ** 31 - 1;

export function openBackend(origin: string, tell: (line: string) => void): Backend {
  const backend: Backend = {
    ...remember(origin),
    origin,
    connections: new Set(),
    now: () => new Date(Date.now() + backend.settings.clock),

    later(seconds, run) {
      const wait = { until: backend.now().getTime() + seconds * 1000, run, timer: undefined };
      backend.waits.add(wait);
      startTimer(wait);
    },

    mail(sent) {
      backend.outbox.unshift({ ...sent, at: backend.now().toISOString(), used: false });
      tell(
        `→ ${sent.kind === 'code' ? 'Code' : 'New password'} for ${sent.to}: ${sent.link ?? sent.code}`
      );
    },

    // Serialised now, because the call may still change the record, and sent after its reply.
    raise: (event, record) => {
      const data = JSON.stringify([record]);
      setImmediate(() => backend.emit(`App\\Events\\${event}`, data));
    },

    toRoom(roomId, userIds, message) {
      const copy = structuredClone(message);
      setImmediate(() => backend.sendToRoom(roomId, userIds, copy));
    },

    sendToRoom(roomId, userIds, message) {
      for (const connection of open('chat')) {
        if (userIds.includes(connection.userId() ?? 0)) connection.send(`room:${roomId}`, message);
      }
    },

    push(to, push) {
      for (const device of backend.devices.values()) {
        const meant =
          'topic' in to
            ? device.topics.has(to.topic)
            : backend.store.user.get(to.user)?.device_id === device.token;
        if (meant) backend.deliver(device, push);
      }
    },

    admit(connection) {
      const cut = backend.cuts.some((one) => one.until > Date.now() && isMeant(one, connection));
      if (cut) connection.close();
      else backend.connections.add(connection);
      return !cut;
    },

    cut(channel, user, seconds) {
      const cut = { channel, user, until: Date.now() + seconds * 1000 };
      backend.cuts.push(cut);
      for (const connection of backend.connections) if (isMeant(cut, connection)) drop(connection);
    },

    emit(event, data) {
      for (const connection of open('realtime')) connection.send(event, data);
    },

    deliver(device, push) {
      if (push.as === 'start') device.waiting.push(push);
      else {
        for (const connection of open('device')) {
          if (connection.device === device) connection.send('push', push);
        }
      }
    },

    clockMoved: () => backend.waits.forEach(startTimer),

    reset() {
      backend.close();
      Object.assign(backend, remember(origin));
    },

    close() {
      for (const { timer } of backend.waits) clearTimeout(timer);
      backend.connections.forEach(drop);
      backend.faults.forEach(release);
    },
  };

  const open = (channel: Channel) =>
    [...backend.connections].filter((connection) => connection.channel === channel);

  function drop(connection: Connection) {
    backend.connections.delete(connection);
    connection.close();
  }

  function startTimer(wait: Wait) {
    clearTimeout(wait.timer);
    const left = wait.until - backend.now().getTime();
    wait.timer = setTimeout(
      () => {
        // Timers may fire a moment early, and what they run compares times.
        if (wait.until > backend.now().getTime()) return startTimer(wait);
        backend.waits.delete(wait);
        wait.run();
      },
      Math.min(left, LONGEST_TIMER)
    );
  }

  return backend;
}

/** The realtime channel doesn't know its users, so it is cut for all. */
function isMeant({ channel, user }: Cut, connection: Connection): boolean {
  return (
    connection.channel === channel &&
    (channel === 'realtime' || user === null || user === connection.userId())
  );
}

function remember(origin: string): Memory {
  const store = fillStore(sample(origin, new Date()));
  return {
    store,
    settings: settings(origin, store),
    tokens: new Map(),
    outbox: [],
    links: new Map(),
    requests: [],
    did: [],
    faults: [],
    uploads: new Map(),
    devices: new Map(),
    seats: [],
    cuts: [],
    waits: new Set(),
  };
}

function settings(origin: string, store: Store): Settings {
  const shower = { is_visible: false, anim_url: `${origin}/files/assets/shower.json` };
  const { id, hashtag, image } = store.challenge.get(1) ?? {};
  return {
    country: 'SG',
    page_size: 10,
    clock: 0,
    version: {
      version: '6.0.0',
      isRequired: false,
      image: null,
      title: 'A new version is here',
      description: ['Lists open faster', 'Small repairs'],
      updateLabel: 'Update',
      updateLaterLabel: 'Later',
    },
    remote_config: {
      popup_2_dev: '',
      home_shower_dev: JSON.stringify({ en: shower, id: shower }),
      dynamic_challenge_dev: JSON.stringify({ en: { id, hashtag, image } }),
    },
    recording_delay: 5,
  };
}
