/** Saving and liking a recipe while requests fail, or another device does the same. */
import { act, renderHook, waitFor } from '@testing-library/react';

import { getOneRecipe } from '@/api/recipes';
import { setApiRequestToken } from '@/models/http';
import type { Event, OwnUser, Recipe } from '@/models/records';
import { toastState } from '@/services/toast';
import { store } from '@/store';
import { isAuthed } from '@/store/authentication';
import { as, levers, until } from '@/testing/backEnd';
import { wrapper } from '@/testing/wrapper';

import { showInterest } from '../events';
import { useProfileSavedRecipes } from '../profiles';
import { useRecipeLikeQuery, useRecipeSaveQuery } from '../recipes';
import { patchRecord, withFields } from './patchCache';
import { queryClient } from './queryClient';
import { queryKeys } from './queryKeys';

const USER = 5;
const ID = 14;
const own = [queryKeys.recipe, ID];
const list = [queryKeys.cookGetRecipes, 'meals', 1];
const save = { path: 'review/create-saved', match: { recipe_id: ID } };
const lost = { after: true, drop: true }; // the server acts, but its reply doesn't arrive

/**
 * Asks the back end itself, so that the tests can compare it with what is cached.
 */
const read = async (): Promise<Recipe> => (await (await as(USER)).get(`recipe/${ID}`)).data;
const fault = (fields: object) => levers.post('faults', fields);
/**
 * The two cached copies of the recipe: its own query, and the first entry of a list. A save has to
 * reach both.
 */
const shown = () => [
  queryClient.getQueryData<Recipe>(own),
  queryClient.getQueryData<Recipe[]>(list)?.[0],
];

const { result: saving } = renderHook(() =>
  useRecipeSaveQuery({ pageName: 'Recipe', pageSection: 'Recipe' })
);
const { result: liking } = renderHook(() => useRecipeLikeQuery());
/**
 * Passes on the state that the recipe's own copy shows before the tap, so the wish is always the
 * opposite of that. Resolves to whether the save succeeded.
 */
const tapSave = () =>
  act(() => saving.current.onSave({ id: ID, is_favorite: Boolean(shown()[0]?.is_favorite) }));

/**
 * Compares the cached copies, the toast and the back end. Without a second argument, no toast may
 * be showing.
 */
async function expectSaved(is_favorite: boolean, toast?: 'success' | 'danger') {
  expect(shown()).toMatchObject([{ is_favorite }, { is_favorite }]);
  expect(toastState.get().toast?.type).toBe(toast);
  expect(await read()).toMatchObject({ is_favorite });
}

beforeEach(async () => {
  jest.spyOn(console, 'error').mockImplementation(); // browsers log lost connections
  setApiRequestToken((await levers.get(`token/${USER}`)).data.token);
  // The request toggles, so it is sent only if an earlier test has left the recipe saved. The
  // recipe is then read again, because its fields have changed.
  if ((await read()).is_favorite) {
    await (await as(USER)).post('review/create-saved', { recipe_id: ID });
  }
  const recipe = await read();
  queryClient.setQueryData(own, recipe);
  queryClient.setQueryData(list, [recipe]);
});

test('a save whose reply is lost counts, and the next tap undoes it', async () => {
  await fault({ ...save, ...lost });
  // True although no reply came: the outcome has to be found out in another way than from the
  // reply.
  expect(await tapSave()).toBe(true);
  await expectSaved(true, 'success');
  await tapSave();
  await expectSaved(false); // the toast about the save is gone
});

test.each([true, false])(
  'a save of which nothing could be learnt is looked up with the next tap (done: %s)',
  async (after) => {
    await fault({ ...save, drop: true, ...(after && { after }) });
    // This fault is on the recipe itself, so that reading it can't make up for the lost reply.
    await fault({ path: `recipe/${ID}`, skip: 1, drop: true });
    expect(await tapSave()).toBe(false);
    expect(shown()).toMatchObject([{ is_favorite: false }, { is_favorite: false }]);
    // If the first save was done after all, sending the toggle again would undo it. In both cases
    // the recipe has to end up saved, as the user sees it unsaved and taps.
    await tapSave();
    await expectSaved(true, 'success');
  }
);

test('the list of saved recipes follows each save without a refetch', async () => {
  store.dispatch(isAuthed({ data: { id: USER } as OwnUser }));
  const { result } = renderHook(() => useProfileSavedRecipes(USER), { wrapper });
  await waitFor(() => expect(result.current.isLoading).toBe(false));
  const ids = () => result.current.data.map((recipe) => recipe.id);
  const before = ids();
  // Forgets the requests of the first load, so that the check at the end sees only what the taps
  // have caused.
  await levers.delete('requests');
  await tapSave();
  // The saved recipe goes to the top, and the others keep their order.
  await waitFor(() => expect(ids()).toEqual([ID, ...before]));
  await tapSave();
  await waitFor(() => expect(ids()).toEqual(before));
  expect((await levers.get('requests?path=user/favorites-paginated/*')).data).toEqual([]);
});

