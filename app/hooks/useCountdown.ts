import { useEffect, useState } from 'react';

/** Counts seconds down to 0. It goes by the clock, so it is right again when the app comes back from behind. */
export function useCountdown() {
  const [end, setEnd] = useState(0);
  const [counter, setCounter] = useState(0);
  const start = (seconds: number) => {
    setEnd(Date.now() + seconds * 1000);
    setCounter(seconds);
  };
  const isActive = counter > 0;
  useEffect(() => {
    if (!isActive) return undefined;
    const timer = setInterval(
      () => setCounter(Math.max(0, Math.round((end - Date.now()) / 1000))),
      1000
    );
    return () => clearInterval(timer);
  }, [end, isActive]);
  return { isActive, counter, start };
}
