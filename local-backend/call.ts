/**
 * How a call is written: one function a call, listed under its method and path.
 *
 *   'GET recipe/{id}': ({ me, id, world }) => showRecipe(world, me, world.store.recipe.need(id)),
 *
 * What it returns is the reply's body; `undefined` is an empty one. `refuse(404)` ends it.
 */
import type * as R from '../app/models/records';
import type { Kinds, Kind, StoredUser } from './stored';

export interface Ask {
  /** Who calls. On the calls that need no token this may be nobody: they use `caller` instead. */
  me: StoredUser;
  caller: StoredUser | null;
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

export type RealtimeEvent =
  | 'RecipeCommentCreated'
  | 'ReviewCommentCreated'
  | 'LiveChatMessageCreated'
  | 'LiveStreamUpdatedEn'
  | 'LiveStreamUpdatedId'
  | 'LiveStreamReactions';

export interface Push {
  as: 'arrive' | 'press' | 'start';
  notification: { title: string; body: string };
  data: Record<string, string>;
}

/** What a call may use of the running back end. */
export interface World {
  origin: string;
  store: Store;
  settings: { page_size: number; recording_delay: number | null };
  /** The server's time, moved by the clock lever. */
  now(): Date;
  /** Runs after so many seconds, unless the back end is reset before. */
  later(seconds: number, run: () => void): void;
  /** Sends an event on the realtime channel, right after the reply. */
  raise(event: RealtimeEvent, record: object): void;
  /** Sends a room's message to these users' chat sockets, right after the reply. */
  toRoom(roomId: number, userIds: number[], message: R.ChatMessage): void;
  push(to: { user: number } | { topic: string }, push: Push): void;
}

export class Refusal extends Error {
  constructor(
    readonly status: number,
    readonly body: object = { message: 'refused' }
  ) {
    super(`refused with ${status}`);
  }
}

export function refuse(status: number, body?: object): never {
  throw new Refusal(status, body);
}

/** One page of a list, as long as the call's `count` or the set page size. */
export function page<T>(ask: Ask, list: T[]): R.Paged<T> {
  const size = Number(ask.query['count'] ?? ask.world.settings.page_size);
  const current = Number(ask.query['page'] ?? 1);
  return {
    data: list.slice((current - 1) * size, current * size),
    current_page: current,
    last_page: Math.max(1, Math.ceil(list.length / size)),
    total: list.length,
  };
}
