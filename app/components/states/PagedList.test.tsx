import { render } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { Text, type CellRendererProps } from 'react-native';

import { lowRows } from '@/platform/longList';

import { PagedList } from './PagedList';

interface Entry {
  id: number;
}
type List = ComponentProps<typeof PagedList<Entry>>['list'];

test('a row that comes to a long list renders no other again, nor does the next page', () => {
  const rendered: number[] = [];
  const Cell = ({ item, children }: CellRendererProps<Entry>) => {
    rendered.push(item.id);
    return children;
  };
  const renderItem = ({ item }: { item: Entry }) => <Text>{item.id}</Text>;
  const entries = Array.from({ length: 61 }, (_, id) => ({ id }));
  const page = (length: number, isFetchingNextPage: boolean) => {
    const data = entries.slice(0, length);
    const list = { data, state: 'filled', hasNextPage: true, isFetchingNextPage } as List;
    return (
      <PagedList
        {...lowRows}
        CellRendererComponent={Cell}
        empty={{ text: '' }}
        initialNumToRender={entries.length}
        list={list}
        renderItem={renderItem}
      />
    );
  };
  const { rerender } = render(page(60, false));
  rendered.length = 0;
  rerender(page(60, true));
  rerender(page(61, false));
  expect(new Set(rendered)).toEqual(new Set([60]));
});
