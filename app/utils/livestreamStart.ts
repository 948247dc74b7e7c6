import { format } from 'date-fns/format';
import { parseISO } from 'date-fns/parseISO';

import type { Time } from '@/models/records';

/** When a stream is planned to begin, if it is. Where others have a "T", the server may write a blank. */
export function startOf(start_date: Time | null | undefined) {
  const start = start_date ? parseISO(String(start_date)) : undefined;
  return start && !Number.isNaN(start.getTime()) ? start : undefined;
}

export const isAhead = (start_date: Time | null) =>
  (startOf(start_date)?.getTime() ?? 0) > Date.now();

/** "Tue, Mar 5 at 9:07"; English in every language. */
export const describeStart = (start: Date | undefined, between: 'at' | '|' = 'at') =>
  start ? format(start, `E, MMM d '${between}' H:mm`) : '';

/** As the server reads it: "2024-03-05 09:07:00+08:00". */
export const writeStart = (start: Date | undefined) =>
  start ? format(start, 'yyyy-MM-dd HH:mm:ssXXX') : null;
