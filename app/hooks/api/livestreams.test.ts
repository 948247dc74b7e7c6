/*
 * Checks that cached livestreams and chat messages end up right when replies and events come late,
 * twice or in the wrong order. Most tests fill the shared query client by hand, call the cache
 * functions directly and compare what the lists then hold. The audience test instead runs two edit
 * hooks against the test back end and delays one reply. The cache and the record of ended or
 * deleted streams belong to modules and outlive a test, so a new session begins each one.
 */
import { act, renderHook, waitFor } from '@testing-library/react';

import { setApiRequestToken } from '@/models/http';
import type { Livestream, LiveMessage } from '@/models/records';
import { endSession } from '@/services/session';
import { as, holdReply, levers } from '@/testing/backEnd';
import { wrapper } from '@/testing/wrapper';

import { addComment, removeComment } from './cache/commentCache';
import { queryClient } from './cache/queryClient';
import { queryKeys } from './cache/queryKeys';
import { useLivestreamEdit } from './livestreamPlanning';
import { deleteLivestreamCache, updateLivestreamCache, useOneLivestream } from './livestreams';

/**
 * Live and public unless the fields say otherwise. Status '1' is planned and '3' ended; type 2 is
 * private.
 */
const stream = (id: number, fields: Partial<Livestream> = {}) =>
  ({ id, status: '2', type: 1, title: `No. ${id}`, ...fields }) as Livestream;

const live = [queryKeys.livestreams, 2];
const all = [queryKeys.searchLivestream];
const found = [queryKeys.searchLive, 'soup'];

type Pages = { pages: { data: Livestream[] }[] };
/**
 * The shape of a paged query with one page loaded. The live list is a plain array instead.
 */
const pages = (...data: object[]) => ({ pages: [{ data }], pageParams: [1] });

beforeEach(async () => {
  await endSession();
  // The second stream is private but already cached, so a case can show that such a stream is
  // updated although it would never be added.
  const there = [stream(1), stream(2, { type: 2 })];
  queryClient.setQueryData(live, there);
  for (const key of [all, found]) queryClient.setQueryData(key, pages(...there));
});

/** The titles of each list: what is live, everything, and a search. */
const titles = () =>
  [
    queryClient.getQueryData<Livestream[]>(live),
    ...[all, found].map((key) => queryClient.getQueryData<Pages>(key)?.pages[0]?.data),
  ].map((list) => list?.map(({ title }) => title).join());

const same = 'No. 1,No. 2';

// The expected titles stand in the order live, full, search. A stream that goes live joins the end
// of the first and the front of the second; a search is only patched, so it never grows.
test.each([
  ['goes live', stream(3), [`${same},No. 3`, `No. 3,${same}`, same]],
  ['is private', stream(3, { type: 2 }), [same, same, same]],
  [
    'is private and there already',
    stream(2, { type: 2, title: 'New' }),
    ['No. 1,New', 'No. 1,New', 'No. 1,New'],
  ],
  ['has ended', stream(1, { status: '3' }), ['No. 2', same, same]],
  ['is planned', stream(3, { status: '1', start_date: 'x' }), [same, `No. 3,${same}`, same]],
  ['is only being prepared', stream(3, { status: '1', start_date: null }), [same, same, same]],
  ['has ended without a replay', stream(3, { status: '3' }), [same, same, same]],
])('live list, full list and search follow a stream that %s', (_, changed, expected) => {
  updateLivestreamCache(changed);
  updateLivestreamCache(changed); // an event may come with the reply, or twice
  expect(titles()).toEqual(expected);
});

test('late events don’t bring back streams that have ended or were deleted or reported', async () => {
  updateLivestreamCache(stream(1, { status: '3' }));
  // Status 2 is below the 3 already reached, so the whole event is dropped, its title included.
  updateLivestreamCache(stream(1, { title: 'Back' }));
  expect(titles()).toEqual(['No. 2', same, same]);

  const watched = [queryKeys.livestream, 1];
  queryClient.setQueryData(watched, stream(1));
  deleteLivestreamCache(1);
  // With a recording an ended stream would be listed again; only its deletion keeps it out. The
  // single entry is patched before that check, so it still follows.
  updateLivestreamCache(stream(1, { status: '3', recorded_file: 'x' }));
  expect(titles()).toEqual(['No. 2', 'No. 2', 'No. 2']);
  expect(queryClient.getQueryData(watched)).toMatchObject({ status: '3' }); // whom others still watch

  await endSession(); // the next user may not have reported it
  queryClient.setQueryData(live, []);
  updateLivestreamCache(stream(1));
  expect(queryClient.getQueryData(live)).toHaveLength(1);
});

test('a late reply about a stream’s title doesn’t undo a change of its audience', async () => {
  setApiRequestToken((await levers.get('token/1')).data.token);
  const { data } = await (await as(1)).post('live-streaming', { title: 'Soup', products: '[]' });
  const useHost = () => ({
    shown: useOneLivestream(data.id).data,
    edit: useLivestreamEdit(data.id),
  });
  const { result } = renderHook(useHost, { wrapper });
  const { result: audience } = renderHook(() => useLivestreamEdit(data.id), { wrapper });
  await waitFor(() => expect(result.current.shown).toMatchObject({ title: 'Soup', type: 1 }));

  const first = await holdReply({ path: `live-streaming/${data.id}` });
  await act(async () => {
    const isRenamed = result.current.edit.onSave({ title: 'Stew' });
    // Makes sure that the rename is under way before the audience changes.
    await first.isHeld();
    const isHidden = audience.current.onSave({ type: 2 });
    // Edits go out one at a time, so this one can't finish while the rename is held, and waiting
    // for it alone would hang. The 300 ms would let it overtake if they weren't queued.
    await Promise.race([isHidden, new Promise((next) => setTimeout(next, 300))]);
    await first.letGo();
    await Promise.all([isRenamed, isHidden]);
  });
  await waitFor(() => expect(result.current.shown).toMatchObject({ title: 'Stew', type: 2 }));
});

test('a message that arrives twice counts once, in the chat and below the replay', () => {
  const chat = [queryKeys.livestreamChat, 1, true];
  const feed = [queryKeys.feedPosts, 'en'];
  const said = { id: 7, live_streaming_id: 1, message: 'Hi' } as LiveMessage;
  const earlier = { ...said, id: 6 };
  queryClient.setQueryData(chat, pages(earlier));
  const replay = stream(1, { comments: [], comments_count: 4 }); // others aren't listed
  queryClient.setQueryData(feed, pages({ id: 90, live_streaming: replay }));

  addComment('live_streaming', 1, said);
  // The count goes from 4 to 5 and stays there.
  addComment('live_streaming', 1, said);
  expect(queryClient.getQueryData(chat)).toEqual(pages(said, earlier)); // the newest first
  expect(queryClient.getQueryData(feed)).toEqual(
    pages({ id: 90, live_streaming: { ...replay, comments: [said], comments_count: 5 } })
  );

  // Events are the same for all users, so they contain the messages that this one has reported.
  removeComment('live_streaming', 1, said.id);
  // The event's comments and its count of 5 are left out of the patch, so the replay keeps its
  // empty list and 4.
  updateLivestreamCache(stream(1, { comments: [said], comments_count: 5 }));
  expect(queryClient.getQueryData(feed)).toEqual(pages({ id: 90, live_streaming: replay }));
});
