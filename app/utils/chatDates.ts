import { getDayDifference, type Moment, timeOf } from './dates';

// Built once and fed with days of UTC, so that a change of the device's time zone does no harm.
let monthNames: Intl.DateTimeFormat | undefined;
function monthName(month: number) {
  monthNames ??= new Intl.DateTimeFormat(undefined, { month: 'long', timeZone: 'UTC' });
  return monthNames.format(Date.UTC(2000, month, 1));
}

/** "9:05 am"; "" when it can't be read, as below. */
export function formatAMPM(moment: Moment) {
  const date = new Date(timeOf(moment));
  if (Number.isNaN(date.getTime())) return '';
  const hours = date.getHours();
  const minutes = String(date.getMinutes()).padStart(2, '0');
  return `${hours % 12 || 12}:${minutes} ${hours < 12 ? 'am' : 'pm'}`;
}

/** Label above a day's messages: a text key or "March 5, 2024". */
export function formatChatDate(moment: Moment) {
  const daysAgo = getDayDifference(Date.now(), moment);
  if (Number.isNaN(daysAgo)) return '';
  if (daysAgo === 0) return 'general:GENERAL_TODAY';
  if (daysAgo === 1) return 'general:GENERAL_YESTERDAY';
  const date = new Date(timeOf(moment));
  return `${monthName(date.getMonth())} ${date.getDate()}, ${date.getFullYear()}`;
}

/** Time in the row of a chat room: a text key, "9:05 am" or "5/3/2024". */
export function formatThreadDate(moment: Moment) {
  const daysAgo = getDayDifference(Date.now(), moment);
  if (Number.isNaN(daysAgo)) return '';
  if (daysAgo === 0) return formatAMPM(moment);
  if (daysAgo === 1) return 'general:GENERAL_YESTERDAY';
  const date = new Date(timeOf(moment));
  if (daysAgo < 7) return `general:GENERAL_WEEKDAY_${date.getDay()}`;
  return `${date.getDate()}/${date.getMonth() + 1}/${date.getFullYear()}`;
}
