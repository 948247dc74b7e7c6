/** Levers for tests, under /_test/: see what happened, act as others, set faults. */
import type { Push } from '../app/models/records';
import type { Backend, Channel } from './backend';
import { blankUser } from './blank';
import { malformed, number, ok, refuse, text, type Calls, type Settings, type Table } from './call';
import { signIn } from './calls/auth';
import { object } from './calls/input';
import { pathFits, release, type Fault } from './faults';
import { findLink } from './links';
import type { Kind, Kinds } from './stored';
import { videoLevers } from './video';

/**
 * Used to check a channel's name from a request and to give it its type.
 */
const channels: Channel[] = ['realtime', 'chat', 'device', 'video'];

/** Ten years in ms. */
const LONGEST = 10 * 365 * 86_400_000;

/**
 * Joins the groups into one table of calls. A key that occurs in two groups would be taken from
 * the later one.
 */
export function levers(backend: Backend): Calls {
  return {
    ...look(backend),
    ...act(backend),
    ...data(backend),
    ...faults(backend),
    ...videoLevers(backend),
  };
}

/**
 * Shows what the backend has recorded and who is connected. The reads change nothing; the DELETE
 * calls clear a record so that a test sees only what follows.
 */
const look = (backend: Backend): Calls => ({
  'GET _test/ready': () => ok,

  'GET _test/outbox': ({ query }) => {
    // An empty filter, here and in the calls below, means no filter.
    const to = text(query, 'to', '');
    return backend.outbox
      .filter((sent) => to === '' || sent.to === to)
      .map(({ used, ...sent }) => sent);
  },

  'GET _test/requests': ({ query }) => {
    // `**` fits every path, so leaving out the pattern lists all requests.
    const path = text(query, 'path', '**');
    const method = text(query, 'method', '').toUpperCase();
    const user = text(query, 'user', '');
    return backend.requests.filter(
      (one) =>
        pathFits(path, one.path) &&
        (method === '' || one.method === method) &&
        (user === '' || String(one.user_id) === user)
    );
  },
  'DELETE _test/requests': () => {
    backend.requests = [];
    return ok;
  },

  'GET _test/did': ({ query }) => {
    const kind = text(query, 'kind', '');
    return backend.did.filter((one) => kind === '' || one.kind === kind);
  },
  'DELETE _test/did': () => {
    backend.did = [];
    return ok;
  },

  'GET _test/devices': () =>
    [...backend.devices.values()].map(({ token, platform, topics }) => ({
      token,
      platform,
      user_id: backend.store.user.find((user) => user.device_id === token)?.id ?? null,
      topics: [...topics],
    })),

  'GET _test/sockets': () =>
    [...backend.connections].map(({ channel, userId }) => ({ channel, user_id: userId() })),
});

/**
 * Causes events that would otherwise come from other users, the push service or the network.
 */
