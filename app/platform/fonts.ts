import { loadAsync } from 'expo-font';

/** Files that come with the app, each under the name that styles use. */
export type FontFiles = Record<string, string | number>;

/** Done when texts can be drawn in the first fonts; the others follow. */
export async function loadFonts(first: FontFiles, others: FontFiles) {
  await loadAsync(first);
  loadAsync(others).catch(() => {});
}
