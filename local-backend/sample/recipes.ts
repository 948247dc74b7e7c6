/** The recipes 1 to 140, without 30, which was deleted. */
import type { Publisher, Tag } from '../../app/models/records';
import { blankPublisher, publisherOf } from '../blank';
import type { Sample, StoredRecipe, StoredUser } from '../stored';
import { newRecipes, occasionsOf, tagOf, tagsOf, type TagKind } from './tags';
import { readDishes, slug, type Dish } from './cookbook';
import { suited } from './diets';
import type { Frame } from './frame';
import { pantry } from './ingredients';
import { cuisineOf, idOf } from './people';
import { ageOf } from './timeline';

/** Recipes whose cook is fixed. The others are shared out among all who have recipes. */
const cooks: Record<string, number[]> = {
  Ana: [1, 21, 27, 42, 33, 61, 66, 70, 78, 84, 97, 110],
  Budi: [63, 9, 48, 62, 75, 91, 104, 133],
  Kirana: [55],
  Citra: [99],
  Dewi: [138],
  'Wei Ling': [136, 123],
  Michelle: [12, 17],
  Daniel: [139, 116],
  Clara: [73, 121],
  Rachel: [90, 60],
  Jason: [34, 114],
  Tono: [82, 64],
  Teguh: [4, 130],
  Wulan: [5],
  Lina: [46],
  Bayu: [20, 94],
  Fitri: [31, 80],
  Rina: [50, 127],
  Omar: [119, 72],
  Kevin: [51, 92],
  Laila: [86],
  Hafiz: [37],
  Priya: [44, 132],
  'Ming Hui': [3, 14],
};

/** The countries of cuisines that aren't named after one. */
const homeOf = new Map([
  ['Padang', 'Indonesian'],
  ['Peranakan', 'Singaporean'],
]);

/**
 * Ids of users who get no recipe from the shared pool. Cooks named in `cooks` are looked up among
 * all users, so this list doesn't hold them back.
 */
const withoutRecipes = [1, 3, 4, 5, 8, 12, 14];

/** Each brand tags recipes with these ingredients, up to a number of recipes. */
const tagging: [brand: number, upTo: number, uses: RegExp][] = [
  [1, 10, /^kecap manis/i],
  [6, 8, /prawn|squid/i],
  [8, 8, /cinnamon|cardamom|star anise/i],
  [4, 8, /^flour|oats/i],
  [5, 8, /sesame/i],
  [7, 8, /lemongrass|laksa leaves|basil/i],
  [2, 8, /oil/i],
];

/**
 * Dishes first get their ids, then each becomes a recipe, then the special cases are laid over it,
 * and last the newest are tagged. `cook` and `brandsOf` remember what they gave out, so the order
 * of the dishes decides who cooks what and which recipes carry a brand.
 */
