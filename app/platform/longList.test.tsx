import { render } from '@testing-library/react';
import { FlatList, Text } from 'react-native';

import { lowRows } from './longList';

test('a row that comes draws no other anew', () => {
  const drawn: number[] = [];
  const renderItem = ({ item }: { item: { id: number } }) => {
    drawn.push(item.id);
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
  drawn.length = 0;
  rerender(list([{ id: 61 }, ...rows]));
  expect(new Set(drawn)).toEqual(new Set([61]));
  expect(container.textContent).toMatch(/^616059.*321$/);
});
