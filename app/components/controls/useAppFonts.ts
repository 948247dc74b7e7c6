/*
 * Starts loading the app's fonts as soon as the module is imported and tells components when text
 * can be drawn. The outcome is kept twice: as a promise to wait for, and as a flag that a first
 * render can read without waiting. The hook joins the two, so a component mounted late is ready at
 * once and an early one renders again when loading ends.
 */
import { Lato_400Regular } from '@expo-google-fonts/lato/400Regular';
import { Lato_400Regular_Italic } from '@expo-google-fonts/lato/400Regular_Italic';
import { Lato_700Bold } from '@expo-google-fonts/lato/700Bold';
import { Lato_700Bold_Italic } from '@expo-google-fonts/lato/700Bold_Italic';
import { Lato_900Black } from '@expo-google-fonts/lato/900Black';
import { Lato_900Black_Italic } from '@expo-google-fonts/lato/900Black_Italic';
import { Poppins_400Regular } from '@expo-google-fonts/poppins/400Regular';
import { Poppins_400Regular_Italic } from '@expo-google-fonts/poppins/400Regular_Italic';
import { Poppins_600SemiBold } from '@expo-google-fonts/poppins/600SemiBold';
import { Poppins_600SemiBold_Italic } from '@expo-google-fonts/poppins/600SemiBold_Italic';
import { Poppins_700Bold } from '@expo-google-fonts/poppins/700Bold';
import { Poppins_700Bold_Italic } from '@expo-google-fonts/poppins/700Bold_Italic';
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useEffect, useState } from 'react';

import { loadFonts } from '@/platform/fonts';
import { fonts } from '@/theme';
import { iconFonts } from '@/theme/iconSets';

const { lato, poppins } = fonts;

// The free edition of Lato has no semi-bold; its bold stands in.
const neededAtOnce = {
  [lato.regular]: Lato_400Regular,
  [lato.semiBold]: Lato_700Bold,
  [lato.bold]: Lato_700Bold,
  ...MaterialIcons.font,
};
/**
 * The second argument of `loadFonts`, apart from the fonts that are needed at once. Semi-bold
 * italic shares the bold italic file, just as the upright semi-bold shares the bold one.
 */
const others = {
  [lato.black]: Lato_900Black,
  [lato.blackItalic]: Lato_900Black_Italic,
  [lato.boldItalic]: Lato_700Bold_Italic,
  [lato.semiBoldItalic]: Lato_700Bold_Italic,
  [lato.italic]: Lato_400Regular_Italic,
  [poppins.bold]: Poppins_700Bold,
  [poppins.boldItalic]: Poppins_700Bold_Italic,
  [poppins.semiBold]: Poppins_600SemiBold,
  [poppins.semiBoldItalic]: Poppins_600SemiBold_Italic,
  [poppins.italic]: Poppins_400Regular_Italic,
  [poppins.regular]: Poppins_400Regular,
  ...iconFonts,
};

/**
 * A promise can't be asked synchronously whether it has settled, hence this flag. It is set after
 * a failure too, because the `catch` comes before the `finally`.
 */
let areReady = false;
/** Resolves when text can render, in the app's fonts or, if they fail, the system's. */
export const fontsLoaded = loadFonts(neededAtOnce, others)
  .catch(() => {})
  .finally(() => {
    areReady = true;
  });

/**
 * Starts from the flag and then follows the promise, which also covers loading that ends between
 * the first render and the effect. `void` keeps the promise from being returned to React as a
 * cleanup function.
 */
export function useAppFonts() {
  const [isReady, setReady] = useState(areReady);
  useEffect(() => void fontsLoaded.then(() => setReady(true)), []);
  return isReady;
}
