/** Levers for tests, under /_test/: see what happened, act as others, set faults. */
import type { Push } from '../app/models/records';
import type { Backend, Channel } from './backend';
import { number, ok, refuse, text, type Calls, type Table } from './call';
import { choice, object } from './calls/input';
import { signIn } from './calls/auth';
import { pathFits, release, type Fault } from './faults';
import { findLink } from './links';

export function levers(backend: Backend): Calls {
  const look: Calls = {
    'GET _test/ready': () => ok,

    'GET _test/outbox': ({ query }) => {
      const to = text(query, 'to', '');
      return backend.outbox
        .filter((sent) => to === '' || sent.to === to)
        .map(({ used, ...sent }) => sent);
    },

    'GET _test/requests': ({ query }) => {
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
    'DELETE _test/requests': () => empty(backend.requests),

    'GET _test/did': ({ query }) => {
      const kind = text(query, 'kind', '');
      return backend.did.filter((one) => kind === '' || one['kind'] === kind);
    },
    'DELETE _test/did': () => empty(backend.did),

    'GET _test/devices': () =>
      [...backend.devices.values()].map(({ token, platform, topics }) => ({
        token,
        platform,
        user_id: backend.store.user.find((user) => user.device_id === token)?.id ?? null,
        topics: [...topics],
      })),

    'GET _test/sockets': () =>
      [...backend.connections].map(({ channel, userId }) => ({ channel, user_id: userId() })),
  };

  const act: Calls = {
    'POST _test/reset': () => {
      backend.reset();
      return ok;
    },

    'GET _test/token/{id}': ({ id }) => signIn(backend, backend.store.user.need(id)),

    'POST _test/push': ({ body }) => {
      const { as, notification, data } = body
    },
  };

  return { ...look, ...act };
}
