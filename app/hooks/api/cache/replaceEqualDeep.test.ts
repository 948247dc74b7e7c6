/*
 * Checks which objects replaceEqualDeep takes over from the old value and which come from the new
 * one. Identity is tested with toBe or ===, content with toEqual or toStrictEqual.
 */
import { Eloquent } from '@/models/eloquent';

import { replaceEqualDeep } from './replaceEqualDeep';

const recipe = (id: number, likes = 0) =>
  new Eloquent.Recipe({ id, likes, recipe_likes: [{ type: 1 }] }, true);
const page = (...data: object[]) => ({ pages: [{ data, total: data.length }] });

test('a refetched list keeps the objects of unchanged records', () => {
  const before = page(recipe(1), recipe(2), recipe(3));
  // Each call of recipe builds new objects, nested likes included, so toBe can pass only if the
  // old page itself is returned.
  expect(replaceEqualDeep(before, page(recipe(1), recipe(2), recipe(3)))).toBe(before);

  const now = replaceEqualDeep(before, page(recipe(1), recipe(2, 5), recipe(3), recipe(4)));
  expect(now).toEqual(page(recipe(1), recipe(2, 5), recipe(3), recipe(4)));
  const kept = (now as typeof before).pages[0]?.data.map(
    (one, index) => one === before.pages[0]?.data[index]
  );
  // Recipe 2 differs in its likes (0, then 5), and recipe 4 has no old entry at index 3.
  expect(kept).toEqual([true, false, true, false]);
  expect((now as typeof before).pages[0]?.data[1]).toBeInstanceOf(Eloquent.Recipe);
});

test('a field that is null on the server equals one that is missing after a restart', () => {
  const restored = { id: 1 };
  expect(replaceEqualDeep(restored, { id: 1, image: undefined })).toBe(restored);
});

test.each([
  [[1, 2], [1]],
  [{ a: 1 }, { b: 1 }],
  [[], {}],
  [null, { id: 1 }],
])('%j becomes %j', (before, now) => {
  expect(replaceEqualDeep(before, now)).toStrictEqual(now);
});
