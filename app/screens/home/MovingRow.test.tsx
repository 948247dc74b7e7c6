import { render, screen, waitFor } from '@testing-library/react';

import { Text } from '@/components/controls/Text';

import { MovingRow } from './MovingRow';

test('a row takes no tap before it stands at its new place', async () => {
  const draw = (index: number) => (
    <MovingRow index={index}>
      <Text>Soto Lovers</Text>
    </MovingRow>
  );
  const takesTaps = () =>
    getComputedStyle(screen.getByText('Soto Lovers')).pointerEvents !== 'none';
  const { rerender } = render(draw(3));
  expect(takesTaps()).toBe(true);
  rerender(draw(0));
  expect(takesTaps()).toBe(false);
  await waitFor(() => expect(takesTaps()).toBe(true));
});