test('a save shows at once, and is undone when the server refuses it', async () => {
  const { fault: held } = (await fault({ ...save, hold: true, status: 403 })).data;
  const { saved } = await read();
  const tap = tapSave();
  // The answer is still held back here, so awaiting the tap would never end. What shows by now
  // can't come from the server's reply.
  await until(() => shown().every((recipe) => recipe?.is_favorite));
  expect(shown()).toMatchObject([{ saved: saved + 1 }, { saved: saved + 1 }]);
  await levers.post(`faults/${held}/release`);
  expect(await tap).toBe(false);
  await expectSaved(false, 'danger');
  // The count has to go back together with the mark, in both copies.
  expect(shown()).toMatchObject([{ saved }, { saved }]);
});

test('an older reply with the same recipe doesn’t undo a save', async () => {
  const { fault: held } = (await fault({ ...save, hold: true })).data;
  // Read before the tap, so it says that the recipe isn't saved. Below it is put into the cache
  // while the save is under way, like a late reply of another query.
  const old = await read();
  const tap = tapSave();
  patchRecord('recipe', ID, (recipe) => withFields(recipe, old));
  expect(shown()).toMatchObject([{ is_favorite: true }, { is_favorite: true }]);
  await levers.post(`faults/${held}/release`);
  await tap;
  await expectSaved(true, 'success');
});

test('a refetch of the recipe doesn’t undo a save that is being sent', async () => {
  await fault({ ...save, delay: 300 });
  const tap = tapSave();
  // This reply may have been made before the server handled the save, and it is written to the
  // recipe's own query.
  await queryClient.fetchQuery({
    queryKey: own,
    queryFn: async () => (await getOneRecipe(ID)).data,
  });
  expect(shown()).toMatchObject([{ is_favorite: true }, { is_favorite: true }]);
  await tap;
  await expectSaved(true, 'success');
});

test('a reaction ends as the user chose it, even if another device has changed it', async () => {
  const other = await as(USER);
  const { is_liked: before } = await read();
  // Differs from the present reaction, so that the tap is a change: 3 becomes 4, and anything else
  // becomes 3.
  const type = before === 3 ? 4 : 3;
  await other.get(`recipe-like/toggle?recipe_id=${ID}&type=${type}`);
  // The screen still has the old reaction, while the server already has the chosen one. Merely
  // toggling would remove it.
  await act(() => liking.current.onLikeRecipe({ id: ID, liked: before, type }));
  const { likes, recipe_likes } = await read();
  expect(shown()).toMatchObject([{ is_liked: type, likes, recipe_likes }, { is_liked: type }]);

  // The heart of a tile removes any reaction.
  await act(() => liking.current.onLikeRecipe({ id: ID, liked: type }));
  expect(shown()).toMatchObject([{ is_liked: 0 }, { is_liked: 0 }]);
  expect(await read()).toMatchObject({ is_liked: 0 });
});

test('a tap toggles what the user sees, even if older lists differ', async () => {
  await (await as(USER)).post('review/create-saved', { recipe_id: ID });
  // Now the recipe's own copy says saved, and the list still says unsaved. The tap goes by the
  // first, so both have to end up unsaved.
  queryClient.setQueryData(own, await read());
  await tapSave();
  expect(shown()).toMatchObject([{ is_favorite: false }, { is_favorite: false }]);
  expect(await read()).toMatchObject({ is_favorite: false });
});

test('undoing a save that another device has undone doesn’t save the recipe again', async () => {
  await tapSave();
  await (await as(USER)).post('review/create-saved', { recipe_id: ID });
  // The cache still says saved, so the user wants it unsaved, which the server already has. One
  // more toggle would save it again.
  await tapSave();
  expect(shown()).toMatchObject([{ is_favorite: false }, { is_favorite: false }]);
  expect(await read()).toMatchObject({ is_favorite: false });
});

test('joining an event twice, or on two devices, doesn’t undo it', async () => {
  const event = async (): Promise<Event> => (await (await as(USER)).get('event/1')).data;
  const { is_interested, interests_count } = await event();
  if (!is_interested) await (await as(USER)).get('event/toggle-interest?event_id=1');
  // The user is already interested at this point, and both calls run at the same time. Neither may
  // toggle that off.
  await Promise.all([showInterest(1), showInterest(1)]);
  // The count was read before the user joined. If it was 7 without the user, it has to be 8; if
  // the user was already among the 7, it stays 7.
  expect(await event()).toMatchObject({
    is_interested: true,
    interests_count: interests_count + Number(!is_interested),
  });
});

test('a save that is undone elsewhere before its answer counts as undone', async () => {
  const { fault: held } = (await fault({ ...save, hold: true })).data;
  const { result: other } = renderHook(() =>
    useRecipeSaveQuery({ pageName: 'Feed', pageSection: 'Feed' })
  );
  await act(async () => {
    // Both taps start before the first one has its answer: one screen saves, the other undoes it.
    // They are awaited only after the release, since the first can't end earlier.
    const taps = [
      saving.current.onSave({ id: ID, is_favorite: false }),
      other.current.onSave({ id: ID, is_favorite: true }),
    ];
    await levers.post(`faults/${held}/release`);
    await Promise.all(taps);
  });
  // The save has been overtaken, so its success isn't announced.
  expect(toastState.get().toast).toBeUndefined();
  expect(shown()).toMatchObject([{ is_favorite: false }, { is_favorite: false }]);
});
