/** What recipes are sorted by: meals, cuisines, appliances, occasions, diets and so on. */
import type { Tag } from '../../app/models/records';
import type { Kinds, Sample } from '../stored';
import { slug, type Dish } from './cookbook';
import type { Frame } from './frame';

/**
 * Holds the tags for sorting recipes, and decides which occasions a dish belongs to. Plain tags
 * come from comma-separated names and get their ids by position, whereas occasions have fixed ids
 * and a test that is run on a dish. occasionsOf applies those tests for one dish, and tags puts
 * both sorts together for the sample.
 */
export type TagKind = 'meal' | 'cuisine' | 'equipment' | 'feeling' | 'common-ingredient';

const fileName = (name: string) => `${slug(name)}.png`;

/**
 * The extra fields are spread last, so they replace the null image or flag. Ids follow the order
 * of the names: inserting one in the middle renumbers the rest.
 */
function tagsNamed(names: string, fields: (name: string) => Partial<Tag> = () => ({})): Tag[] {
  return names.split(', ').map((name, index) => {
    return { id: index + 1, name, image: null, flag: null, ...fields(name) };
  });
}

/** The one without recipes goes last. */
const emptyLast = (all: Tag[], empty: number) => [
  ...all.filter(({ id }) => id !== empty),
  ...all.filter(({ id }) => id === empty),
];

/**
 * Nordic is third in its list, so it keeps id 3 although emptyLast moves it behind Home. The
 * number passed there has to change if the names are reordered.
 */
export const tagsOf: Record<TagKind, Tag[]> = {
  meal: tagsNamed('Breakfast, Lunch, Dinner, Supper, Snack, Tea Time, Starter, Party, Dessert'),
  cuisine: emptyLast(
    tagsNamed(
      'Padang, Peranakan, Nordic, Indonesian, Singaporean, Malaysian, Chinese, Indian, Home',
      (name) => ({ flag: `flag-${fileName(name)}` })
    ),
    3
  ),
  equipment: tagsNamed(
    'Wok, Stockpot, Saucepan, Frying pan, Oven, Rice cooker, Grill, Steamer, Blender, Air fryer',
    (name) => ({ image: fileName(name) })
  ),
  feeling: tagsNamed('Comforting, Happy, Festive, Proud, Adventurous, Calm, Refreshed'),
  'common-ingredient': tagsNamed(
    'Chicken, Beef, Pork, Fish, Prawns, Crab, Rice, Noodles, Eggs, Tofu, Tempeh, Vegetables, Bread, Coconut, Banana, Apple, Chocolate, Fruit, Flour, Lamb',
    (name) => ({ image: fileName(name) })
  ),
};

type Occasion = Kinds['occasion'];

interface Collection extends Omit<Occasion, 'type' | 'image' | 'top_collection'> {
  holds: (dish: Dish) => boolean;
}

/**
 * Patterns may overlap: "Little Chicken Meatballs" matches "^little" in both First Tastes and
 * Finger Food.
 */
const named = (names: RegExp) => (dish: Dish) => names.test(dish.name);
const minutes = (dish: Dish) => dish.preptime + dish.cookingtime;

/**
 * The order here is the order in the results; the ids play no part in it.
 */
const occasions: Collection[] = [
  {
    id: 1,
    name: 'Hari Raya Table',
    baby_and_me: false,
    holds: named(/rendang|opor|nastar|lapis legit|satay|lontong|bahulu|nasi tumpeng|masak merah/i),
  },
  {
    id: 2,
    name: 'Lunar New Year',
    baby_and_me: false,
    holds: (dish) => dish.cuisines.includes('Chinese') && dish.price > 1,
  },
  {
    id: 3,
    name: 'Weeknight Heroes',
    baby_and_me: false,
    holds: (dish) => dish.meals.includes('Dinner') && minutes(dish) <= 45,
  },
  { id: 4, name: 'Ready in 30 Minutes', baby_and_me: false, holds: (dish) => minutes(dish) <= 30 },
  {
    id: 5,
    name: 'Lunch Box',
    baby_and_me: false,
    // The "$" belongs to "pan" alone: "pot" is excluded anywhere in the name, "pan" only at its
    // end. Stockpot and Frying pan are out, Wok stays.
    holds: (dish) => dish.meals.includes('Lunch') && !/pot|pan$/.test(dish.appliance),
  },
  {
    id: 6,
    name: 'Soup for Rainy Days',
    baby_and_me: false,
    holds: named(/soto|soup|sop |rawon|bakso|laksa|bak kut teh/i),
  },
  { id: 14, name: 'Baking', baby_and_me: false, holds: (dish) => dish.appliance === 'Oven' },
  {
    id: 7,
    name: 'Something Sweet',
    baby_and_me: false,
    holds: (dish) => dish.meals.includes('Dessert'),
  },
  {
    id: 21,
    name: 'First Tastes',
    baby_and_me: true,
    holds: named(/porridge|^chicken soup|bubur ayam|^steamed fish|^little/i),
  },
  {
    id: 22,
    name: 'Finger Food',
    baby_and_me: true,
    holds: named(/^little|rice balls|bakwan|fish fingers|banana cake|pisang goreng|curry puffs/i),
  },
  {
    id: 23,
    name: 'Toddler Meals',
    baby_and_me: true,
    holds: named(
      /macaroni|schotel|spaghetti bol|shepherd|fishball|, mild|semur|little chicken pies/i
    ),
  },
];

export const tagOf = ({ id, name }: { id: number; name: string }): Tag => {
  return { id, name, image: null, flag: null };
};

/**
 * It has no test, so occasionsOf never returns it; tags appends it after the others.
 */
export const newRecipes = { id: 45, name: 'New Recipes' };

/**
 * A dish can be in several occasions or in none. A dinner with 10 minutes of preparation and 20 of
 * cooking is in both 3 and 4.
 */
export const occasionsOf = (dish: Dish): Tag[] =>
  occasions.filter((occasion) => occasion.holds(dish)).map(tagOf);

/**
 * Picks the fields one by one, which keeps the holds functions out of the records. Baby
 * collections and New Recipes are not top collections, and occasion 7 has no image.
 */
export function tags(frame: Frame): Pick<Sample, TagKind | 'occasion'> {
  const all = [...occasions, { ...newRecipes, baby_and_me: false }];
  return {
    ...tagsOf,
    occasion: all.map(({ id, name, baby_and_me }) => ({
      id,
      name,
      image: id === 7 ? null : frame.file(`web-assets/${slug(name)}.jpg`),
      type: 'occasion',
      top_collection: !baby_and_me && id !== newRecipes.id,
      baby_and_me,
    })),
  };
}