const act = (backend: Backend): Calls => ({
  'POST _test/reset': () => {
    backend.reset();
    return ok;
  },

  'GET _test/token/{id}': ({ id, world }) => signIn(world, world.store.user.need(id)),

  'POST _test/push': ({ body, world }) => {
    const to = object(body['to'], 'to');
    // Read before the receiver is looked up, so a malformed push reaches nobody.
    const push = readPush(body);
    if ('device' in to) {
      // Delivers straight to one device by its token, while the other two forms go through
      // `world.push`. A receiver with neither `device` nor `user` has to name a topic.
      backend.deliver(backend.devices.get(text(to, 'device')) ?? refuse(404), push);
    } else {
      world.push('user' in to ? { user: number(to, 'user') } : { topic: text(to, 'topic') }, push);
    }
    return ok;
  },

  'POST _test/link': ({ body, world }) => {
    const user = number(body, 'user');
    // An address that leads nowhere in the app is refused before anything is sent.
    const link = findLink(world, text(body, 'url')) ?? refuse(404);
    for (const connection of backend.connections) {
      // Reaches every device connection of the user. If there is none, nothing is sent and the
      // reply is still ok.
      if (connection.channel === 'device' && connection.userId() === user) {
        connection.send('link', link.params);
      }
    }
    return ok;
  },

  'POST _test/emit': ({ body, world }) => {
    if ('room' in body) {
      const room = number(body, 'room');
      // Only members who are active now receive the message.
      const members = world.store['room-member'].filter(
        (member) => member.room_id === room && member.status === 'active'
      );
      backend.sendToRoom(
        room,
        members.map((member) => member.user_id),
        body['message']
      );
    } else {
      const event = text(body, 'event');
      // A plain word is taken as the short name of an event: "Sent" becomes "App\Events\Sent".
      // Names with other characters, such as a dot or a backslash, are sent as they are.
      backend.emit(/^\w+$/.test(event) ? `App\\Events\\${event}` : event, text(body, 'data'));
    }
    return ok;
  },

  'POST _test/cut': ({ body }) => {
    const channel = text(body, 'channel');
    const cut = channels.find((known) => known === channel) ?? malformed('channel');
    const user = 'user' in body ? number(body, 'user') : null;
    backend.cut(cut, user, number(body, 'seconds'));
    return ok;
  },

  'PATCH _test/settings': ({ body, world }) => {
    // Checks everything before assigning anything, so one bad value leaves all settings as they
    // were. A name without a check is refused as well.
    for (const [name, value] of Object.entries(body))
      if (!settings.get(name)?.(value)) malformed(name);
    // Replaces whole values: a new `remote_config` is not merged with the old one.
    Object.assign(world.settings, body);
    // Has to follow the assignment to find the new clock. It runs after each change of settings,
    // even if the clock was not among them.
    backend.clockMoved();
    return world.settings;
  },
});

/**
 * `Number.isFinite` converts nothing, so "5" is refused, as are NaN and Infinity; 0 is allowed.
 */
const isAmount = (value: unknown) => Number.isFinite(value) && Number(value) >= 0;

const isRecord = (value: unknown) => value !== null && typeof value === 'object';

/** Checks each setting: an invalid one could make all later requests fail. */
const settings = new Map<string, (value: unknown) => boolean>(
  Object.entries({
    // `satisfies` makes the compiler ask for a check for each setting. The map finds only names
    // listed here, whereas a plain object would also answer to inherited ones like "constructor".
    country: (value) => value === null || typeof value === 'string',
    page_size: (value) => Number.isInteger(value) && Number(value) > 0,
    // May be negative, to go back in time, but stays below ten years either way.
    clock: (value) => Number.isFinite(value) && Math.abs(Number(value)) < LONGEST,
    version: isRecord,
    remote_config: isRecord,
    recording_delay: (value) => value === null || isAmount(value),
  } satisfies Record<keyof Settings, (value: unknown) => boolean>)
);

/**
 * Everything but the receiver is optional: an empty body gives a push that arrives with empty
 * texts. Values in `data` become text, so `{ id: 5 }` is delivered as `{ id: '5' }`.
 */
function readPush(body: Record<string, unknown>): Push {
  const as = text(body, 'as', 'arrive');
  if (as !== 'arrive' && as !== 'press' && as !== 'start') return malformed('as');
  const notification = object(body['notification'] ?? {}, 'notification');
  const data = Object.entries(object(body['data'] ?? {}, 'data'));
  return {
    as,
    notification: { title: text(notification, 'title', ''), body: text(notification, 'body', '') },
    data: Object.fromEntries(data.map(([name, value]) => [name, String(value)])),
  };
}

/** What the calls need beside the fields of the API, which are all that tests know. */
const extraFields: { [K in Kind]?: Partial<Kinds[K]> } = {
  user: blankUser(),
  challenge: { categories: [], inspiration: [] },
  event: { categories: [], place: '', plan: [] },
  ingredient: { recipe_ids: [], brand_products: [] },
  'room-message': { hidden_for: [] },
};

