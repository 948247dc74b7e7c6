import { useSyncExternalStore } from 'react';

// iOS shows no second window while one is closing, so an overlay that opens waits for those that leave.
const leaving = new Set<object>();
const listeners = new Set<() => void>();
const tellListeners = () => listeners.forEach((listener) => listener());

/** Holds back overlays that want to open until the result is called. */
export function startLeaving() {
  const overlay = {};
  leaving.add(overlay);
  tellListeners();
  return () => {
    leaving.delete(overlay);
    tellListeners();
  };
}

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => listeners.delete(listener);
};

export const useIsAnyLeaving = () => useSyncExternalStore(subscribe, () => leaving.size > 0);
