/*
 * Checks what survives from one start of the app to the next. Each call of `start` makes an empty
 * client over the same device storage, so whatever a second client holds must have been written by
 * the first or put there by the test. Changes are written a second after the first of them, which
 * is why the tests advance fake timers before they start again or look at the storage.
 */
import { QueryClient, QueryObserver } from '@tanstack/react-query';
import { AppState } from 'react-native';

import { pendingMessagesKey } from '@/config/storageKeys';
import {
  getAsyncStorage,
  getLocalStorage,
  localStorage,
  setAsyncStorage,
  setLocalStorage,
} from '@/utils/storage';

import { persistCache } from './persistCache';
import { gcQueryKeys, queryKeys } from './queryKeys';

const DAY = 86_400_000;
const profile = [queryKeys.profileData];
const feed = [queryKeys.feedPosts, 'en'];

/** The cache after a start of the app. */
function start() {
  const client = new QueryClient();
  persistCache(client);
  return client;
}

// The fake clock also drives Date.now(), by which the age of an entry is judged.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('the next start has the cached data, even if a later refetch was refused', async () => {
  const last = start();
  last.setQueryData(profile, { id: 1 });
  last.setQueryData(feed, { pages: [{ data: [1] }, { data: [2] }], pageParams: [1, 2] });
  // The failed refetch leaves the query with its data and an error. Only the data and its time are
  // stored, so the next start sees a success.
  const refetch = last.fetchQuery({ queryKey: feed, queryFn: () => Promise.reject(new Error()) });
  await expect(refetch).rejects.toThrow();
  jest.advanceTimersByTime(1000);

  const next = start();
  expect(next.getQueryData(profile)).toEqual({ id: 1 });
  expect(next.getQueryData(feed)).toEqual({ pages: [{ data: [1] }], pageParams: [1] });
  expect(next.getQueryState(feed)).toMatchObject({ status: 'success', error: null });

  // The feed is now two days old, over the limit of one, while the profile has no limit.
  jest.setSystemTime(Date.now() + 2 * DAY);
  const later = start();
  expect(later.getQueryData(profile)).toEqual({ id: 1 });
  expect(later.getQueryData(feed)).toBeUndefined();
});

test('a change is written at once when the user leaves the app, which may then be ended', () => {
  // Must come before `start`, which registers the listener that the test calls.
  const changeState = jest.spyOn(AppState, 'addEventListener');
  start().setQueryData(feed, { pages: [{ data: [3] }], pageParams: [1] });
  // No timer is advanced, so only this call can have written the entry.
  changeState.mock.calls.forEach(([, listener]) => listener('background'));
  expect(start().getQueryData(feed)).toMatchObject({ pages: [{ data: [3] }] });
});

// The first text makes JSON.parse throw; the other two parse, but have no array as `queryKey`.
test.each(['{"queryKey":["profileD', '{}', '5'])('the invalid entry %s is deleted', (text) => {
  setLocalStorage('cache:odd', text);
  start();
  expect(getLocalStorage('cache:odd')).toBeUndefined();
});

test('entries removed from the cache are deleted from the device at once, whatever their key', () => {
  const last = start();
  // The quotes and the backslash are escaped in the query hash. Writing and deleting must turn it
  // into the same storage name, or the entry would stay behind.
  const search = [queryKeys.feedPosts, 'say "cheese"\\'];
  for (const key of [search, profile, feed]) last.setQueryData(key, { id: 1 });
  // Without this wait nothing would be stored yet, and the check after `clear` would prove
  // nothing.
  jest.advanceTimersByTime(1000);
  last.clear();
  expect(last.getQueryCache().getAll()).toEqual([]);
  expect(start().getQueryCache().getAll()).toEqual([]);
});

test('phone numbers in requests to join a group are never stored on the device', () => {
  const requests = [gcQueryKeys.requests, 'room'];
  const phone = { ext: 65, number: 91234567 };
  // As earlier versions stored it.
  const old = { queryKey: requests, data: [{ phone }], updatedAt: Date.now() };
  // Recent and well formed, so only its key can be the reason to delete it.
  setLocalStorage('cache:old', JSON.stringify(old));

  const client = start();
  expect(client.getQueryData(requests)).toBeUndefined();
  client.setQueryData(requests, [{ phone }]);
  jest.advanceTimersByTime(1000);

  // Looks under all names, not just those of the cache.
  const stored = localStorage.getAllKeys().map((name) => getLocalStorage(name));
  expect(stored.join()).not.toContain('91234567');
});

