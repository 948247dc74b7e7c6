/*
 * Checks that the sample data agrees with itself: ids are unique, references lead somewhere,
 * stored JSON can be parsed, and lists have the lengths expected of them. The data is built once,
 * for a fixed moment, and every test reads that same copy, so none of them may change it. Most
 * checks collect the offending records and compare them with an empty list, so that a failure
 * shows which ones are wrong.
 */
import type { Sample } from '../stored';
import { sample } from '.';

const ORIGIN = 'http://127.0.0.1:4010';
/**
 * Fixed, so that dates counted back from it and the status of the challenges come out the same on
 * every run.
 */
const now = new Date('2026-03-01T08:00:00.000Z');
const data = sample(ORIGIN, now);

const has = (kind: keyof Sample, id: number) => data[kind].some((record) => record.id === id);

test('ids are unique within their kind and leave space for new ones', () => {
  // The kind is put into both sides of the comparison only so that a failed one says where the
  // repeated id is. Marks may go past 1000; all other kinds must stay below it.
  for (const [kind, records] of Object.entries(data)) {
    const ids = records.map((record) => record.id);
    expect({ kind, ids: ids.length }).toEqual({ kind, ids: new Set(ids).size });
    if (kind !== 'mark') expect(Math.max(0, ...ids)).toBeLessThan(1000);
  }
});

/** Every field that names another record: its kind, the field, and what it names. */
const references: [kind: keyof Sample, field: string, to: keyof Sample][] = [
  ['review', 'user_id', 'user'],
  ['review', 'recipe_id', 'recipe'],
  ['recipe', 'challenge_id', 'challenge'],
  ['recipe', 'vendor_id', 'vendor'],
  ['recipe', 'seller_ids', 'seller'],
  ['recipe-comment', 'recipe_id', 'recipe'],
  ['recipe-comment', 'user_id', 'user'],
  ['review-comment', 'review_id', 'review'],
  ['review-comment', 'user_id', 'user'],
  ['feed', 'recipe_id', 'recipe'],
  ['feed', 'review_id', 'review'],
  ['feed', 'live_streaming_id', 'live-streaming'],
  ['dynamic-section', 'recipe_ids', 'recipe'],
  ['ingredient', 'category_id', 'shop-category'],
  ['ingredient', 'recipe_ids', 'recipe'],
  ['product', 'seller_id', 'seller'],
  ['product', 'recipe_ids', 'recipe'],
  ['my-list', 'recipe_id', 'recipe'],
  ['shopping-item', 'category_id', 'shop-category'],
  ['shopping-item', 'my_list_id', 'my-list'],
  ['challenge', 'inspiration', 'recipe'],
  ['submission', 'challenge_id', 'challenge'],
  ['live-streaming', 'user_id', 'user'],
  ['live-chat', 'live_streaming_id', 'live-streaming'],
  ['live-chat', 'user_id', 'user'],
  ['notification-log', 'recipe_id', 'recipe'],
  ['notification-log', 'review_id', 'review'],
  ['notification-log', 'challenge_id', 'challenge'],
  ['notification-log', 'event_id', 'event'],
  ['notification-log', 'live_streaming_id', 'live-streaming'],
  ['notification-log', 'occasion_id', 'occasion'],
  ['room-member', 'room_id', 'room'],
  ['room-member', 'user_id', 'user'],
  ['room-request', 'user_id', 'user'],
  ['room-message', 'room_id', 'room'],
  ['room-message', 'sender_id', 'user'],
];

test.each(references)('%s.%s names records that exist', (kind, field, to) => {
  // A field may hold one id, a list of ids or null: `flatMap` flattens the lists, and the empty
  // list drops the nulls.
  const named = data[kind].flatMap((record) => Object(record)[field] ?? []) as number[];
  // Without this, a misspelt field or a kind without any references would pass, having nothing to
  // check.
  expect(named).not.toHaveLength(0);
  expect(named.filter((id) => !has(to, id))).toEqual([]);
});

// Here the record itself says in `kind` where its `record_id` belongs, so these don't fit into the
// table of fixed references. A null id names nothing and is allowed.
test('marks and submissions name records that exist', () => {
  const gone = [...data.mark, ...data.submission].filter(
    ({ kind, record_id }) => record_id !== null && !has(kind, record_id)
  );
  expect(gone).toEqual([]);
});

test('texts that hold JSON can be read, but for those that are broken on purpose', () => {
  // Looks only at the top level of each record; a field of the same name inside a list, such as
  // the products of a recipe's ingredient, isn't checked.
  const unreadable = Object.entries(data).flatMap(([kind, records]) =>
    records.flatMap((record) =>
      Object.entries(record)
        .filter(([field, value]) => jsonFields.has(field) && !isJson(value))
        .map(([field]) => `${kind} ${record.id} ${field}`)
    )
  );
  // Sorted, so the order in which the kinds are stored doesn't matter. Text broken on purpose has
  // to be added here.
  expect(unreadable.sort()).toEqual([
    'banner 5 navigation_params',
    'recipe 22 images',
    'recipe 22 instructions',
  ]);
});

/**
 * Can stand below the test that uses it, because the test's body runs only after the whole module
 * has loaded.
 */
const jsonFields = new Set(
  'images instructions photos products filter rewards navigation_params onboarding_data'.split(' ')
);

