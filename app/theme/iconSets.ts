import Entypo from '@expo/vector-icons/Entypo';
import FontAwesome from '@expo/vector-icons/FontAwesome';
import FontAwesome5 from '@expo/vector-icons/FontAwesome5';
import Ionicons from '@expo/vector-icons/Ionicons';
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import MaterialIcons from '@expo/vector-icons/MaterialIcons';

import type { FontFiles } from '@/platform/fonts';

export const iconSets = {
  material: MaterialIcons,
  materialCommunity: MaterialCommunityIcons,
  entypo: Entypo,
  fontAwesome: FontAwesome,
  fontAwesome5: FontAwesome5,
  ionicons: Ionicons,
};
type IconSets = typeof iconSets;

export const iconFonts: FontFiles = Object.assign(
  {},
  ...Object.values(iconSets).map(({ font }) => font)
);

/** A glyph, told by its set and the name it has there. */
export type IconGlyph = {
  [Set in keyof IconSets]: { set: Set; name: keyof IconSets[Set]['glyphMap'] & string };
}[keyof IconSets];
