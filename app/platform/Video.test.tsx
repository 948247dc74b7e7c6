/*
 * Checks that a film stays transparent until it has data and begins at the requested second,
 * whether it loads after it is mounted or before.
 */
import { fireEvent, render } from '@testing-library/react';

import { Video } from './Video';

const onReady = jest.fn<void, [number]>();
const showFilm = () => {
  const { container } = render(<Video onReady={onReady} paused source="film.mp4" startAt={3} />);
  const film = container.querySelector('video');
  if (!film) throw new Error('No film');
  return film;
};
const isVisible = (film: HTMLElement) =>
  window.getComputedStyle(film.parentElement ?? film).opacity !== '0';

beforeEach(() => {
  onReady.mockClear();
  // The component pauses on mount here, and jsdom doesn't implement `pause`.
  HTMLMediaElement.prototype.pause = () => {};
});

it('shows a film once it has loaded', () => {
  const film = showFilm();
  expect(isVisible(film)).toBe(false);
  fireEvent.loadedMetadata(film);
  fireEvent.loadedData(film);
  expect(isVisible(film)).toBe(true);
  expect(film.currentTime).toBe(3);
});

it('shows a film that had loaded before it came onto the page', () => {
  const readyState = jest.spyOn(HTMLMediaElement.prototype, 'readyState', 'get');
  // Has to be set before rendering: the component reads it in an effect on mount, and no load
  // events are fired in this test.
  readyState.mockReturnValue(HTMLMediaElement.HAVE_ENOUGH_DATA);
  const film = showFilm();
  expect(isVisible(film)).toBe(true);
  expect(onReady).toHaveBeenCalledTimes(1);
  expect(film.currentTime).toBe(3);
  readyState.mockRestore();
});
