import { useState, useSyncExternalStore } from 'react';

import { makeListeners } from '@/utils/listeners';

// iOS can't open a window while another one is closing, so overlays wait for that.
const closing = new Set<object>();
const { subscribe, notify } = makeListeners();

/** Blocks new overlays until the returned function is called. */
export function startClosing() {
  const overlay = {};
  closing.add(overlay);
  notify();
  return () => {
    closing.delete(overlay);
    notify();
  };
}

/**
 * Whether an overlay may open. It takes a moment: the same tap may close another overlay, which
 * registers after this.
 */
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
