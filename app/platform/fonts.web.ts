import { Asset } from 'expo-asset';

import type { loadFonts as onPhones } from './fonts';

/**
 * Whenever a font is added, a browser draws all texts anew, for a moment in a font of its own. So all
 * are named before the first text, and it fetches each when something is written in it.
 */
export const loadFonts: typeof onPhones = async (first, others) => {
  const style = document.createElement('style');
  style.textContent = Object.entries({ ...first, ...others })
    .map(
      ([name, file]) =>
        `@font-face { font-family: "${name}"; src: url("${Asset.fromModule(file).uri}") }`
    )
    .join('\n');
  document.head.append(style);
  await Promise.all(Object.keys(first).map((name) => document.fonts.load(`1em "${name}"`)));
};
