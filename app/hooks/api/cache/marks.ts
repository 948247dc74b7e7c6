/** Likes, saves and other marks that the user turns on and off with a tap. */
import { isUnanswered, type Reply } from '@/models/http';
import type { Reaction } from '@/models/records';
import { onSignOut } from '@/services/session';

import { optimisticUpdate } from './optimisticUpdates';
import { patchRecord, withFields } from './patchCache';
import type { RecordKind, RecordKinds } from './queryKeys';

export interface Mark<Kind extends RecordKind> {
  kind: Kind;
  field: keyof RecordKinds[Kind]; // the user's own mark
  count?: keyof RecordKinds[Kind]; // everybody's
  /** The server only has a toggle: sending the same mark again removes it. */
  toggle: (id: number, reaction?: Reaction) => Promise<Reply>;
  read: (id: number) => Promise<Reply>;
}

type Value = boolean | Reaction;
type Marked = Record<PropertyKey, unknown>;

interface OnServer {
  value: Value | undefined; // undefined after a lost reply: it is fetched before the next change
  lastChange: Promise<unknown>;
}
const onServer = new Map<string, OnServer>();
onSignOut('marks', () => onServer.clear());

const QUICK_HEART = 2;

/** A tap on a reaction; without `type` it is a quick heart. */
export interface Like {
  id: number;
  liked: Reaction | undefined; // what the button showed
  type?: Reaction | undefined;
}

/** Adds, changes or removes the user's reaction. */
export const toggleReaction = <Kind extends RecordKind>(
  mark: Mark<Kind>,
  { id, liked = 0, type = liked || QUICK_HEART }: Like
) => setMark(mark, id, type === liked ? 0 : type, liked);

/**
 * Turns a mark on or off: an optimistic update wherever the record is cached, rolled back if the
 * server refuses. The server only toggles, so its state has to be known: from `seen`, or it is
 * fetched first. Resolves to whether the mark is on now, and not being changed again.
 */
export async function setMark<Kind extends RecordKind>(
  { kind, field, count, toggle, read }: Mark<Kind>,
  id: number,
  wanted: Value,
  seen?: Value
) {
  const valueIn = (record: unknown) => (record as Marked | undefined)?.[field] as Value | undefined;
  const key = `${kind} ${id} ${String(field)}`;
  const server = onServer.get(key) ?? { value: seen, lastChange: Promise.resolve() };
  onServer.set(key, server);

  let latestFields: Partial<RecordKinds[Kind]> = {}; // as the server last sent them
  const keepReply = ({ data }: Reply) => {
    const value = valueIn(data);
    if (value !== undefined) latestFields = data as typeof latestFields;
    return value;
  };
  const fetchValue = async () => {
    server.value = keepReply(await read(id));
  };
  const sendToggle = async () => {
    latestFields = {};
    try {
      const sent = Number(wanted || server.value) as Reaction;
      server.value = keepReply(await toggle(id, sent)) ?? wanted;
    } catch (error) {
      if (!isUnanswered(error)) throw error;
      server.value = undefined; // the server may have acted
      await fetchValue().catch(() => {});
      if (server.value !== wanted) throw error;
    }
  };
  const send = async () => {
    if (server.value === undefined) await fetchValue();
    if (server.value !== wanted) await sendToggle();
    // The server had another state than the button showed.
    if (server.value !== wanted) await sendToggle();
  };

  const show = (value: Value | undefined) =>
    patchRecord(kind, id, (record) => {
      const before = valueIn(record);
      const counted = count && {
        [count]: Number(record[count]) + Number(Boolean(value)) - Number(Boolean(before)),
      };
      return withFields(record, {
        ...counted,
        [field]: value,
        ...latestFields,
      } as typeof latestFields);
    });
  const change = server.lastChange.then(send, send);
  server.lastChange = change;
  const isLast = () => server.lastChange === change;
  try {
    await optimisticUpdate({
      apply: () => show(wanted),
      rollBack: () => show(server.value ?? seen ?? !wanted),
      send: () => change,
    });
    return Boolean(wanted) && isLast();
  } finally {
    if (isLast() && server.value !== undefined) onServer.delete(key);
  }
}
