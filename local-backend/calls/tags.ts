/** The categories of recipes, the ingredients, and the search history. */
import type { Diet, Ingredient, Occasion, Tag } from '../../app/models/records';
import { ok, own, type Ask, type Calls, type World } from '../call';
import type { Kinds } from '../stored';
import { search } from './input';
import { recipeRef, showPage } from './views';

/**
 * Each name is at once a store, a path and a member of `TagKind`, so a kind added here also gets
 * its search call.
 */
const tagKinds = [
  'meal',
  'cuisine',
  'equipment',
  'feeling',
  'occasion',
  'common-ingredient',
] as const;
export type TagKind = (typeof tagKinds)[number];

/**
 * Stored tags that have a flag go out whole. Others are cut down to id and name, with null for
 * image and flag, so the app gets one shape for every kind.
 */
export function showTag(tag: Kinds[TagKind]): Tag {
  return 'flag' in tag ? tag : { id: tag.id, name: tag.name, image: null, flag: null };
}

/**
 * The two fields taken out decide which lists an occasion appears in and aren't part of the reply.
 */
function showOccasion({ top_collection, baby_and_me, ...fields }: Kinds['occasion']): Occasion {
  return fields;
}

/**
 * The app knows a diet by its `diet_id`, not by the id of the record: a record with id 9 and
 * `diet_id` 3 goes out with id 3.
 */
function showDiet({ id, diet_id, ...fields }: Kinds['dietary']): Diet {
  return { id: diet_id, ...fields };
}

export function showIngredient(world: World, stored: Kinds['ingredient']): Ingredient {
  // Stored recipe ids are replaced by short references. Ids for which `recipeRef` finds nothing
  // are dropped, and an ingredient without a category gets null.
  const { recipe_ids, brand_products, ...fields } = stored;
  return {
    category: world.store['shop-category'].get(stored.category_id ?? 0) ?? null,
    recipes: recipe_ids.flatMap((id) => recipeRef(world, id) ?? []),
    ...fields,
  };
}

/** `GET meal/search`, and the same for the other kinds. */
const tagSearches = Object.fromEntries(
  tagKinds.map((kind) => [
    `GET ${kind}/search`,
    (ask: Ask) => {
      const matches = search(ask);
      // The declared type makes one list of mixed tags out of a choice between lists, so that
      // `filter` and `showTag` work for any kind.
      const all: Kinds[TagKind][] = ask.world.store[kind].all();
      return all.filter(({ name }) => matches(name)).map(showTag);
    },
  ])
);

const servingUnits = [
  ...['g', 'kg', 'ml', 'l', 'tsp', 'tbsp', 'cup', 'cups', 'pcs', 'clove', 'cloves', 'pinch'],
  ...['sdm', 'sdt', 'buah', 'Buah', 'siung', 'butir', 'lembar', 'batang', 'piring', 'gelas'],
];

/** The caller's searches, newest first. */
const history = ({ me, world }: Ask) =>
  world.store['search-log']
    .filter((entry) => entry.user_id === me.id)
    .sort((a, b) => Date.parse(b.at) - Date.parse(a.at) || b.id - a.id);

export const tags: Calls = {
  ...tagSearches,
  'GET meal': ({ world }) => world.store.meal.all(),
  'GET cuisine': ({ world }) => world.store.cuisine.all(),
  'GET equipment': ({ world }) => world.store.equipment.all(),
  'GET dietary/get-both': ({ world }) => world.store.dietary.all().map(showDiet),
  'GET occasion/{id}': ({ id, world }) => showOccasion(world.store.occasion.need(id)),
  'GET occasion/display-categories': ({ world }) =>
    world.store.occasion.filter((one) => one.top_collection).map(showOccasion),
  'GET occasion/baby-and-me': ({ world }) =>
    world.store.occasion.filter((one) => one.baby_and_me).map(showOccasion),
  'GET serving-units': (ask) => servingUnits.filter((unit) => search(ask)(unit)),
  'GET ingredient': ({ world }) =>
    world.store.ingredient.all().map((one) => showIngredient(world, one)),
  'GET ingredient/{id}': ({ id, world }) => showIngredient(world, world.store.ingredient.need(id)),
  'GET ingredient/search': (ask) => {
    const matches = search(ask);
    // Shorter names come first, since they are closer to what was typed: for "egg", "Egg" comes
    // before "Eggplant".
    const found = ask.world.store.ingredient
      .filter(({ name }) => matches(name))
      .sort((a, b) => a.name.length - b.name.length);
    return showPage(ask, found, (world, _, one) => showIngredient(world, one));
  },
  'GET search-log/history': (ask) =>
    history(ask)
      .slice(0, 10)
      .map(({ id, query }) => ({ id, query })),
  'GET search-log/popular': ({ world }) => world.store['popular-search'].all().slice(0, 10),
  'GET search-log/delete/{id}': (ask) => {
    const log = ask.world.store['search-log'];
    // The entry goes through `own` before its id reaches `remove`, so a refusal there leaves the
    // history untouched.
    log.remove(own(ask, log.need(ask.id)).id);
    return ok;
  },
  'GET search-log/delete': (ask) => {
    // `history` has built its own list before the first removal, so removing doesn't disturb the
    // loop. It covers the caller's whole history, not just the 10 entries that the app is shown.
    for (const { id } of history(ask)) ask.world.store['search-log'].remove(id);
    return ok;
  },
};