test('a new comment doesn’t write more to the device the more comments there are', () => {
  const client = start();
  const [recipeKey, commentsKey] = [
    [queryKeys.recipe, 1],
    [queryKeys.recipeComments, 1],
  ];
  const writtenAfter = (count: number) => {
    const said = Array.from({ length: count }, (_, id) => ({ id, comment: `No. ${id}` }));
    const recipe = { id: 1, recipe_comments: said, comments_length: count };
    client.setQueryData(recipeKey, recipe);
    // This list is cut to 50 records, while the recipe keeps two comments, also where it is nested
    // in the feed. So 5000 comments take about as much space as 50.
    client.setQueryData(commentsKey, { pages: [{ data: said }], pageParams: [1] });
    client.setQueryData(feed, { pages: [{ data: [{ recipe }] }], pageParams: [1] });
    jest.advanceTimersByTime(1000);
    const names = localStorage.getAllKeys().filter((name) => name.startsWith('cache:'));
    return names.map((name) => getLocalStorage(name)).join('').length;
  };
  // The left side runs first, so the recipe stored last is the one with 50 comments.
  expect(writtenAfter(5000)).toBeLessThan(2 * writtenAfter(50));
  expect(start().getQueryData(recipeKey)).toMatchObject({
    recipe_comments: [{ id: 0 }, { id: 1 }],
    comments_length: 50,
  });
});

test('on a full device, cached data makes space for what the user has written', async () => {
  const groceries = [queryKeys.shopIngredients];
  const [home, recipe] = [[queryKeys.banners], [queryKeys.recipe, 1]];
  const long = 'x'.repeat(1_000_000); // a browser stores five of these
  const client = start();
  const isInSight = { queryKey: home, staleTime: Infinity };
  client.setQueryData(home, 'Home');
  // An observer makes the entry active. When space is made, all expiring entries are deleted, but
  // active ones are queued to be written again.
  const close = new QueryObserver(client, isInSight).subscribe(() => {});
  const fill = () => {
    // Six of these exceed the five that fit, so the storage is full after each call.
    for (let id = 1; id <= 6; id += 1) client.setQueryData([queryKeys.recipe, id], id + long);
    jest.advanceTimersByTime(1000);
  };

  fill();
  await setAsyncStorage(pendingMessagesKey('40'), long);
  expect(await getAsyncStorage(pendingMessagesKey('40'))).toBe(long);
  fill();
  client.setQueryData(groceries, [long]);
  // Two pauses: the first ends with writing the groceries, which clears the other entries and
  // queues `home` again, and the second with writing `home`.
  jest.advanceTimersByTime(2000);
  close();

  const next = start();
  expect(next.getQueryData(groceries)).toEqual([long]);
  expect(next.getQueryData(home)).toBe('Home');
  expect(next.getQueryData(recipe)).toBeUndefined();
});

test('a device that is full of what the user has written isn’t written to again and again', async () => {
  const client = start();
  client.setQueryData(profile, { id: 1 });
  // The profile is active but never expires, so a full device must not queue it again. Otherwise
  // each failed write would start the timer for the next one.
  const inSight = new QueryObserver(client, { queryKey: profile, staleTime: Infinity });
  const close = inSight.subscribe(() => {});
  // Halving the size fills the gap that is left each time, and a text that doesn't fit is skipped.
  // In the end there is no room for the longer profile.
  for (let left = 5_000_000; left > 10; left /= 2) {
    await setAsyncStorage(`words ${left}`, 'x'.repeat(left)).catch(() => {});
  }
  client.setQueryData(profile, { id: 1, name: 'Ana Putri Lestari' });
  jest.advanceTimersByTime(2000);
  // Watches only from here on, as the one attempt to write the profile is allowed.
  const write = jest.spyOn(Storage.prototype, 'setItem');
  jest.advanceTimersByTime(10_000);
  expect(write).not.toHaveBeenCalled();
  write.mockRestore();
  close();
});
