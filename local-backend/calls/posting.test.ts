/*
 * Runs recipes, posts and challenges through the backend's calls and checks the answers along with
 * what other calls show afterwards: the feed, the search and the lists of submissions. Each test
 * builds its requests from shared sample forms and overrides only the fields it is about. The
 * `_test` calls prepare data, take snapshots of the store and move the clock. Later steps in a
 * test build on the records that earlier ones made, so their order matters.
 */
import { runBackend } from '../testing';

const { ask } = runBackend();

/**
 * The form names user 2 as the publisher although user 1 sends it. The first test expects user 1,
 * so the caller has to win over the form.
 */
const recipe = {
  id: null,
  recipename: 'Pisang Goreng',
  description: '',
  challenge_id: null as number | null,
  images: ['http://127.0.0.1/files/a.jpg', 'http://127.0.0.1/files/b.jpg'],
  video: '',
  video_thumbnail: null,
  price: 1,
  servings: 4,
  preptime: 10,
  cookingtime: 15,
  level_of_difficulty: null,
  instructions: ['Batter', 'Mix.', 'Fry.'],
  instructions_headers: '0',
  cuisines: '1',
  meals: '5,9',
  occasions: '14',
  feelings: '',
  common_ingredients: '',
  equipment: '1',
  sellers: '',
  recipe_publisher: 'Somebody else',
  recipe_publisher_user_id: 2,
  recipe_publisher_avatar: null,
};
/**
 * One quantity is a number and the other a text, and both must read back as text. The second name
 * isn't known yet, so creating the recipe has to add the ingredient.
 */
const ingredients = [
  { id: 0, name: 'salt', quantity: 0.5, serving: 'tsp', comment: '', section: 'Batter' },
  {
    id: 0,
    name: 'Dragon scales',
    quantity: '1 1/2',
    serving: '',
    comment: 'sliced',
    section: null,
  },
];
/**
 * The overrides go into the recipe only. A test that needs other ingredients replaces them around
 * this form.
 */
const form = (fields: object = {}) => ({
  groups: null,
  ingredients,
  recipe: { ...recipe, ...fields },
});
/**
 * Has no `type`, which makes it a story rather than one of the two numbered kinds. Its `user_id`
 * also differs from the caller's.
 */
const story = {
  title: 'Sunday',
  comment: 'So good',
  photos: '[]',
  video: null,
  video_thumbnail: null,
  recipe_id: 5,
  rate: 0,
  user_id: 2,
};

const addChallenge = (id: number, hashtag: string) =>
  ask(`POST _test/data/challenge/${id}`, { body: { name: hashtag, hashtag } });
const total = async (path: string) => (await ask(`GET ${path}`, { as: 1 })).body.total as number;
/**
 * Livestreams are included, so the top is that of the whole feed.
 */
const feedTop = async (as = 1) =>
  (await ask('GET feed?includeLiveStream=true', { as })).body.data[0];

test('a recipe reads back as its form said, and stands on top of the feed', async () => {
  await addChallenge(901, '#Fry');
  const created = await ask('POST recipe/create', { as: 1, body: form({ challenge_id: 901 }) });
  // Only the listed fields are compared. The empty video must come back as null, and the total
  // time is 10 + 15 = 25.
  expect(created).toMatchObject({
    status: 200,
    body: {
      recipename: 'Pisang Goreng',
      is_uploaded: 1,
      image_name: recipe.images[0],
      images: JSON.stringify(recipe.images),
      instructions: JSON.stringify(recipe.instructions),
      video: null,
      total_time: 25,
      meals: [{ id: 5 }, { id: 9 }],
      occasions: [{ id: 14, image: null, flag: null }],
      challenge: { id: 901, hashtag: '#Fry' },
      publisher: { user_id: 1, name: 'Ana' },
      ingredients: [
        { pivot: { quantity: '0.5', serving: 'tsp', comment: null, section: 'Batter' } },
        { name: 'Dragon scales', category_id: null, pivot: { quantity: '1 1/2' } },
      ],
    },
  });
  const { id } = created.body;
  // The stored recipe must equal the answer to its creation in full, not just in the fields above.
  expect((await ask(`GET recipe/${id}`, { as: 1 })).body).toEqual(created.body);
  expect(await feedTop()).toMatchObject({ recipe_id: id, recipe: { id }, review: null });
  expect(await total('challenge/submissions-paginated/901')).toBe(1);
  // Made once, found again the next time.
  expect(await total('ingredient/search?query=dragon')).toBe(1);
  // This form has no challenge, so the edit takes the recipe out of 901. The ingredient search
  // must still find one entry, not a second copy.
  await ask(`POST recipe/edit/${id}`, { as: 1, body: form() });
  expect(await total('ingredient/search?query=dragon')).toBe(1);
  expect(await total('challenge/submissions-paginated/901')).toBe(0);
});

