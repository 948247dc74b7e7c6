import { createContext, use, useEffect, useState, type ReactNode } from 'react';

const IsDrawn = createContext(true);

/** Around a list of cards: what lies below the first one's pictures is drawn a moment after them. */
export function FirstSight({ children }: { children: ReactNode }) {
  const [isDrawn, setDrawn] = useState(false);
  useEffect(() => {
    const frame = requestAnimationFrame(() => setTimeout(() => setDrawn(true)));
    return () => cancelAnimationFrame(frame);
  }, []);
  return <IsDrawn value={isDrawn}>{children}</IsDrawn>;
}

/** Around what can wait until then. */
export const AfterFirstSight = ({ children }: { children: ReactNode }) =>
  use(IsDrawn) ? children : null;
