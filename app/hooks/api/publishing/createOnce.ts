import { onlineManager } from '@tanstack/react-query';

import { localStorageKeys } from '@/config/storageKeys';
import {
  ApiError,
  failedReply,
  failureOf,
  isTimeLimit,
  isUnanswered,
  type Reply,
} from '@/models/http';
import { retryUntilAnswered } from '@/services/retryUntilAnswered';
import { genRanHex } from '@/utils/numbers';
import { parseList } from '@/utils/parseList';
import { getLocalStorage, setLocalStorage } from '@/utils/storage';

import { ownProfile } from '../ownProfile';
import { type Identified, idOf } from '../cache/patchCache';

interface Creation<T extends Identified> {
  /** Where the record will be listed: among the user's posts, in a certain room … */
  place: string;
  /**
   * Identifies this record among all that is created there. Calling again with the same value is a
   * retry.
   */
  what: string | number;
  send: () => Promise<Reply<T>>;
  /** Fetches the newest records of the place. */
  read: () => Promise<T[]>;
  /** Records that are known to be there already. Without them the place is fetched first. */
  known?: readonly T[] | undefined;
  /** Where `known` begins. `read` may return older records: those existed before, too. */
  since?: string | undefined;
  isIt: (record: T, since?: string) => boolean;
  /** Waits while there is no connection, however long. For work in the background. */
  waitsForConnection?: boolean;
  /**
   * Deletes what would create the record again after a restart. Until then a retry finds the first
   * one.
   */
  onMade?: ((made: T) => Promise<unknown> | void) | undefined;
}

/** A try whose reply is still in flight or was lost: the server may have created the record. */
interface Try {
  id: string;
  place: string;
  what: string;
  others: (string | number)[]; // records that match but existed before, or belong to other tries
  since?: string | undefined;
  until: number; // after this time the server can't create it any more; 0 before it is sent
}

const MOST = 50; // tries to remember
const PAUSE = 1000; // ms
const AFTER_CUT = 3000; // ms that a request may stay in flight after the connection was cut
const AT_MOST = 60_000; // ms after which no server works on a request any more

let tries: Try[] = [];
const running: string[] = []; // ids of this window's tries; the others come from storage
let written: string | undefined;

/**
 * Reads the stored tries again. Another window of the browser may have changed them, and without
 * its tries both windows would create the same record.
 */
function readTries() {
  const text = getLocalStorage(localStorageKeys.unansweredTries);
  if (text === written) return;
  written = text;
  const isRunning = ({ id }: Try) => running.includes(id);
  const kept = parseList<Try>(text).filter((one) => !isRunning(one));
  tries = [...kept, ...tries.filter(isRunning)];
}

function write() {
  const lasting = tries.filter(({ until }) => until).slice(-MOST);
  setLocalStorage(localStorageKeys.unansweredTries, JSON.stringify(lasting));
  written = getLocalStorage(localStorageKeys.unansweredTries); // a full device keeps the old value
}

function keep() {
  readTries();
  write();
}

function forget(one: Try) {
  readTries();
  tries = tries.filter(({ id }) => id !== one.id);
  write();
}

const isRecord = (data: unknown) =>
  typeof data === 'object' && data !== null && ('_id' in data || 'id' in data);

/**
 * Creates a record once, even if replies get lost. After a lost reply it looks for the record until
 * it shows up or can't be created any more. The next try looks first, too, also after a restart.
 * Records that existed before the first try don't count, and each record counts for one try.
 */
export async function createOnce<T extends Identified>(creation: Creation<T>): Promise<T> {
  const place = `${creation.place} of ${ownProfile().id}`;
  const what = String(creation.what);
  readTries();
  const earlier = tries.find((one) => one.until && one.place === place && one.what === what);
  const { since } = creation;
  const present = earlier ?? { id: genRanHex(12), place, what, others: [], since, until: 0 };
  running.push(present.id);
  try {
    return await make(creation, present, earlier);
  } finally {
    running.splice(running.indexOf(present.id), 1);
  }
}

async function make<T extends Identified>(
  { send, known, since, read, isIt, waitsForConnection = false, onMade }: Creation<T>,
  present: Try,
  earlier: Try | undefined
): Promise<T> {
  const { id: userId } = ownProfile();

  /** The try has created this record: no other try may mistake it for its own. */
  const assign = async (record: T, one: Try) => {
    for (const other of tries) {
      if (other !== one && other.place === one.place) other.others.push(idOf(record));
    }
    try {
      await onMade?.(record);
      forget(one);
    } catch {} // a retry finds this record
    return record;
  };
  const readPlace = async () => {
    const records = await read();
    if (ownProfile().id !== userId) throw new Error('The user has signed out');
    return records;
  };
  const find = async (one: Try) => {
    const records = await readPlace();
    const made = records.find(
      (record) => isIt(record, one.since) && !one.others.includes(idOf(record))
    );
    return made && assign(made, one);
  };
  const lookFor = async (one: Try) => {
    const end = Math.min(one.until, Date.now() + AT_MOST); // the clock may have been set back
    for (;;) {
      const isLast = Date.now() >= end;
      try {
        const made = await find(one);
        if (made || isLast) return made;
      } catch (error) {
        const mayWait = !isLast || (waitsForConnection && !failedReply(error));
        if (!isUnanswered(error) || !mayWait) throw error;
      }
      await new Promise((next) => setTimeout(next, PAUSE));
    }
  };

  const made = earlier && (await lookFor(earlier));
  if (made) return made;

  if (!earlier) {
    tries.push(present);
    const before =
      known ??
      (await retryUntilAnswered(readPlace).catch((error: unknown) => {
        forget(present); // it would look the same as older ones
        if (!failureOf(error)) throw error;
      }));
    // Only these could be mistaken for the new record.
    const alike = before?.filter((record) => isIt(record, since)) ?? [];
    present.others.push(...alike.map(idOf));
  }
  const wasOnline = onlineManager.isOnline();
  present.until = Date.now() + AT_MOST;
  keep();
  try {
    const reply = await send();
    if (!isRecord(reply.data)) throw new ApiError(reply); // created, but the reply doesn't hold it
    return assign(reply.data, present);
  } catch (error) {
    if (!isUnanswered(error) || (!wasOnline && !earlier)) forget(present);
    if (!tries.includes(present)) throw error;
    present.until = Math.min(present.until, Date.now() + mayTake(error));
    keep();
    const late = await lookFor(present);
    if (!late) throw error;
    return late;
  }
}

/** Whether a record matches what was sent. An empty field may come back as null. */
export const holds = <T extends object>(record: T, sent: { [Field in keyof T]?: unknown }) =>
  (Object.keys(sent) as (keyof T)[]).every(
    (field) => (record[field] || null) === (sent[field] || null)
  );

/** How long after this error the server may still create the record. */
function mayTake(error: unknown) {
  const status = failedReply(error)?.status;
  // From a proxy: the server behind it may still be working.
  if (status === 502 || status === 504) return AT_MOST;
  if (status !== undefined) return 0;
  return isTimeLimit(error) ? AT_MOST : AFTER_CUT;
}
