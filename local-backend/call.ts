/**
 * Each call of the API is a function, listed under its method and path:
 *
 *   'GET recipe/{id}': ({ me, id, world }) => showRecipe(world, me, world.store.recipe.need(id)),
 *
 * It returns the body of the reply, or `undefined` if there is none. `refuse(404)` ends it.
 */
import type * as R from '../app/models/records';
import type { Kinds, Kind, StoredUser } from './stored';

/** A request, as calls get it. */
export interface Ask {
  /** The signed-in user, or 401. Calls that need no token use `caller`, which may be null. */
  me: StoredUser;
  caller: StoredUser | null;
  token: string;
  /** The first id of the path as a number; `ids` holds them all, decoded. */
  id: number;
  ids: string[];
  query: Record<string, unknown>;
  body: Record<string, unknown>;
  language: 'en' | 'id';
  world: World;
}

export type Call = (ask: Ask) => unknown;
export type Calls = Record<string, Call>;

/** The records of one kind, by id. New ids start at 1000. */
export interface Table<T extends { id: number }> {
  get(id: number): T | undefined;
  /** The record, or 404. */
  need(id: number): T;
  all(): T[];
  filter(test: (record: T) => boolean): T[];
  find(test: (record: T) => boolean): T | undefined;
  add(record: Omit<T, 'id'> & { id?: number }): T;
  change(id: number, fields: Partial<T>): T;
  remove(id: number): void;
}

export type Store = { [K in Kind]: Table<Kinds[K]> };

/** What tests may set; `clock` is in ms, `recording_delay` in seconds. */
export interface Settings {
  country: string | null;
  page_size: number;
  clock: number;
  version: R.RecentVersion;
  remote_config: Record<string, string>;
  recording_delay: number | null;
}

/** What a call may use of the running back end. */
export interface World {
  origin: string;
  store: Store;
  settings: Settings;
  /** Who is signed in: the user's id by token. */
  tokens: Map<string, number>;
  /** What was "sent", newest first. */
  outbox: Sent[];
  mail(sent: Omit<Sent, 'at' | 'used'>): void;
  /** Share links by their part after SHARE_LINK_URL. */
  links: Map<string, Link>;
  /** The server's time, moved by the clock lever. */
  now(): Date;
  /** Runs after so many seconds, unless the back end is reset before. */
  later(seconds: number, run: () => void): void;
  /** Sends an event on the realtime channel, right after the reply. */
  raise(event: R.RealtimeEvent, record: object): void;
  /** Sends a room's message to these users' chat sockets, right after the reply. */
  toRoom(roomId: number, userIds: number[], message: R.ChatMessage): void;
  push(to: { user: number } | { topic: string }, push: R.Push): void;
}

/** A share link: the parameters that the app gets from it, and where a browser goes. */
export interface Link {
  params: R.LinkParams;
  browser: string | null;
}

/** A one-time code or a link for a new password, as it was "sent". */
export interface Sent {
  to: string;
  kind: 'code' | 'reset';
  code: string;
  link: string | null;
  at: R.Time;
  used: boolean;
}

export class Refusal extends Error {
  constructor(
    readonly status: number,
    readonly body: Record<string, unknown> = { message: 'refused' }
  ) {
    super(String(body['message']));
  }
}

export function refuse(status: number, body?: Record<string, unknown>): never {
  throw new Refusal(status, body);
}

/** Ends a call with 400, because the parameter of this name is malformed or missing. */
export function malformed(name: string): never {
  refuse(400, { message: `"${name}" is missing or malformed` });
}

/** The record, or 403 when it isn't the caller's. */
export function own<T extends { user_id: number | null }>({ me }: Pick<Ask, 'me'>, record: T): T {
  return record.user_id === me.id ? record : refuse(403);
}

/** The reply of calls that return no data. */
export const ok = { ok: true };

/**
 * How a call reads a parameter of its query or body: `number(query, 'page', 1)`. One that is
 * malformed, or missing without a fallback, ends the call with 400.
 */
type Fields = Record<string, unknown>;

export function text(fields: Fields, name: string, fallback?: string): string {
  const value = fields[name] ?? fallback;
  // In queries, digits have become numbers, and "true" and "false" booleans.
  return typeof value === 'object' || value === undefined ? malformed(name) : String(value);
}

/** A whole number from 0, also when it is sent as text. */
export function number(fields: Fields, name: string, fallback?: number): number {
  const value = text(fields, name, fallback?.toString());
  return /^\d{1,15}$/.test(value) ? Number(value) : malformed(name);
}

/** The numbers of a list such as `meals[]=9`; none when it is absent. */
export function numbers(fields: Fields, name: string): number[] {
  const value = fields[name] ?? [];
  return (Array.isArray(value) ? value : [value]).map((one) => number({ [name]: one }, name));
}

/** true or false, also as 1 or 0. */
export function flag(fields: Fields, name: string, fallback?: boolean): boolean {
  const value = text(fields, name, fallback?.toString());
  return (
    ['true', '1'].includes(value) || (['false', '0'].includes(value) ? false : malformed(name))
  );
}

/** One page of a list, as long as the call's `count` or the set page size. */
export function page<T>({ query, world }: Pick<Ask, 'query' | 'world'>, list: T[]): R.Paged<T> {
  const size = number(query, 'count', world.settings.page_size) || malformed('count');
  const current = number(query, 'page', 1) || malformed('page');
  return {
    data: list.slice((current - 1) * size, current * size),
    current_page: current,
    last_page: Math.max(1, Math.ceil(list.length / size)),
    total: list.length,
  };
}
