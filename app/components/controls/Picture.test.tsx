/*
 * Checks when Picture tries a failed image again. Fake timers skip the waits, and load and error
 * events are fired by hand.
 */
import { onlineManager } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react';

import { Picture } from './Picture';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const picture = () => screen.getByRole('img', { name: 'Laksa' });
const isMissing = () => screen.queryByRole('img') === null;

it('retries a failed picture once, and again when the connection is back', () => {
  const onLoad = jest.fn();
  render(<Picture label="Laksa" onLoad={onLoad} source="http://127.0.0.1/laksa.jpg" />);
  fireEvent.error(picture());
  expect(isMissing()).toBe(true);
  act(() => jest.advanceTimersByTime(5000));
  // Finding the image here proves the retry, as `getByRole` throws when there is none.
  fireEvent.error(picture());
  act(() => jest.advanceTimersByTime(60_000));
  expect(isMissing()).toBe(true); // no more retries

  // Going offline first matters, because onlineManager tells its listeners only about changes.
  act(() => onlineManager.setOnline(false));
  act(() => onlineManager.setOnline(true));
  fireEvent.load(picture());
  expect(onLoad).toHaveBeenCalledTimes(1);
});
