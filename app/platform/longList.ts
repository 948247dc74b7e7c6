import type { FlatListProps, ViewStyle } from 'react-native';

/**
 * How many screens of a long list with pictures stay drawn: for memory's sake those in sight and two
 * on either side.
 */
export const screensKept: number = 5;

/** For what holds its rows. */
export const contentStyle: ViewStyle = {};

/** For the rows of such a list. */
export const rowStyle: ViewStyle = {};

/** For what scrolls sideways in them. */
export const sidewaysStyle: ViewStyle = {};

/** For a list of hundreds of low rows. */
export const lowRows: Pick<
  FlatListProps<unknown>,
  'disableVirtualization' | 'renderScrollComponent' | 'windowSize'
> & { strictMode?: boolean } = {
  windowSize: 7,
};
