/** The one cache through which all server data reaches the screens. */
import { hashKey, onlineManager, type Query, QueryCache, QueryClient } from '@tanstack/react-query';

import { isUnanswered } from '@/models/http';
import { watchConnection } from '@/platform/network';
import { reportUnexpectedError } from '@/services/failures';
import { onSignOut } from '@/services/session';

import { clearPersistedCache, persistCache } from './persistCache';
import { neverExpiringKeys, queryKeys } from './queryKeys';
import { replaceEqualDeep } from './replaceEqualDeep';

const HOUR = 3_600_000;

const readAt = new Map<string, number>(); // when a screen last used each entry

export const queryClient = new QueryClient({
  queryCache: new QueryCache({ onError: (error) => reportUnexpectedError('@queryClient', error) }),
  defaultOptions: {
    queries: {
      gcTime: HOUR,
      refetchOnWindowFocus: false,
      // A refusal is final. A lost or unreadable reply is retried once: all queries only read, so
      // that is safe.
      retry: (failures, error) => failures < 1 && isUnanswered(error),
      structuralSharing: replaceEqualDeep,
      queryKeyHashFn(key) {
        const hash = hashKey(key);
        readAt.set(hash, Date.now());
        return hash;
      },
    },
    mutations: { retry: false, networkMode: 'always' },
  },
});

for (const name of neverExpiringKeys) queryClient.setQueryDefaults([name], { gcTime: Infinity });
persistCache(queryClient);

onlineManager.setEventListener((setOnline) => watchConnection(setOnline));

onSignOut('queryCache', async () => {
  clearPersistedCache();
  await queryClient.cancelQueries();
  queryClient.clear();
});

const A_MOMENT = 3000; // ms in which a slow phone has rendered a screen

/**
 * For a screen that crashed while rendering: a bad reply may be cached. Discards what was used just
 * now, or everything, and refetches it. Offline the cache stays.
 */
export function dropCached(which: 'justRead' | 'all') {
  if (!onlineManager.isOnline()) return;
  const since = which === 'all' ? 0 : Date.now() - A_MOMENT;
  const predicate = ({ queryHash, queryKey }: Query) =>
    queryKey[0] !== queryKeys.profileData && (readAt.get(queryHash) ?? 0) >= since;
  queryClient.removeQueries({ type: 'inactive', predicate });
  void queryClient.resetQueries({ predicate });
}
