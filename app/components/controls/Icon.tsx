/*
 * Draws an icon as a single character of a font; the chosen set supplies both the code points and
 * the font family.
 */
import { StyleSheet, Text, type StyleProp, type TextStyle } from 'react-native';

import { colors } from '@/theme';
import { iconSets, type IconGlyph } from '@/theme/iconSets';

interface IconLook {
  size?: number;
  color?: string;
  style?: StyleProp<TextStyle>;
}

/** Hidden from screen readers: buttons have labels of their own. */
export function Icon({ set, name, size = 24, color = colors.black, style }: IconGlyph & IconLook) {
  const { glyphMap, getFontFamily } = iconSets[set];
  // A name that the set lacks gives undefined, which leaves the Text empty.
  const glyph = (glyphMap as Record<string, number>)[name];
  // The font settings follow the caller's `style`, so it can shift the icon but not swap its font.
  return (
    <Text
      allowFontScaling={false}
      aria-hidden
      selectable={false}
      style={[{ fontSize: size, color }, style, styles.glyph, { fontFamily: getFontFamily() }]}>
      {glyph && String.fromCodePoint(glyph)}
    </Text>
  );
}

const styles = StyleSheet.create({ glyph: { fontWeight: 'normal', fontStyle: 'normal' } });