function isJson(value: unknown): boolean {
  // Null means that there is nothing to read. A missing value would become the text "undefined"
  // and fail.
  if (value === null) return true;
  try {
    JSON.parse(String(value));
    return true;
  } catch {
    return false;
  }
}

test('challenges have entries, and the status that their days say', () => {
  // Cut to year, month and day, so that comparing texts compares dates.
  const today = now.toISOString().slice(0, 10);
  const odd = data.challenge.filter(({ id, status, start_date, end_date }) => {
    const entries = data.submission.filter((entry) => entry.challenge_id === id).length;
    // An end of null or of zeros means no end. A challenge that ends today is still on.
    const isOver = end_date !== null && end_date > '0000-00-00' && end_date < today;
    const says = start_date > today ? 'Upcoming' : isOver ? 'Completed' : 'on';
    // Any status besides those two counts as running, whatever it is called.
    const fits = ['Upcoming', 'Completed'].includes(status) ? status === says : says === 'on';
    // The first is the large one, the sixth the empty one.
    const isFilled = entries >= 3 && entries <= 8;
    // Challenges that haven't begun are excused from having 3 to 8 entries, as are 1 and 6.
    return !fits || !(isFilled || says === 'Upcoming' || id === 1 || id === 6);
  });
  expect(odd).toEqual([]);
});

// Cooks that aren't fixed are shared out by counting, so a change to the dishes or users can give
// a recipe to somebody who tells a story about it. An entry in `cooks` settles who has it.
test('nobody tells a story about their own recipe', () => {
  const cookOf = (id: number | null) => data.recipe.find((one) => one.id === id)?.publisher;
  // A post without a recipe, or whose recipe has no publisher, compares undefined with an id and
  // passes.
  const own = data.review.filter(
    ({ recipe_id, type, user_id }) => type === null && cookOf(recipe_id)?.user_id === user_id
  );
  expect(own).toEqual([]);
});

test('stories hold only the tags that their form writes', () => {
  expect(data.review.filter(({ comment }) => /[@+][^#\n]*#\d/.test(comment))).toEqual([]);
});

test('lists of a known length have it', () => {
  const recipes = (test: (recipe: Sample['recipe'][number]) => boolean) =>
    data.recipe.filter(test).length;
  const tagged = (list: 'cuisines' | 'meals' | 'occasions', id: number) =>
    recipes((recipe) => recipe[list].some((tag) => tag.id === id));
  const own = (what: string) =>
    data.mark.filter((mark) => mark.user_id === 1 && mark.what === what && mark.kind === 'recipe');
  // Gives a test for a record of that kind and id, which works for marks and submissions alike.
  const on = (kind: string, id: number) => (record: { kind: string; record_id: number | null }) =>
    record.kind === kind && record.record_id === id;
  const members = data['room-member'].filter(
    ({ room_id, status }) => room_id === 12 && status === 'active'
  );
  const times = data.recipe.map((recipe) => recipe.total_time);

  // One comparison for all the numbers, so a failure shows every one that is off. Several follow
  // from the builders: 139 recipes are 1 to 140 without 30; the 12 of brand 1 are ten from
  // `tagging` plus recipes 1 and 26; room 12 has 24 active members, 3 of them without onboarding.
  expect({
    recipes: data.recipe.length,
    deleted: has('recipe', 30),
    vegetarian: recipes(({ dietaries }) => dietaries.includes(3)),
    cuisines: [1, 2, 3].map((id) => tagged('cuisines', id)),
    desserts: tagged('meals', 9),
    baking: tagged('occasions', 14),
    newRecipes: tagged('occasions', 45),
    minutes: [Math.min(...times), Math.max(...times)],
    ofBrand1: recipes(({ seller_ids }) => seller_ids.includes(1)),
    published: recipes(({ publisher }) => publisher?.user_id === 1),
    marks: ['like', 'save', 'view'].map((what) => own(what).length),
    soup: ['like', 'save'].map(
      (what) => data.mark.filter((mark) => mark.what === what && on('recipe', 42)(mark)).length
    ),
    storiesOf1: data.review.filter(({ recipe_id, type }) => recipe_id === 1 && !type).length,
    submissions: [1, 2, 3, 5, 6].map(
      (id) => data.submission.filter((entry) => entry.challenge_id === id).length
    ),
    in1: [on('recipe', 12), on('review', 12), on('recipe', 1)].map((is) =>
      data.submission.some(is)
    ),
    room: [members.length, members.filter(({ onboard }) => !onboard).length],
    messages: data['room-message'].filter(({ room_id }) => room_id === 12).length,
    feed: data.feed.length,
    sixth: data.feed.find(({ id }) => id === 85)?.live_streaming_id,
  }).toEqual({
    recipes: 139,
    deleted: false,
    vegetarian: 30,
    cuisines: [8, 7, 0],
    desserts: 20,
    baking: 20,
    newRecipes: 20,
    minutes: [5, 240],
    ofBrand1: 12,
    published: 12,
    marks: [22, 12, 12],
    soup: [3, 2],
    storiesOf1: 3,
    submissions: [25, 0, 4, 5, 0],
    in1: [true, true, true],
    room: [24, 3],
    messages: 60,
    feed: 90,
    sixth: 6,
  });
});
