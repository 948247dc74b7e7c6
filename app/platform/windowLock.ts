/**
 * Runs work that no other window of the browser may do at the same time: see `unlessBusy`. Phones
 * have only one window.
 */
export const whileBusy = <Result>(_name: string, work: () => Promise<Result>) => work();

/** Runs it unless a window is doing work of that name. */
export const unlessBusy = async (_name: string, work: () => Promise<unknown>): Promise<void> => {
  await work();
};

/**
 * Does the work only in the window that was opened first. The next window's turn comes when that
 * one is closed.
 */
export const inFirstWindow = <Result>(_name: string, work: () => Promise<Result>) => work();
