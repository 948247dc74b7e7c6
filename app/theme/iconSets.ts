import FontAwesome from '@expo/vector-icons/FontAwesome';
import MaterialIcons from '@expo/vector-icons/MaterialIcons';

import type { FontFiles } from '@/platform/fonts';

/**
 * Each icon set adds its list of names to the code of the first screen, and its font to the app.
 */
export const iconSets = {
  material: MaterialIcons,
  fontAwesome: FontAwesome, // has the signs of other apps
};
type IconSets = typeof iconSets;

export const iconFonts: FontFiles = { ...MaterialIcons.font, ...FontAwesome.font };

/** A glyph, told by its set and the name it has there. */
export type IconGlyph = {
  [Set in keyof IconSets]: { set: Set; name: keyof IconSets[Set]['glyphMap'] & string };
}[keyof IconSets];
