import { act, render } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { ScrollView, Text, type CellRendererProps, type ScrollViewProps } from 'react-native';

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

test('one more entry moves no other to the next column until the user is back at the top', () => {
  let look = (_seen: Entry[]) => {};
  const grid = (...ids: number[]) => (
    <PagedList
      disableVirtualization
      empty={{ text: '' }}
      list={
        {
          data: ids.map((id) => ({ id })),
          state: 'filled',
          onVisibleRows() {},
        } as Partial<List> as List
      }
      numColumns={2}
      renderItem={({ item }) => <Text>{item.id}</Text>}
      renderScrollComponent={(props: ScrollViewProps & { onVisibleRows?: typeof look }) => {
        look = props.onVisibleRows ?? look;
        return <ScrollView {...props} />;
      }}
    />
  );
  const { container, rerender } = render(grid(6, 5, 4, 3, 2, 1));
  act(() => look([{ id: 2 }, { id: 1 }]));
  rerender(grid(7, 6, 5, 4, 3, 2, 1));
  expect(container.textContent).toBe('654321');
  rerender(grid(8, 7, 6, 5, 4, 3, 2, 1));
  expect(container.textContent).toBe('87654321');
  rerender(grid(9, 8, 7, 6, 5, 4, 3, 2, 1));
  act(() => look([{ id: 8 }, { id: 7 }]));
  expect(container.textContent).toBe('987654321');
});
