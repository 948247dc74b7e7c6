import { dateTypeChip } from '@/config/constants';

import { type Moment, timeOf } from './dates';

export interface DateChip {
  type: (typeof dateTypeChip)[keyof typeof dateTypeChip];
  count: number; // days
}

/** Whole hours until a time, negative when it is past; nothing for no time. */
function hoursUntil(moment: Moment | null | undefined) {
  const time = moment ? timeOf(moment) : NaN;
  return Number.isNaN(time) ? undefined : Math.trunc((time - Date.now()) / 3_600_000);
}

/** Whether a challenge is to start, runs, is to end or is over, and in how many days. */
export function getChallengeDateChip(start?: Moment | null, end?: Moment | null): DateChip {
  const daysToStart = Math.ceil((hoursUntil(start) ?? 0) / 24);
  if (daysToStart > 0) return { type: dateTypeChip.starting, count: daysToStart };
  const hoursToEnd = hoursUntil(end);
  if (hoursToEnd === undefined) return { type: dateTypeChip.active, count: 0 };
  if (hoursToEnd <= -24) return { type: dateTypeChip.completed, count: 0 };
  return { type: dateTypeChip.ending, count: Math.max(0, Math.ceil(hoursToEnd / 24)) };
}
