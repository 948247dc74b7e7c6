/** The grocery list with the bad connections that shops have. */
import { act, renderHook, waitFor } from '@testing-library/react';

import { setApiRequestToken } from '@/models/http';
import type { OwnUser, ShoppingItem } from '@/models/records';
import { endSession } from '@/services/session';
import { removeToast, toastState } from '@/services/toast';
import { store } from '@/store';
import { isAuthed } from '@/store/authentication';
import { as, holdReply, levers, until } from '@/testing/backEnd';
import { wrapper } from '@/testing/wrapper';
import { getLocalStorage } from '@/utils/storage';

import { queryClient } from './cache/queryClient';
import { queryKeys } from './cache/queryKeys';
import {
  useIngredientsActionQuery,
  useIngredientsSearchQuery,
  useMyListActionQuery,
  usePublicShoppingList,
} from './groceryList';

const USER = 1;
/**
 * The id of a row on the list, not of an ingredient: it goes into the shopping-item paths.
 */
const EGGS = 1;

/**
 * Makes the back end mistreat a request to this path. With `after` the server has already acted
 * and only its reply suffers; without it, the request itself fails.
 */
const fault = (fields: object) => levers.post('faults', fields);
const stored = async (): Promise<ShoppingItem[]> =>
  (await (await as(USER)).get('shopping-item')).data;
/**
 * Undefined means that the server no longer has the item; false means that it is there but
 * unchecked.
 */
const isStored = async (id = EGGS) => (await stored()).find((item) => item.id === id)?.is_checked;
const toast = () => toastState.get().toast;

function setOnline(isOnline: boolean) {
  // The property changes before the event fires, so a listener that is woken by the event already
  // reads the new value.
  jest.spyOn(navigator, 'onLine', 'get').mockReturnValue(isOnline);
  act(() => void window.dispatchEvent(new Event(isOnline ? 'online' : 'offline')));
}

async function openList() {
  const rendered = new Set<unknown>(); // the states of the check mark in all renders
  const { result } = renderHook(
    () => {
      const list = useIngredientsActionQuery();
      rendered.add(list.ingredients.find(({ id }) => id === EGGS)?.is_checked);
      return list;
    },
    { wrapper }
  );
  await waitFor(() => expect(result.current.state).toBe('filled'));
  // Read from the cache and not from the last render, so a patch can be checked right after the
  // tap. What the user got to see is in `rendered`.
  const items = () => queryClient.getQueryData<ShoppingItem[]>([queryKeys.shopIngredients]) ?? [];
  return {
    rendered,
    isChecked: () => items().find(({ id }) => id === EGGS)?.is_checked,
    ids: () => items().map(({ id }) => id),
    check: (value: boolean) => act(() => result.current.onToggleIngredient(EGGS, value)),
    remove: (id: number) => act(() => void result.current.onDeleteIngredient(id)),
    // Not awaited, so that a test can tap while the refetch is still under way.
    refetch: () => act(() => void result.current.refetch()),
  };
}

beforeEach(async () => {
  jest.spyOn(console, 'error').mockImplementation(); // browsers log lost connections
  await levers.post('reset');
  // Fetched after the reset, so that the token belongs to the fresh data.
  setApiRequestToken((await levers.get(`token/${USER}`)).data.token);
  queryClient.clear();
  // The toast outlives a test. One left over could satisfy the next test's wait before anything
  // has happened.
  const shown = toast();
  if (shown) removeToast(shown);
});
afterEach(() => setOnline(true));

test('a check mark shows at once, and is undone only if the server refuses it', async () => {
  const list = await openList();
  // The delay leaves time to see the optimistic mark. A 403 is an answer, so it isn't retried like
  // a lost connection but rolls the mark back.
  await fault({ path: `shopping-item/${EGGS}`, delay: 300, status: 403 });
  list.check(true);
  expect(list.isChecked()).toBe(true);
  await waitFor(() => expect(list.isChecked()).toBe(false));
  expect(toast()).toMatchObject({ type: 'danger', message: 'Failed to toggle' });
});

