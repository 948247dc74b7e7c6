import { act, renderHook, waitFor } from '@testing-library/react';

import { setApiRequestToken } from '@/models/http';
import type { ChatMessage } from '@/models/records';
import { levers } from '@/testing/backEnd';
import { wrapper } from '@/testing/wrapper';

import { applyRoomEvent } from './roomEvents';
import { useRoomIds, useRoomsFetch } from './rooms';

test('a message moves its room to the top without rendering the tabs again', async () => {
  setApiRequestToken((await levers.get('token/1')).data.token);
  const { result: rooms } = renderHook(useRoomsFetch, { wrapper });
  let renders = 0;
  const { result: ids } = renderHook(() => ((renders += 1), useRoomIds()), { wrapper });
  await waitFor(() => expect(ids.current?.all).toContain('46'));
  expect(rooms.current.data[0]?.id).not.toBe('46');

  const before = renders;
  const said = { _id: 'new', createdAt: '', sender: { id: '2' }, contents: [{ type: 'text' }] };
  act(() => applyRoomEvent(said as ChatMessage, '46'));
  await waitFor(() => expect(rooms.current.data[0]?.id).toBe('46'));
  expect(renders).toBe(before);
});
