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

import { type Identified, idOf } from '../cache/patchCache';
import { ownProfile } from '../ownProfile';

interface Search<T extends Identified> {
  /** Where the record will be listed: `posts`, `room 7` … */
  list: string;
  /** Identifies this record among all that is created there. The same key again is a retry. */
  key: string | number;
  /** Fetches the newest records of the list. */
  read: () => Promise<T[]>;
  isIt: (record: T, since?: string) => boolean;
  /** Waits while there is no connection, however long. For work in the background. */
  waitsForConnection?: boolean;
  /**
   * Deletes what would create the record again after a restart. Until then a retry finds the first
   * one.
   */
  onMade?: ((made: T) => Promise<unknown> | void) | undefined;
}

interface Creation<T extends Identified> extends Search<T> {
  send: () => Promise<Reply<T>>;
  /** Records that are known to be in the list already. Without them it is fetched first. */
  known?: readonly T[] | undefined;
  /** Where `known` begins. `read` may return older records: those existed before, too. */
  since?: string | undefined;
}

/** A request whose reply is still in flight or was lost: the server may have created the record. */
interface Attempt {
  id: string;
  list: string;
  key: string;
  others: (string | number)[]; // records that match but existed before, or belong to other attempts
  since?: string | undefined;
  until: number; // after this time the server can't create it any more; 0 before it is sent
}

const MOST = 50; // attempts to remember
const PAUSE = 1000; // ms
const AFTER_CUT = 3000; // ms that a request may stay in flight after the connection was cut
const AT_MOST = 60_000; // ms after which no server works on a request any more

let attempts: Attempt[] = [];
const running: string[] = []; // ids of this window's attempts; the others come from storage
let written: string | undefined;

/**
 * Reads the stored attempts again. Another window of the browser may have changed them, and without
 * its attempts both windows would create the same record.
 */
function readAttempts() {
  const text = getLocalStorage(localStorageKeys.unansweredAttempts);
  if (text === written) return;
  written = text;
  const isRunning = ({ id }: Attempt) => running.includes(id);
  const stored = parseList<Attempt>(text).filter((attempt) => !isRunning(attempt));
  attempts = [...stored, ...attempts.filter(isRunning)];
}

function write() {
  const lasting = attempts.filter(({ until }) => until).slice(-MOST);
  setLocalStorage(localStorageKeys.unansweredAttempts, JSON.stringify(lasting));
  // A full device keeps the old value.
  written = getLocalStorage(localStorageKeys.unansweredAttempts);
}

function keep() {
  readAttempts();
  write();
}

function forget(attempt: Attempt) {
  readAttempts();
  attempts = attempts.filter(({ id }) => id !== attempt.id);
  write();
}

const isRecord = (data: unknown) =>
  typeof data === 'object' && data !== null && ('_id' in data || 'id' in data);

/** Every user has lists of their own. */
const ofUser = (list: string) => `${list} of ${ownProfile().id}`;

function findAttempt({ list, key }: Pick<Search<never>, 'list' | 'key'>) {
  readAttempts();
  return attempts.find(
    (attempt) => attempt.until && attempt.list === ofUser(list) && attempt.key === String(key)
  );
}

async function whileRunning<Result>({ id }: Attempt, work: () => Promise<Result>) {
  running.push(id);
  try {
    return await work();
  } finally {
    running.splice(running.indexOf(id), 1);
  }
}

/**
 * Creates a record once, even if replies get lost. After a lost reply it looks for the record until
 * it shows up or can't be created any more. The next attempt looks first, too, also after a
 * restart. Records that existed before the first attempt don't count, and each record counts for
 * one attempt.
 */
export function createOnce<T extends Identified>(creation: Creation<T>): Promise<T> {
  const { list, key, since } = creation;
  const earlier = findAttempt(creation);
  const attempt = earlier ?? {
    id: genRanHex(12),
    list: ofUser(list),
    key: String(key),
    others: [],
    since,
    until: 0,
  };
  return whileRunning(attempt, () => create(creation, attempt, earlier !== undefined));
}

/** Only looks for what an earlier attempt may have created. Sends nothing, and ends that attempt. */
export async function findCreated<T extends Identified>(search: Search<T>) {
  const attempt = findAttempt(search);
  if (!attempt) return undefined;
  return whileRunning(attempt, async () => {
    const made = await searchFor(search).lookFor(attempt);
    if (!made) forget(attempt);
    return made;
  });
}

function searchFor<T extends Identified>({
  read,
  isIt,
  waitsForConnection = false,
  onMade,
}: Search<T>) {
  const { id: userId } = ownProfile();

  /** The attempt has created this record: no other one may mistake it for its own. */
  const assign = async (record: T, attempt: Attempt) => {
    for (const other of attempts) {
      if (other !== attempt && other.list === attempt.list) other.others.push(idOf(record));
    }
    try {
      await onMade?.(record);
      forget(attempt);
    } catch {} // a retry finds this record
    return record;
  };
  const readList = async () => {
    const records = await read();
    if (ownProfile().id !== userId) throw new Error('The user has signed out');
    return records;
  };
  const find = async (attempt: Attempt) => {
    const records = await readList();
    const made = records.find(
      (record) => isIt(record, attempt.since) && !attempt.others.includes(idOf(record))
    );
    return made && assign(made, attempt);
  };
  const lookFor = async (attempt: Attempt) => {
    const end = Math.min(attempt.until, Date.now() + AT_MOST); // the clock may have been set back
    for (;;) {
      const isLast = Date.now() >= end;
      try {
        const made = await find(attempt);
        if (made || isLast) return made;
      } catch (error) {
        const mayWait = !isLast || (waitsForConnection && !failedReply(error));
        if (!isUnanswered(error) || !mayWait) throw error;
      }
      await new Promise((next) => setTimeout(next, PAUSE));
    }
  };
  return { assign, readList, lookFor };
}

async function create<T extends Identified>(
  creation: Creation<T>,
  attempt: Attempt,
  isRetry: boolean
): Promise<T> {
  const { send, known, since, isIt } = creation;
  const { assign, readList, lookFor } = searchFor(creation);

  const made = isRetry && (await lookFor(attempt));
  if (made) return made;

  if (!isRetry) {
    attempts.push(attempt);
    const before =
      known ??
      (await retryUntilAnswered(readList).catch((error: unknown) => {
        forget(attempt); // it would look the same as older ones
        if (!failureOf(error)) throw error;
      }));
    // Only these could be mistaken for the new record.
    const alike = before?.filter((record) => isIt(record, since)) ?? [];
    attempt.others.push(...alike.map(idOf));
  }
  const wasOnline = onlineManager.isOnline();
  attempt.until = Date.now() + AT_MOST;
  keep();
  try {
    const reply = await send();
    if (!isRecord(reply.data)) throw new ApiError(reply); // created, but the reply doesn't hold it
    return assign(reply.data, attempt);
  } catch (error) {
    if (!isUnanswered(error) || (!wasOnline && !isRetry)) forget(attempt);
    if (!attempts.includes(attempt)) throw error;
    attempt.until = Math.min(attempt.until, Date.now() + mayTake(error));
    keep();
    const late = await lookFor(attempt);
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
