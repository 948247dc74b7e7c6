/** Diets and allergies, and which dishes suit them, told from what is in them. */
import type { Diet } from '../../app/models/records';
import type { Kinds } from '../stored';
import type { Dish } from './cookbook';

const seafood =
  /fish|prawn|shrimp|squid|crab|anchov|belacan|oyster|salmon|tuna|mackerel|sardine|snapper|bass|stingray|budu/i;
const nuts = /peanut|satay|candlenut/i;
/**
 * The word boundary keeps eggplant out.
 */
const eggs = /eggs?\b|mayonnaise|yolk|custard/i;
/**
 * Plain milk counts only at the start of a name, so coconut milk passes. "butter$" finds "125 g
 * butter, melted" because the name ends before the comma.
 */
const milk =
  /^milk|\b(condensed|evaporated) milk|butter$|cream(?! of tartar)|chees|cheddar|mozzarella|ghee/i;
const pork = /pork|lard|char siu|chinese sausage|shaoxing|mirin/i;
const rich = /for frying|coconut milk|butter$|cream|chees|cheddar|palm sugar|condensed|chocolate/i;
const soy = /soy|tofu|tempeh|kecap|taucheo/i;

interface Rule extends Omit<Diet, 'image'> {
  /**
   * True means that the dish can be eaten, for allergies too: it is free of that food.
   */
  suits: (dish: Dish) => boolean;
}

/**
 * Looks at ingredient names only, not at the steps or the notes after a comma. One match rules the
 * dish out; a dish without ingredients passes.
 */
const without = (pattern: RegExp) => (dish: Dish) =>
  !dish.ingredients.some((ingredient) => pattern.test(ingredient.name));

// Ids repeat across the two types.
const rules: Rule[] = [
  {
    type: 'dietaries',
    id: 2,
    name: 'Light',
    description: 'No deep-frying, no coconut milk, no regrets.',
    suits: without(rich),
  },
  {
    type: 'dietaries',
    id: 3,
    name: 'Vegetarian',
    description: 'Vegetables, eggs and dairy. No meat, no fish, no shrimp paste.',
    // Taken from the recipe's own mark, since no pattern here covers beef or chicken.
    suits: (dish) => dish.vegetarian,
  },
  {
    type: 'dietaries',
    id: 5,
    name: 'Pork-Free',
    description: 'Without pork, lard and cooking wine.',
    suits: without(pork),
  },
  {
    type: 'dietaries',
    id: 6,
    name: 'Dairy-Free',
    description: 'Coconut does the creamy work.',
    suits: without(milk),
  },
  {
    type: 'allergies',
    id: 3,
    name: 'Nuts',
    description: 'Free of peanuts and candlenuts.',
    suits: without(nuts),
  },
  {
    type: 'allergies',
    id: 4,
    name: 'Seafood',
    description: 'Free of fish, shellfish and everything made of them.',
    suits: without(seafood),
  },
  {
    type: 'allergies',
    id: 5,
    name: 'Eggs',
    description: 'Free of eggs and mayonnaise.',
    suits: without(eggs),
  },
  {
    type: 'allergies',
    id: 6,
    name: 'Soy',
    description: 'Free of soy sauce, tofu and tempeh.',
    suits: without(soy),
  },
  { type: 'allergies', id: 7, name: '', description: '', suits: () => false },
];

/**
 * The ids mean something only together with the type: Boiled Eggs gives 2, 3, 5, 6 for dietaries
 * and 3, 4, 6 for allergies.
 */
export const suited = (dish: Dish, type: Diet['type']): number[] =>
  rules.filter((rule) => rule.type === type && rule.suits(dish)).map((rule) => rule.id);

/**
 * The row's id is its place in the list, so moving a rule changes it, while diet_id stays. Nuts,
 * the fifth rule, gets id 5, diet_id 3 and nuts.png.
 */
export const diets = (): Kinds['dietary'][] =>
  rules.map(({ id, type, name, description }, index) => ({
    id: index + 1,
    diet_id: id,
    type,
    name,
    description,
    image: name && `${name.toLowerCase()}.png`,
  }));