export function recipes(frame: Frame, users: StoredUser[]): Pick<Sample, 'recipe' | 'ingredient'> {
  const { find, all } = pantry(frame);
  const dishes = numbered(readDishes());
  const brandsOf = tagger();
  const others = users.filter((user) => !withoutRecipes.includes(user.id));

  // Recipes given out so far in this call, fixed ones included; a user without an entry has none.
  const recipeCounts = new Map<number, number>();
  const countOf = ({ id }: StoredUser) => recipeCounts.get(id) ?? 0;

  /** The recipe's fixed cook, or somebody from its country who has few recipes. */
  function cook(id: number, { cuisines }: Dish): Publisher | null {
    const known = Object.keys(cooks).find((name) => cooks[name]?.includes(id));
    // A Padang dish looks for Indonesian cooks; a cuisine missing from `homeOf` is compared as it
    // is.
    const homes = cuisines.map((cuisine) => homeOf.get(cuisine) ?? cuisine);
    const near = others.filter((user) => homes.includes(cuisineOf(user)));
    // The sort is stable, so among users with equally few recipes the one who stands first wins.
    // If nobody shares the cuisine, the whole pool is considered.
    const [first] = (near.length > 0 ? near : others).sort((a, b) => countOf(a) - countOf(b));
    // Looking up by id - 1 needs the users in order of id, from 1 and without gaps.
    const user = known ? users[idOf(known) - 1] : first;
    if (!user) return null;
    recipeCounts.set(user.id, countOf(user) + 1);
    return publisherOf(user);
  }

  function recipe([id, dish]: [number, Dish]): StoredRecipe {
    const picture = frame.file(`recipe/${dish.picture}.jpg`);
    const more = id % 3 === 0 ? [frame.file(`recipe/${dish.picture}-close.jpg`)] : [];
    // Whatever the cookbook says about an ingredient besides its name goes into `pivot`.
    const ingredients = dish.ingredients.map(({ name, ...pivot }) => {
      const ingredient = find(name);
      // Only ingredients with a seller keep a list of the recipes that use them.
      if (ingredient.seller) ingredient.recipe_ids.push(id);
      const { category_id, brand_products } = ingredient;
      return { id: ingredient.id, name, category_id, pivot, products: brand_products };
    });
    // For the date, (id * 61) % 141 is different for every id from 1 to 140, because 61 and 141
    // share no divisor: ids 1, 2 and 3 give 61, 122 and 42.
    return {
      id,
      recipename: dish.name,
      description: dish.description,
      url_slug: slug(dish.name),
      // Any order that mixes them; those that are broken or empty are the oldest.
      created_at:
        id === 22 || id === 24
          ? frame.at(-400)
          : frame.at(0, -ageOf('recipe', id, (id * 61) % 141)),
      is_uploaded: 1,
      image_name: picture,
      images: JSON.stringify([picture, ...more]),
      video: null,
      video_thumbnail: null,
      recipe_video_link: null,
      publisher: cook(id, dish),
      servings: dish.servings,
      preptime: dish.preptime,
      cookingtime: dish.cookingtime,
      total_time: dish.preptime + dish.cookingtime,
      level_of_difficulty: dish.level,
      difficulty_level: null,
      price: dish.price,
      ingredients,
      instructions: JSON.stringify(dish.steps),
      instructions_headers: dish.headers.join(','),
      meals: tagged('meal', dish.meals),
      cuisines: tagged('cuisine', dish.cuisines),
      equipment: tagged('equipment', appliances(dish)),
      occasions: occasionsOf(dish),
      feelings: tagged('feeling', [dish.feeling]),
      common_ingredients: tagged('common-ingredient', [dish.main]),
      seller_ids: brandsOf(dish),
      challenge_id: null,
      ...shopping(id, frame),
      dietaries: suited(dish, 'dietaries'),
      allergies: suited(dish, 'allergies'),
      curated: !dish.isVariation && id !== 22 && id !== 24,
    };
  }

  const special = specialRecipes(frame);
  // A recipe is built in full before its special fields replace anything, so a cook who is swapped
  // out here has still been counted by `cook`. Ordinary recipes get undefined, which spreads to
  // nothing.
  const made = dishes.map(recipe).map((each) => ({ ...each, ...special(each) }));
  // `withNewest` has to see the special fields, since recipe 24 loses its meals there and so can't
  // be among the newest. `all` comes after the recipes because making them is what fills
  // `recipe_ids`.
  return { recipe: withNewest(made), ingredient: all() };
}

/** Finds the brand that tags a dish: the first in `tagging` that fits and has recipes left. */
function tagger(): (dish: Dish) => number[] {
  // How many recipes each brand may still tag. The closure keeps it for one call of `recipes`.
  const left = new Map(tagging.map(([brand, upTo]) => [brand, upTo]));
  return ({ id, ingredients }) => {
    // A brand that has reached 0 is passed over, so a dish with kecap manis and sesame goes to
    // brand 1 ten times at most and then to brand 5. In /^flour|oats/ the ^ belongs to "flour"
    // alone; "oats" may stand anywhere.
    const [brand] =
      tagging.find(
        ([one, , uses]) => left.get(one) && ingredients.some(({ name }) => uses.test(name))
      ) ?? [];
    // Dishes with a fixed id are never tagged here and use up nothing; their brands come from
    // `specialRecipes`, if at all.
    if (id !== null || brand === undefined) return [];
    left.set(brand, (left.get(brand) ?? 0) - 1);
    return [brand];
  };
}

/** What it is cooked in, and what else it can be made with. */
function appliances({ appliance, name, steps }: Dish): string[] {
  // Looks at the steps, not at the ingredients, so rewording a step can change the equipment.
  const needs = (pattern: RegExp) => steps.some((step) => pattern.test(step));
  const all = [appliance];
  if (needs(/blend|grind/i)) all.push('Blender');
  if (needs(/\bsteam/i)) all.push('Steamer');
  if (needs(/\bgrill|charcoal/i)) all.push('Grill');
  if (/fingers|puffs|lumpia|meatballs|bakwan/i.test(name)) all.push('Air fryer');
  // The dish's own appliance stays first, and the set drops it if a step names it again.
  return [...new Set(all)];
}

/** Gives the dishes without a fixed id one of the others, in mixed order. */
function numbered(dishes: Dish[]): [number, Dish][] {
  // Dishes without an id add null to this set, which does no harm.
  const fixed = new Set(dishes.map((dish) => dish.id));
  const free = Array.from({ length: 140 }, (_, index) => index + 1).filter(
    (id) => id !== 30 && !fixed.has(id)
  );
  let next = 0;
  // Steps of 47 through the free ids reach each of them once, as long as their number isn't a
  // multiple of 47 and there are no more dishes than free ids. With 100 free ids the positions are
  // 0, 47, 94, 41 and so on.
  return dishes.map((dish) => [dish.id ?? free[(next++ * 47) % free.length] ?? 0, dish]);
}

