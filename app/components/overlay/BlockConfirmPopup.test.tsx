/*
 * Runs the popup against the test back end and the real store: first a block that succeeds, then
 * an unblock that is refused. The small component stands in for a profile page and takes `blocked`
 * from the store, so the reply itself switches the popup from blocking to unblocking.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react';

import { Button } from '@/components/controls/Button';
import { useVisibilityToggle } from '@/hooks/useVisibilityToggle';
import { changeLanguage } from '@/i18n';
import { setApiRequestToken } from '@/models/http';
import { store, useAppSelector } from '@/store';
import { levers, tokenByCode } from '@/testing/backEnd';
import { wrapper } from '@/testing/wrapper';

import { BlockConfirmPopup } from './BlockConfirmPopup';
import { ToastHost } from './ToastHost';

it('stores the lists of blocked users from the reply, and keeps the old ones after a failure', async () => {
  changeLanguage('en');
  setApiRequestToken(await tokenByCode('blocker@example.com'));

  // Read afresh at each call, as the store replaces its state.
  const blockedIds = () => store.getState().authentication.profileData.blocked;
  function Budi() {
    const { isVisible, onToggleVisibility } = useVisibilityToggle();
    const blocked = useAppSelector(({ authentication }) => authentication.profileData.blocked);
    return (
      <>
        <Button onPress={() => onToggleVisibility()} title="Budi" />
        <BlockConfirmPopup
          blocked={blocked?.includes(2) ?? false}
          id={2}
          isVisible={isVisible}
          name="Budi"
          onClose={onToggleVisibility}
        />
      </>
    );
  }
  render(
    <>
      <ToastHost />
      <Budi />
    </>,
    { wrapper }
  );

  fireEvent.click(screen.getByRole('button', { name: 'Budi' }));
  // Looked up each time, because the button's name changes with the state.
  const answer = (name: string) => screen.getByRole<HTMLButtonElement>('button', { name });
  fireEvent.click(answer('Block'));
  expect(answer('Block').disabled).toBe(true); // no second request
  await screen.findByText('Successfully blocked user');
  expect(blockedIds()).toEqual([2]);
  // The popup can be used again only after its sheet has gone, which also ends the saving state.
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());

  // Makes the back end refuse the next step, the unblocking of user 2.
  await levers.post('faults', { path: 'user/un-block/2', status: 403 });
  fireEvent.click(screen.getByRole('button', { name: 'Budi' }));
  // A button that is still disabled would ignore the click, and no request would be sent.
  await waitFor(() => expect(answer('Unblock').disabled).toBe(false));
  fireEvent.click(answer('Unblock'));
  await screen.findByText('Unable to unblock user');
  // The refused request must leave the list as the first reply made it.
  expect(blockedIds()).toEqual([2]);
});
