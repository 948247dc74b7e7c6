/*
 * Moves fake timers and the system clock separately to check how the countdown copes with a
 * changed clock.
 */
import { act, renderHook } from '@testing-library/react';

import { useCountdown } from './useCountdown';

test('counts by the clock, except when that is set back', () => {
  jest.useFakeTimers();
  const { result } = renderHook(useCountdown);
  const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));
  const setClock = (ms: number) => jest.setSystemTime(Date.now() + ms);

  act(() => result.current.start(60));
  pass(3000);
  expect(result.current.counter).toBe(57);
  // One hour back: the tick counts as one second, 57 to 56.
  setClock(-3_600_000);
  pass(1000);
  expect(result.current.counter).toBe(56);
  setClock(30_000); // while the user is at another app
  // The tick sees 30 + 1 seconds gone: 56 − 31 = 25.
  pass(1000);
  expect(result.current.counter).toBe(25);
  pass(25_000);
  expect(result.current).toMatchObject({ isActive: false, counter: 0 });
  jest.useRealTimers();
});
