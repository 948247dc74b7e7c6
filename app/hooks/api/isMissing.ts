import type { UseQueryResult } from '@tanstack/react-query';

import { failureOf } from '@/models/http';

/**
 * Whether a page's record is gone, or can't be had and no copy is there to show; an empty reply holds
 * none. Only the page's own request tells: the cache remembers how earlier ones ended.
 */
export function isMissing({ data, error, isFetchedAfterMount }: UseQueryResult) {
  return isFetchedAfterMount && (!data || failureOf(error) === 'missing');
}

/** Whether somebody has deleted what this reads; a lost connection doesn't tell. */
export const isDeleted = (read: () => Promise<unknown>) =>
  read().then(
    () => false,
    (error: unknown) => failureOf(error) === 'missing'
  );
