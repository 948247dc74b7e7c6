import { useState, useSyncExternalStore } from 'react';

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

/** Whether an overlay may open. Not at once: the same tap may close another, which says so meanwhile. */
export function useMayOpen() {
  const [overlay] = useState(() => {
    let hasAsked = false;
    return {
      ask(listener: () => void) {
        hasAsked = true;
        return subscribe(listener);
      },
      mayOpen: () => hasAsked && leaving.size === 0,
    };
  });
  return useSyncExternalStore(overlay.ask, overlay.mayOpen);
}
