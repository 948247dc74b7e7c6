import { useState } from 'react';

import type { CloseOverlay } from './FocusOverlay';

type Action = () => void;

/** For sheets and menus: what was chosen runs once they are gone, so it may open the next one. */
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
