/*
 * Runs `createOnce` against an array that plays the server's list, with fake timers so that a
 * minute of waiting takes no time. Each test decides when a note is added and how sending fails,
 * then checks the id that comes back. Ids count up from 1 and the older "Hello" has 1, so a result
 * of 2 proves that the new note was found and not the old one.
 */
import { AxiosError, type AxiosResponse } from 'axios';

import { localStorageKeys } from '@/config/storageKeys';
import type { Reply } from '@/models/http';
import { getLocalStorage } from '@/utils/storage';

import { createOnce } from './createOnce';

interface Note {
  id: number;
  text: string;
}

let notes: Note[];
const add = (text: string) => {
  const note = { id: notes.length + 1, text };
  notes.push(note);
  return note;
};
const answered = (status: number) =>
  new AxiosError('', '', undefined, undefined, { status } as AxiosResponse);
/**
 * After a cut `createOnce` goes on looking for 3 seconds, after a time limit for 60.
 */
const cut = new AxiosError('Network Error', AxiosError.ERR_NETWORK);
const timeLimit = new AxiosError('timeout', AxiosError.ECONNABORTED);

/** Sends a note. `act` is what the server does with it. */
const write = (text: string, act: () => unknown, key = text, make = createOnce) =>
  make({
    list: 'notes',
    key,
    send: async () => ({ data: await act() }) as Reply<Note>,
    // A copy, so that notes added later don't slip into a list that was read before.
    read: async () => [...notes],
    isIt: (note) => note.text === text,
  }).then(
    ({ id }) => id,
    () => 'failed'
  );
/**
 * `before` runs first: the server has acted, or will, although the sender sees only the error.
 */
const fail = (error: Error, before?: () => unknown) => () => {
  before?.();
  throw error;
};
const later = (ms: number, text: string) => () => void setTimeout(() => add(text), ms);

beforeEach(() => {
  jest.useFakeTimers();
  notes = [];
  add('Hello'); // an older record with the same text
});
afterEach(() => jest.useRealTimers());

// The note that comes 1.5 s after the cut is found by the look at 2 s, within the 3 s allowed. The
// one that comes after 20 s is found only because a time limit allows 60.
test.each([
  ['answers 504 after acting', fail(answered(504), () => add('Hello')), 2],
  ['acts only after the app has given up', fail(timeLimit, later(20_000, 'Hello')), 2],
  ['acts just after the connection was cut', fail(cut, later(1500, 'Hello')), 2],
  ['never gets it', fail(cut), 'failed'],
  ['refuses it', fail(answered(422)), 'failed'],
])('a record is told as made only when it is there: the server %s', async (_, act, end) => {
  const result = write('Hello', act);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(await result).toBe(end);
});

test('a record that was created late isn’t created again by a retry', async () => {
  // The search ends after 3 s, and the note arrives at 10 s, so this attempt fails but stays
  // remembered.
  const first = write('Late', fail(cut, later(10_000, 'Late')));
  await jest.advanceTimersByTimeAsync(9000);
  expect(await first).toBe('failed');
  await jest.advanceTimersByTimeAsync(2000);
  // The retry has the same key, so it looks first and finds note 2. Its own `add` never runs.
  expect(await write('Late', () => add('Late'))).toBe(2);
  expect(notes).toHaveLength(2);
  expect(await write('Late', () => add('Late'))).toBe(3); // the same text again is a new record
});

test('a record that another browser window is creating isn’t created again', async () => {
  await write('First', () => add('First')); // makes this window read what the device has stored
  let inOther = createOnce;
  jest.isolateModules(() => {
    // A second copy of the module has its own list of attempts, as another window would. The two
    // meet only in the device's storage.
    ({ createOnce: inOther } = jest.requireActual('./createOnce'));
  });
  // Never answered, so this attempt stays open.
  void write('Same', () => new Promise(() => {}), 'Same', inOther);
  await jest.advanceTimersByTimeAsync(0);
  // Makes this window write its attempts too, which must not wipe out the other one's.
  await write('More', () => add('More'));
  expect(getLocalStorage(localStorageKeys.unansweredAttempts)).toContain('Same');
  const again = write('Same', () => add('Same'));
  later(1000, 'Same')();
  await jest.advanceTimersByTimeAsync(3000);
  // "Hello", "First" and "More" are 1 to 3. The note that arrives late is 4, and a fifth would
  // mean that this window had sent its own.
  expect(await again).toBe(4);
  expect(notes).toHaveLength(4);
});

test('two equal records don’t count as one', async () => {
  const both = ['a', 'b'].map((key) =>
    write('Hello', fail(cut, key === 'a' ? () => add('Hello') : undefined), key)
  );
  await jest.advanceTimersByTimeAsync(60_000);
  // Either attempt may claim the note, but only one. Sorting puts the number first whichever it
  // was.
  expect((await Promise.all(both)).sort()).toEqual([2, 'failed']);
});

test('only similar records are stored on the device, not the whole list', async () => {
  for (let n = 2; n <= 1000; n += 1) add(`No. ${n}`);
  const noted = () => getLocalStorage(localStorageKeys.unansweredAttempts) ?? '';
  const before = noted().length;
  const result = write('Hello', fail(timeLimit, later(1000, 'Hello')));
  // Lets the pending promises run, so that the attempt is stored and sent, but not yet found.
  await jest.advanceTimersByTimeAsync(0);
  // One similar id fits in easily, while the ids of 1000 notes would take thousands of characters.
  expect(noted().length - before).toBeLessThan(200);
  await jest.advanceTimersByTimeAsync(2000);
  expect(await result).toBe(1001);
});
