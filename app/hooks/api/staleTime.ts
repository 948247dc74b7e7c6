import { createContext, use, type RefObject } from 'react';

/**
 * Long lists take rows away and draw them again as they scroll. Below this, a record that was read since
 * that moment isn't read again for it, nor does it count as viewed once more.
 */
export const FreshSince = createContext<RefObject<number> | undefined>(undefined);

/** For queries of single records. */
export function useStaleTime() {
  const since = use(FreshSince);
  return () => (since ? Date.now() - since.current : 0);
}
