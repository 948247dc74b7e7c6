import { Platform, type FlatListProps, type ViewStyle } from 'react-native';

/**
 * How many screens of a long list stay mounted: the visible one and two on either side, to save
 * memory.
 */
export const screensKept: number = 5;

/**
 * Keeps what is visible in its place while something above it changes, as browsers do by themselves.
 * Not on an iPhone: whenever a list gets this back, React Native scrolls it by as far as a row has
 * moved in the meantime.
 */
export const heldPlace: FlatListProps<unknown>['maintainVisibleContentPosition'] =
  Platform.OS === 'android' ? { minIndexForVisible: 0 } : null;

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
