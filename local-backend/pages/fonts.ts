/** The app's typeface, for the pages that it opens. */
import { readFileSync } from 'node:fs';
import { refuse } from '../call';
import type { Reply } from '../http';

/**
 * The paths are resolved when the module loads, so a missing font package stops the start and not
 * a later request.
 */
const files = new Map([
  ['400', require.resolve('@expo-google-fonts/lato/400Regular/Lato_400Regular.ttf')],
  ['700', require.resolve('@expo-google-fonts/lato/700Bold/Lato_700Bold.ttf')],
]);

/**
 * The weight is also the last part of the address, and `webPage` hands it back to `font` as the
 * key.
 */
export const fontFaces = [...files.keys()]
  .map(
    (weight) =>
      `@font-face { font-family: Lato; font-weight: ${weight}; src: url(/web/fonts/${weight}) }`
  )
  .join('\n');

export function font(weight: string): Reply {
  // An unknown weight is refused before any file is read.
  const bytes = readFileSync(files.get(weight) ?? refuse(404));
  const headers = { 'Cache-Control': 'public, max-age=3600' };
  return { status: 200, file: { type: 'font/ttf', bytes }, headers };
}
