import { failureOf } from '@/models/http';
import { untilAnswered } from '@/services/untilAnswered';

/**
 * Deleting or reporting what isn't there any more has worked too: the reply to an earlier try may have
 * been lost.
 */
export const untilGone = (remove: () => Promise<unknown>, isPatient = false) =>
  untilAnswered(remove, isPatient).catch((error: unknown) => {
    if (failureOf(error) !== 'missing') throw error;
  });
