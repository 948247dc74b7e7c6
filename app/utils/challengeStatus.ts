/*
 * Puts a challenge's status into words in two halves: a translated label picked by status, and the
 * day and month to set after it.
 */
import type { TextKey } from '@/i18n';
import type { Challenge } from '@/models/records';

import { isNoDate } from './dates';

const labels: Record<Exclude<Challenge['status'], 'Trending'>, TextKey> = {
  Upcoming: 'challenge:CHALLENGE_STARTING_ON',
  Active: 'challenge:CHALLENGE_ACTIVE_TILL',
  Completed: 'challenge:CHALLENGE_COMPLETED_ON',
  'Daily Cooking': 'challenge:CHALLENGE_DAILY',
};

/** "Active till", to be followed by a date. */
export const getChallengeStatus = (status: Challenge['status'], t: (key: TextKey) => string) =>
  status === 'Trending' ? status : status in labels ? t(labels[status]) : '';

type Dates = Pick<Challenge, 'start_date' | 'end_date' | 'status'>;

/** The day that a challenge's status speaks of, as "31/05". */
export function formatDateWithStatus({ start_date, end_date, status }: Dates) {
  const isStart = status === 'Upcoming' || status === 'Daily Cooking' || isNoDate(end_date ?? '');
  // Cuts the date out of the text without parsing it, so no time zone can shift the day:
  // "2024-05-31 23:00:00" gives "31/05".
  const [, month, day] = ((isStart ? start_date : end_date) ?? '').slice(0, 10).split('-');
  return day ? `${day}/${month}` : '';
}
