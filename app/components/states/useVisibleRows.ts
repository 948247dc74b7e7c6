import { useEffect, useRef, useState } from 'react';
import type {
  FlatListProps,
  ViewabilityConfig,
  ViewabilityConfigCallbackPairs,
} from 'react-native';

type ViewabilityProps = Pick<
  FlatListProps<any>, // eslint-disable-line @typescript-eslint/no-explicit-any -- as in the library
  'disableVirtualization' | 'onViewableItemsChanged' | 'viewabilityConfig'
>;

const atAll: ViewabilityConfig = { itemVisiblePercentThreshold: 0 };

/**
 * What the list of a `usePagedList` has to be given besides, so that what is in sight is kept and read again:
 * `<FlatList {...useVisibleRows(list)} />`. A list takes one such prop, and no other later, so its own comes along.
 */
export function useVisibleRows(
  { onVisibleRows }: { onVisibleRows?: ((seen: readonly object[]) => void) | undefined },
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
  const [viewabilityConfigCallbackPairs] = useState((): ViewabilityConfigCallbackPairs => [
    {
      viewabilityConfig: atAll,
      onViewableItemsChanged: ({ viewableItems }) =>
        latest.current.onVisibleRows?.(viewableItems.map(({ item }) => item)),
    },
    {
      viewabilityConfig,
      onViewableItemsChanged: (info) => latest.current.onViewableItemsChanged?.(info),
    },
  ]);
  // Where rows stay, a list doesn't know where they are: what scrolls them tells (`lowRows`).
  return disableVirtualization ? { onVisibleRows } : { viewabilityConfigCallbackPairs };
}
