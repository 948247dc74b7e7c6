import type { Livestream } from '@/models/records';
import { calcRemainingTime } from '@/utils/dates';
import { describeStart, startOf } from '@/utils/livestreamStart';

/** When a stream begins and how long that is from now, in words. */
export function useLivestreamDate(startDate: Livestream['start_date']) {
  const start = startOf(startDate);
  return {
    parsedDate: describeStart(start),
    remainingTime: start && start.getTime() > Date.now() ? calcRemainingTime(start) : '',
  };
}
