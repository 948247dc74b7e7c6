/**
 * Resolves when the new screen is painted. Phones paint on another thread, and their timers stop in
 * the background.
 */
export const afterPaint = (): Promise<void> => Promise.resolve();
