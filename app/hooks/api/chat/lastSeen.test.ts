/*
 * Plays two users against the back end, with replies held back, to check how far useUpdateLastSeen
 * marks a room as read once its user has left. The first part delays the reply to a read mark, the
 * second the messages themselves.
 */
import { act, renderHook } from '@testing-library/react';

import { setApiRequestToken } from '@/models/http';
import type { ChatRoomDetail } from '@/models/records';
import { chatSocket } from '@/services/chatSocket';
import { as, holdReply, levers, until } from '@/testing/backEnd';
import { wrapper } from '@/testing/wrapper';

import { queryClient } from '../cache/queryClient';
import { useUpdateLastSeen } from './lastSeen';
import { useFetchRoomChats } from './roomChats';
import { findRoom } from './rooms';

const path = 'v1/gc/users/last-read';

test('messages after the user has left the room stay unread, however late replies come', async () => {
  setApiRequestToken((await levers.get('token/1')).data.token);
  const [ana, clara] = [await as(1), await as(16)];
  const read = async () => (await ana.get<ChatRoomDetail>('v1/gc/users/rooms/46')).data;
  queryClient.setQueryData(['userRooms'], [await read()]);
  const shown = () => findRoom('46')?.member;
  const before = shown()?.haveReadUntil;
  queryClient.setQueryData(['roomChats', '46'], { pages: [], pageParams: [] });
  const connection = jest.replaceProperty(chatSocket, 'connected', true);
  const { result } = renderHook(() => useUpdateLastSeen('46'), { wrapper });

  const first = await holdReply({ path });
  result.current.onSeen();
  await first.isHeld();
  // The first request is still held, so this call only notes that the server is behind. Leaving
  // then sends the second request at once.
  result.current.onSeen(); // for a newer message, which must be marked as read, too
  result.current.onLeave();
  // The first reply is still held, so this change comes from the second.
  await until(() => shown()?.haveReadUntil !== before);
  const { haveReadUntil } = (await read()).member;

  const contents = [{ type: 'text', meta: { caption: 'Anybody?' }, tags: [] }];
  await clara.post('v1/gc/rooms/messages', { roomId: '46', contents });
  await first.letGo();
  await new Promise((next) => setTimeout(next, 200)); // for requests that must not come
  // The one unread message is Clara's. Another read mark sent after the first reply would have
  // cleared it.
  expect((await read()).member).toMatchObject({ unread: 1, haveReadUntil });
  expect(shown()).toMatchObject({ haveReadUntil });

  // Messages that haven't arrived when the user leaves the room stay unread, too.
  connection.restore();
  const { result: room } = renderHook(
    () => [useUpdateLastSeen('46'), useFetchRoomChats('46')] as const,
    { wrapper }
  );
  const messages = await holdReply({ path: 'v1/gc/rooms/46/messages' });
  room.current[0].onSeen();
  await messages.isHeld();
  // Leaving while the messages load starts a second attempt, which joins the same fetch. Both find
  // afterwards that the user is no longer reading, and stop before they send a read mark.
  room.current[0].onLeave();
  await act(async () => {
    await messages.letGo();
    await new Promise((next) => setTimeout(next, 200));
  });
  expect((await read()).member).toMatchObject({ unread: 1, haveReadUntil });
});
