import type { ViewStyle } from 'react-native';

/**
 * How many screens of a long list with pictures stay drawn: for memory's sake those in sight and two
 * on either side.
 */
export const screensKept: number = 5;

/** For the rows of such a list. */
export const rowStyle: ViewStyle = {};
