/*
 * Runs the hook against the test back end and checks that its visibility follows the fetched list
 * of rooms.
 */
import { act, renderHook, waitFor } from '@testing-library/react';

import { queryClient } from '@/hooks/api/cache/queryClient';
import { gcQueryKeys } from '@/hooks/api/cache/queryKeys';
import { setApiRequestToken } from '@/models/http';
import { as, levers } from '@/testing/backEnd';
import { wrapper } from '@/testing/wrapper';

import { usePhoneForm } from './usePhoneForm';

test('the form to join closes when the user is added to the group meanwhile', async () => {
  setApiRequestToken((await levers.get('token/14')).data.token);
  const { result } = renderHook(usePhoneForm, { wrapper });
  act(() => result.current.show('12'));
  // The first fetch must end before the membership changes, or it could already contain the group.
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  await (await as(1)).post('v1/gc/rooms/members/add', { roomId: '12', members: [{ id: 14 }] });
  // Still open: the hook goes by its cached rooms, which are refetched next.
  expect(result.current.isVisible).toBe(true);
  await act(() => queryClient.refetchQueries({ queryKey: [gcQueryKeys.userRooms] }));
  await waitFor(() => expect(result.current.isVisible).toBe(false));
});
