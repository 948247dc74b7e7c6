/*
 * Drives the removal hook on fake timers to show that an early tap is dropped, not postponed.
 */
import { act, renderHook } from '@testing-library/react';

import { useRemoval } from './useOneAtATime';

test('a second tap removes nothing else, a later one does', async () => {
  jest.useFakeTimers();
  const removed: string[] = [];
  const { result } = renderHook(() => useRemoval((what: string) => removed.push(what)));
  // Taps come at 0, 150 and 550 ms; the ignored one doesn't prolong the block.
  for (const [what, pause] of [
    ['garlic', 150],
    ['ginger', 400],
    ['galangal', 0],
  ] as const) {
    act(() => result.current(what));
    await act(() => jest.advanceTimersByTimeAsync(pause));
  }
  expect(removed).toEqual(['garlic', 'galangal']);
});
