/**
 * The one cache through which all server data reaches the screens. It is kept on the device too, so
 * that the app shows something, and knows its user, before the network answers.
 */
import { createAsyncStoragePersister } from '@tanstack/query-async-storage-persister';
import { onlineManager, QueryClient } from '@tanstack/react-query';
import {
  persistQueryClientRestore,
  persistQueryClientSubscribe,
} from '@tanstack/react-query-persist-client';

import { failedReply } from '@/models/http';
import { watchConnection } from '@/platform/network';
import { onSignOut } from '@/services/signOut';
import { getLocalStorage, removeLocalStorage, setLocalStorage } from '@/utils/storage';

import { queryKeys } from './queryKeys';

const HOUR = 3_600_000;

export const queryClient = new QueryClient({
  defaultOptions: {
    queries: {
      gcTime: HOUR,
      refetchOnWindowFocus: false,
      // The server's own "no" is final; a cut connection gets one more try. Only reads come here.
      retry: (failures, error) => failures < 1 && !failedReply(error),
    },
    mutations: { retry: false, networkMode: 'always' },
  },
});

// The own profile marks the user signed in at the next start, however long that takes.
queryClient.setQueryDefaults([queryKeys.profileData], { gcTime: Infinity });

// A save that fails (a browser keeps 5 MB at most) is dropped; the next change asks for a new one.
const persister = createAsyncStoragePersister({
  key: 'queryCache',
  throttleTime: 1000,
  storage: {
    getItem: async (key) => getLocalStorage(key) ?? null,
    setItem: async (key, value) => setLocalStorage(key, value),
    removeItem: async (key) => removeLocalStorage(key),
  },
});

/** Done when what was kept on the device is back in the cache; an unreadable copy is dropped. */
export const cacheRestored: Promise<void> = persistQueryClientRestore({
  queryClient,
  persister,
  maxAge: Infinity,
})
  .catch(() => undefined)
  .then(() => {
    persistQueryClientSubscribe({ queryClient, persister });
  });

onlineManager.setEventListener((setOnline) => watchConnection(setOnline));

// Its copy on the device goes at once, not with the next save.
onSignOut('queryCache', async () => {
  await queryClient.cancelQueries();
  queryClient.clear();
  await persister.removeClient();
});
