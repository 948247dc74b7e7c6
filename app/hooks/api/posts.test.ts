/*
 * Checks that a post leaves the cached feed when the server has removed it but the reply got lost.
 * A post is created in the test back end, its feed is put into the query cache, and the real hooks
 * then run against a fault that drops the reply.
 */
import { act, renderHook } from '@testing-library/react';

import { setApiRequestToken } from '@/models/http';
import type { FeedRow, Paged } from '@/models/records';
import { as, levers } from '@/testing/backEnd';

import { queryClient } from './cache/queryClient';
import { queryKeys } from './cache/queryKeys';
import { useReviewDeleteQuery, useReviewReportQuery } from './posts';

const AUTHOR = 1;

/**
 * Gives both actions the same shape, an id in and a promise out, so that the test can pick one by
 * the name that also forms the server path.
 */
const useRemovals = () => {
  const { onDelete } = useReviewDeleteQuery();
  const { onReport } = useReviewReportQuery();
  return { delete: onDelete, report: (id: number) => onReport({ id, comment: 'Spam' }) };
};

test.each(['delete', 'report'] as const)(
  'after a lost reply to "%s" the post is gone',
  async (name) => {
    jest.spyOn(console, 'error').mockImplementation(); // browsers log lost connections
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
    // Otherwise the last check would pass for a feed that never held the post.
    expect(isShown()).toBe(true);

    const { result } = renderHook(useRemovals);
    await levers.post('faults', { path: `review/${name}/*`, after: true, drop: true });
    expect(await act(() => result.current[name](data.id))).toBe(true);
    expect(isShown()).toBe(false);
  }
);
