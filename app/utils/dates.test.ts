/*
 * Checks the date helpers, chat labels and challenge chips against one frozen moment, so that
 * every age and distance in the tables is exact. The tables build their dates from that moment
 * while the tests are being declared. Only afterwards are the clock frozen and `Date` wrapped to
 * read texts as phones do.
 */
import { getChallengeDateChip } from './challengeTimeLeft';
import { formatAMPM, formatChatDate, formatThreadDate } from './chatDates';
import { calcRemainingTime, convertToJsDate, formatDate, getDayDifference } from './dates';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const now = new Date(2024, 2, 13, 10, 0); // a Wednesday
/**
 * A negative age gives a time in the future: `ago(-5 * HOUR)` is 15:00 on the same day.
 */
const ago = (milliseconds: number) => new Date(now.getTime() - milliseconds);

/** Phones parse some texts that aren't dates for Node and browsers. */
const asPhonesRead = (value: unknown) =>
  typeof value === 'string'
    ? value.replace('0000-00-00', '-000001-11-30').replace(' ', 'T')
    : value;

beforeAll(() => {
  jest.useFakeTimers({ now });
  // Node rejects "0000-00-00" by itself, so without this wrapper the tests would pass even if
  // `isNoDate` were gone. It must come after the fake timers, which put in a `Date` of their own.
  // Just `new Date` is changed; `Date.now` passes through.
  globalThis.Date = new Proxy(Date, {
    construct: (date, values) => Reflect.construct(date, values.map(asPhonesRead)),
  });
});
afterAll(() => jest.useRealTimers());

// Units are rounded down, and at exactly 24 hours the date takes over. The last row lies in the
// future: the distance has no sign, so 90 minutes ahead also reads "1h".
test.each([
  [0, '0s'],
  [59_999, '59s'],
  [MINUTE, '1m'],
  [61 * MINUTE, '1h'],
  [24 * HOUR - 1, '23h'],
  [24 * HOUR, '03/12/24'],
  [-90 * MINUTE, '1h'],
])('something %d ms old is shown as %s', (age, text) => {
  expect(formatDate(ago(age).toISOString())).toBe(text);
});

test.each(['soon', '0000-00-00 00:00:00', null])('%s has no age', (date) => {
  expect(formatDate(date)).toBe('');
});

test.each([
  [1, 'Starting in 0 seconds'],
  [45 * MINUTE, 'Starting in 45 minutes'],
  [90 * MINUTE, 'Starting in 1 hour'],
  [25 * HOUR, ''],
])('a stream that starts in %d ms: "%s"', (distance, text) => {
  expect(calcRemainingTime(ago(-distance))).toBe(text);
});

// The days of 23 and 25 hours matter in zones that change their clocks then. Dividing 23 hours by
// 24 and rounding down would give 0 days instead of 1.
test.each([
  ['the same day', new Date(2024, 4, 2, 23, 59), new Date(2024, 4, 2), 0],
  ['ten minutes over midnight', new Date(2024, 4, 2, 0, 5), new Date(2024, 4, 1, 23, 55), 1],
  ['a day of 23 hours in America', new Date(2024, 2, 11), new Date(2024, 2, 10), 1],
  ['a day of 23 hours in Europe', new Date(2024, 3, 1), new Date(2024, 2, 31), 1],
  ['a day of 25 hours in America', new Date(2024, 10, 4), new Date(2024, 10, 3), 1],
  ['backwards', new Date(2024, 4, 1), new Date(2024, 4, 3), -2],
])('calendar days: %s', (_, later, earlier, days) => {
  expect(getDayDifference(later, earlier)).toBe(days);
});

test('chat times', () => {
  const clock = (hours: number, minutes: number) =>
    formatAMPM(new Date(2024, 0, 1, hours, minutes));
  expect([clock(0, 0), clock(9, 5), clock(12, 30), clock(23, 59)]).toEqual([
    '12:00 am',
    '9:05 am',
    '12:30 pm',
    '11:59 pm',
  ]);

  const day = (date: number) => new Date(2024, 2, date, 9, 5);
  expect([13, 12, 5].map((date) => formatChatDate(day(date)))).toEqual([
    'general:GENERAL_TODAY',
    'general:GENERAL_YESTERDAY',
    'March 5, 2024',
  ]);
  const none = '0000-00-00 00:00:00';
  expect([formatAMPM(none), formatChatDate(none), formatThreadDate(none)]).toEqual(['', '', '']);
  // 7 March is six days back and still gets its weekday, Thursday, as 4. 6 March is seven days
  // back and gets a date.
  expect([13, 12, 7, 6].map((date) => formatThreadDate(day(date)))).toEqual([
    '9:05 am',
    'general:GENERAL_YESTERDAY',
    'general:GENERAL_WEEKDAY_4',
    '6/3/2024',
  ]);
});

// Hours lose their fraction first, then days round up: 59 minutes become 0 hours and so 0 days, 30
// hours become 2 days. An end 23 hours ago still counts as ending, as completed begins at 24.
test.each([
  ['starts in 5 hours', ago(-5 * HOUR), null, { type: 1, count: 1 }],
  ['starts in 30 hours', ago(-30 * HOUR), null, { type: 1, count: 2 }],
  ['starts within the hour', ago(-59 * MINUTE), null, { type: 0, count: 0 }],
  ['runs without an end', ago(24 * HOUR), null, { type: 0, count: 0 }],
  ['runs with an open end', ago(24 * HOUR), '0000-00-00', { type: 0, count: 0 }],
  ['ends in 30 hours', ago(24 * HOUR), ago(-30 * HOUR), { type: 2, count: 2 }],
  ['ended today', ago(48 * HOUR), ago(23 * HOUR), { type: 2, count: 0 }],
  ['ended 30 hours ago', null, ago(30 * HOUR), { type: 3, count: 0 }],
])('challenge that %s', (_, start, end, chip) => {
  expect(getChallengeDateChip(start, end)).toEqual(chip);
});

test('a server time without a zone is UTC+8', () => {
  expect(convertToJsDate('2024-05-01 09:05:00')?.toISOString()).toBe('2024-05-01T01:05:00.000Z');
  expect(convertToJsDate('0000-00-00 00:00:00')).toBeUndefined();
});
