import type { Livestream } from '@/models/records';

import { updateLivestreamCache } from './livestreams';
import { queryClient } from './queryClient';
import { queryKeys } from './queryKeys';

const stream = (id: number, fields: Partial<Livestream> = {}) =>
  ({ id, status: '2', type: 1, title: `No. ${id}`, ...fields }) as Livestream;

const live = [queryKeys.livestreams, 2];
const all = [queryKeys.searchLivestream, ''];
const found = [queryKeys.searchLivestream, 'soup'];

type Pages = { pages: { data: Livestream[] }[] };

/** The titles of each list after a stream has changed. */
function titlesAfter(changed: Livestream) {
  const there = [stream(1), stream(2, { type: 2 })];
  queryClient.setQueryData(live, there);
  for (const key of [all, found]) queryClient.setQueryData(key, { pages: [{ data: there }] });
  updateLivestreamCache(changed);
  return [
    queryClient.getQueryData<Livestream[]>(live),
    ...[all, found].map((key) => queryClient.getQueryData<Pages>(key)?.pages[0]?.data),
  ].map((list) => list?.map(({ title }) => title).join());
}

const same = 'No. 1,No. 2';

test.each([
  ['goes live', stream(3), [`${same},No. 3`, `No. 3,${same}`, same]],
  ['is private', stream(3, { type: 2 }), [same, same, same]],
  [
    'is private and there already',
    stream(2, { type: 2, title: 'New' }),
    ['No. 1,New', 'No. 1,New', 'No. 1,New'],
  ],
  ['has ended', stream(1, { status: '3' }), ['No. 2', same, same]],
])('live list, full list and search follow a stream that %s', (_, changed, titles) => {
  expect(titlesAfter(changed)).toEqual(titles);
});
