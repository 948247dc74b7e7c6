import type { FlatListProps, ViewStyle } from 'react-native';

/**
 * How many screens of a long list stay mounted: the visible one and two on either side, to save
 * memory.
 */
export const screensKept: number = 5;

/** For the list's content. */
export const contentStyle: ViewStyle = {};

/** For the rows of such a list. */
export const rowStyle: ViewStyle = {};

/** For rows that scroll horizontally. */
export const sidewaysStyle: ViewStyle = {};

/** For a list of hundreds of small rows. */
export const lowRows: Pick<
  FlatListProps<unknown>,
  'disableVirtualization' | 'renderScrollComponent' | 'windowSize'
> & { strictMode?: boolean } = {
  windowSize: 7,
};
