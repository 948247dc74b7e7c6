/*
 * Presses next three times and then previous, comparing the step after each press, which covers
 * the skip in both directions.
 */
import { act, renderHook } from '@testing-library/react';

import { wrapper } from '@/testing/wrapper';

import { useTour } from './useTour';

test.each([
  [0, [1, 2, 4, 2]], // without products there is nothing to show at the third step
  [2, [1, 2, 3, 2]],
])('with %i products the tour goes %j', (products, steps) => {
  const { result } = renderHook(() => useTour(products), { wrapper });
  const seen: number[] = [];
  for (const press of ['onPressNext', 'onPressNext', 'onPressNext', 'onPressPrevious'] as const) {
    // The handlers close over the step of their render, so each round has to take a fresh one from
    // `result.current`.
    act(() => result.current[press]());
    seen.push(result.current.tourStep);
  }
  expect(seen).toEqual(steps);
});