/**
 * Recipes 31 to 45 belong to vendor 1 and 46 to 58 to vendor 2. Recipe 59 has a cart at grocer 1
 * but no vendor, and all others have neither.
 */
function shopping(id: number, frame: Frame): Pick<StoredRecipe, 'grocery_url' | 'vendor_id'> {
  const vendor = id >= 31 && id <= 45 ? 1 : id >= 46 && id <= 58 ? 2 : null;
  const cart = vendor ?? (id === 59 ? 1 : null);
  return { vendor_id: vendor, grocery_url: cart && frame.web(`grocer/${cart}/cart/${id}`) };
}

/**
 * Returns a lookup that gives the fields to replace in a recipe, by its id.
 */
function specialRecipes(frame: Frame) {
  const video = (name: string): Partial<StoredRecipe> => ({
    video: frame.file(`uploads/${name}.mp4`),
    video_thumbnail: frame.file(`uploads/${name}-video.jpg`),
  });
  // The first picture has no number and the next ones start at 4: a count of 3 gives name.jpg,
  // name-4.jpg and name-5.jpg.
  const pictures = (name: string, count: number) =>
    JSON.stringify(
      Array.from({ length: count }, (_, index) =>
        frame.file(`recipe/${name}${index ? `-${index + 3}` : ''}.jpg`)
      )
    );
  const recipes: Record<number, (recipe: StoredRecipe) => Partial<StoredRecipe>> = {
    1: () => ({
      ...video('nasi-goreng'),
      images: pictures('nasi-goreng', 3),
      recipe_video_link: 'https://videos.example.com/nasi-goreng',
      seller_ids: [1, 2],
    }),
    12: () => video('banana-cake'),
    21: () => ({ level_of_difficulty: null }),
    // Neither text is JSON. The tests list both fields as the recipe's expected exceptions.
    22: () => ({ images: 'oops', instructions: 'oops' }),
    23: () => ({
      is_uploaded: 0,
      image_name: 'gado-gado.jpg',
      images: null,
      level_of_difficulty: null,
      difficulty_level: 2,
    }),
    // Everything that may be empty is empty here.
    24: () => ({
      image_name: null,
      images: '[]',
      publisher: null,
      servings: 0,
      ingredients: [],
      instructions: '[]',
      meals: [],
      cuisines: [],
      equipment: [],
      occasions: [],
      feelings: [],
      common_ingredients: [],
      seller_ids: [],
    }),
    26: ({ url_slug }) => ({
      publisher: {
        ...blankPublisher,
        id: 201,
        name: 'Sinar Pandan',
        image: 'sinar-pandan.png',
        seller_id: 1,
      },
      recipe_video_link: `https://videos.example.com/${url_slug}`,
      seller_ids: [1],
    }),
    27: () => ({ images: pictures('nasi-tumpeng', 11) }),
    28: () => ({ publisher: featuredCook }),
    29: () => ({
      publisher: {
        ...blankPublisher,
        id: 203,
        name: 'Warung Bu Tini',
        image: 'warung-bu-tini.png',
        softlink: 'https://social.example.com/warung-bu-tini',
      },
    }),
    55: () => video('rendang'),
    123: () => video('laksa'),
  };
  // Ids added to this list must not have an entry above, which would be replaced.
  for (const id of [36, 52, 68, 83, 111, 115]) recipes[id] = () => ({ publisher: featuredCook });
  return (recipe: StoredRecipe) => recipes[recipe.id]?.(recipe);
}

const featuredCook: Publisher = {
  ...blankPublisher,
  id: 202,
  name: 'Chef Raka',
  image: 'chef-raka.png',
  is_featured: 1,
};

/** The occasion "New Recipes" holds the 20 newest that are filed under anything. */
function withNewest(recipes: StoredRecipe[]): StoredRecipe[] {
  // Dates are compared as text. Recipes without meals are left out before the cut, so they don't
  // take up one of the 20 places.
  const newest = recipes
    .filter((recipe) => recipe.meals.length > 0)
    .toSorted((a, b) => b.created_at.localeCompare(a.created_at))
    .slice(0, 20);
  // `includes` compares objects, so `newest` must hold the very objects of `recipes` and not
  // copies.
  return recipes.map((recipe) =>
    newest.includes(recipe)
      ? { ...recipe, occasions: [...recipe.occasions, tagOf(newRecipes)] }
      : recipe
  );
}

/**
 * An unknown name throws, so a typing error in the cookbook stops the build instead of losing a
 * tag.
 */
function tagged(kind: TagKind, names: string[]): Tag[] {
  return names.map((name) => {
    const tag = tagsOf[kind].find((each) => each.name === name);
    if (!tag) throw new Error(`no ${kind} is called ${name}`);
    return tag;
  });
}