test('bad forms and strangers change nothing', async () => {
  // Both records belong to user 1, so that the cases sent as user 2 meet an existing record of
  // somebody else.
  const { id } = (await ask('POST recipe/create', { as: 1, body: form() })).body;
  const post = (await ask('POST review/create-submission', { as: 1, body: story })).body;
  const before = [await ask('GET _test/data/recipe'), await ask('GET _test/data/review')];
  // Goes with a challenge that doesn't exist. The refusal has to come before the new ingredient is
  // stored, which the last line of the test checks.
  const unseen = { ...ingredients[0], name: 'Unicorn' };

  const cases: [status: number, title: string, body?: unknown, as?: number][] = [
    [400, 'POST recipe/create', {}],
    [400, 'POST recipe/create', form({ recipename: '' })],
    [400, 'POST recipe/create', form({ images: 'a.jpg' })],
    [400, 'POST recipe/create', form({ price: 7 })],
    [400, 'POST recipe/create', form({ meals: 'lunch' })],
    [404, 'POST recipe/create', form({ meals: '77777' })],
    [404, 'POST recipe/create', { ...form({ challenge_id: 77777 }), ingredients: [unseen] }],
    [403, `POST recipe/edit/${id}`, form({ recipename: 'Mine now' }), 2],
    [403, `GET recipe/delete/${id}`, undefined, 2],
    [404, 'GET recipe/delete/77777'],
    [400, 'POST review/create-submission', { ...story, photos: 'none' }],
    [400, 'POST review/create-submission', { ...story, type: 3 }],
    [404, 'POST review/create-submission', { ...story, recipe_id: 77777 }],
    [403, `POST review/edit/${post.id}`, story, 2],
    [403, `GET review/delete/${post.id}`, undefined, 2],
  ];
  for (const [status, title, body, as = 1] of cases) {
    // Title and body stand on both sides of the comparison, so that a failure shows which case it
    // was.
    expect([title, body, (await ask(title, { as, body })).status]).toEqual([title, body, status]);
  }
  // Comparing the complete data also catches a refused call that wrote a part of its changes.
  expect([await ask('GET _test/data/recipe'), await ask('GET _test/data/review')]).toEqual(before);
  expect(await total('ingredient/search?query=unicorn')).toBe(0);
});

test('a story is in the challenges that its text names, as long as it names them', async () => {
  // One hashtag is the beginning of the other, so a plain text search for "#Fry" would also find
  // "#FryDay".
  await addChallenge(901, '#Fry');
  await addChallenge(902, '#FryDay');
  // The comma and the brackets must not become part of a hashtag, and "#fry" must match "#Fry" in
  // spite of its case.
  const comment = 'Crisp #fry, and (#Bake)';
  const { body } = await ask('POST review/create-submission', {
    as: 1,
    body: { ...story, comment },
  });
  expect(body.challenges).toEqual([{ id: 901, challenge_id: 901, hashtag: '#Fry' }]);
  expect(await feedTop()).toMatchObject({ review_id: body.id, recipe: null });
  // Gives the newest submission, the one this story just made, a rank that the following edit must
  // not lose.
  await ask(
    `PATCH _test/data/submission/${(await ask('GET _test/data/submission')).body.at(-1).id}`,
    {
      body: { rank: 1 },
    }
  );

  // Fields that aren't sent stay, and so does the rank.
  const edited = { comment: 'Crisp #Fry #FRYDAY' };
  await ask(`POST review/edit/${body.id}`, { as: 1, body: edited });
  const winners = await ask('GET challenge/rank-submissions/901', { as: 2 });
  expect(winners.body.data).toMatchObject([{ rank: 1, review: { ...edited, title: 'Sunday' } }]);
  // The edit keeps the old entry and adds one to the second challenge, without doubling the first.
  for (const id of [901, 902]) expect(await total(`challenge/submissions-paginated/${id}`)).toBe(1);

  // A question names the challenge too. Once the story has dropped the hashtag, a total of 0 shows
  // that the question never counted.
  const question = { ...story, type: 2, comment: 'Is #Fry hard?' };
  await ask('POST review/create-submission', { as: 1, body: question });
  await ask(`POST review/edit/${body.id}`, { as: 1, body: { comment: 'Crisp' } });
  expect(await total('challenge/submissions-paginated/901')).toBe(0);
});

