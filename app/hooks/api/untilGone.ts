import { failureOf } from '@/models/http';

/** Deleting what isn't there any more has worked too: the reply to an earlier try may have been lost. */
export const untilGone = (request: Promise<unknown>) =>
  request.catch((error: unknown) => {
    if (failureOf(error) !== 'missing') throw error;
  });
