/*
 * Puts a round icon on a dark disc into a right-hand corner of the surrounding tile. The pressable
 * square takes its size from styling.touch, while the visible disc has a fixed size, so the two
 * can be changed separately.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/controls/Icon';
import { Touchable } from '@/components/controls/Touchable';
import { colors, hexAlpha, radii, styling } from '@/theme';
import type { IconGlyph } from '@/theme/iconSets';

interface TileButtonProps {
  icon: IconGlyph;
  label: string;
  onPress: () => void;
  /**
   * The value is also the key into the styles below, so another corner needs a style of the same
   * name.
   */
  corner: 'top' | 'bottom'; // both at the right
}

/** A small control in the corner of a photo or video. */
export function TileButton({ icon, label, onPress, corner }: TileButtonProps) {
  return (
    <Touchable aria-label={label} onPress={onPress} style={[styles.button, styles[corner]]}>
      <View style={styles.disc}>
        <Icon {...icon} color={colors.white} size={16} />
      </View>
    </Touchable>
  );
}

/**
 * The padding keeps the disc 6 away from the tile's edges, and alignItems and justifyContent push
 * it into the corner.
 */
const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    right: 0,
    alignItems: 'flex-end',
    width: styling.touch,
    height: styling.touch,
    padding: 6,
  },
  top: { top: 0, justifyContent: 'flex-start' },
  bottom: { bottom: 0, justifyContent: 'flex-end' },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 26,
    height: 26,
    borderRadius: radii.round,
    backgroundColor: colors.black + hexAlpha[60],
  },
});
