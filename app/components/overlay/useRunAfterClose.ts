import { useState } from 'react';

import type { CloseOverlay } from './FocusOverlay';

type Action = () => void;

/**
 * For sheets and menus: the chosen action runs when they have closed, because iOS couldn't open
 * another overlay before.
 */
export function useRunAfterClose(onClose: CloseOverlay) {
  const [chosen, setChosen] = useState<Action>();
  return {
    choose(action?: Action) {
      setChosen(() => action);
      onClose(false);
    },
    onGone() {
      setChosen(undefined);
      chosen?.();
    },
  };
}
