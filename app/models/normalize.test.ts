/*
 * Sends lists with null entries through real API calls and checks what is left of them at three
 * depths: a bare list, a page's `data` and a list nested in a record.
 */
import { getAllSeller } from '@/api/brands';
import { getBabyAndMe } from '@/api/cook';
import { getRecipeCarousel } from '@/api/recipes';
import { setApiRequestToken } from '@/models/http';
import { levers } from '@/testing/backEnd';

/**
 * Since each list holds a record, `normalize` keeps records only: the 5 goes as well as the nulls.
 */
const sent = [null, { id: 1, image: null, recipes: [null, { id: 2 }] }, 5];
const left = [{ id: 1, recipes: [{ id: 2 }] }];

test.each([
  ['a list', 'occasion/baby-and-me', sent, getBabyAndMe, left],
  [
    'a page',
    'seller/paginate',
    { data: sent },
    () => getAllSeller({ page: 1, veg_only: 0 }),
    { data: left },
  ],
  [
    'a list inside a record',
    'recipe-carousel',
    { recipes: { data: sent } },
    () => getRecipeCarousel({ page: 1, type: 1 }),
    { recipes: { data: left } },
  ],
])('%s brings records only, without their nulls', async (_, path, body, ask, expected) => {
  setApiRequestToken((await levers.get('token/1')).data.token);
  await levers.post('faults', { path, body });
  // Serializing leaves out `_exists`, which the models add, and members that became undefined,
  // such as `image`.
  const text = JSON.stringify((await ask()).data, (name, value) =>
    name === '_exists' ? undefined : value
  );
  expect(JSON.parse(text)).toEqual(expected);
});
