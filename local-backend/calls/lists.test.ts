import { runBackend } from '../testing';

const { ask } = runBackend();

const get = async (path: string, as = 1) => (await ask(`GET ${path}`, { as })).body;

test('recipes are found by list, diet, time and text', async () => {
  const nextYear = new Date().getFullYear() + 1; // newer than all that is there
  const add = (id: number, fields: object) =>
    ask(`POST _test/data/recipe/${id}`, {
      body: { recipename: `Probe ${id}`, created_at: `${nextYear}-01-0${id - 900}`, ...fields },
    });
  await add(901, { total_time: 10, cuisines: [{ id: 77 }], dietaries: [3], allergies: [4] });
  await add(902, { total_time: 20, cuisines: [{ id: 77 }], dietaries: [], vendor_id: 1 });
  await add(903, { total_time: 30, cuisines: [], grocery_url: 'x', vendor_id: 2, curated: true });
  const cases: [path: string, found: number[]][] = [
    ['recipe/search?cuisines[]=77&count=8', [902, 901]],
    ['recipe/get-with-filters?cuisines[]=77&dietaries[]=3', [901]],
    ['recipe/get-with-filters?cuisines[]=77&dietaries[]=1', [902, 901]],
    ['recipe/search-bar?query=PROBE&range[]=10&range[]=20', [902, 901]],
    ['recipe/search-bar?query=probe&count=2', [903, 902]],
    ['recipe/search-bar?query=probe&count=2&page=2', [901]],
    ['recipe/search-bar?query=probe&count=2&page=3', []],
    ['recipe/shop-recipes?vendor_id=2&dietaries[]=1&count=1', [903]],
    ['recipe/curated?count=1', [903]],
  ];
  for (const [path, found] of cases) {
    const { data } = await get(path);
    expect([path, data.map(({ id }: { id: number }) => id)]).toEqual([path, found]);
  }
  expect(await get('recipe?cuisines[]=77&count=1')).toMatchObject([{ id: 902 }]);
  expect(await get('recipe/recommended?allergies[]=4&dietaries[]=3&cuisines[]=77')).toHaveLength(1);
});

test('recipes are found by what is in them and what they are for, those of that name first', async () => {
  const find = async (query: string): Promise<string[]> =>
    (await get(`recipe/search-bar?count=200&query=${query}`)).data.map(
      ({ recipename }: { recipename: string }) => recipename
    );
  for (const query of ['candlenut', 'peranakan', 'tea time', 'air fryer', 'something sweet'])
    expect([query, (await find(query)).length > 3]).toEqual([query, true]);
  for (const { query } of await get('search-log/popular'))
    expect([query, await find(query)]).not.toEqual([query, []]);
  const found = await find('banana');
  expect(found[0]).toBe('Banana Cake');
  expect(found).toContain('Kolak Pisang');
});

test('searches and viewed recipes are remembered, each once and the last first', async () => {
  for (const query of ['soto', 'laksa', 'soto ', ' '])
    await get(`recipe/limited-search?page=1&query=${query}`, 14);
  await get('recipe/limited-search?page=2&query=rendang', 14);
  await get('recipe/search-bar?query=kaya', 14);
  const history = await get('search-log/history', 14);
  expect(history.map(({ query }: { query: string }) => query)).toEqual(['soto', 'laksa']);
  expect((await ask(`GET search-log/delete/${history[0].id}`, { as: 2 })).status).toBe(403);

  for (const id of [5, 9, 5]) await ask(`POST recipe/${id}/viewed`, { as: 14 });
  expect(await get('recipe/14/last-viewed')).toMatchObject([{ id: 5 }, { id: 9 }]);
});

test('a recipe put on My List again replaces its items', async () => {
  const item = { recipe_id: 5, user_id: 2, category_id: 17, is_checked: false };
  const [first, second] = await get('ingredient');
  const put = (...ids: number[]) =>
    ask('POST my-list/create', {
      as: 14,
      body: {
        recipe_id: 5,
        ingredients: ids.map((ingredient_id) => ({ ...item, ingredient_id, description: '1 cup' })),
      },
    });
  const ingredients = async () =>
    (await get('shopping-item', 14)).map((one: { ingredient_id: number }) => one.ingredient_id);
  const own = { ingredient_id: first.id, category_id: '17', is_checked: false, description: null };
  await ask('POST shopping-item/create', { as: 14, body: own });
  await put(first.id, second.id);
  const [entry] = await get('my-list/user', 14);
  await get(`my-list/bought/${entry.id}`, 14);
  expect((await put(second.id, 77777)).status).toBe(404);
  expect(await get('my-list/user', 14)).toMatchObject([{ id: entry.id, status: 1 }]);
  await put(second.id);
  expect(await get('my-list/user', 14)).toMatchObject([{ id: entry.id, status: 0 }]);
  expect(await ingredients()).toEqual([first.id, second.id]);

  expect((await ask(`POST my-list/${entry.id}/delete`, { as: 2 })).status).toBe(403);
  await ask(`POST my-list/${entry.id}/delete`, { as: 14 });
  expect(await ingredients()).toEqual([first.id]);
});

test('events are upcoming until they start', async () => {
  const soon = new Date(Date.now() + 8 * 3_600_000 + 60_000).toISOString().slice(0, 19);
  const event = { name: 'Probe', start_date: soon, end_date: null };
  await ask('POST _test/data/event/901', { body: event });
  const isUpcoming = async () =>
    (await get('event/by-status?status=Upcoming&count=100')).data.some(
      ({ id }: { id: number }) => id === 901
    );
  expect(await isUpcoming()).toBe(true);
  await ask('PATCH _test/settings', { body: { clock: 120_000 } });
  expect(await isUpcoming()).toBe(false);
  expect((await get('event/by-category?category=Baking')).total).toBeGreaterThan(0);
});
