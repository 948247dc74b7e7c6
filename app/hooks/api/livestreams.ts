import { useQuery } from '@tanstack/react-query';

import { closeAllByUser, getAllLiveStreaming, increaseHighestViews } from '@/api/livestreams';
import type { Livestream } from '@/models/records';
import { onSignIn } from '@/services/session';

import { addRecord, patchRecord, patchRecords, withFields } from './patchCache';
import { queryKeys } from './queryKeys';

/** The streams of one status; events keep them up to date while a screen shows them. */
export function useLivestreamFetch(status: 2) {
  const { data, isLoading, refetch } = useQuery({
    queryKey: [queryKeys.livestreams, status],
    queryFn: async () => (await getAllLiveStreaming({ status })).data,
    gcTime: 0,
    refetchOnReconnect: false,
  });
  return { data: data ?? [], isLoading, refetch };
}

/**
 * Takes a changed livestream over into every list. A private one changes where it is cached but
 * never joins a list: others must not see it.
 */
export function updateLivestreamCache(stream: Livestream) {
  patchRecord('live_streaming', stream.id, (cached) => withFields(cached, stream));
  const status = Number(stream.status);
  if (status > 2) {
    patchRecords<Livestream>([queryKeys.livestreams], (live) =>
      live.id === stream.id ? null : live
    );
  }
  if (Number(stream.type) === 2) return;
  // A search by text can't tell here whether the stream would be found.
  addRecord([queryKeys.searchLivestream, ''], stream, 'first');
  if (status === 2) addRecord([queryKeys.livestreams], stream, 'last');
}

/** Counts a view. Nobody waits for it, and nobody is told when it fails. */
function onIncrementViews(id: number) {
  increaseHighestViews(id).then(
    ({ data }) => updateLivestreamCache(data),
    () => {}
  );
}

export const useLivestreamIncrementViews = () => ({ onIncrementViews });

// What the user left running the last time.
onSignIn('livestreams', () => closeAllByUser().catch(() => {}));
