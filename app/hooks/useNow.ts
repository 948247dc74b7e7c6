/**
 * The present for all that is drawn. What reads the clock while drawing would otherwise stay as it was
 * for as long as the app is open.
 */
import { useEffect, useSyncExternalStore } from 'react';

import { MINUTE } from '@/utils/dates';
import { makeListeners } from '@/utils/listeners';

import { useForegroundEffect } from './useForegroundEffect';

const { subscribe, notify } = makeListeners();

/** Lets time pass: with each full minute, and on return to the app, behind which timers may rest. */
export function useClock() {
  useForegroundEffect(notify);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const wait = () => {
      timer = setTimeout(
        () => {
          notify();
          wait();
        },
        MINUTE - (Date.now() % MINUTE)
      );
    };
    wait();
    return () => clearTimeout(timer);
  }, []);
}

/**
 * What `read` makes of the present: an age, or whether something is over. As time passes, whoever asks
 * is drawn anew only when that has changed.
 */
export function useNow<T>(read: () => T): T {
  'use no memo'; // each drawing reads the clock
  useSyncExternalStore(subscribe, () => JSON.stringify(read()));
  return read();
}
