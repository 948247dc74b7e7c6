/*
 * Checks how events are worded and when they count as running or over, with the clock set by each
 * test and given back after it.
 */
import { describeEventTime, isEventOver } from './eventTime';

// The tests run in New York, 13 hours behind the server's times in June.
const now = (text: string) => jest.useFakeTimers({ now: new Date(text) });
afterEach(() => jest.useRealTimers());

/**
 * In New York this runs from 22:00 on 4 June to midnight on 5 June, so one day for the server is
 * two for the reader.
 */
const oneDay = { start_date: '2024-06-05T10:00:00', end_date: '2024-06-05T12:00:00' };
const longer = { start_date: '2024-06-05 23:00:00', end_date: '2024-06-07 23:00:00' };

test('an event is told in the time of the reader', () => {
  now('2024-06-01T00:00:00Z');
  expect(describeEventTime(oneDay)).toMatchObject({ text: 'Tue, 4 Jun - Wed, 5 Jun' });
  expect(describeEventTime({ ...oneDay, end_date: null }).text).toBe('Tue, 4 Jun • 10:00 PM');
  expect(describeEventTime(longer).text).toBe('Wed, 5 Jun - Fri, 7 Jun');
});

// Both ends belong to the event: it runs from the very second of its start, and is over only after
// its end.
test.each([
  ['2024-06-05T01:59:59Z', { isNow: false, isOver: false }],
  ['2024-06-05T02:00:00Z', { isNow: true, isOver: false }],
  ['2024-06-05T04:00:01Z', { isNow: false, isOver: true }],
])('at %s it is %o', (time, expected) => {
  now(time);
  expect(describeEventTime(oneDay)).toMatchObject(expected);
  expect(isEventOver(oneDay)).toBe(expected.isOver);
});

test('without an end it is over with its start, and an unreadable time says nothing', () => {
  now('2024-06-05T02:00:01Z');
  expect(isEventOver({ ...oneDay, end_date: null })).toBe(true);
  for (const start_date of ['soon', null]) {
    expect(describeEventTime({ start_date, end_date: null }).text).toBe('');
  }
});
