import { useSyncExternalStore } from 'react';

import { makeListeners } from '@/utils/listeners';

// iOS shows no second window while one is closing, so an overlay that opens waits for those that leave.
const leaving = new Set<object>();
const { subscribe, tell } = makeListeners();

/** Holds back overlays that want to open until the result is called. */
export function startLeaving() {
  const overlay = {};
  leaving.add(overlay);
  tell();
  return () => {
    leaving.delete(overlay);
    tell();
  };
}

export const useIsAnyLeaving = () => useSyncExternalStore(subscribe, () => leaving.size > 0);
