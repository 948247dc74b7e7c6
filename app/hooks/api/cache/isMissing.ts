import type { UseQueryResult } from '@tanstack/react-query';

import { failureOf } from '@/models/http';

/**
 * Whether a page's record is deleted, or failed to load with no cached copy to show. An empty reply
 * means deleted. Only the page's own request counts: the cache also remembers earlier errors.
 */
export function isMissing({ data, error, isFetchedAfterMount }: UseQueryResult) {
  return isFetchedAfterMount && (!data || failureOf(error) === 'missing');
}

/** Whether fetching this fails because the record is deleted, not because of the connection. */
export const isDeleted = (read: () => Promise<unknown>) =>
  read().then(
    () => false,
    (error: unknown) => failureOf(error) === 'missing'
  );
