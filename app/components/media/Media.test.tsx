/*
 * Mounts the media of a livestream and steers it over the event bus, as the feed does. The Play
 * button shows only while the video is stopped, so its absence stands for playing. Autoplay is
 * cleared before each test, and one test switches it off.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';

import { increaseHighestViews } from '@/api/livestreams';
import { localStorageKeys } from '@/config/storageKeys';
import { eventBus } from '@/services/eventBus';
import { wrapper } from '@/testing/wrapper';
import { removeLocalStorage, setLocalStorage } from '@/utils/storage';

import { Media } from './Media';

// The promise stays pending, so nothing that waits for the reply runs; the tests only count calls.
jest.mock('@/api/livestreams', () => ({
  increaseHighestViews: jest.fn(() => new Promise(() => {})),
}));

const pressPlay = () => fireEvent.click(screen.getByRole('button', { name: 'Play' }));
const isPlaying = () => screen.queryByRole('button', { name: 'Play' }) === null;

beforeEach(() => {
  jest.clearAllMocks();
  // jsdom doesn't implement playback, so both methods are replaced before a player can mount.
  HTMLMediaElement.prototype.play = async () => {};
  HTMLMediaElement.prototype.pause = () => {};
  removeLocalStorage(localStorageKeys.settingsAutoPlay);
  render(<Media id={6} isLivestream isRecipe={false} video="replay.mp4" />, { wrapper });
});
/**
 * The 6 is the `id` rendered above; the event name has to end with it.
 */
const tell = (plays: boolean) => act(async () => eventBus.emit('PLAY_LIVESTREAM_VIDEO_6', plays));

it('plays while the feed says so, and counts a view', async () => {
  expect(isPlaying()).toBe(false);
  await tell(true);
  expect(isPlaying()).toBe(true);
  expect(increaseHighestViews).toHaveBeenCalledTimes(1);
  await tell(false);
  expect(isPlaying()).toBe(false);
});

it('without autoplay it waits for the user, and stops all the same', async () => {
  // Works after the render, too, as the setting is read when the event arrives.
  setLocalStorage(localStorageKeys.settingsAutoPlay, false);
  await tell(true);
  expect(isPlaying()).toBe(false);
  pressPlay();
  expect(isPlaying()).toBe(true);
  await tell(false);
  expect(isPlaying()).toBe(false);
  expect(increaseHighestViews).not.toHaveBeenCalled();
});
