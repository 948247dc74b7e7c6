/*
 * Checks how a change to one record spreads through the shared query cache. Before each test,
 * recipe 12 is put into entries of different shapes: a record of its own, a plain list, feed rows
 * and a paged list that also holds posts, while one more list lacks it. The tests then call the
 * patch functions, or let a query fail, and read the same keys back.
 */
import { Eloquent } from '@/models/eloquent';
import { ApiError, type Reply } from '@/models/http';
import type { Recipe } from '@/models/records';

import { changePerson, findRecord, patchRecord, withFields } from './patchCache';
import { queryClient } from './queryClient';
import { queryKeys } from './queryKeys';

const page = [queryKeys.recipe, 12];
const plainList = [queryKeys.cookGetRecipes, 'meals', 9];
const feed = [queryKeys.feedPosts, 'en'];
const submissions = [queryKeys.challengeSubmissions, 1];
const others = [queryKeys.profileRecipes, 1];

const paged = (...data: object[]) => ({ pages: [{ data }], pageParams: [1] });
const cached = (key: unknown[]) => queryClient.getQueryData(key);

beforeEach(() => {
  queryClient.setQueryData(page, new Eloquent.Recipe({ id: 12, likes: 1 }, true));
  queryClient.setQueryData(plainList, [{ id: 12 }, { id: 13 }]);
  // Row 89 holds a post that is also number 12, as does the second submission below. A patch that
  // went by the id alone would change them too.
  const row = { id: 90, recipe: { id: 12 }, review: null };
  queryClient.setQueryData(feed, paged(row, { id: 89, recipe: null, review: { id: 12 } }));
  const kinds = ['recipe', 'review'].map((submissionType) => ({ id: 12, submissionType }));
  queryClient.setQueryData(submissions, paged(...kinds));
  queryClient.setQueryData(others, paged({ id: 13 }));
});

test('a changed recipe is updated wherever it is cached, and nothing else is', () => {
  // Taken before the patch, to show later that the old recipe still has 1 like and that the list
  // without it is the same object.
  const before = [page, others].map(cached);
  patchRecord('recipe', 12, (recipe) => withFields(recipe, { likes: 2 }));

  expect(cached(page)).toBeInstanceOf(Eloquent.Recipe);
  expect(cached(page)).toMatchObject({ likes: 2, _exists: true });
  expect(before[0]).toMatchObject({ likes: 1 });
  expect(cached(plainList)).toEqual([{ id: 12, likes: 2 }, { id: 13 }]);
  expect(cached(feed)).toMatchObject(
    paged({ recipe: { likes: 2 } }, { recipe: null, review: { id: 12 } })
  );
  expect(cached(submissions)).toEqual(
    paged({ id: 12, submissionType: 'recipe', likes: 2 }, { id: 12, submissionType: 'review' })
  );
  expect(cached(others)).toBe(before[1]);
});

test('a new name shows on all records and comments of its user', () => {
  const ana = { id: 1, name: 'Ana', avatar: null };
  const budi = { ...ana, id: 2 };
  const comments = [
    { id: 5, user: budi },
    { id: 6, user: ana },
  ];
  // Matching goes by the id under `user`: Budi has the same name, and the last record's own id is
  // 1, yet neither may change.
  queryClient.setQueryData(others, paged({ id: 13, user: ana, comments }, { id: 1, user: budi }));
  const before = [feed, others].map(cached);
  changePerson({ ...ana, name: 'Anita' });
  // changePerson copies every entry, so this holds only because replaceEqualDeep gives back the
  // old object where nothing differs.
  expect(cached(feed)).toBe(before[0]);
  const anita = { user: { id: 1, name: 'Anita' } };
  expect(cached(others)).toMatchObject(
    paged({ ...anita, comments: [{ user: { name: 'Ana' } }, anita] }, { user: { name: 'Ana' } })
  );
});

test('a deleted recipe leaves the lists, but not the page that shows it', () => {
  // Null takes out row 90 as a whole, not just its `recipe` field.
  patchRecord('recipe', 12, () => null);
  expect(cached(plainList)).toEqual([{ id: 13 }]);
  expect(cached(feed)).toMatchObject(paged({ id: 89 }));
  expect(cached(submissions)).toEqual(paged({ id: 12, submissionType: 'review' }));
  expect(cached(page)).toMatchObject({ id: 12 });
});

test('a recipe whose page gets a 404 is removed from all lists, but not after a 403', async () => {
  // Both rounds share one cache, so the 403 must come first: after the 404 recipe 12 is gone from
  // the list.
  for (const [status, left] of [
    [403, [{ id: 12 }, { id: 13 }]],
    [404, [{ id: 13 }]],
  ] as const) {
    const queryFn = () => Promise.reject(new ApiError({ status } as Reply));
    await expect(queryClient.fetchQuery({ queryKey: page, queryFn })).rejects.toThrow();
    expect(cached(plainList)).toEqual(left);
  }
});

test('a record is found in whatever list holds it', () => {
  expect(findRecord('recipe', 13)).toEqual<Partial<Recipe>>({ id: 13 });
  expect(findRecord('recipe', 14)).toBeUndefined();
});
