import { createContext, use, useEffect, useState, type ReactNode } from 'react';

const IsRendered = createContext(true);

/**
 * Wraps a list of cards. Everything below the first card's pictures renders a moment later, so that
 * these show sooner.
 */
export function FirstRender({ children }: { children: ReactNode }) {
  const [isRendered, setRendered] = useState(false);
  useEffect(() => {
    const frame = requestAnimationFrame(() => setTimeout(() => setRendered(true)));
    return () => cancelAnimationFrame(frame);
  }, []);
  return <IsRendered value={isRendered}>{children}</IsRendered>;
}

/** Renders its content only after the first render. */
export const AfterFirstRender = ({ children }: { children: ReactNode }) =>
  use(IsRendered) ? children : null;
