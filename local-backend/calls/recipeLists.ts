/**
 * Lists of recipes by category, search text or publisher, and those that a user viewed or saved.
 */
import type { Recipe } from '../../app/models/records';
import { flag, number, numbers, page, type Ask, type Calls } from '../call';
import type { StoredRecipe } from '../stored';
import { search, wanted } from './input';
import { markedBy } from './marks';
import { newestFirst, showPage, showRecipe, visible } from './views';

type Test = (recipe: StoredRecipe) => boolean;

/** The recipes that the caller may see in lists, newest first. */
export function findRecipes({ me, world }: Ask, ...tests: Test[]): StoredRecipe[] {
  const found = world.store.recipe.filter((recipe) => tests.every((test) => test(recipe)));
  return newestFirst(visible(world, me, 'recipe', found));
}

const MIXED = 12;

/** Rotates the newest recipes by the seed, or all categories would begin with the same ones. */
function mixed(recipes: StoredRecipe[], seed: number): StoredRecipe[] {
  const start = recipes.length > MIXED ? (seed * 5) % MIXED : 0;
  return [...recipes.slice(start, MIXED), ...recipes.slice(0, start), ...recipes.slice(MIXED)];
}

export const showRecipes = ({ me, world }: Ask, recipes: StoredRecipe[]): Recipe[] =>
  recipes.map((recipe) => showRecipe(world, me, recipe));

/** The kinds of categories, by their names in records and in queries. */
const lists = [
  'meals',
  'occasions',
  'cuisines',
  'equipment',
  'feelings',
  'common_ingredients',
  'dietaries',
  'allergies',
] as const;

export function isIn(list: (typeof lists)[number], id: number): Test {
  // Diet 1 means any food. Tests may have removed the whole list from a recipe.
  return (recipe) =>
    (list === 'dietaries' && id === 1) ||
    (recipe[list] ?? []).some((one) => (typeof one === 'number' ? one : one.id) === id);
}

export const isVegetarian = isIn('dietaries', 3);
const isCurated: Test = ({ curated }) => curated;

function isOwn({ me }: Ask): Test {
  return ({ publisher }) => publisher?.user_id === me.id;
}

/** Recipes that are in all categories of the query. */
function inLists({ query }: Ask): Test {
  const tests = lists.flatMap((list) => numbers(query, list).map((id) => isIn(list, id)));
  return (recipe) => tests.every((test) => test(recipe));
}

/** The recipes of a category, or of several at once. */
function inCategory(ask: Ask): StoredRecipe[] {
  const [id = 0] = lists.flatMap((list) => numbers(ask.query, list));
  return mixed(findRecipes(ask, inLists(ask)), id);
}

const namesOf = (tags?: { name: string }[] | null) => tags?.map(({ name }) => name) ?? [];

/** Searches in names, ingredients and categories. A `range` in the query limits the total time. */
function inSearch(ask: Ask): Test {
  const matches = search(ask);
  const [min = 0, max = Infinity] = numbers(ask.query, 'range');
  return (recipe) =>
    recipe.total_time >= min &&
    recipe.total_time <= max &&
    matches(
      recipe.recipename,
      ...namesOf(recipe.ingredients),
      ...namesOf(recipe.cuisines),
      ...namesOf(recipe.meals),
      ...namesOf(recipe.equipment),
      ...namesOf(recipe.occasions)
    );
}

/** Recipes with the search text in their name come before those that only contain it elsewhere. */
function searched(...tests: ((ask: Ask) => Test)[]) {
  return (ask: Ask) => {
    const found = findRecipes(ask, inSearch(ask), ...tests.map((test) => test(ask)));
    const isNamed = search(ask);
    const rank = ({ recipename }: StoredRecipe) => Number(!isNamed(recipename));
    return showPage(
      ask,
      found.toSorted((a, b) => rank(a) - rank(b)),
      showRecipe
    );
  };
}

const ofSeller = (ask: Ask) => {
  const { id } = ask.world.store.seller.need(ask.id);
  return showPage(
    ask,
    findRecipes(ask, ({ seller_ids }) => seller_ids.includes(id)),
    showRecipe
  );
};

