import { onlineManager } from '@tanstack/react-query';

import { waitUntilOnline } from './waitUntilOnline';

const PAUSE = 1000; // ms, doubled after each failure
const LONGEST_PAUSE = 60_000;

/** Whether the code isn't there. Other errors come from running it. */
const isMissing = (error: unknown) => /AsyncRequireError|unknown module/.test(String(error));

/**
 * Loads code that isn't part of the first download: `loadCode(() => import('./Popup'))`. In a
 * browser that needs a connection, and a new version may have replaced the file. It goes on trying
 * and doesn't fail, because an error boundary would empty the page that the user is at.
 */
export async function loadCode<T>(load: () => Promise<T>): Promise<T> {
  for (let pause = PAUSE; ; pause = Math.min(2 * pause, LONGEST_PAUSE)) {
    try {
      return await load();
    } catch (error) {
      if (onlineManager.isOnline()) {
        if (!isMissing(error)) throw error;
        await new Promise((next) => setTimeout(next, pause));
      }
      await waitUntilOnline();
    }
  }
}
