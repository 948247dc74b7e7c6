import { useEffect, useRef } from 'react';

const QUIET = 120; // ms without a scroll event

/** For the `onScroll` of a list: tells when a scroll has come to its end, which browsers don't. */
export function useScrollEnd(onScrollEnd: (() => void) | undefined) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  return () => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => onScrollEnd?.(), QUIET);
  };
}
