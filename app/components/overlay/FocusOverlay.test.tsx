/*
 * Checks when overlays open, hide and close in relation to navigation, toasts and each other. Most
 * cases guard an order: something may appear or run only after an earlier overlay has gone. Such a
 * case puts its expectation into a mock that is called at the critical moment, and then waits
 * until the mock has returned. An expectation that fails there throws, and a call that throws
 * doesn't count as returned.
 */
import {
  NavigationContainer,
  StackActions,
  useNavigation,
  type NavigationProp,
} from '@react-navigation/native';
import {
  createNativeStackNavigator,
  type NativeStackNavigationProp,
} from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor, within } from '@testing-library/react';
import { useEffect, type ReactNode } from 'react';

import { Button } from '@/components/controls/Button';
import { useConfirmLeaving } from '@/hooks/useConfirmLeaving';
import { useVisibilityToggle } from '@/hooks/useVisibilityToggle';
import { navigationRef } from '@/routing/navigate';
import { showToast } from '@/services/toast';
import { wrapper } from '@/testing/wrapper';

import { ActionSheet } from './ActionSheet';
import { BottomSheet } from './BottomSheet';
import { FocusOverlay } from './FocusOverlay';
import { ToastHost } from './ToastHost';

/**
 * The host outside the overlays shows toasts while no sheet is open.
 */
const renderInApp = (children: ReactNode) =>
  render(
    <>
      <ToastHost />
      {children}
    </>,
    { wrapper }
  );
const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));
/**
 * Closing takes time, so the dialog's absence has to be awaited.
 */
const expectClosed = () => waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());

type Routes = { Home: undefined; Recipe: undefined; Room: undefined };
const Stack = createNativeStackNavigator<Routes>();

/**
 * A page whose sheet leads to another page without closing itself first.
 */
function Recipe() {
  const { navigate } = useNavigation<NavigationProp<Routes>>();
  const { isVisible, onToggleVisibility } = useVisibilityToggle();
  return (
    <>
      <Button onPress={() => onToggleVisibility()} title="Share" />
      <BottomSheet isVisible={isVisible} onClose={onToggleVisibility}>
        <Button onPress={() => navigate('Room')} title="Into a room" />
      </BottomSheet>
    </>
  );
}

function Room() {
  const { goBack } = useNavigation();
  return <Button onPress={goBack} title="Back" />;
}

it('closes when its screen is left, and opens again at the next press', async () => {
  renderInApp(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen component={Recipe} name="Recipe" />
        <Stack.Screen component={Room} name="Room" />
      </Stack.Navigator>
    </NavigationContainer>
  );
  press('Share');
  press('Into a room');
  await expectClosed();
  // Back on the page, the sheet must stay closed: leaving has told the parent through `onClose`,
  // so its state is false and one press opens it again.
  press('Back');
  expect(screen.queryByRole('dialog')).toBeNull();
  press('Share');
  expect(await screen.findByRole('dialog')).toBeTruthy();
});

it('without `onClose` it is hidden while its screen is, and shows again with it', async () => {
  function Photos() {
    const { navigate } = useNavigation<NavigationProp<Routes>>();
    const { isVisible, onToggleVisibility } = useVisibilityToggle();
    const leave = () => navigate('Room');
    // Navigates first and shows the overlay second, like a result that arrives when the user has
    // already gone on.
    const openLate = () => {
      leave();
      onToggleVisibility(true);
    };
    return (
      <>
        <Button onPress={openLate} title="Choose" />
        <FocusOverlay showOverlay={isVisible}>
          <Button onPress={leave} title="Into a room" />
        </FocusOverlay>
      </>
    );
  }
  renderInApp(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen component={Photos} name="Recipe" />
        <Stack.Screen component={Room} name="Room" />
      </Stack.Navigator>
    </NavigationContainer>
  );
  press('Choose');
  // Its state says visible, but another screen covers its own.
  expect(screen.queryByRole('dialog')).toBeNull();
  press('Back');
  expect(await screen.findByRole('dialog')).toBeTruthy();
  // This time the overlay is open when its screen is covered. Nobody resets the state, so it
  // returns with the screen.
  press('Into a room');
  await expectClosed();
  press('Back');
  expect(await screen.findByRole('dialog')).toBeTruthy();
});

it('shows a toast above the sheet and keeps it when the sheet closes', async () => {
  function Sheet() {
    // Starts open, to save a press.
    const { isVisible, onToggleVisibility } = useVisibilityToggle(true);
    return (
      <BottomSheet isVisible={isVisible} onClose={onToggleVisibility}>
        <Button onPress={() => onToggleVisibility(false)} title="Done" />
      </BottomSheet>
    );
  }
  renderInApp(<Sheet />);
  const dialog = await screen.findByRole('dialog');
  // The long duration rules out that the toast ends by itself before the last expectation.
  act(() => showToast({ type: 'success', message: 'Copied', duration: 60_000 }));
  // Searched inside the dialog, since a toast in the page would lie beneath the sheet.
  expect(within(dialog).getByText('Copied')).toBeTruthy();
  press('Done');
  await expectClosed();
  // Now the host in the page has to show the same toast.
  expect(screen.getByText('Copied')).toBeTruthy();
});

