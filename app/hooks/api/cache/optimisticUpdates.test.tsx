/** Replies that the server made before a change, but that arrive after it. */
import { act, renderHook, waitFor } from '@testing-library/react';

import { COMMENT_TYPE } from '@/config/constants';
import { setApiRequestToken } from '@/models/http';
import { endSession } from '@/services/session';
import { as, holdReply, levers } from '@/testing/backEnd';
import { wrapper } from '@/testing/wrapper';

import { submitComment, useRecipeCommentsQuery } from '../comments';
import { createPusherClient, useRealtimeEvents } from '../realtime';
import { useRecipeDataQuery } from '../recipes';
import { queryClient } from './queryClient';

const ID = 17;
const comments = { path: 'recipe-comment/get-by-recipe', match: { recipe_id: ID } };

/**
 * Posts as another user and past the app's own `submitComment`, so an open page has to learn of
 * the comment from a realtime event or a fetch.
 */
const comment = async (text: string) =>
  (await as(2)).post('recipe-comment/create', { recipe_id: ID, comment: text });
const asked = async (path: string) => (await levers.get(`requests?path=${path}`)).data.length;

function useComments() {
  useRealtimeEvents();
  return useRecipeCommentsQuery(ID);
}

/** The comments of the recipe as an open page shows them. */
function openComments() {
  const { result } = renderHook(useComments, { wrapper });
  const texts = () => result.current.data.map((one) => one.comment);
  return { result, texts };
}

const isConnected = () =>
  waitFor(() => expect(createPusherClient().channel('App.User.All').subscribed).toBe(true));
const cut = () => levers.post('cut', { channel: 'realtime', seconds: 1 });

// Every test reads the same recipe, so without an empty cache the comments of the test before
// would stand in for a first load.
beforeEach(async () => {
  setApiRequestToken((await levers.get('token/6')).data.token);
  queryClient.clear();
});

test.each(['first', 'next'])(
  'a late reply to the %s fetch removes no new comments',
  async (which) => {
    // For `first` the hold has to be in place before the hook mounts and fetches. For `next` the
    // list loads normally, and only the refetch below is held.
    let late = which === 'first' ? await holdReply(comments) : undefined;
    const { result, texts } = openComments();
    await isConnected();
    if (!late) {
      await waitFor(() => expect(result.current.isLoading).toBe(false));
      late = await holdReply(comments);
      act(() => void result.current.refetch());
    }
    // Both comments are written after this point, while the request is already held, so the late
    // reply is the older one.
    await late.isHeld();

    const written = [`Mine, ${which}`, `Theirs, ${which}`];
    await act(async () => {
      await submitComment({
        type: COMMENT_TYPE.RECIPE,
        id: ID,
        comment: `Mine, ${which}`,
        commentId: null,
      });
      await comment(`Theirs, ${which}`);
      await late.letGo();
    });
    // Both texts may show before the late reply lands. Checking only once no fetch is running
    // proves that this reply didn't remove them.
    await waitFor(() => expect(queryClient.isFetching()).toBe(0));
    await waitFor(() => expect(texts()).toEqual(expect.arrayContaining(written)));
  }
);

test.each(['before it first stands', 'during a break'])(
  'comments written while there is no realtime connection, %s, are there after it',
  async (when) => {
    // Here the cut comes before the hook mounts. In the other case the connection stands first and
    // is cut once the list has loaded.
    const isFirst = when === 'before it first stands';
    if (isFirst) {
      await endSession();
      await cut();
    }
    const { result, texts } = openComments();
    if (!isFirst) await isConnected();
    // The first load is over before the comment is written, so that reply can't contain it.
    await waitFor(() => expect(result.current.isLoading).toBe(false));
    if (!isFirst) await cut();
    await act(() => comment(`Unheard ${when}`));
    await waitFor(() => expect(texts()).toContain(`Unheard ${when}`));
  }
);

test('the first reply shows although a connection is made meanwhile, and is refetched in the background', async () => {
  await comment('Said before');
  const first = await holdReply(comments);
  const { result, texts } = openComments();
  await first.isHeld();
  await isConnected();
  // This hold is set before the first reply is let go, because the refetch may start as soon as
  // that reply has landed.
  const second = await holdReply(comments);
  await comment('Said since');
  await act(() => first.letGo());
  await waitFor(() => expect(texts()).toContain('Said before'));
  // Proves that a second request went out. `isLoading` stays false during it, since the list
  // already has data.
  await second.isHeld();
  expect(result.current.isLoading).toBe(false);
  await act(() => second.letGo());
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  expect(texts()).toContain('Said since');
});

test('however often a recipe is read again, opening it counts as one view', async () => {
  const views = () => asked(`recipe/${ID}/viewed`);
  // The back end's log may hold earlier views, so the test compares with a count taken before the
  // hook mounts.
  const before = await views();
  renderHook(() => useRecipeDataQuery({ id: ID, view: true }), { wrapper });
  await waitFor(async () => expect(await views()).toBe(before + 1));
  await queryClient.refetchQueries();
  await queryClient.refetchQueries();
  expect(await views()).toBe(before + 1);
});
