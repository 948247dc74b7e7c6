/**
 * A server call told in one line: its method, its path, the arguments it takes and what comes back.
 *
 *   viewed: post<[id: Id]>(':id/viewed')
 *   search: get<[query: Search], Paged<Recipe>>('search')
 *   login:  post<[email: string, password: string], Token>('login', ['email', 'password'])
 *
 * Arguments fill the path's ":" segments first; the one left over is sent as query (GET) or body.
 * Where names are given, the left-over arguments are sent under these names instead.
 *
 * A call sends whatever it gets: `ids.forEach((id) => markAsBought(id))`, since `forEach(markAsBought)`
 * would hand it the index too.
 */
import type { Method, Reply } from './http';

export type Id = number | string;

/** What a reply without a body holds: the record is gone, or the server was cut short. */
export type Empty = '' | null;

interface Operation<Args extends unknown[], Data> {
  readonly method: Method;
  readonly path: string;
  readonly names?: readonly string[] | undefined;
  /** Carries the types only; never set. */
  readonly types?: (...args: Args) => Data;
}

// Any operation, whatever its arguments: only `never[]` accepts them all.
export type AnyOperation = Operation<never[], unknown>;
export type Operations = Record<string, AnyOperation>;

/** The functions that carry out a table of operations. */
export type Calls<Ops> = {
  [Name in keyof Ops]: Ops[Name] extends Operation<infer Args, infer Data>
    ? (...args: Args) => Promise<Reply<Data>>
    : never;
};

function operation(method: Method) {
  return <Args extends unknown[] = [], Data = unknown>(
    path: string,
    names?: readonly string[]
  ): Operation<Args, Data> => ({ method, path, names });
}

export const get = operation('get');
export const post = operation('post');
export const del = operation('delete');

/** The path and parameters of one call. Every id that enters a path is encoded here, and only here. */
export function fillOperation({ path, names }: AnyOperation, args: readonly unknown[]) {
  const rest = [...args];
  const filled = path.replace(/:\w+/g, () => encodeURIComponent(String(rest.shift())));
  const data = names
    ? Object.fromEntries(names.map((name, index) => [name, rest[index] ?? '']))
    : (rest[0] ?? {});
  return { path: filled, data };
}

export const callsOf = <Ops extends Operations>(
  operations: Ops,
  carryOut: (operation: AnyOperation, args: readonly unknown[]) => Promise<Reply>
) =>
  Object.fromEntries(
    Object.entries(operations).map(([name, operation]) => [
      name,
      (...args: unknown[]) => carryOut(operation, args),
    ])
  ) as Calls<Ops>;
