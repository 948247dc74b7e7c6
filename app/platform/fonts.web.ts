import { Asset } from 'expo-asset';

import type { loadFonts as onPhones } from './fonts';

/**
 * Adding a font makes a browser render all text again, for a moment in a fallback font. So all
 * fonts are declared before the first text, and the browser loads each when it is used.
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
