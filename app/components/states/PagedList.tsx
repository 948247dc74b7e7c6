import type { ComponentProps, Ref } from 'react';
import { FlatList, type FlatListProps, type ListRenderItem } from 'react-native';

import type { usePagedList } from '@/hooks/api/pagedList';

import { KeepApart } from './KeepApart';
import { ListEnd } from './ListEnd';
import { ListState } from './ListState';
import { SCREENS_AHEAD, useFilling } from './useFilling';
import { usePull } from './usePull';

interface PagedListProps<T extends object>
  extends
    Omit<FlatListProps<T>, 'data' | 'onEndReached' | 'renderItem'>,
    Pick<ComponentProps<typeof ListState>, 'empty' | 'loading' | 'failed'> {
  list: ReturnType<typeof usePagedList<T>>;
  renderItem: ListRenderItem<T>;
  ref?: Ref<FlatList<T>>;
}

const keyOf = (record: object, index: number) => String('id' in record ? record.id : index);

/** A list that is fetched page by page, with all that it may have to say besides its entries. */
export function PagedList<T extends object>({
  list,
  empty,
  loading,
  failed,
  renderItem,
  onLayout,
  onContentSizeChange,
  onRefresh,
  ...props
}: PagedListProps<T>) {
  const filling = useFilling(list);
  const pull = usePull(list, onRefresh);
  return (
    <FlatList
      ListEmptyComponent={<ListState empty={empty} failed={failed} list={list} loading={loading} />}
      ListFooterComponent={list.state === 'filled' ? <ListEnd list={list} /> : null}
      keyExtractor={keyOf}
      keyboardShouldPersistTaps="handled"
      onEndReachedThreshold={SCREENS_AHEAD}
      {...pull}
      {...props}
      data={list.data}
      onContentSizeChange={(width, height) => {
        filling.onContentSizeChange(width, height);
        onContentSizeChange?.(width, height);
      }}
      onEndReached={list.onEndReached}
      onLayout={(event) => {
        filling.onLayout(event);
        onLayout?.(event);
      }}
      renderItem={(row) => <KeepApart record={row.item}>{() => renderItem(row)}</KeepApart>}
    />
  );
}
