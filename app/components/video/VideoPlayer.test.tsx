/*
 * Renders the player on the first of two pages and checks which of its video elements plays. The
 * media element's play and pause are replaced by functions that keep a set of the playing
 * elements, since jsdom plays nothing. Each test begins in full screen, half a second after the
 * switch, and moves a fake clock to look before and after the delay.
 */
import { NavigationContainer, useNavigation, type NavigationProp } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';

import { Button } from '@/components/controls/Button';
import { wrapper } from '@/testing/wrapper';

import { VideoPlayer } from './VideoPlayer';

type Routes = { Post: undefined; Room: undefined };
const Stack = createNativeStackNavigator<Routes>();

/**
 * Holds the pause state as the player's parent. "Stop" changes it from outside the player.
 */
function Post() {
  const { navigate } = useNavigation<NavigationProp<Routes>>();
  const [isPaused, setPaused] = useState(false);
  return (
    <>
      <VideoPlayer
        onPause={() => setPaused(true)}
        onPlay={() => setPaused(false)}
        paused={isPaused}
        source="film.mp4"
      />
      <Button onPress={() => setPaused(true)} title="Stop" />
      <Button onPress={() => navigate('Room')} title="Go elsewhere" />
    </>
  );
}

function Room() {
  const { goBack } = useNavigation();
  return <Button onPress={goBack} title="Come back" />;
}

const playing = new Set<HTMLMediaElement>();
const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));
/**
 * Wrapped in `act`, so that state set by timers and promises is rendered before the next check.
 */
const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
/**
 * In document order: the film in the page comes before the one in full screen.
 */
const films = () => [...document.querySelectorAll('video')];

beforeEach(async () => {
  // Has to precede the render, so that the components' timers run on the fake clock.
  jest.useFakeTimers();
  playing.clear();
  HTMLMediaElement.prototype.play = async function () {
    playing.add(this);
  };
  HTMLMediaElement.prototype.pause = function () {
    playing.delete(this);
  };
  render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen component={Post} name="Post" />
        <Stack.Screen component={Room} name="Room" />
      </Stack.Navigator>
    </NavigationContainer>,
    { wrapper }
  );
  // The seek bar with its full screen button appears only once the film is ready.
  films().forEach((film) => fireEvent.loadedData(film));
  press('Show controls');
  press('Full screen');
  await wait(500);
});
afterEach(() => jest.useRealTimers());

it('plays in one place at a time, and goes on in the page a moment after full screen', async () => {
  const [inPage, inFullscreen] = films();
  expect([...playing]).toEqual([inFullscreen]);
  fireEvent.keyUp(document, { key: 'Escape' });
  // 900 ms is still within the delay of 1000 ms; the 200 ms below pass it.
  await wait(900);
  expect(playing.size).toBe(0);
  await wait(200);
  expect([...playing]).toEqual([inPage]);
});

it('does not go on in the page once it is stopped there', async () => {
  fireEvent.keyUp(document, { key: 'Escape' });
  await wait(500);
  // Pressed halfway through the delay, whose end must then start nothing.
  press('Stop');
  await wait(2000);
  expect(playing.size).toBe(0);
});

it('leaves full screen with its page, silently, and opens it again afterwards', async () => {
  press('Go elsewhere');
  await wait(2000);
  expect(screen.queryByRole('dialog')).toBeNull();
  expect(playing.size).toBe(0);
  press('Come back');
  // The controls are still up, as less than 5 seconds have passed since the tap in `beforeEach`.
  press('Full screen');
  await wait(500);
  expect(screen.getByRole('dialog')).toBeTruthy();
});
