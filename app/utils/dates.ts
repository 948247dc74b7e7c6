import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';

/** Anything that `new Date` reads. */
export type Moment = Date | string | number;

const SECOND = 1000;
export const MINUTE = 60 * SECOND;
const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

/**
 * The server sends "0000-00-00" for no date. Browsers can't read that, but phones read it as a day
 * 2000 years ago.
 */
export const isNoDate = (moment: Moment) => String(moment).startsWith('0000-00-00');

export const timeOf = (moment: Moment) => (isNoDate(moment) ? NaN : new Date(moment).getTime());
const twoDigits = (value: number) => String(value).padStart(2, '0');

let daysRead = 0;
/**
 * Has the phones' engine notice a new time zone. It keeps the old one until it reads a date that is
 * far from all that it remembers, the last 32. Times would be hours off until the app ends.
 */
export function noticeTimeZone() {
  daysRead = (daysRead + 100) % 10_000; // days of the last century, which nothing else reads
  new Date(daysRead * DAY).getHours();
}

/** The distance from now in its largest whole unit; nothing from one day on. */
function shortDistance(moment: Moment) {
  const distance = Math.abs(Date.now() - timeOf(moment));
  if (distance < MINUTE) return { count: Math.floor(distance / SECOND), unit: 'second' };
  if (distance < HOUR) return { count: Math.floor(distance / MINUTE), unit: 'minute' };
  if (distance < DAY) return { count: Math.floor(distance / HOUR), unit: 'hour' };
  return undefined;
}

/** Age of a post: "59s", "1m", "23h", then its date "03/05/24"; "" when that can't be read. */
export function formatDate(moment: Moment | null) {
  const time = timeOf(moment ?? NaN);
  const distance = shortDistance(time);
  if (distance) return `${distance.count}${distance.unit.charAt(0)}`;
  const date = new Date(time);
  if (Number.isNaN(date.getTime())) return '';
  return [date.getMonth() + 1, date.getDate(), date.getFullYear() % 100].map(twoDigits).join('/');
}

/** "Starting in 45 minutes"; "" when it is a day or more. */
export function calcRemainingTime(moment: Moment) {
  const distance = shortDistance(moment);
  if (!distance) return '';
  return `Starting in ${distance.count} ${distance.unit}${distance.count === 1 ? '' : 's'}`;
}

/** Calendar days from `b` to `a`; a day of 23 or 25 hours counts as one. */
export const getDayDifference = (a: Moment, b: Moment) =>
  differenceInCalendarDays(timeOf(a), timeOf(b));

/** Whether it is now between the two, both included. */
export function isBetweenDate(start: Moment, end: Moment) {
  const now = Date.now();
  return now >= timeOf(start) && now <= timeOf(end);
}

/** Reads "2024-05-01 09:05:00", which the server means as UTC+8. */
export function convertToJsDate(text: string | null) {
  const time = timeOf(`${String(text).replace(' ', 'T')}+08:00`);
  return Number.isNaN(time) ? undefined : new Date(time);
}

/** A user name may change again after 14 days. */
export const isEligibleUpdateUsername = (lastChange: Moment) =>
  Date.now() > timeOf(lastChange) + 14 * DAY;
