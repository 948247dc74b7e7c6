/*
 * Lays a white pill with an icon and a short text over a picture. It is positioned absolutely, so
 * the parent decides which box its corner belongs to.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/controls/Icon';
import { Text } from '@/components/controls/Text';
import { colors, fonts, radii, textStyles } from '@/theme';
import type { IconGlyph } from '@/theme/iconSets';

interface PictureLabelProps {
  icon: IconGlyph & { color: string; size: number };
  /**
   * Also used as the name of a style property: 'left' becomes `{ left: 12 }`, the same distance as
   * from the top.
   */
  corner: 'left' | 'right';
  children: ReactNode;
}

/** A label in an upper corner of a card's picture. */
export const PictureLabel = ({ icon, corner, children }: PictureLabelProps) => (
  <View style={[styles.label, { [corner]: 12 }]}>
    <Icon {...icon} />
    <Text style={styles.text}>{children}</Text>
  </View>
);

const styles = StyleSheet.create({
  label: {
    position: 'absolute',
    top: 12,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 10,
    paddingVertical: 5,
    borderRadius: radii.round,
    backgroundColor: colors.white,
  },
  text: { ...textStyles.small, fontFamily: fonts.lato.bold },
});
