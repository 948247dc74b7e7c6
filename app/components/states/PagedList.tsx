import { useRef, useState, type ComponentProps, type Ref } from 'react';
import {
  FlatList,
  type FlatListProps,
  type ListRenderItem,
  type ListRenderItemInfo,
} from 'react-native';

import type { usePagedList } from '@/hooks/api/cache/pagedList';

import { EndOfShortList } from './EndOfShortList';
import { ErrorBoundary } from './ErrorBoundary';
import { ListEnd } from './ListEnd';
import { ListState } from './ListState';
import { usePullToRefresh } from './usePullToRefresh';
import { useVisibleRows } from './useVisibleRows';

interface PagedListProps<T extends object>
  extends
    Omit<FlatListProps<T>, 'data' | 'onEndReached' | 'renderItem'>,
    Pick<ComponentProps<typeof ListState>, 'empty' | 'loading' | 'failed'> {
  list: ReturnType<typeof usePagedList<T>>;
  renderItem: ListRenderItem<T>;
  ref?: Ref<FlatList<T>>;
}

/** How many screens of rows a list renders below the visible part. */
const SCREENS_AHEAD = 2;

const keyOf = (record: object, index: number) => String('id' in record ? record.id : index);

/** A list that loads page by page, with its loading, empty, failed and offline states. */
export function PagedList<T extends object>({
  list,
  empty,
  loading,
  failed,
  renderItem,
  keyExtractor = keyOf,
  onLayout,
  onContentSizeChange,
  onRefresh,
  onViewableItemsChanged,
  viewabilityConfig,
  ...props
}: PagedListProps<T>) {
  const heights = useRef({ content: 0, viewport: 0 });
  const [isShort, setShort] = useState(false);
  const measure = (height: Partial<typeof heights.current>) => {
    const { content, viewport } = Object.assign(heights.current, height);
    setShort(content > 0 && content <= (1 + SCREENS_AHEAD) * viewport);
  };
  const lacksMore = isShort && list.hasNextPage && !list.isFetchingNextPage && !list.error;
  // Never in a long list: each new one changes `renderItem`, which renders all rows again.
  const end = lacksMore && <EndOfShortList goOn={() => void list.onEndReached()} />;
  const endIndex = lacksMore ? list.data.length - 1 : undefined;
  const pull = usePullToRefresh(list, onRefresh);
  const { disableVirtualization } = props;
  const everVisible = useRef(new Set<string>());
  const onVisibleRows = (seen: readonly T[]) => {
    const keys = seen.map(keyExtractor);
    for (const key of keys) everVisible.current.add(key);
    // The row of a broken record has no height, and is never visible.
    const top = list.data.find((row, index) => everVisible.current.has(keyExtractor(row, index)));
    list.onVisibleRows(seen, top !== undefined && keys.includes(keyExtractor(top, 0)));
  };
  const visibleRows = useVisibleRows(
    { onVisibleRows },
    { disableVirtualization, onViewableItemsChanged, viewabilityConfig }
  );
  return (
    <FlatList
      ListEmptyComponent={<ListState empty={empty} failed={failed} list={list} loading={loading} />}
      ListFooterComponent={list.state === 'filled' ? <ListEnd list={list} /> : null}
      keyExtractor={keyExtractor}
      keyboardShouldPersistTaps="handled"
      onEndReachedThreshold={SCREENS_AHEAD}
      {...pull}
      {...props}
      {...visibleRows}
      data={list.data}
      onContentSizeChange={(width, height) => {
        measure({ content: height });
        onContentSizeChange?.(width, height);
      }}
      onEndReached={list.onEndReached}
      onLayout={(event) => {
        measure({ viewport: event.nativeEvent.layout.height });
        onLayout?.(event);
      }}
      renderItem={(row) => (
        <>
          <Row {...row} renderItem={renderItem} />
          {row.index === endIndex && end}
        </>
      )}
    />
  );
}

interface RowProps<T> extends ListRenderItemInfo<T> {
  renderItem: ListRenderItem<T>;
}

/** A component of its own, so that rows stay as they are while the list around them scrolls on. */
const Row = <T extends object>({ item, index, separators, renderItem }: RowProps<T>) => (
  <ErrorBoundary record={item}>{() => renderItem({ item, index, separators })}</ErrorBoundary>
);
