import { failureOf } from '@/models/http';
import { retryUntilAnswered } from '@/services/retryUntilAnswered';

/**
 * Deleting or reporting what isn't there any more has worked too: the reply to an earlier try may have
 * been lost.
 */
export const retryUntilGone = (remove: () => Promise<unknown>, waitsForConnection = false) =>
  retryUntilAnswered(remove, waitsForConnection).catch((error: unknown) => {
    if (failureOf(error) !== 'missing') throw error;
  });
