/** The grocery list, and My List: the recipes that its items came with. */
import type { MyListEntry, ShoppingItem } from '../../app/models/records';
import { flag, number, ok, own, text, type Ask, type Calls, type World } from '../call';
import type { StoredShoppingItem } from '../stored';
import { showIngredient } from './tags';
import { list, object } from './input';
import { showRecipe } from './views';

/** Stands for "no category known". */
const NO_CATEGORY = 17;

const itemsOf = ({ store }: World, userId: number) =>
  store['shopping-item'].filter((item) => item.user_id === userId);

function show(world: World, { recipe_id, ...item }: StoredShoppingItem): ShoppingItem {
  const { store } = world;
  const ingredient = store.ingredient.get(item.ingredient_id);
  const recipe = store.recipe.get(recipe_id ?? 0);
  return {
    ingredient: ingredient ? showIngredient(world, ingredient) : null,
    category: store['shop-category'].get(item.category_id ?? 0) ?? null,
    recipe: recipe ? { recipename: recipe.recipename } : null,
    ...item,
  };
}

/** Reads a new item. Its user is the caller, whatever the app sends. */
function readItem({ me, world }: Ask, sent: Record<string, unknown>) {
  return {
    user_id: me.id,
    ingredient_id: world.store.ingredient.need(number(sent, 'ingredient_id')).id,
    category_id: number(sent, 'category_id', NO_CATEGORY),
    is_checked: flag(sent, 'is_checked'),
    description: text(sent, 'description', '') || null,
    recipe_id: null,
    my_list_id: null,
  };
}

function removeEntryItems({ store }: World, entryId: number) {
  const items = store['shopping-item'];
  for (const { id } of items.filter((item) => item.my_list_id === entryId)) items.remove(id);
}

export const grocery: Calls = {
  'GET shopping-item': ({ me, query, world }) => {
    const items = itemsOf(world, number(query, 'user_id', me.id));
    return items.slice(flag(query, 'show_recent', false) ? -5 : 0).map((item) => show(world, item));
  },
  'POST shopping-item/create': (ask) =>
    show(ask.world, ask.world.store['shopping-item'].add(readItem(ask, ask.body))),
  'POST shopping-item/{id}': (ask) => {
    const items = ask.world.store['shopping-item'];
    items.change(own(ask, items.need(ask.id)).id, { is_checked: flag(ask.body, 'is_checked') });
    return ok;
  },
  'POST shopping-item/{id}/delete': (ask) => {
    const items = ask.world.store['shopping-item'];
    items.remove(own(ask, items.need(ask.id)).id);
    return ok;
  },
  'POST shopping-item/toggle-all': ({ body, me, world }) => {
    const is_checked = flag(body, 'checked');
    for (const { id } of itemsOf(world, me.id))
      world.store['shopping-item'].change(id, { is_checked });
    return ok;
  },
  'POST shopping-item/delete-all': ({ me, world }) => {
    for (const { id } of itemsOf(world, me.id)) world.store['shopping-item'].remove(id);
    return ok;
  },

  'GET my-list/user': ({ me, world }): MyListEntry[] =>
    world.store['my-list']
      .filter((entry) => entry.user_id === me.id)
      .flatMap(({ id, status, recipe_id }) => {
        const recipe = world.store.recipe.get(recipe_id);
        return recipe ? { id, status, recipe: showRecipe(world, me, recipe) } : [];
      }),
  'POST my-list/create': (ask) => {
    const { body, me, world } = ask;
    const entries = world.store['my-list'];
    const recipe_id = world.store.recipe.need(number(body, 'recipe_id')).id;
    const items = list(body, 'ingredients').map((item) =>
      readItem(ask, object(item, 'ingredients'))
    );
    const old = entries.find((one) => one.user_id === me.id && one.recipe_id === recipe_id);
    if (old) removeEntryItems(world, old.id);
    const entry = old
      ? entries.change(old.id, { status: 0 })
      : entries.add({ user_id: me.id, status: 0, recipe_id });
    for (const item of items)
      world.store['shopping-item'].add({ ...item, recipe_id, my_list_id: entry.id });
    return ok;
  },
  'GET my-list/bought/{id}': (ask) => {
    const entries = ask.world.store['my-list'];
    entries.change(own(ask, entries.need(ask.id)).id, { status: 1 });
    return ok;
  },
  'POST my-list/{id}/delete': (ask) => {
    const entries = ask.world.store['my-list'];
    const { id } = own(ask, entries.need(ask.id));
    removeEntryItems(ask.world, id);
    entries.remove(id);
    return ok;
  },
};
