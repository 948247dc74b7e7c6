import { useRef, useState } from 'react';

/** For work that a second tap must not start again: while some runs, more is dropped. */
export function useOneAtATime() {
  const [isRunning, setRunning] = useState(false);
  const isStarted = useRef(false); // known at once, not with the next drawing
  const run = async <Result>(work: () => Promise<Result>) => {
    if (isStarted.current) return undefined;
    isStarted.current = true;
    setRunning(true);
    try {
      return await work();
    } finally {
      isStarted.current = false;
      setRunning(false);
    }
  };
  return { isRunning, run };
}
