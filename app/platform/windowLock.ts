/** Runs work that no other window of a browser may do meanwhile: see `unlessBusy`. Phones have one. */
export const whileBusy = <Result>(_name: string, work: () => Promise<Result>) => work();

/** Runs it unless some window is busy with work of that name. */
export const unlessBusy = async (_name: string, work: () => Promise<unknown>): Promise<void> => {
  await work();
};

/** Runs it in the window that was there first. The others' turn comes when that one is closed. */
export const inFirstWindow = <Result>(_name: string, work: () => Promise<Result>) => work();
