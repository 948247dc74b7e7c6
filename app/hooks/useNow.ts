/**
 * The current time for components. A component that reads the clock during render would never
 * update: nothing tells it that time has passed.
 */
import { useEffect, useSyncExternalStore } from 'react';

import { MINUTE, noticeTimeZone } from '@/utils/dates';
import { makeListeners } from '@/utils/listeners';

import { useForegroundEffect } from './useForegroundEffect';

const { subscribe, notify } = makeListeners();

function update() {
  noticeTimeZone();
  notify();
}

/**
 * Updates all `useNow` values every minute, and when the app returns to the foreground: timers stop
 * in the background.
 */
export function useClock() {
  useForegroundEffect(update);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const wait = () => {
      timer = setTimeout(
        () => {
          update();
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
 * A value that depends on the current time, such as an age. The component renders again only when
 * the value has changed.
 */
export function useNow<T>(read: () => T): T {
  'use no memo'; // each render has to read the clock
  useSyncExternalStore(subscribe, () => JSON.stringify(read()));
  return read();
}
