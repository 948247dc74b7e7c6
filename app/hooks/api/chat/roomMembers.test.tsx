import { QueryClientProvider } from '@tanstack/react-query';
import { renderHook, waitFor } from '@testing-library/react';
import type { PropsWithChildren } from 'react';

import { setApiRequestToken } from '@/models/http';
import { levers } from '@/testing/backEnd';

import { queryClient } from '../queryClient';
import { useGetRoomMembers } from './roomMembers';

const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);

test('an empty entry on a full page doesn’t end the list', async () => {
  setApiRequestToken((await levers.get('token/1')).data.token);
  const members = Array.from({ length: 10 }, (_, id) => (id === 3 ? null : { id: String(id) }));
  await levers.post('faults', { path: 'v1/gc/rooms/12/members', body: { members } });
  const { result } = renderHook(() => useGetRoomMembers('12'), { wrapper });
  await waitFor(() => expect(result.current.data).toHaveLength(9));
  expect(result.current.hasNextPage).toBe(true);
});
