import { Asset } from 'expo-asset';

import { iconFonts } from '@/theme/iconSets';
import { firstScreenRendered } from '@/utils/firstScreenRendered';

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
  // No other font has the icons, and there may be no connection where they are needed.
  void firstScreenRendered.then(() => loadNow(iconFonts)).catch(() => {});
  await loadNow(first);
};

const loadNow = (files: object) =>
  Promise.all(Object.keys(files).map((name) => document.fonts.load(`1em "${name}"`)));
