/*
 * Renders sixty rows with `lowRows`, puts a new one on top and checks which rows ran `renderItem`
 * again.
 */
import { render } from '@testing-library/react';
import { FlatList, Text } from 'react-native';

import { lowRows } from './longList';

test('a new row doesn’t render the others again', () => {
  const rendered: number[] = [];
  const renderItem = ({ item }: { item: { id: number } }) => {
    rendered.push(item.id);
    return <Text>{item.id}</Text>;
  };
  const rows = Array.from({ length: 60 }, (_, n) => ({ id: 60 - n }));
  const list = (data: typeof rows) => (
    <FlatList
      {...lowRows}
      data={data}
      initialNumToRender={data.length}
      keyExtractor={({ id }) => String(id)}
      renderItem={renderItem}
    />
  );
  const { container, rerender } = render(list(rows));
  // Forgets the first render, so that only calls caused by the new data count.
  rendered.length = 0;
  rerender(list([{ id: 61 }, ...rows]));
  expect(new Set(rendered)).toEqual(new Set([61]));
  // The new row comes first: 61, 60, 59 and so on down to 3, 2, 1.
  expect(container.textContent).toMatch(/^616059.*321$/);
});
