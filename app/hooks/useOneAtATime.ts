import { useRef, useState } from 'react';

import { SECOND_TAP } from '@/config/constants';

/**
 * For work that a second tap must not start again: while some runs, more is dropped. Where each tap
 * is about another record, its id tells them apart.
 */
export function useOneAtATime() {
  const [isRunning, setRunning] = useState(false);
  const started = useRef(new Set<unknown>()); // known at once, not with the next drawing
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
 * Takes something out of a list. A second tap was still meant for that, not for the next, which lies
 * under the thumb by then.
 */
export function useRemoval<What>(remove: (what: What) => unknown) {
  const { run } = useOneAtATime();
  return (what: What) =>
    void run(() => {
      void remove(what);
      return secondTapOver();
    });
}

/** Ends work that turns to another step: a second tap was still meant for the one before. */
export const secondTapOver = () => new Promise((goOn) => setTimeout(goOn, SECOND_TAP));
