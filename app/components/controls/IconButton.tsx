import type { ComponentProps } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { colors, radii, styling } from '@/theme';
import type { IconGlyph } from '@/theme/iconSets';

import { Icon } from './Icon';
import { Touchable } from './Touchable';

interface IconButtonProps extends Omit<
  ComponentProps<typeof Touchable>,
  'children' | 'aria-busy' | 'aria-label'
> {
  icon: IconGlyph;
  label: string; // for people who can't see the icon
  onPress: () => void;
  size?: number;
  color?: string | undefined;
  /** Colour of a disc behind the icon, for one that lies on a picture. */
  disc?: string;
  /** Aligns the icon itself, not its touch area, with the page's margin. */
  edge?: 'left' | 'right';
  isLoading?: boolean;
}

/** A button with an icon. While loading it shows a spinner and ignores presses. */
export function IconButton({
  icon,
  label,
  size = 24,
  color = colors.black,
  disc,
  edge,
  isLoading = false,
  disabled = false,
  style,
  ...props
}: IconButtonProps) {
  return (
    <Touchable
      {...props}
      aria-busy={isLoading}
      aria-label={label}
      disabled={disabled || isLoading}
      style={[styles.button, edge && styles[edge], style, disabled && styles.faded]}>
      {disc && <View style={[styles.disc, { backgroundColor: disc }]} />}
      {isLoading ? (
        <ActivityIndicator color={colors.red_1} size="small" />
      ) : (
        <Icon {...icon} color={color} size={size} style={edge && shiftTo(edge, icon, size)} />
      )}
    </Touchable>
  );
}

/** Glyphs leave some of their size free at each side: without this, they would stand beside the margin. */
function shiftTo(edge: 'left' | 'right', { set, name }: IconGlyph, size: number) {
  const free = set === 'material' ? (freeSides[name] ?? 3) / 24 : 0;
  return { [edge === 'left' ? 'marginLeft' : 'marginRight']: -free * size };
}

/** In 24ths of the size, where it isn't 3. */
const freeSides: Partial<Record<string, number>> = {
  'arrow-back-ios-new': 6,
  'arrow-forward': 4,
  cancel: 2,
  'chevron-left': 8,
  'chevron-right': 8,
  close: 5,
  'delete-outline': 5,
  'help-outline': 2,
  'keyboard-arrow-up': 6,
  'more-horiz': 4,
  'more-vert': 10,
  settings: 2,
};

const MARGIN = 2; // of the disc to the edge of what can be pressed

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: styling.touch,
    height: styling.touch,
  },
  left: { alignItems: 'flex-start' },
  right: { alignItems: 'flex-end' },
  disc: {
    position: 'absolute',
    top: MARGIN,
    right: MARGIN,
    bottom: MARGIN,
    left: MARGIN,
    borderRadius: radii.round,
  },
  faded: { opacity: 0.4 },
});
