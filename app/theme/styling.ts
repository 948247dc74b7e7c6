import type { ViewStyle } from 'react-native';

import { windowWidth } from '@/utils/windowSize';

import { colors } from './colors';

const recipeCard = (width: number) =>
  ({
    width,
    height: width * 1.13,
    borderRadius: 10,
    backgroundColor: colors.gray_6,
    overflow: 'hidden',
  }) satisfies ViewStyle;

/** Sizes that follow the width of the window. */
export const styling = {
  globalSpacing: windowWidth * 0.04, // side padding of screens, gaps between sections
  horizontalRecipeCard: recipeCard(windowWidth * 0.4),
  verticalRecipeCard: recipeCard(windowWidth * 0.44),
  profileAvatar: { width: windowWidth * 0.2, height: windowWidth * 0.2 },
};
