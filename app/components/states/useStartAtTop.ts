import { useEffect, useRef } from 'react';
import type { FlatList } from 'react-native';

/**
 * The ref for a FlatList that shows a `usePagedList` with `keepsPrevious`. Without it the results of
 * another search would begin where the user had scrolled to in the previous ones.
 */
export function useStartAtTop<T>({ queryHash }: { queryHash: string }) {
  const list = useRef<FlatList<T>>(null);
  useEffect(() => {
    list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [queryHash]);
  return list;
}
