import { loadAsync } from 'expo-font';

/** Font files in the bundle, by the names that styles use. */
export type FontFiles = Record<string, string | number>;

/**
 * Resolves when text can render. Phones don't render a text again when its font loads later, so
 * this waits for `others`, too.
 */
export const loadFonts = (first: FontFiles, others: FontFiles) =>
  loadAsync({ ...first, ...others });