/** The recipes that a user viewed or saved, the latest first. */
function marked(ask: Ask, userId: number, what: 'view' | 'save'): StoredRecipe[] {
  const { id } = ask.world.store.user.need(userId);
  const recipes = markedBy(ask.world, id, what, 'recipe').flatMap(
    ({ record_id }) => ask.world.store.recipe.get(record_id ?? 0) ?? []
  );
  return visible(ask.world, ask.me, 'recipe', recipes);
}

function searchMarked(ask: Ask, what: 'view' | 'save') {
  const recipes = marked(ask, number(ask.query, 'userId'), what);
  return showPage(ask, recipes.filter(inSearch(ask)), showRecipe);
}

/** Puts a search on top of the caller's history, which contains each text once. */
function remember({ me, world }: Ask, query: string) {
  const log = world.store['search-log'];
  const old = log.find((entry) => entry.user_id === me.id && entry.query === query);
  if (old) log.remove(old.id);
  log.add({ user_id: me.id, query, at: world.now().toISOString() });
}

/** A call that lists the recipes for which all tests hold. Each test is made for the request. */
const paged =
  (...tests: ((ask: Ask) => Test)[]) =>
  (ask: Ask) =>
    showPage(ask, findRecipes(ask, ...tests.map((test) => test(ask))), showRecipe);

export const recipeLists: Calls = {
  'GET recipe': (ask) => showRecipes(ask, page(ask, inCategory(ask)).data),
  'GET recipe/search': (ask) => showPage(ask, inCategory(ask), showRecipe),
  'GET recipe/limited-search': (ask) => {
    const found = searched()(ask);
    const query = wanted(ask);
    if (query !== '' && found.current_page === 1) remember(ask, query);
    return found;
  },
  'GET recipe/search-bar': searched(),
  'GET recipe/get-for-tagging': searched(),
  'GET recipe/time-range': ({ world }) => ({
    max: Math.max(0, ...world.store.recipe.all().map(({ total_time }) => total_time)),
  }),
  'GET recipe/feed-filters': ({ world }) => world.store['recipe-filter'].all(),
  'GET recipe/get-with-filters': paged(inLists),
  'GET recipe/curated': paged(inLists, () => isCurated),
  'GET recipe/curated/{id}': ofSeller,
  'GET seller/{id}/recipes': ofSeller,
  'GET recipe/by-product/{id}': (ask) => {
    const { recipe_ids } = ask.world.store.product.need(ask.id);
    return showPage(
      ask,
      findRecipes(ask, ({ id }) => recipe_ids.includes(id)),
      showRecipe
    );
  },
  'GET recipe/shop-recipes': paged(inLists, ({ query }) => {
    const vendor = number(query, 'vendor_id', 0);
    return ({ grocery_url, vendor_id }) =>
      grocery_url !== null && (vendor === 0 || vendor_id === vendor);
  }),
  'GET recipe/recommended': (ask) =>
    showRecipes(ask, mixed(findRecipes(ask, inLists(ask)), ask.me.id).slice(0, 10)),
  'POST recipe/dynamic-section': (ask) => {
    const section = ask.world.store['dynamic-section'].need(number(ask.body, 'section_id'));
    const vegetarian = flag(ask.body, 'veg_only', false);
    const found = findRecipes(
      ask,
      ({ id }) => section.recipe_ids.includes(id),
      (recipe) => !vegetarian || isVegetarian(recipe)
    );
    const index = ({ id }: StoredRecipe) => section.recipe_ids.indexOf(id);
    const inOrder = found.toSorted((a, b) => index(a) - index(b));
    return { title: section.title, recipes: showRecipes(ask, inOrder) };
  },
  'GET recipe/{userId}/last-viewed': (ask) =>
    showRecipes(ask, marked(ask, ask.id, 'view').slice(0, 10)),
  'GET recipe/search/by-user': searched(isOwn),
  'GET recipe/search-saved-recipes': (ask) => searchMarked(ask, 'save'),
  'GET recipe/search-viewed-recipes': (ask) => searchMarked(ask, 'view'),
  'GET featured-chef/{id}': ({ id, world }) => world.store['featured-chef'].need(id),
  'GET featured-chef/recipes/{publisherId}': (ask) =>
    showRecipes(
      ask,
      findRecipes(ask, ({ publisher }) => publisher?.id === ask.id)
    ),
};
