import { createContext, use, useEffect, useState, type ReactNode } from 'react';

const IsRendered = createContext(true);

/** Around a list of cards: what lies below the first one's pictures is drawn a moment after them. */
export function FirstRender({ children }: { children: ReactNode }) {
  const [isRendered, setRendered] = useState(false);
  useEffect(() => {
    const frame = requestAnimationFrame(() => setTimeout(() => setRendered(true)));
    return () => cancelAnimationFrame(frame);
  }, []);
  return <IsRendered value={isRendered}>{children}</IsRendered>;
}

/** Around what can wait until then. */
export const AfterFirstRender = ({ children }: { children: ReactNode }) =>
  use(IsRendered) ? children : null;