test('an item that was deleted on another phone disappears when it is tapped', async () => {
  const list = await openList();
  // Sent past the app, whose cache still shows the item. The tap is then answered with "missing",
  // which removes the row instead of only unchecking it.
  await (await as(USER)).post(`shopping-item/${EGGS}/delete`);
  list.check(true);
  await waitFor(() => expect(list.ids()).not.toContain(EGGS));
});

test('a check mark doesn’t flicker after a late reply or quick taps', async () => {
  const list = await openList();
  // The server reads the list before the delay, so this reply arrives with the old, unchecked
  // state after the taps. It must not overwrite the mark.
  await fault({ path: 'shopping-item', after: true, delay: 500 });
  await fault({ path: `shopping-item/${EGGS}`, delay: 300 });
  list.refetch();
  // The last tap wins: a delivery looks up the wanted state just before it sends, and looks again
  // after the answer.
  for (const value of [true, false, true]) list.check(value);
  // Forgets the renders of the taps themselves, where false was right. From here on a single
  // render without the mark fails the test.
  list.rendered.clear();
  await waitFor(() => expect(toast()).toMatchObject({ message: 'Successfully toggled' }));
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  expect([...list.rendered]).toEqual([true]);
  expect(await isStored()).toBe(true);
});

test('changes made offline survive a restart, and are sent with the next connection', async () => {
  const list = await openList();
  const [, second = 0] = list.ids();
  setOnline(false);
  list.check(true);
  list.remove(second);
  expect(list.isChecked()).toBe(true);
  // The restarted app reads the list from storage, so the patched cache has to be written there
  // first.
  await until(() =>
    getLocalStorage(`cache:["${queryKeys.shopIngredients}"]`)?.includes('"is_checked":true')
  );

  setApiRequestToken(null); // so that only the restarted app can send it
  // Gives the modules a fresh registry: a new query client, and empty maps of unsent and running
  // changes. What the restarted app knows about the taps can only come from the device's storage.
  await jest.isolateModulesAsync(async () => {
    const restarted: typeof import('./cache/queryClient') =
      jest.requireActual('./cache/queryClient');
    const http: typeof import('@/models/http') = jest.requireActual('@/models/http');
    const session: typeof import('@/services/session') = jest.requireActual('@/services/session');
    // Loaded for its side effect: it registers the sign-in handler that takes up the stored
    // changes. That has to happen before the session begins.
    jest.requireActual('./groceryChanges');
    http.setApiRequestToken((await levers.get(`token/${USER}`)).data.token);
    session.beginSession({ id: USER } as OwnUser);
    const items = restarted.queryClient.getQueryData<ShoppingItem[]>([queryKeys.shopIngredients]);
    expect(items?.find(({ id }) => id === EGGS)).toMatchObject({ is_checked: true });
    expect(items?.find(({ id }) => id === second)).toBeUndefined();
    // Still offline, so the server knows of neither change: the eggs are unchecked and the second
    // item exists.
    expect(await isStored()).toBe(false);
    expect(await isStored(second)).toBeDefined();
    setOnline(true);
    await waitFor(async () => expect(await isStored()).toBe(true));
    await waitFor(async () => expect(await isStored(second)).toBeUndefined());
  });
});

test('check marks made offline aren’t sent after a sign-out', async () => {
  const list = await openList();
  setOnline(false);
  list.check(true);
  // Signing out empties the unsent changes. The delivery that waits for a connection then finds no
  // wanted state and ends without a request.
  await act(endSession);
  setOnline(true);
  // There is no event for a request that isn't sent, so this gives a wrong one time to arrive.
  await new Promise((next) => setTimeout(next, 300));
  expect(await isStored()).toBe(false);
});

