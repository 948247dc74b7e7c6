import { useState, useSyncExternalStore } from 'react';

import { makeListeners } from '@/utils/listeners';

// iOS shows no second window while one is closing, so an overlay that opens waits for those that leave.
const closing = new Set<object>();
const { subscribe, notify } = makeListeners();

/** Holds back overlays that want to open until the result is called. */
export function startClosing() {
  const overlay = {};
  closing.add(overlay);
  notify();
  return () => {
    closing.delete(overlay);
    notify();
  };
}

/** Whether an overlay may open. Not at once: the same tap may close another, which says so meanwhile. */
export function useCanOpen() {
  const [overlay] = useState(() => {
    let hasAsked = false;
    return {
      ask(listener: () => void) {
        hasAsked = true;
        return subscribe(listener);
      },
      mayOpen: () => hasAsked && closing.size === 0,
    };
  });
  return useSyncExternalStore(overlay.ask, overlay.mayOpen);
}