/** Reads and writes stored records, without any checks. */
function data(backend: Backend): Calls {
  // Looks the kind up in the current store on each call, and refuses unknown kinds with 404.
  const table = (kind = ''): Table<{ id: number }> =>
    new Map(Object.entries(backend.store)).get(kind) ?? refuse(404);
  // The given fields come last, so a test can replace any of the defaults.
  const add = (kind = '', fields: Record<string, unknown>) =>
    table(kind).add({ ...extraFields[kind as Kind], ...fields });

  /** Members of rooms have two ids: "12:57" is user 57 in room 12. */
  const member = (id: string) => {
    const [room_id, user_id] = id.split(':').map(Number);
    return { room_id, user_id };
  };
  // An id with a colon is looked up among the room members, by both numbers. The callers then use
  // the `id` of the record found, because `change` and `remove` work with that.
  const find = ([kind, id = '']: string[]) => {
    if (!id.includes(':')) return table(kind).need(Number(id));
    const { room_id, user_id } = member(id);
    return (
      backend.store['room-member'].find(
        (one) => one.room_id === room_id && one.user_id === user_id
      ) ?? refuse(404)
    );
  };

  // When a record is added under an address with an id, the id in the address wins over one in the
  // body. With a double id it is the other way round: the body's fields can replace those from the
  // address.
  return {
    'GET _test/data/*': ({ ids }) => table(ids[0]).all(),
    'GET _test/data/*/*': ({ ids }) => find(ids),
    'POST _test/data/*': ({ ids, body }) =>
      add(ids[0], 'id' in body ? { ...body, id: number(body, 'id') } : body),
    'POST _test/data/*/*': ({ ids: [kind, id = ''], body }) =>
      add(
        kind,
        id.includes(':') ? { ...member(id), ...body } : { ...body, id: number({ id }, 'id') }
      ),
    'PATCH _test/data/*/*': ({ ids, body }) => table(ids[0]).change(find(ids).id, body),
    'DELETE _test/data/*/*': ({ ids }) => {
      table(ids[0]).remove(find(ids).id);
      return ok;
    },
  };
}

const faults = (backend: Backend): Calls => {
  // Only grows, so the number of a removed fault is not given to a later one.
  let last = 0;
  const need = (n: number) => backend.faults.find((fault) => fault.n === n) ?? refuse(404);
  const remove = (n?: number) => {
    // An unknown number is refused here, before the list is touched.
    const gone = n === undefined ? backend.faults : [need(n)];
    backend.faults = backend.faults.filter((fault) => !gone.includes(fault));
    // Without this, requests held by a removed fault would wait for ever, as nothing could reach
    // them any more.
    gone.forEach(release);
    return ok;
  };
  return {
    'POST _test/faults': ({ body }) => {
      const path = text(body, 'path');
      // The default serves the check alone and is not stored. `spoil` therefore still sees an
      // undefined status and lets the call run, instead of replying for it.
      const { status = 200 } = body;
      if (!Number.isInteger(status) || Number(status) < 200 || Number(status) > 599)
        malformed('status');
      // Only checks that these are numbers. The results are dropped, so a missing `times` keeps
      // meaning once and not 0, which would mean always.
      for (const name of ['skip', 'times', 'delay']) number(body, name, 0);
      last += 1;
      // The body is spread first, so that it cannot set the number, the count or the list of held
      // requests.
      backend.faults.push({ ...(body as Partial<Fault>), path, n: last, seen: 0, held: [] });
      return { fault: last };
    },
    'DELETE _test/faults': () => remove(),
    'DELETE _test/faults/{id}': ({ id }) => remove(id),
    'GET _test/faults/{id}': ({ id }) => ({ held: need(id).held.length }),
    'POST _test/faults/{id}/release': ({ id }) => {
      // The fault stays in the list and goes on matching; it just no longer holds requests.
      release(need(id));
      return ok;
    },
  };
};
