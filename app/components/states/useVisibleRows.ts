import { useEffect, useRef, useState } from 'react';
import type {
  FlatListProps,
  ViewabilityConfig,
  ViewabilityConfigCallbackPair,
  ViewabilityConfigCallbackPairs,
} from 'react-native';

type ViewabilityProps = Pick<
  FlatListProps<any>, // eslint-disable-line @typescript-eslint/no-explicit-any -- as in the library
  'disableVirtualization' | 'onViewableItemsChanged' | 'viewabilityConfig'
>;

const atAll: ViewabilityConfig = { itemVisiblePercentThreshold: 0 };

/**
 * Viewability props for the FlatList of a `usePagedList`, which refetches the visible pages:
 * `<FlatList {...useVisibleRows(list)} />`. React Native allows only one kind of viewability prop,
 * which must not change later: the list's own callback is passed through here.
 */
export function useVisibleRows<T extends object>(
  { onVisibleRows }: { onVisibleRows?: ((seen: readonly T[]) => void) | undefined },
  {
    disableVirtualization,
    onViewableItemsChanged,
    viewabilityConfig = atAll,
  }: ViewabilityProps = {}
) {
  const latest = useRef({ onVisibleRows, onViewableItemsChanged });
  useEffect(() => {
    latest.current = { onVisibleRows, onViewableItemsChanged };
  });
  const [viewabilityConfigCallbackPairs] = useState((): ViewabilityConfigCallbackPairs => {
    const ofRows: ViewabilityConfigCallbackPair = {
      viewabilityConfig: atAll,
      onViewableItemsChanged: ({ viewableItems }) =>
        latest.current.onVisibleRows?.(viewableItems.map(({ item }) => item as T)),
    };
    const own: ViewabilityConfigCallbackPair = {
      viewabilityConfig,
      onViewableItemsChanged: (info) => latest.current.onViewableItemsChanged?.(info),
    };
    return onViewableItemsChanged ? [ofRows, own] : [ofRows];
  });
  // Where all rows stay mounted, a FlatList can't tell which are visible: `RowBlocks` reports them.
  return disableVirtualization ? { onVisibleRows } : { viewabilityConfigCallbackPairs };
}