test('a refused removal puts the item back in its place', async () => {
  const list = await openList();
  const ids = list.ids();
  const [, second = 0] = ids;
  await fault({ path: `shopping-item/${second}/delete`, status: 403 });
  list.remove(second);
  expect(list.ids()).not.toContain(second);
  // Compares the order too. Rolling back a removal patches nothing; the refetch after the refusal
  // brings the row back, in the server's order.
  await waitFor(() => expect(list.ids()).toEqual(ids));
  expect(toast()).toMatchObject({ type: 'danger', message: 'Failed to delete' });
});

// In the first two cases the server has deleted the item without the app knowing. The repeat then
// finds it missing, which counts as done. In the third the repeat does the deleting. Retries wait
// 1000 ms, then 2000 ms, so two lost replies take about three seconds.
test.each([
  ['the reply is lost', { after: true, status: 504 }],
  ['several replies are lost', { after: true, status: 500, times: 2 }],
  ['nothing gets through', { drop: true }],
])('a deleted item never comes back when %s', async (_, failure) => {
  const list = await openList();
  await fault({ path: `shopping-item/${EGGS}/delete`, ...failure });
  list.remove(EGGS);
  // Starts after the removal, so any render that has the row again adds a boolean to the set.
  list.rendered.clear();
  await waitFor(() => expect(toast()).toMatchObject({ message: 'Successfully deleted' }));
  list.refetch();
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  expect([...list.rendered]).toEqual([undefined]);
  expect(await isStored()).toBeUndefined();
});

test.each([
  ['answered', {}],
  ['refused', { status: 403 }],
])('an item is deleted even if its check mark is %s later', async (_, reply) => {
  const list = await openList();
  const late = await holdReply({ path: `shopping-item/${EGGS}`, ...reply });
  list.check(true);
  // The check has to be on its way first. A removal before that would replace the wanted state,
  // and only the deletion would be sent.
  await late.isHeld();
  list.remove(EGGS);
  expect(list.ids()).not.toContain(EGGS);
  // The running delivery now finds "deleted" as the wanted state and sends that next. A refused
  // check mark counts as finished here, because an error would end the delivery before the
  // deletion.
  await act(late.letGo);
  await waitFor(() => expect(toast()).toMatchObject({ message: 'Successfully deleted' }));
  expect(list.ids()).not.toContain(EGGS);
  expect(await isStored()).toBeUndefined();
});

test('a deleted recipe doesn’t break the rest of My List', async () => {
  const { data } = await (await as(USER)).get('my-list/user');
  // Puts a row without a recipe in front of the real ones. Only that row may be left out, hence
  // the unchanged length below.
  await fault({ path: 'my-list/user', body: [{ id: 9, status: 0, recipe: null }, ...data] });
  const { result } = renderHook(useMyListActionQuery, { wrapper });
  await waitFor(() => expect(result.current.state).toBe('filled'));
  expect(result.current.myList).toHaveLength(data.length);
});

test('a recipe leaves My List together with its ingredients', async () => {
  const list = await openList();
  const { result } = renderHook(useMyListActionQuery, { wrapper });
  await waitFor(() => expect(result.current.state).toBe('filled'));
  await act(() => result.current.onDeleteMyList(1));
  expect(result.current.myList.map(({ id }) => id)).not.toContain(1);
  // Compared with what the server holds now, so the ingredients that went with the recipe must be
  // gone here too. Items without an ingredient aren't part of the app's list.
  expect(list.ids()).toEqual(
    (await stored()).filter((item) => item.ingredient).map(({ id }) => id)
  );
});

