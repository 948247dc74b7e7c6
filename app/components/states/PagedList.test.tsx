/*
 * Checks two promises of `PagedList`: rows that are already there aren't rendered again when the
 * list grows, and records that arrive above the first row wait until the user is back at the top.
 * Visible rows are reported by hand in the second test, through the callback that the list gives
 * its scroll component.
 */
import { act, render, waitFor } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { ScrollView, Text, type CellRendererProps, type ScrollViewProps } from 'react-native';

import { usePagedList } from '@/hooks/api/cache/pagedList';
import { queryClient } from '@/hooks/api/cache/queryClient';
import { lowRows } from '@/platform/longList';
import { wrapper } from '@/testing/wrapper';

import { PagedList } from './PagedList';

interface Entry {
  id: number;
}
type List = ComponentProps<typeof PagedList<Entry>>['list'];

test('a new row in a long list doesn’t render the others again, nor does loading the next page', () => {
  const rendered: number[] = [];
  // Wraps every row of the list, so it records which ones render.
  const Cell = ({ item, children }: CellRendererProps<Entry>) => {
    rendered.push(item.id);
    return children;
  };
  const renderItem = ({ item }: { item: Entry }) => <Text>{item.id}</Text>;
  // Created once, so that each page has the same objects and only the length differs. The ids run
  // from 0 to 60.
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
  // Forgets the first render, in which all 60 rows are new.
  rendered.length = 0;
  rerender(page(60, true));
  rerender(page(61, false));
  expect(new Set(rendered)).toEqual(new Set([60]));
});

test('new records above the first row show when the user is back at the top', async () => {
  let look = (_seen: Entry[]) => {};
  const entries = [{ id: 3 }, { id: 2 }, { id: 1 }];
  // A copy, because `add` changes the array in place and would change the loaded page with it.
  const fetchPage = jest.fn(async () => ({ data: [...entries] }));
  function List() {
    return (
      <PagedList
        disableVirtualization
        empty={{ text: '' }}
        list={usePagedList({ queryKey: ['entries'], fetchPage })}
        renderItem={({ item }) => <Text>{item.id}</Text>}
        renderScrollComponent={(props: ScrollViewProps & { onVisibleRows?: typeof look }) => {
          look = props.onVisibleRows ?? look;
          return <ScrollView {...props} />;
        }}
      />
    );
  }
  const { container } = render(<List />, { wrapper });
  const shows = (text: string) => waitFor(() => expect(container.textContent).toBe(text));
  const seeRows = (...ids: number[]) => act(() => look(ids.map((id) => ({ id }))));
  // Drops the oldest for each new one, so a page keeps three records: 3, 2, 1 becomes 4, 3, 2.
  const add = (id: number) => {
    entries.unshift({ id });
    entries.pop();
    return act(() => queryClient.invalidateQueries({ queryKey: ['entries'] }));
  };
  await shows('321');
  seeRows(2, 1); // at the top, where the third is broken and has no height
  await add(4);
  await shows('432');
  seeRows(4, 3);
  // The fourth has been visible before and isn't now, so the user has scrolled down and the fifth
  // must wait.
  seeRows(3, 2);
  await add(5);
  await shows('43');
  seeRows(4, 3);
  await shows('543');
  seeRows(4, 3); // the fifth is above them
  seeRows(3);
  await add(6);
  await shows('54');
  // Now the fifth is visible for the first time and becomes the topmost row seen, which lets the
  // sixth in.
  seeRows(5, 4);
  await shows('654');
});
