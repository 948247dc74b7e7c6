/*
 * Removes the first of two rows and checks when the second one can be tapped: not during the
 * collapse, but again once the first is gone.
 */
import { render, screen, waitFor } from '@testing-library/react';

import { Text } from '@/components/controls/Text';

import { RemovableRows } from './RemovableRows';

test('the row that moves up takes no tap before it is in place', async () => {
  const rows = (...ids: string[]) => (
    <RemovableRows renderRow={({ id }) => <Text>{id}</Text>} rows={ids.map((id) => ({ id }))} />
  );
  // Climbs through the parents, because taps are turned off on the container and not on the text
  // itself.
  const takesTaps = (id: string) => {
    let view: Element | null = screen.getByText(id);
    while (view && getComputedStyle(view).pointerEvents !== 'none') view = view.parentElement;
    return view === null;
  };
  const { rerender } = render(rows('Ana', 'Budi'));
  expect(takesTaps('Budi')).toBe(true);
  rerender(rows('Budi'));
  expect(takesTaps('Budi')).toBe(false);
  await waitFor(() => expect(screen.queryByText('Ana')).toBeNull());
  expect(takesTaps('Budi')).toBe(true);
});
