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

import { ownProfile } from './ownProfile';
import { type Identified, idOf } from './patchCache';

interface Creation<T extends Identified> {
  /** Where the record will stand: among the user's posts, in a certain room … */
  place: string;
  /** What tells it from all else that is made there. The same again is another try of it. */
  what: string | number;
  send: () => Promise<Reply<T>>;
  /** The newest records of the place. */
  read: () => Promise<T[]>;
  /** Those that are known to stand there already. Without them the place is read before. */
  known?: readonly T[] | undefined;
  /** Where `read` reaches further back than `known`: what is older was there before, too. */
  since?: string | undefined;
  isIt: (record: T, since?: string) => boolean;
  /** Waits for a connection that is lost, however long; for what goes on in the background. */
  waitsForConnection?: boolean;
  /** Removes what would make it again after a restart. Until then the same again finds it. */
  onMade?: ((made: T) => Promise<unknown> | void) | undefined;
}

/** A try of which it isn't known yet, or wasn't when it was given up, whether the server has acted. */
interface Try {
  id: string;
  place: string;
  what: string;
  others: (string | number)[]; // like it, but older ones or those of other tries
  since?: string | undefined;
  until: number; // when it can't arrive any more; 0 before it is sent
}

const MOST = 50; // tries that are remembered
const PAUSE = 1000; // ms
const AFTER_CUT = 3000; // ms that a request may still be on its way when the connection was cut
const AT_MOST = 60_000; // ms after which no server works on a request any more

let tries: Try[] = [];
const running: string[] = []; // ids; the others are as the device has them
let written: string | undefined;

/** Other windows of the browser write there, too: without theirs both would make the same. */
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
  written = getLocalStorage(localStorageKeys.unansweredTries); // a full device keeps the old ones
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
 * Makes a record on the server once, whatever becomes of the reply. After a lost one the record is
 * looked for until it is there or can't come any more, and again before the next try, also after a
 * restart. What stood there before the first try isn't it, and each record counts for one try only.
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

  const count = async (record: T, one: Try) => {
    for (const other of tries) {
      if (other !== one && other.place === one.place) other.others.push(idOf(record));
    }
    try {
      await onMade?.(record);
      forget(one);
    } catch {} // the same again finds this one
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
    return made && count(made, one);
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
        forget(present); // nothing could tell it from older ones
        if (!failureOf(error)) throw error;
      }));
    // Of a long list only these could be taken for it.
    const alike = before?.filter((record) => isIt(record, since)) ?? [];
    present.others.push(...alike.map(idOf));
  }
  const wasOnline = onlineManager.isOnline();
  present.until = Date.now() + AT_MOST;
  keep();
  try {
    const reply = await send();
    if (!isRecord(reply.data)) throw new ApiError(reply); // made, but it doesn't say what
    return count(reply.data, present);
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

/** Whether a record holds what was sent. Where there is nothing, the server may say so in other words. */
export const holds = <T extends object>(record: T, sent: { [Field in keyof T]?: unknown }) =>
  (Object.keys(sent) as (keyof T)[]).every(
    (field) => (record[field] || null) === (sent[field] || null)
  );

/** How long the server may still act after a call has ended like this. */
function mayTake(error: unknown) {
  const status = failedReply(error)?.status;
  if (status === 502 || status === 504) return AT_MOST; // from one that stands before it
  if (status !== undefined) return 0;
  return isTimeLimit(error) ? AT_MOST : AFTER_CUT;
}
