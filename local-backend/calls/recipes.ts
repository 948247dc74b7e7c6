/** Reads, publishes, changes and deletes a recipe; reactions to it and saves. */
import type { Tag } from '../../app/models/records';
import { publisherOf } from '../blank';
import { malformed, number, ok, refuse, text, type Ask, type Calls, type World } from '../call';
import { showTag, type TagKind } from './tags';
import { enter } from './challenges';
import { putOnTop } from './feed';
import { address, addresses, choice, filled, list, object, texts } from './input';
import { forget, react, report, toggle, view } from './marks';
import { showRecipe } from './views';

type Fields = Record<string, unknown>;

/** Ids joined by ",". */
const idsIn = (form: Fields, name: string): number[] =>
  text(form, name)
    .split(',')
    .filter(Boolean)
    .map((id) => number({ [name]: id }, name));

/** Finds an ingredient by its name, or creates it. */
function ingredient({ store }: World, name: string) {
  // The comparison ignores case, so "Garlic" finds a stored "garlic" and no second record is made.
  // When nothing matches, the new record takes the spelling that was sent.
  const known = store.ingredient.find((one) => one.name.toLowerCase() === name.toLowerCase());
  return (
    known ??
    store.ingredient.add({
      name,
      category_id: null,
      weight: null,
      price: null,
      image: null,
      nutrition_image: null,
      product_link: null,
      seller: null,
      recipe_ids: [],
      brand_products: [],
    })
  );
}

/**
 * Reads the app's form. Ingredients are created last, so that a malformed form leaves none behind.
 */
function readForm(world: World, body: Fields) {
  // Works in three stages: read and check the form, look up the ids it refers to, then create
  // ingredients. Keep new checks above the last stage, or a refused request could leave new
  // ingredients in the store.
  const { store } = world;
  const form = object(body['recipe'], 'recipe');
  // Looks up every id in the store of its kind, so a recipe holds the tags as the store knows them
  // and not as the app sent them.
  const tags = (kind: TagKind, name: string): Tag[] =>
    idsIn(form, name).map((id) => showTag(store[kind].need(id)));
  const images = addresses(form, 'images');
  // A missing or empty challenge means none and becomes null, without a call of `number`.
  const challenge_id = form['challenge_id'] ? number(form, 'challenge_id') : null;
  const instructions_headers = text(form, 'instructions_headers');
  // Accepts an empty text or whole numbers joined by single commas: "0,3" passes, while "0," and
  // "0, 3" are malformed.
  if (!/^(\d+(,\d+)*)?$/.test(instructions_headers)) malformed('instructions_headers');
  // Rows are only parsed here and don't touch the store yet. An empty comment or section becomes
  // null, while quantity and serving stay as empty texts.
  const rows = list(body, 'ingredients').map((row) => {
    const sent = object(row, 'ingredients');
    return {
      name: filled(sent, 'name'),
      pivot: {
        quantity: text(sent, 'quantity', ''),
        serving: text(sent, 'serving', ''),
        comment: text(sent, 'comment', '') || null,
        section: text(sent, 'section', '') || null,
      },
    };
  });
  // Both times are read before the object because their sum is stored too: 15 and 30 give a
  // `total_time` of 45, which the `range` of a search is compared with.
  const preptime = number(form, 'preptime');
  const cookingtime = number(form, 'cookingtime');
  const fields = {
    recipename: filled(form, 'recipename'),
    description: text(form, 'description', ''),
    is_uploaded: 1,
    images: JSON.stringify(images),
    image_name: images[0] ?? null,
    video: address(form, 'video'),
    video_thumbnail: address(form, 'video_thumbnail'),
    price: choice(form, 'price', [1, 2, 3]),
    level_of_difficulty: choice(form, 'level_of_difficulty', [1, 2, 3]),
    difficulty_level: null,
    servings: number(form, 'servings'),
    preptime,
    cookingtime,
    total_time: preptime + cookingtime,
    instructions: JSON.stringify(texts(form, 'instructions')),
    instructions_headers,
    cuisines: tags('cuisine', 'cuisines'),
    meals: tags('meal', 'meals'),
    occasions: tags('occasion', 'occasions'),
    feelings: tags('feeling', 'feelings'),
    common_ingredients: tags('common-ingredient', 'common_ingredients'),
    equipment: tags('equipment', 'equipment'),
    seller_ids: idsIn(form, 'sellers').map((id) => store.seller.need(id).id),
    challenge_id: challenge_id && store.challenge.need(challenge_id).id,
  } as const;
  // Runs after every check above. If two rows name the same new ingredient, the second finds the
  // record that the first created, so both get one id. The recipe keeps the name as typed in the
  // row, even if the stored spelling differs.
  const ingredients = rows.map(({ name, pivot }) => {
    const { id, category_id, brand_products } = ingredient(world, name);
    return { id, name, category_id, pivot, products: brand_products ?? [] };
  });
  return { ...fields, ingredients };
}

