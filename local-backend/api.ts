/** All calls in one table, and how one is carried out. */
import type { Backend } from './backend';
import { refuse, type Ask } from './call';
import { auth } from './calls/auth';
import { brands } from './calls/brands';
import { catalogue } from './calls/catalogue';
import { challenges } from './calls/challenges';
import { comments } from './calls/comments';
import { events } from './calls/events';
import { feed } from './calls/feed';
import { grocery } from './calls/grocery';
import { livestreams } from './calls/livestreams';
import { notifications } from './calls/notifications';
import { posts } from './calls/posts';
import { recipeLists } from './calls/recipeLists';
import { recipes } from './calls/recipes';
import { users } from './calls/users';
import { uploadCalls } from './files';
import { levers } from './levers';
import { outsideCalls } from './outside';
import { routes } from './routes';

export interface Request extends Pick<Ask, 'query' | 'body' | 'token' | 'language'> {
  method: string;
  path: string;
}

/** First words of the paths that aren't the app's own API: open to everyone, from any page. */
const openAreas = ['files', 'cdn', 'web', 'l', 'geo', 'geo-keyed', '_local', '_test'];

export const isOpenArea = (path: string) => openAreas.includes(path.split('/')[0] ?? '');

export function callerOf({ store, tokens }: Backend, token: string) {
  return store.user.get(tokens.get(token) ?? 0) ?? null;
}

/** Carries out a call and gives the reply's body. */
export function api(backend: Backend): (request: Request) => unknown {
  const open = routes({ ...auth, ...outsideCalls(backend), ...levers(backend) });
  const needToken = routes({
    ...brands,
    ...catalogue,
    ...challenges,
    ...comments,
    ...events,
    ...feed,
    ...grocery,
    ...livestreams,
    ...notifications,
    ...posts,
    ...recipeLists,
    ...recipes,
    ...users,
    ...uploadCalls(backend),
  });

  return ({ method, path, ...request }) => {
    const caller = callerOf(backend, request.token);
    const openRoute = open(method, path);
    if (!openRoute && !caller && !isOpenArea(path)) refuse(401);
    const { call, ids } = openRoute ?? needToken(method, path) ?? refuse(404);
    return call({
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
}
