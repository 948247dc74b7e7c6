import { createContext, use, type RefObject } from 'react';

/**
 * A long list unmounts rows and mounts them again while it scrolls. Inside this context a record
 * that was fetched since that moment isn't refetched for it, and isn't counted as viewed again.
 */
export const FreshSince = createContext<RefObject<number> | undefined>(undefined);

/** The `staleTime` for queries of single records. */
export function useStaleTime() {
  const since = use(FreshSince);
  return () => (since ? Date.now() - since.current : 0);
}