it('opens only after the sheet that the same tap closes is gone: iPhones can’t show two at once', async () => {
  // Called when the second sheet's content mounts; by then the first one's button must be gone.
  const onOpen = jest.fn(() => expect(screen.queryByText('Share')).toBeNull());
  function Next() {
    useEffect(() => void onOpen(), []);
    return null;
  }
  // Both sheets hang on one state, so a single tap closes one and asks for the other in the same
  // render.
  function Sheets() {
    const { isVisible, onToggleVisibility } = useVisibilityToggle(true);
    return (
      <>
        <BottomSheet isVisible={!isVisible} onClose={() => {}}>
          <Next />
        </BottomSheet>
        <BottomSheet isVisible={isVisible} onClose={onToggleVisibility}>
          <Button onPress={() => onToggleVisibility(false)} title="Share" />
        </BottomSheet>
      </>
    );
  }
  renderInApp(<Sheets />);
  press('Share');
  await waitFor(() => expect(onOpen).toHaveReturned());
});

it('closes before its page asks whether it may be left', async () => {
  // The same check for a question that the navigation raises instead of a tap.
  const onAsk = jest.fn(() => expect(screen.queryByText('Into a room')).toBeNull());
  const Asked = () => {
    useEffect(() => void onAsk(), []);
    return null;
  };
  function Form() {
    // `Room` isn't in the stack, so `popTo` puts it in place of this page. That removes the page
    // and raises the question, whereas `navigate` would only cover it.
    const { popTo } = useNavigation<NativeStackNavigationProp<Routes>>();
    const { isVisible, onToggleVisibility } = useVisibilityToggle(true);
    // Holds the page back and sets `isAsking` when something tries to remove it.
    const leaving = useConfirmLeaving(true);
    return (
      <>
        <BottomSheet isVisible={isVisible} onClose={onToggleVisibility}>
          <Button onPress={() => popTo('Room')} title="Into a room" />
        </BottomSheet>
        <BottomSheet isVisible={leaving.isAsking} onClose={leaving.stay}>
          <Asked />
        </BottomSheet>
      </>
    );
  }
  renderInApp(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen component={Form} name="Recipe" />
        <Stack.Screen component={Room} name="Room" />
      </Stack.Navigator>
    </NavigationContainer>
  );
  press('Into a room');
  await waitFor(() => expect(onAsk).toHaveReturned());
});

it('its native window is gone, too, before the page below asks whether it may be left', async () => {
  // Until the overlay's content has unmounted, the difference below is minus infinity, and asking
  // too early fails.
  let goneAt = Infinity;
  // A native window disappears some time after its content, so the question has to wait beyond the
  // unmounting.
  const onAsk = jest.fn(() => expect(performance.now() - goneAt).toBeGreaterThan(45));
  const Asked = () => {
    useEffect(() => void onAsk(), []);
    return null;
  };
  // Its cleanup runs when the overlay removes its content, and blocks the thread for 60 ms.
  function Photos() {
    useEffect(
      () => () => {
        const start = performance.now();
        while (performance.now() < start + 60); // a slow phone takes as long to render
        // Taken after the blocking: a pause that was counted from before the unmounting would be
        // used up by now and fail the check.
        goneAt = performance.now();
      },
      []
    );
    return null;
  }
  // Its overlay has no `onClose` and stays visible as long as the screen exists.
  const RoomWithPhotos = () => (
    <FocusOverlay showOverlay>
      <Photos />
    </FocusOverlay>
  );
  // Lies between the other two screens, and shows no overlay until it is to be left.
  function Form() {
    const leaving = useConfirmLeaving(true);
    return (
      <BottomSheet isVisible={leaving.isAsking} onClose={leaving.stay}>
        <Asked />
      </BottomSheet>
    );
  }
  renderInApp(
    <NavigationContainer
      initialState={{ routes: [{ name: 'Home' }, { name: 'Recipe' }, { name: 'Room' }] }}
      ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen component={Room} name="Home" />
        <Stack.Screen component={Form} name="Recipe" />
        <Stack.Screen component={RoomWithPhotos} name="Room" />
      </Stack.Navigator>
    </NavigationContainer>
  );
  await screen.findByRole('dialog');
  // Removes the room and the form below it in one step, so the form has to ask just when the
  // room's overlay goes.
  act(() => navigationRef.dispatch(StackActions.popToTop()));
  await waitFor(() => expect(onAsk).toHaveReturned());
});

it('runs a choice once, after its sheet has closed and another can open', async () => {
  // A choice may open the next sheet, so no dialog may be left when it runs.
  const choose = jest.fn(() => expect(screen.queryByRole('dialog')).toBeNull());
  function Options() {
    const { isVisible, onToggleVisibility } = useVisibilityToggle(true);
    return (
      <ActionSheet
        isVisible={isVisible}
        onClose={onToggleVisibility}
        options={[{ label: 'Report', onPress: choose }]}
      />
    );
  }
  renderInApp(<Options />);
  press('Report');
  // Right after the tap the sheet is still closing, and the choice has to wait.
  expect(choose).not.toHaveBeenCalled();
  await waitFor(() => expect(choose).toHaveBeenCalledTimes(1));
});
