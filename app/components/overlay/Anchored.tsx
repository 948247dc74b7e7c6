/*
 * Places a box next to a measured element, on the wished side if there is room. The first render
 * only measures: the box is laid out invisibly, and its size then decides the side, the position
 * and the place of the arrow. All coordinates are relative to the window, so the anchor has to be
 * measured in it and the parent has to cover it.
 */
import type { ReactNode } from 'react';
import {
  StyleSheet,
  useWindowDimensions,
  View,
  type LayoutRectangle,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useLayout } from '@/hooks/useLayout';
import { colors, radii } from '@/theme';

export type Side = 'top' | 'bottom' | 'left' | 'right';

interface AnchoredProps {
  anchor: LayoutRectangle;
  side: Side;
  hasArrow?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

const MARGIN = 12; // to the window's edges
const GAP = 8; // to the anchor
const ARROW = 12;

/**
 * If the limits cross, as with a box wider than the room, `low` wins.
 */
const within = (value: number, low: number, high: number) => Math.max(low, Math.min(value, high));

/** A box beside an element. It moves as far as needed to stay inside the window. */
export function Anchored({ anchor, side, hasArrow = false, style, children }: AnchoredProps) {
  const window = useWindowDimensions();
  const insets = useSafeAreaInsets();
  const { layout, onLayout } = useLayout();
  // Until `onLayout` has reported a size, the places below are provisional, and `unmeasured` hides
  // the box.
  const { width, height } = layout ?? { width: 0, height: 0 };

  const center = { x: anchor.x + anchor.width / 2, y: anchor.y + anchor.height / 2 };
  const above = anchor.y - GAP - height;
  const below = anchor.y + anchor.height + GAP;
  const fitsAbove = above >= insets.top + MARGIN;
  const fitsBelow = below + height <= window.height - insets.bottom - MARGIN;
  // Below is the way out when neither side fits. A wish for `right` without enough room also ends
  // up here and prefers above.
  const isBelow = side === 'bottom' ? fitsBelow || !fitsAbove : !fitsAbove;
  const beside = { left: anchor.x - GAP - width, right: anchor.x + anchor.width + GAP };
  const isBeside =
    side === 'left' || (side === 'right' && beside.right + width <= window.width - MARGIN);
  // In a window 400 wide, a box of 200 for an anchor centred at 380 would start at 280; the limit
  // moves it to 188.
  const left = isBeside
    ? beside[side]
    : within(center.x - width / 2, MARGIN, window.width - MARGIN - width);
  const top = isBeside
    ? within(center.y - height / 2, insets.top + MARGIN, window.height - MARGIN - height)
    : isBelow
      ? below
      : above;

  // The arrow is a turned square, half of it outside the box. It follows the anchor when the box
  // was moved, but keeps off the corners: in the example above 186 becomes 176.
  const arrowPlace = isBeside
    ? { [side === 'left' ? 'right' : 'left']: -ARROW / 2, top: center.y - top - ARROW / 2 }
    : {
        left: within(center.x - left - ARROW / 2, ARROW, width - 2 * ARROW),
        ...(isBelow ? { top: -ARROW / 2 } : { bottom: -ARROW / 2 }),
      };
  return (
    <View
      onLayout={onLayout}
      style={[
        styles.box,
        style,
        { left, top, maxWidth: window.width - 2 * MARGIN },
        !layout && styles.unmeasured,
      ]}>
      {hasArrow && (
        <View
          style={[
            styles.arrow,
            { backgroundColor: StyleSheet.flatten(style)?.backgroundColor ?? colors.white },
            arrowPlace,
          ]}
        />
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { position: 'absolute', backgroundColor: colors.white, borderRadius: radii.card },
  unmeasured: { opacity: 0 },
  arrow: {
    position: 'absolute',
    width: ARROW,
    height: ARROW,
    borderRadius: 2,
    transform: [{ rotate: '45deg' }],
  },
});
