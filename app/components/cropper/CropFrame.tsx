/*
 * Draws the crop frame over a photo: a clear opening with thirds and corner marks, and shade
 * around it. The frame arrives as fractions of the photo in a shared value, so dragging moves it
 * without rendering React again. The shade is the view's own huge border, which the parent has to
 * clip to the photo.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, type SharedValue } from 'react-native-reanimated';

import { colors, hexAlpha } from '@/theme';

import type { Frame } from './frame';

interface CropFrameProps {
  frame: SharedValue<Frame>;
  photo: { width: number; height: number }; // as shown
}

const SHADE = 2000; // wide enough to cover the rest of any photo

/** The part of a photo that will be kept; the rest is dimmed. */
export function CropFrame({ frame, photo }: CropFrameProps) {
  // The border lies outside the opening, so the position is moved back by its width. On a photo
  // 300 wide, a span from 0.1 to 0.6 gives left 30 - 2000 = -1970 and width 150; the opening then
  // starts at -1970 + 2000 = 30.
  const position = useAnimatedStyle(() => {
    const { x, y } = frame.get();
    return {
      left: x.from * photo.width - SHADE,
      top: y.from * photo.height - SHADE,
      width: (x.to - x.from) * photo.width,
      height: (y.to - y.from) * photo.height,
    };
  });
  return (
    <Animated.View style={[styles.frame, position]}>
      <View style={[styles.line, styles.left]} />
      <View style={[styles.line, styles.right]} />
      <View style={[styles.line, styles.top]} />
      <View style={[styles.line, styles.bottom]} />
      <View style={[styles.corner, { left: 0, top: 0, borderLeftWidth: 4, borderTopWidth: 4 }]} />
      <View style={[styles.corner, { right: 0, top: 0, borderRightWidth: 4, borderTopWidth: 4 }]} />
      <View
        style={[styles.corner, { left: 0, bottom: 0, borderLeftWidth: 4, borderBottomWidth: 4 }]}
      />
      <View
        style={[styles.corner, { right: 0, bottom: 0, borderRightWidth: 4, borderBottomWidth: 4 }]}
      />
    </Animated.View>
  );
}

/**
 * With `content-box`, width and height measure the opening alone; otherwise the border would count
 * towards them. Absolute children are placed inside the border, so lines and corners stay within
 * the opening.
 */
const styles = StyleSheet.create({
  frame: {
    position: 'absolute',
    boxSizing: 'content-box',
    borderWidth: SHADE,
    borderColor: colors.black + hexAlpha[60],
  },
  line: { position: 'absolute', backgroundColor: colors.white + hexAlpha[50] },
  left: { left: '33.3%', width: 1, height: '100%' },
  right: { right: '33.3%', width: 1, height: '100%' },
  top: { top: '33.3%', width: '100%', height: 1 },
  bottom: { bottom: '33.3%', width: '100%', height: 1 },
  corner: { position: 'absolute', width: 24, height: 24, borderColor: colors.white },
});