test('an ingredient is added once, and not at all when it is refused', async () => {
  store.dispatch(isAuthed({ data: { id: USER } as OwnUser }));
  const list = await openList();
  const onAdded = jest.fn();
  const { result } = renderHook(() => useIngredientsSearchQuery('egg', onAdded), { wrapper });
  await waitFor(() => expect(result.current.state).toBe('filled'));
  const [ingredient] = result.current.searchedIngredients;
  if (!ingredient) throw new Error('Nothing found');
  const add = () => act(() => result.current.onAddIngredient({ ingredient, category: null }));
  const before = list.ids();

  // Without `after` nothing is created, so the list must stay as it was.
  await fault({ path: 'shopping-item/create', status: 500 });
  await add();
  expect(toast()).toMatchObject({ type: 'danger' });
  expect(onAdded).not.toHaveBeenCalled();
  expect(list.ids()).toEqual(before);

  await add();
  await fault({ path: 'shopping-item/create', after: true, drop: true }); // only the reply is lost
  await add();
  const added = onAdded.mock.calls.flat();
  expect(list.ids()).toEqual([...before, ...added]);
  // Three attempts, two items. Both are the same ingredient, so the second call must report the
  // new row's id and not that of the first.
  expect(new Set(added).size).toBe(2);
  // The newest row is the one reported, so the lost reply didn't lead to another copy.
  expect((await stored()).at(-1)).toMatchObject({ id: added[1] });
});

test('a deleted ingredient that is added again isn’t mistaken for the new one', async () => {
  store.dispatch(isAuthed({ data: { id: USER } as OwnUser }));
  const list = await openList();
  const onAdded = jest.fn();
  const { result } = renderHook(() => useIngredientsSearchQuery('egg', onAdded), { wrapper });
  await waitFor(() => expect(result.current.state).toBe('filled'));
  const item = (await stored()).at(-1);
  if (!item?.ingredient) throw new Error('The list is empty');
  const { ingredient } = item;
  // Three lost requests keep the deletion in its retries, so the server still has the old row
  // while the ingredient is added again.
  await fault({ path: `shopping-item/${item.id}/delete`, drop: true, times: 3 });
  list.remove(item.id);
  // This time nothing is created. The old row has the same ingredient, but taking it for the new
  // one would report a success that didn't happen.
  await fault({ path: 'shopping-item/create', drop: true });
  await act(() => result.current.onAddIngredient({ ingredient, category: null }));
  expect(toast()).toMatchObject({ type: 'danger' });
  expect(onAdded).not.toHaveBeenCalled();
});

test.each([
  ['answered', 0, {}],
  ['refused', 1, { status: 403 }],
])('what is %s after a sign-out changes nothing for the next user', async (_, index, reply) => {
  const { result } = renderHook(() => useIngredientsSearchQuery('egg', jest.fn()), { wrapper });
  await waitFor(() => expect(result.current.state).toBe('filled'));
  const ingredient = result.current.searchedIngredients[index];
  if (!ingredient) throw new Error('Nothing found');
  const late = await holdReply({ path: 'shopping-item/create', ...reply });
  // Not awaited: the reply is held until further down, so waiting here would never end.
  act(() => void result.current.onAddIngredient({ ingredient, category: null }));
  await late.isHeld();

  await act(endSession);
  setApiRequestToken((await levers.get('token/2')).data.token);
  const list = await openList();
  const before = list.ids();
  // Compared by identity below, so even a new toast with the same text would fail.
  const shown = toast();
  await act(late.letGo);
  expect(list.ids()).toEqual(before);
  expect(toast()).toBe(shown);
});

test('a late reply never shows one user’s list as another’s', async () => {
  // Holds only the request for user 2's list; the one for user 1 gets through and is shown first.
  const late = await holdReply({ path: 'shopping-item', match: { user_id: 2 } });
  const { result, rerender } = renderHook((id: number) => usePublicShoppingList(id), {
    wrapper,
    initialProps: 2,
  });
  await late.isHeld();
  rerender(1);
  await waitFor(() => expect(result.current.state).toBe('filled'));
  await act(late.letGo);
  // Equal sets also rule out an empty list, which would pass a mere search for foreign items.
  expect(new Set(result.current.ingredients.map((item) => item.user_id))).toEqual(new Set([1]));
});