/** The recipe of the path, or 403 when the caller didn't publish it. */
function ownRecipe({ id, me, world }: Ask) {
  // The lookup comes first, so an unknown id is dealt with before ownership. A recipe without a
  // publisher belongs to nobody and gives 403 to every caller.
  const recipe = world.store.recipe.need(id);
  return recipe.publisher?.user_id === me.id ? recipe : refuse(403);
}

/**
 * Turns the single optional challenge into the list that `enter` takes: null gives an empty list,
 * 7 gives [7].
 */
const challengesOf = ({ challenge_id }: { challenge_id: number | null }) =>
  challenge_id === null ? [] : [challenge_id];

export const recipes: Calls = {
  'GET recipe/{id}': ({ id, me, world }) => showRecipe(world, me, world.store.recipe.need(id)),
  'POST recipe/{id}/viewed': (ask) => view(ask, ask.world.store.recipe.need(ask.id).id),
  'POST recipe/create': ({ body, me, world }) => {
    const form = readForm(world, body);
    // The slug starts empty because it contains the id, which is known only once the record is
    // added.
    const { id } = world.store.recipe.add({
      ...form,
      url_slug: '',
      created_at: world.now().toISOString(),
      publisher: publisherOf(me),
      recipe_video_link: null,
      grocery_url: null,
      vendor_id: null,
      dietaries: [],
      allergies: [],
      curated: false,
    });
    // The id tells it apart from others of the same name, and of names without letters.
    const words = form.recipename.toLowerCase().match(/[\p{L}\p{N}]+/gu) ?? [];
    // "Soto Ayam!" with id 57 becomes "soto-ayam-57", and a name of mere punctuation becomes "57".
    const recipe = world.store.recipe.change(id, { url_slug: [...words, id].join('-') });
    enter(world, 'recipe', recipe.id, challengesOf(recipe));
    putOnTop(world, { recipe_id: recipe.id });
    return showRecipe(world, me, recipe);
  },
  'POST recipe/edit/{id}': (ask) => {
    const { me, world } = ask;
    const { id } = ownRecipe(ask);
    // The form has no publisher, creation time or slug, so a renamed recipe keeps the slug it got
    // when it was created.
    const recipe = world.store.recipe.change(id, readForm(world, ask.body));
    // Called even when the edit took the challenge away. The list is empty then.
    enter(world, 'recipe', id, challengesOf(recipe));
    return showRecipe(world, me, recipe);
  },
  'GET recipe/delete/{id}': (ask) => {
    const { id } = ownRecipe(ask);
    forget(ask.world, 'recipe', id);
    const { recipe, review } = ask.world.store;
    recipe.remove(id);
    // Posts about the recipe outlive it. Their reference is set to null, so that none points to a
    // removed record.
    for (const post of review.filter((one) => one.recipe_id === id))
      review.change(post.id, { recipe_id: null });
    return ok;
  },
  'GET recipe/report/{id}': (ask) => report(ask, 'recipe', ask.world.store.recipe.need(ask.id)),
  'GET recipe-like/toggle': (ask) => {
    const recipe = ask.world.store.recipe.need(number(ask.query, 'recipe_id'));
    react(ask, 'recipe', recipe.id);
    // Built after the reaction is stored, so the reply already counts it.
    const { id, is_liked, likes, recipe_likes } = showRecipe(ask.world, ask.me, recipe);
    return { id, is_liked, likes, recipe_likes };
  },
  'POST review/create-saved': (ask) => {
    // The lookup comes before the toggle, so an unknown recipe can't be saved.
    const { id } = ask.world.store.recipe.need(number(ask.body, 'recipe_id'));
    toggle(ask, { what: 'save', kind: 'recipe', record_id: id });
    return ok;
  },
};
