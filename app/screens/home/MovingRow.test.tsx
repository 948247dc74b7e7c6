/*
 * Renders a list with `MovingRow` as its cell, reorders the data, and checks stacking and taps
 * during the slide and after it.
 */
import { render, screen, waitFor } from '@testing-library/react';
import { FlatList } from 'react-native';

import { Text } from '@/components/controls/Text';

import { MovingRow } from './MovingRow';

/**
 * Keys come from the names, so a reorder moves the mounted cells instead of replacing them.
 */
const list = (...names: string[]) => (
  <FlatList
    CellRendererComponent={MovingRow}
    data={names}
    keyExtractor={(name) => name}
    renderItem={({ item }) => <Text>{item}</Text>}
  />
);

/** The style of a row's cell. */
function cellOf(name: string) {
  let view: Element = screen.getByText(name);
  // Climbs until the parent holds at least three children, the rows; shorter lists would
  // overshoot.
  while (view.parentElement && view.parentElement.children.length < 3) view = view.parentElement;
  return getComputedStyle(view);
}

test('a row that moves up is above the others, and takes no tap meanwhile', async () => {
  const { rerender } = render(list('Laksa', 'Rendang', 'Soto'));
  const takesTaps = () => getComputedStyle(screen.getByText('Soto')).pointerEvents !== 'none';
  expect(takesTaps()).toBe(true);
  // Soto goes from index 2 to 0, so it rises while the other two sink.
  rerender(list('Soto', 'Laksa', 'Rendang'));
  expect(takesTaps()).toBe(false);
  expect(Number(cellOf('Soto').zIndex)).toBeGreaterThan(Number(cellOf('Laksa').zIndex));
  await waitFor(() => expect(takesTaps()).toBe(true));
});
