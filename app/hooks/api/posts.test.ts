import { act, renderHook } from '@testing-library/react';

import { setApiRequestToken } from '@/models/http';
import type { FeedRow, Paged } from '@/models/records';
import { as, levers } from '@/testing/backEnd';

import { useReviewDeleteQuery } from './posts';
import { queryClient } from './queryClient';
import { queryKeys } from './queryKeys';

const AUTHOR = 1;

test('a post whose deletion was done, but not heard of, is gone', async () => {
  jest.spyOn(console, 'error').mockImplementation(); // the browser's own word on lost connections
  setApiRequestToken((await levers.get(`token/${AUTHOR}`)).data.token);
  const author = await as(AUTHOR);
  const { data } = await author.post('review/create-submission', {
    type: 2,
    title: 'Who has a wok to lend?',
    comment: 'Only for a night',
    photos: [],
  });
  const key = [queryKeys.feedPosts, 'en'];
  const feed: Paged<FeedRow> = (await author.get('feed?page=1&paginate=true')).data;
  queryClient.setQueryData(key, feed.data);
  const isShown = () =>
    queryClient.getQueryData<FeedRow[]>(key)?.some(({ review }) => review?.id === data.id);
  expect(isShown()).toBe(true);

  const { result } = renderHook(() => useReviewDeleteQuery());
  await levers.post('faults', { path: 'review/delete/*', after: true, drop: true });
  expect(await act(() => result.current.onDelete(data.id))).toBe(true);
  expect(isShown()).toBe(false);
});
