/** Runs the call for a request's path, and checks that its user is signed in. */
import type { Backend } from './backend';
import { refuse, type Ask } from './call';
import { calls } from './calls';
import { auth } from './calls/auth';
import { uploadCalls } from './files';
import { levers } from './levers';
import { outsideCalls } from './outside';
import { routes } from './routes';

interface Request extends Pick<Ask, 'query' | 'body' | 'token' | 'language'> {
  method: string;
  path: string;
}

/** First path segments outside the app's API. These calls need no token, from any web page. */
const openAreas = ['files', 'cdn', 'web', 'l', 'geo', 'geo-keyed', '_local', '_test'];

export const isOpenArea = (path: string) => openAreas.includes(path.split('/')[0] ?? '');

export function callerOf({ store, tokens }: Backend, token: string) {
  return store.user.get(tokens.get(token) ?? 0) ?? null;
}

export function api(backend: Backend) {
  const open = routes({ ...auth, ...outsideCalls(backend), ...levers(backend) });
  const needToken = routes({ ...calls, ...uploadCalls(backend) });

  const exists = (method: string, path: string) =>
    Boolean(open(method, path) ?? needToken(method, path));

  /** Runs a call and returns the body of its reply. */
  const call = ({ method, path, ...request }: Request): unknown => {
    const caller = callerOf(backend, request.token);
    const openRoute = open(method, path);
    if (!openRoute && !caller && !isOpenArea(path)) refuse(401);
    const { call: carryOut, ids } = openRoute ?? needToken(method, path) ?? refuse(404);
    return carryOut({
      ...request,
      caller,
      get me() {
        return caller ?? refuse(401);
      },
      id: Number(ids[0]),
      ids,
      world: backend,
    });
  };
  return { call, exists };
}
