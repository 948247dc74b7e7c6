/*
 * Follows the join button through a failed load and a successful retry, in the real container
 * inside a real navigator. The faults and the held reply are set up before rendering, because the
 * page asks for its data as soon as it mounts. Each stage is then checked in order: loading,
 * failed, retrying, loaded.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react';

import { setApiRequestToken } from '@/models/http';
import type { RouteParams } from '@/routing/routes';
import { holdReply, levers } from '@/testing/backEnd';
import { wrapper } from '@/testing/wrapper';

import { GroupChatDetailContainer } from './GroupChatDetailContainer';

const Stack = createNativeStackNavigator<RouteParams>();
const button = (name: string) => screen.queryByRole('button', { name });

test('the button to join a group shows while its page loads, but not after an error', async () => {
  setApiRequestToken((await levers.get('token/14')).data.token);
  await levers.post('faults', { path: 'v1/gc/rooms/7**', status: 503, times: 4 });
  const late = await holdReply({ path: 'v1/gc/rooms/7' });
  render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen
          component={GroupChatDetailContainer}
          initialParams={{ id: '7' }}
          name="Group Chat Detail"
        />
      </Stack.Navigator>
    </NavigationContainer>,
    { wrapper }
  );
  // Checked right after the first render, with no await before it, so the page is still loading
  // here.
  expect(button('Request to Join')).not.toBeNull();
  const retry = await screen.findByRole('button', { name: 'Tap to Retry' });
  expect(button('Request to Join')).toBeNull();
  fireEvent.click(retry);
  // With the reply held back, the retry stays under way while the next line checks that the button
  // has not returned too early.
  await act(late.isHeld);
  expect(button('Request to Join')).toBeNull();
  await act(late.letGo);
  await screen.findByText('Where I try things before Ana sees them.');
  expect(button('Request to Join')).not.toBeNull();
});
