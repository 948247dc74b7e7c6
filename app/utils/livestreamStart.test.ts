/*
 * Checks reading, writing and wording of a stream's start.
 */
import { describeStart, startOf, writeStart } from './livestreamStart';

test('a start is read with a blank or a "T", and told on a 24-hour clock', () => {
  const moment = new Date('2024-05-01T09:05:00+08:00');
  expect(startOf('2024-05-01 09:05:00+08:00')).toEqual(moment);
  // Compares moments, not texts: `writeStart` uses the offset of the device, so its text differs
  // from zone to zone.
  expect(startOf(writeStart(moment))).toEqual(moment);
  expect([startOf(null), startOf(''), startOf('soon')]).toEqual([undefined, undefined, undefined]);

  expect(describeStart(new Date(2024, 2, 5, 9, 7))).toBe('Tue, Mar 5 at 9:07');
  expect(describeStart(new Date(2024, 2, 7, 21), '|')).toBe('Thu, Mar 7 | 21:00');
  expect(describeStart(undefined)).toBe('');
});
