/*
 * Checks on fake timers that the clock hook's updates reach components that show a time, and that
 * a component renders again only if its text has changed. A second test records the dates read by
 * the updates of 300 minutes.
 */
import { act, renderHook } from '@testing-library/react';
import { AppState } from 'react-native';

import { DAY, formatDate, MINUTE } from '@/utils/dates';

import { useClock, useNow } from './useNow';

beforeAll(() => jest.useFakeTimers({ now: new Date(2024, 2, 13, 10, 0, 20) }));
afterAll(() => jest.useRealTimers());

test('shown times are updated, and only changed ones render again', () => {
  const changeState = jest.spyOn(AppState, 'addEventListener');
  renderHook(useClock);
  const renderTime = (date: Date) => {
    let times = 0;
    const { result } = renderHook(() => {
      // Counts renders, not reads: the hook calls its reader more than once per render.
      times += 1;
      return useNow(() => formatDate(date));
    });
    return () => [result.current, times];
  };
  const post = renderTime(new Date(2024, 2, 13, 10, 0));
  const old = renderTime(new Date(2024, 2, 1));
  expect([post(), old()]).toEqual([
    ['20s', 1],
    ['03/01/24', 1],
  ]);

  act(() => jest.advanceTimersByTime(40_000)); // exactly when the minute is over
  expect(post()).toEqual(['1m', 2]);

  // Moves the clock without firing timers, so only the listeners called below can cause this
  // update.
  jest.setSystemTime(new Date(2024, 2, 14, 11)); // while the user is at another app
  act(() =>
    changeState.mock.calls.forEach(([, listener]) => {
      // Has to come first, because 'active' after 'active' doesn't count as a return.
      listener('background');
      listener('active');
    })
  );
  expect([post(), old()]).toEqual([
    ['03/13/24', 3],
    ['03/01/24', 1],
  ]);
});

// The phones' engine remembers the offset of 32 periods, each read within 19 days of its neighbours.
test('each update reads a date that phones can’t remember, so that they notice a new time zone', () => {
  const getHours = jest.spyOn(Date.prototype, 'getHours');
  renderHook(useClock);
  for (let minute = 0; minute < 300; minute += 1) jest.advanceTimersByTime(MINUTE);
  const read = getHours.mock.contexts.map((date) => (date as Date).getTime());
  expect(read).toHaveLength(300);
  read.forEach((time, index) => {
    // Empty for the first read; the minimum of nothing is Infinity, which passes.
    const remembered = read.slice(Math.max(0, index - 32), index);
    expect(Math.min(...remembered.map((other) => Math.abs(time - other)))).toBeGreaterThan(
      38 * DAY
    );
  });
});
