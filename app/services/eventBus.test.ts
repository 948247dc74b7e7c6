/*
 * Exercises the event bus through the hook and directly. The hook's subscription has to follow the
 * id in its name and call the newest callback, and a removed subscription must take only itself
 * away. Emitting is synchronous, so results are read right after it.
 */
import { renderHook } from '@testing-library/react';

import { eventBus, FEED_EVENTS, HIDE_REACTIONS, useBusEvent } from './eventBus';

test('a component hears the events of its own record while it is shown', () => {
  const heard: string[] = [];
  const play = (id: number) => eventBus.emit(`${FEED_EVENTS.PLAY_RECIPE_VIDEO}${id}`, true);
  const { rerender, unmount } = renderHook(
    ({ id, name }) =>
      useBusEvent(`${FEED_EVENTS.PLAY_RECIPE_VIDEO}${id}`, (isPlaying) =>
        heard.push(`${name} ${isPlaying}`)
      ),
    { initialProps: { id: 42, name: 'first' } }
  );

  play(42);
  play(4);
  rerender({ id: 42, name: 'second' });
  play(42);
  rerender({ id: 7, name: 'third' });
  // The name now ends in 7, so the listener for 42 is gone.
  play(42);
  play(7);
  unmount();
  play(7);

  expect(heard).toEqual(['first true', 'second true', 'third true']);
});

test('removing a subscription leaves others of the same function', () => {
  const listener = jest.fn();
  const subscription = eventBus.addListener(HIDE_REACTIONS, listener);
  eventBus.addListener(HIDE_REACTIONS, listener);
  subscription.remove();
  eventBus.emit(HIDE_REACTIONS);
  expect(listener).toHaveBeenCalledTimes(1);
});
