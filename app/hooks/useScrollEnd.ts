import { useEffect, useRef } from 'react';

const QUIET = 120; // ms without a scroll event

/**
 * For a list's `onScroll`: runs when scrolling has ended. Browsers have no `onMomentumScrollEnd`.
 */
export function useScrollEnd(onScrollEnd: (() => void) | undefined) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  return () => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => onScrollEnd?.(), QUIET);
  };
}
