/*
 * Renders an icon and a label as one full-width press target; ShareOverlay uses it for copying the
 * link and for saving the picture.
 */
import { StyleSheet } from 'react-native';

import { Icon } from '@/components/controls/Icon';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { colors, radii } from '@/theme';
import type { IconGlyph } from '@/theme/iconSets';

interface ShareRowProps {
  icon: IconGlyph;
  label: string;
  isDark: boolean;
  onPress: () => void;
  testID: string;
}

/** A button as wide as the share sheet. */
export function ShareRow({ icon, label, isDark, ...props }: ShareRowProps) {
  // Icon and label share this colour, and isDark switches the row's background along with it.
  const color = isDark ? colors.white : colors.black;
  // What is left in props, the press handler and the test id, goes to the touchable.
  return (
    <Touchable {...props} style={[styles.row, isDark && styles.dark]}>
      <Icon {...icon} color={color} size={22} />
      <Text style={[styles.label, { color }]}>{label}</Text>
    </Touchable>
  );
}

/**
 * The height is a minimum and the label takes the remaining width, so a long translation wraps and
 * the row grows.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 50,
    marginTop: 8,
    marginHorizontal: 20,
    paddingHorizontal: 16,
    borderRadius: radii.card,
    backgroundColor: colors.white_6,
  },
  dark: { backgroundColor: colors.gray_20 },
  label: { flex: 1, fontSize: 16 },
});
