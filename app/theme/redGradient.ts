import { colors } from './colors';

/** Settings of a gradient view, from left to right. */
export const redGradientSettings = {
  colors: [colors.red_1, colors.red_20],
  start: { x: 0, y: 0 },
  end: { x: 1, y: 0 },
} as const;
