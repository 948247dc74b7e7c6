/**
 * Marks work of this name as running in all windows of the browser, so that `unlessBusy` skips it.
 * Phones have only one window.
 */
export const whileBusy = <Result>(_name: string, work: () => Promise<Result>) => work();

/** Skips the work if `whileBusy` is running some of the same name in any window. */
export const unlessBusy = async (_name: string, work: () => Promise<unknown>): Promise<void> => {
  await work();
};

/**
 * Does the work only in the window that was opened first. The next window's turn comes when that
 * one is closed.
 */
export const inFirstWindow = <Result>(_name: string, work: () => Promise<Result>) => work();
