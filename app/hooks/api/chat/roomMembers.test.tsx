import { act, renderHook, waitFor } from '@testing-library/react';

import { setApiRequestToken } from '@/models/http';
import type { ChatMessage, RoomMember } from '@/models/records';
import { as, levers } from '@/testing/backEnd';
import { wrapper } from '@/testing/wrapper';

import { applyRoomEvent } from './roomEvents';
import { useGetRoomMembers } from './roomMembers';

test('an empty entry on a full page doesn’t end the list', async () => {
  setApiRequestToken((await levers.get('token/1')).data.token);
  const members = Array.from({ length: 10 }, (_, id) => (id === 3 ? null : { id: String(id) }));
  await levers.post('faults', { path: 'v1/gc/rooms/12/members', body: { members } });
  const { result } = renderHook(() => useGetRoomMembers('12'), { wrapper });
  await waitFor(() => expect(result.current.data).toHaveLength(9));
  expect(result.current.hasNextPage).toBe(true);
});

test('after a removal the next page skips nobody', async () => {
  const { result } = renderHook(() => useGetRoomMembers('12'), { wrapper });
  await waitFor(() => expect(result.current.data).toHaveLength(10));
  const owner = await as(1);
  const [, removed] = result.current.data;
  await owner.post('v1/gc/rooms/remove-member', { roomId: '12', memberId: removed?.id });
  const { messages } = (await owner.get('v1/gc/rooms/12/messages')).data;
  const { members } = (await owner.get('v1/gc/rooms/12/members?perPage=20')).data;
  const ids = (list: RoomMember[]) => list.map(({ id }) => id);
  act(() => applyRoomEvent(messages[0] as ChatMessage, '12'));
  await act(result.current.onEndReached);
  await waitFor(() => expect(ids(result.current.data)).toEqual(ids(members)));
});
