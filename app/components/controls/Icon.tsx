import type { ComponentType } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

import { colors } from '@/theme';
import { iconSets, type IconGlyph } from '@/theme/iconSets';

interface IconLook {
  size?: number;
  color?: string;
  style?: StyleProp<TextStyle>;
}

/** Readers of the screen pass it over: what can be pressed has a name of its own. */
export function Icon({ set, size = 24, color = colors.black, ...props }: IconGlyph & IconLook) {
  const Glyph = iconSets[set] as ComponentType<{ name: string; 'aria-hidden': true } & IconLook>;
  return <Glyph aria-hidden size={size} color={color} {...props} />;
}
