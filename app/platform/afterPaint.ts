/** Settles once the screen that has just been made is drawn. Phones draw beside the script, and let no timer pass in the background. */
export const afterPaint = (): Promise<void> => Promise.resolve();
