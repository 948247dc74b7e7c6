import { render, screen, waitFor } from '@testing-library/react';

import { Text } from '@/components/controls/Text';

import { RemovableRows } from './RemovableRows';

test('the next row takes no tap before it lies where the one that left was', async () => {
  const draw = (...ids: string[]) => (
    <RemovableRows renderRow={({ id }) => <Text>{id}</Text>} rows={ids.map((id) => ({ id }))} />
  );
  const takesTaps = (id: string) => {
    let view: Element | null = screen.getByText(id);
    while (view && getComputedStyle(view).pointerEvents !== 'none') view = view.parentElement;
    return view === null;
  };
  const { rerender } = render(draw('Ana', 'Budi'));
  expect(takesTaps('Budi')).toBe(true);
  rerender(draw('Budi'));
  expect(takesTaps('Budi')).toBe(false);
  await waitFor(() => expect(screen.queryByText('Ana')).toBeNull());
  expect(takesTaps('Budi')).toBe(true);
});
