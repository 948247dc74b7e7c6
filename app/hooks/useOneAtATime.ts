import { useRef, useState } from 'react';

import { SECOND_TAP } from '@/config/constants';

/**
 * Ignores a second tap while the first one's work is running. With ids, taps on different records
 * don't block each other.
 */
export function useOneAtATime() {
  const [isRunning, setRunning] = useState(false);
  // A ref, because state would change only with the next render.
  const started = useRef(new Set<unknown>());
  const run = async <Result>(work: () => Promise<Result>, id?: unknown) => {
    if (started.current.has(id)) return undefined;
    started.current.add(id);
    setRunning(true);
    return work().finally(() => {
      started.current.delete(id);
      setRunning(started.current.size > 0);
    });
  };
  return { isRunning, run };
}

/**
 * Removes a row of a list. Then the next row moves under the thumb, so a second tap is ignored for
 * a moment.
 */
export function useRemoval<What>(remove: (what: What) => unknown) {
  const { run } = useOneAtATime();
  return (what: What) =>
    void run(() => {
      void remove(what);
      return secondTapOver();
    });
}

/**
 * Resolves when a double tap is over. After a step has changed, the second tap must not press the
 * next step's button.
 */
export const secondTapOver = () => new Promise((goOn) => setTimeout(goOn, SECOND_TAP));
