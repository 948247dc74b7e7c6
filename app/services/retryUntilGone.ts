import { failureOf } from '@/models/http';
import { retryUntilAnswered } from '@/services/retryUntilAnswered';

/**
 * Retries deleting or reporting. If the record no longer exists, an earlier try has worked although
 * its reply was lost.
 */
export const retryUntilGone = (remove: () => Promise<unknown>, waitsForConnection = false) =>
  retryUntilAnswered(remove, waitsForConnection).catch((error: unknown) => {
    if (failureOf(error) !== 'missing') throw error;
  });