test('a challenge takes what its kind and its days allow', async () => {
  // A date such as "2024-05-01" in UTC, the given number of days from now; 86,400,000 is a day in
  // milliseconds.
  const day = (days: number) => new Date(Date.now() + days * 86_400_000).toISOString().slice(0, 10);
  const add = (id: number, hashtag: string, type: number, start: number, end: number) =>
    ask(`POST _test/data/challenge/${id}`, {
      body: {
        ...{ name: hashtag, hashtag, type, status: 'Active' },
        start_date: day(start),
        end_date: day(end),
      },
    });
  // Each of the four has one reason to be taken or not: 901 runs today, 902 is of the type that
  // takes no stories, 903 starts tomorrow and 904 ended yesterday.
  await add(901, '#Now', 1, 0, 0);
  await add(902, '#RecipesOnly', 2, 0, 0);
  await add(903, '#Soon', 3, 1, 5);
  await add(904, '#Gone', 3, -5, -1);
  const comment = '#Now #RecipesOnly #Soon #Gone';
  const { body } = await ask('POST review/create-submission', {
    as: 1,
    body: { ...story, comment },
  });
  expect(body.challenges).toMatchObject([{ id: 901 }]);

  // What was entered in time stays.
  await ask('PATCH _test/settings', { body: { clock: 2 * 86_400_000 } });
  // Two days later, 901 is over but stays because the story was already in it. 903 now runs and is
  // joined, while 902 and 904 are still left out.
  const edited = await ask(`POST review/edit/${body.id}`, { as: 1, body: { comment } });
  expect(edited.body.challenges).toMatchObject([{ id: 901 }, { id: 903 }]);

  const suggested = (await ask('GET challenge/suggested?query=', { as: 1 })).body;
  // The set folds repeated types together, so the check doesn't depend on how many challenges are
  // suggested.
  const types = new Set(suggested.map(({ type }: { type: number }) => type));
  expect([...types].sort()).toEqual([2, 3]);
});

test('an edited recipe keeps what brands sell of its ingredients', async () => {
  // An ingredient that a product is linked to, as the check after the creation confirms.
  const soy = [{ ...ingredients[0], name: 'kecap manis' }];
  const { id, ...created } = (
    await ask('POST recipe/create', { as: 1, body: { ...form(), ingredients: soy } })
  ).body;
  expect(created.ingredients).toMatchObject([{ products: [{ id: 1 }] }]);
  const edited = await ask(`POST recipe/edit/${id}`, {
    as: 1,
    body: { ...form(), ingredients: soy },
  });
  // The edit sends the ingredients without any products, so the links have to survive on their
  // own.
  expect(edited.body.ingredients).toEqual(created.ingredients);
});

test('what is reported is hidden from one, what is deleted from all', async () => {
  const { id } = (await ask('POST recipe/create', { as: 1, body: form() })).body;
  const { body: post } = await ask('POST review/create-submission', {
    as: 1,
    body: { ...story, recipe_id: id },
  });
  // Gives two things for a user: how many posts the recipe shows in the search, undefined when the
  // recipe isn't found, and whether the post tops the feed. The odd case of the query checks that
  // the search ignores it.
  const seenBy = async (as: number) => {
    const { data } = (await ask('GET recipe/search-bar?query=pisang%20GORENG', { as })).body;
    const found = data.find((one: { id: number }) => one.id === id);
    return [found?.reviews.length, (await feedTop(as)).review_id === post.id];
  };
  expect(await seenBy(2)).toEqual([1, true]);
  await ask(`GET review/report/${post.id}?comment=Spam`, { as: 2 });
  // The report hides the post from user 2 in both places, and the next line checks that user 1
  // still sees it.
  expect(await seenBy(2)).toEqual([0, false]);
  expect(await seenBy(1)).toEqual([1, true]);
  await ask(`GET recipe/report/${id}?comment=Spam`, { as: 2 });
  expect(await seenBy(2)).toEqual([undefined, false]);
  // A reported recipe leaves the search, but can still be opened by its id.
  expect((await ask(`GET recipe/${id}`, { as: 2 })).status).toBe(200);

  await ask(`GET recipe/delete/${id}`, { as: 1 });
  // Deleting the recipe leaves the post about it in the feed.
  expect(await seenBy(1)).toEqual([undefined, true]);
  const orphan = (await ask(`GET review/${post.id}`, { as: 1 })).body;
  expect(orphan).toMatchObject({ recipe_id: null, recipe: null });
  await ask(`GET review/delete/${post.id}`, { as: 1 });
  // The feed may have no top at all, hence the `?.`.
  expect((await feedTop())?.review_id).not.toBe(post.id);
});
