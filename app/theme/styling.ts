import { StyleSheet, type ViewStyle } from 'react-native';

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

/** Sizes that follow the width of the window, and those that don't. */
export const styling = {
  margin: 20, // at both sides of a page, for everything in it
  gap: 12, // between cards, tiles and a row's parts
  gridMargin: 15, // beside two columns of tiles, or they would touch on small phones
  header: 48, // the least height of the bar at the top of a page
  touch: 44, // the least width and height of what can be pressed
  globalSpacing: windowWidth * 0.04, // between sections
  horizontalRecipeCard: recipeCard(windowWidth * 0.4),
  verticalRecipeCard: recipeCard(windowWidth * 0.44),
  profileAvatar: { width: windowWidth * 0.2, height: windowWidth * 0.2 },
};

/** The three kinds of corners: cards and buttons, sheets and large panels, pills and circles. */
export const radii = { card: 10, panel: 16, round: 999 } as const;

/**
 * A white panel above a white page. Android draws no shadow before version 9: there the border is
 * all that tells them apart.
 */
export const floating = {
  borderWidth: StyleSheet.hairlineWidth,
  borderColor: colors.gray_7,
  backgroundColor: colors.white,
  boxShadow: '0 4px 16px rgba(0, 0, 0, 0.18)',
} satisfies ViewStyle;

/** A white card at full width, which stands out from the page. */
export const raisedCard = {
  ...floating,
  marginHorizontal: styling.margin,
  marginBottom: 16,
  borderRadius: radii.panel,
  boxShadow: '0 2px 10px rgba(0, 0, 0, 0.12)',
} satisfies ViewStyle;

/** A footer that stays while the page above it scrolls. */
export const footerBar = {
  borderTopWidth: StyleSheet.hairlineWidth,
  borderTopColor: colors.gray_7,
  backgroundColor: colors.white,
} satisfies ViewStyle;

/** The width nearest to this one at which a row that scrolls sideways shows a piece of its next tile. */
export function rowTileWidth(wished: number) {
  const space = windowWidth - styling.margin;
  const inSight = space / (wished + styling.gap);
  const whole = Math.floor(inSight);
  const piece = Math.min(Math.max(inSight - whole, 0.14), 0.8);
  return space / (whole + piece) - styling.gap;
}
