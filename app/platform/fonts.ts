import { loadAsync } from 'expo-font';

/** Files that come with the app, each under the name that styles use. */
export type FontFiles = Record<string, string | number>;

/**
 * Done when texts can be drawn. A phone never draws one anew whose font comes later, so it waits for
 * `others` too: they are on it, and take a moment.
 */
export const loadFonts = (first: FontFiles, others: FontFiles) =>
  loadAsync({ ...first, ...others });
