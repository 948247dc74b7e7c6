/*
 * Tests the share sheet and the recipe share hook with the picture, gallery, toast and message
 * modules mocked. The tests press real buttons and then read the outcome from the calls that the
 * mocks received. The rooms come from the query cache, which a test fills before it opens the
 * sheet.
 */
import { act, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react';

import { sendMessages } from '@/hooks/api/chat/messageSending';
import { queryClient } from '@/hooks/api/cache/queryClient';
import { gcQueryKeys } from '@/hooks/api/cache/queryKeys';
import type { ChatRoom, Membership, Recipe } from '@/models/records';
import { addWatermark } from '@/platform/addWatermark';
import { savePhoto } from '@/platform/gallery';
import { showToast } from '@/services/toast';
import { wrapper } from '@/testing/wrapper';

import { ShareOverlay } from './ShareOverlay';
import { useRecipeShare } from './useRecipeShare';

jest.mock('@/platform/addWatermark', () => ({ addWatermark: jest.fn() }));
// Permission is granted throughout, so a press on save gets as far as savePhoto, which decides the
// outcome.
jest.mock('@/platform/gallery', () => ({
  requestSavePermission: async () => 'granted',
  savePhoto: jest.fn(),
}));
// The rest of the toast module stays real; showToast is replaced so that its messages can be
// compared.
jest.mock('@/services/toast', () => ({
  ...jest.requireActual('@/services/toast'),
  showToast: jest.fn(),
}));
jest.mock('@/hooks/api/chat/messageSending', () => ({ sendMessages: jest.fn() }));

const onClose = jest.fn();
/**
 * The satisfies check keeps 'recipe' a literal and the array a one-item tuple, which the chat prop
 * requires.
 */
const chat = {
  contents: [{ type: 'recipe', meta: { id: '42', caption: 'Soto' } }],
} satisfies Parameters<typeof ShareOverlay>[0]['chat'];
const open = () =>
  render(
    <ShareOverlay chat={chat} imageUri="soto.jpg" isVisible message="Look" onClose={onClose} />,
    { wrapper }
  );

it('a record without an id doesn’t crash its page', () => {
  const { result } = renderHook(() => useRecipeShare({ recipename: 'Soto' } as Recipe), {
    wrapper,
  });
  // With no link made and no id, comparing the ids alone would find undefined equal to undefined
  // and go on to read a url from nothing. The hook therefore checks first that a link was made.
  expect(result.current.renderShareOverlay()).toBeFalsy();
});

it('says that a picture is saved only when it is', async () => {
  jest.mocked(addWatermark).mockResolvedValue('marked.jpg');
  // Rejects the first call only; the second press gets the mock's plain return value and counts as
  // saved.
  jest.mocked(savePhoto).mockRejectedValueOnce(new Error('The disk is full'));
  open();
  const save = () => fireEvent.click(screen.getByTestId('share_modal_save_btn'));
  save();
  await waitFor(() => expect(showToast).toHaveBeenCalled());
  // Compares the full list of calls, so a success toast beside the failure would break the test
  // too.
  expect(jest.mocked(showToast).mock.calls).toEqual([
    [{ type: 'danger', message: 'Failed to save image' }],
  ]);

  save();
  await waitFor(() => expect(showToast).toHaveBeenCalledTimes(2));
  expect(showToast).toHaveBeenLastCalledWith({ type: 'success', message: 'Saved to Gallery' });
});

it('posts into the rooms in which the user takes part', async () => {
  const room = (title: string, member: Membership) =>
    ({ id: title, title, picture: '', member: { ...member, unreadCount: 0 } }) as ChatRoom;
  // The four rooms cover the cases of takesPart: a member with onboarding answers, a member
  // without them, a removed admin, and an owner without answers. The first and the last are the
  // ones to be offered.
  queryClient.setQueryData(
    [gcQueryKeys.userRooms],
    [
      room('Bakers', { role: 'member', status: 'active', onboard: { group: { purposes: [] } } }),
      room('Not answered', { role: 'member', status: 'active' }),
      room('Left', { role: 'admin', status: 'removed' }),
      room('My own', { role: 'owner', status: 'active' }),
    ]
  );
  open();
  expect(screen.queryByText('Not answered')).toBeNull();
  expect(screen.queryByText('Left')).toBeNull();
  expect(screen.getByText('My own')).toBeTruthy();
  // Both clicks fall into one act, with no render between them, so a lock that relied on rendered
  // state would let the second through. One call to sendMessages is expected.
  act(() => {
    fireEvent.click(screen.getByText('Bakers'));
    fireEvent.click(screen.getByText('Bakers'));
  });
  expect(jest.mocked(sendMessages).mock.calls).toEqual([['Bakers', chat.contents]]);
  expect(onClose).toHaveBeenCalledWith(false); // so that the next press opens it again
});
