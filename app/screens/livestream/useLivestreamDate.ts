import { useNow } from '@/hooks/useNow';
import type { Livestream } from '@/models/records';
import { calcRemainingTime } from '@/utils/dates';
import { describeStart, isAhead, startOf } from '@/utils/livestreamStart';

/** The start of a stream and the time until then, as texts. They don't count down. */
export function useLivestreamDate(startDate: Livestream['start_date']) {
  const start = startOf(startDate);
  return {
    parsedDate: useNow(() => describeStart(start)),
    remainingTime: start && isAhead(startDate) ? calcRemainingTime(start) : '',
  };
}
