import Entypo from '@expo/vector-icons/Entypo';
import FontAwesome from '@expo/vector-icons/FontAwesome';
import FontAwesome5 from '@expo/vector-icons/FontAwesome5';
import Ionicons from '@expo/vector-icons/Ionicons';
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import type { ComponentType } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

import type { FontFiles } from '@/platform/fonts';
import { colors } from '@/theme';

const iconSets = {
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

interface IconLook {
  size?: number;
  color?: string;
  style?: StyleProp<TextStyle>;
}

/** Readers of the screen pass it over: what can be pressed has a name of its own. */
export function Icon({ set, size = 24, color = colors.black, ...props }: IconGlyph & IconLook) {
  const Glyph: ComponentType<{ name: string; 'aria-hidden': true } & IconLook> = iconSets[set];
  return <Glyph aria-hidden size={size} color={color} {...props} />;
}
