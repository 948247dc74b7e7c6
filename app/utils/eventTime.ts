import { format } from 'date-fns/format';
import { isSameDay } from 'date-fns/isSameDay';

import type { Event } from '@/models/records';

import { convertToJsDate } from './dates';

export type EventTime = Record<'start_date' | 'end_date', Event['end_date']>;

/** An event without an end is over with its start. The server writes both times as in UTC+8. */
function spanOf({ start_date, end_date }: EventTime) {
  const start = convertToJsDate(start_date);
  return { start, end: convertToJsDate(end_date) ?? start };
}

export function isEventOver(time: EventTime) {
  const { end } = spanOf(time);
  return end !== undefined && Date.now() > end.getTime();
}

/** "Mon, 5 Jun • 10:00 AM", in the reader's own time; English in every language. */
export const describeMoment = (moment: Date) => format(moment, 'E, d MMM • h:mm bb');

/** The same for an event, or "Mon, 5 Jun - Wed, 7 Jun" for one of several days. */
export function describeEventTime(time: EventTime) {
  const { start, end } = spanOf(time);
  if (!start || !end) return { text: '', isNow: false, isOver: false };
  const isOver = isEventOver(time);
  return {
    text: isSameDay(start, end)
      ? describeMoment(start)
      : `${format(start, 'E, d MMM')} - ${format(end, 'E, d MMM')}`,
    isNow: !isOver && Date.now() >= start.getTime(),
    isOver,
  };
}
