import { useEffect, useState } from 'react';

const SECOND = 1000; // ms

/** Counts seconds down to 0. Timers stop in the background, so it goes by the clock. */
export function useCountdown() {
  const [left, setLeft] = useState(0); // ms
  const isActive = left > 0;
  useEffect(() => {
    if (!isActive) return undefined;
    let last = Date.now();
    const timer = setInterval(() => {
      const now = Date.now();
      const passed = now < last ? SECOND : now - last; // the user may set the clock back
      last = now;
      setLeft((ms) => (ms - passed < SECOND / 2 ? 0 : ms - passed));
    }, SECOND);
    return () => clearInterval(timer);
  }, [isActive]);
  return {
    isActive,
    counter: Math.round(left / SECOND),
    start: (seconds: number) => setLeft(seconds * SECOND),
  };
}
