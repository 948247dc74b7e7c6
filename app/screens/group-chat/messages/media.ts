import { StyleSheet } from 'react-native';

import { colors, hexAlpha, radii } from '@/theme';

import { contentWidth } from './bubbleSize';

export const LONG_PRESS = 200; // ms, on pictures and videos

/** What photos and videos in messages have in common. */
export const mediaStyles = StyleSheet.create({
  box: {
    width: contentWidth,
    aspectRatio: 0.75,
    overflow: 'hidden',
    borderRadius: 8,
    backgroundColor: colors.gray_16,
  },
  middle: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 40,
    height: 40,
    borderRadius: radii.round,
    backgroundColor: colors.red_1,
  },
  dark: { backgroundColor: colors.black + hexAlpha[50] },
});
