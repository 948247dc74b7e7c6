/*
 * Coordinates windows through the browser's named locks. Shared holders of a name run side by
 * side, while `unlessBusy` wants the lock alone and gets null if anyone holds it.
 */
import type * as onPhones from './windowLock';

/** Only available with https or on localhost. */
const locks = 'locks' in navigator ? navigator.locks : undefined;

export const whileBusy: typeof onPhones.whileBusy = (name, work) =>
  locks ? locks.request(name, { mode: 'shared' }, work) : work();

export const unlessBusy: typeof onPhones.unlessBusy = async (name, work) => {
  if (!locks) await work();
  else await locks.request(name, { ifAvailable: true }, async (lock) => lock && work());
};

const turns = new Map<string, Promise<void>>();

/**
 * The lock is requested once per name and window; later calls wait for the same turn.
 */
export const inFirstWindow: typeof onPhones.inFirstWindow = (name, work) => {
  if (!locks) return work();
  const turn =
    turns.get(name) ??
    new Promise<void>((begin) => {
      void locks.request(name, () => {
        begin();
        return new Promise(() => {}); // until the window is closed
      });
    });
  turns.set(name, turn);
  return turn.then(work);
};
