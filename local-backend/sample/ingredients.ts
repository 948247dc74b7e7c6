/** The ingredients that the dishes name, each in its aisle of the shop; three are a brand's offer. */
import type { Kinds } from '../stored';
import { slug } from './cookbook';
import type { Frame } from './frame';

/**
 * The stored shape that `find` fills in completely; an offer holds only the parts that differ.
 */
type Ingredient = Kinds['ingredient'];

/** Stands for "no category known". */
const OTHERS = 17;

// The first that fits counts.
const aisles: [name: string, holds: RegExp][] = [
  ['Noodles & Pasta', /noodles|vermicelli|spaghetti|macaroni|wrappers|skins|pie tee/i],
  [
    'Sauces & Pastes',
    /sauce|paste|ketchup|belacan|taucheo|sambal|kecap|^mustard$|mayo|vinegar|mirin/i,
  ],
  ['Meat & Poultry', /chicken(?! stock)|beef(?! stock)|pork|lamb|oxtail|sausage|char siu/i],
  [
    'Fish & Seafood',
    /fish(?! stock| curry)|prawn|shrimp|anchov|squid|crab|salmon|mackerel|tuna|snapper|bass|stingray/i,
  ],
  [
    'Eggs & Dairy',
    /eggs?\b|yolk|^milk|evaporated|condensed|cream\b(?! of)|(?<!peanut )butter$|chees|cheddar|mozzarella|ghee/i,
  ],
  ['Rice & Grains', /rice(?! flour)|oats|cereal|sago|lentils|bread|buns|dough/i],
  [
    'Fresh Herbs',
    /leaf|leaves|basil|lemongrass|coriander$|celery|chives|spring onion|ginger|galangal/i,
  ],
  ['Shallots, Garlic & Chillies', /shallot(?! oil)|garlic|onion|chill(y|ies)|leek/i],
  ['Tofu & Tempeh', /tofu|tempeh/i],
  [
    'Vegetables',
    /sprouts|long beans|cabbage|spinach|choy|okra|eggplant|carrot|potato|jicama|cucumber|^tomato|corn cob|pumpkin|lettuce|mushroom|chayote|zucchini|shoots|radish/i,
  ],
  ['Fruit', /banana|mango|apple|lime|pomelo|avocado/i],
  [
    'Spices',
    /seeds|pepper|turmeric|cinnamon|cloves|nutmeg|anise|cardamom|curry powder|candlenut|salt|keluak/i,
  ],
  ['Coconut & Oil', /coconut|kerisik|oil/i],
  ['Baking', /flour|sugar|baking|yeast|vanilla|chocolate|cocoa|pastry|honey|tartar|syrup/i],
  ['Nuts & Beans', /peanut|beans|peas/i],
  ['Tins & Stock', /tinned|stock|sweetcorn|preserved|jelly|kaya/i],
];

/**
 * A category's id is its place in `aisles` plus one, which is also how `find` numbers them.
 */
export function shopCategories(frame: Frame): Kinds['shop-category'][] {
  // There are 16 aisles, so "Others" gets 17, the value of OTHERS. Adding or removing an aisle
  // means changing that constant as well, and moving one changes the ids of its neighbours.
  const names = [...aisles.map(([name]) => name), 'Others'];
  return names.map((name, index) => ({
    id: index + 1,
    shopping_list_category: name,
    icon: frame.file(`web-assets/aisle-${slug(name)}.png`),
  }));
}

/**
 * Keyed by the exact ingredient name, capitals included. The ids 7 to 9 lie below those that the
 * pantry counts out, so they can't clash. The links are stored as written: one has blanks around
 * it, one is empty.
 */
const offers = (frame: Frame): Record<string, Partial<Ingredient>> => ({
  'Kecap manis': {
    id: 7,
    weight: '600 ml',
    price: 'S$5.90',
    product_link: `  ${frame.web('brand/1/1')}  `,
    seller: {
      name: 'Sinar Pandan',
      picture: 'sinar-pandan.png',
      discount_code: 'VEMORA10',
      discount_percentage: 10,
      delivery_time: '2 to 3 days',
    },
  },
  'Coconut milk': {
    id: 8,
    weight: '400 ml',
    price: 'S$2.80',
    product_link: frame.web('brand/1/9'),
    seller: {
      name: 'Sinar Pandan',
      picture: 'sinar-pandan.png',
      discount_code: null,
      discount_percentage: null,
      delivery_time: 'Tomorrow',
    },
  },
  'Sesame oil': {
    id: 9,
    weight: '250 ml',
    price: 'S$7.20',
    product_link: '',
    seller: {
      name: 'Copper Ladle',
      picture: null,
      discount_code: null,
      discount_percentage: null,
      delivery_time: null,
    },
  },
});

/** Products of brand 1, by the ingredient that they are. */
const sold: Record<string, number> = { 'Kecap manis': 1, 'Light soy sauce': 3 };

/** Finds ingredients by name, and makes those that aren't there yet. */
export function pantry(frame: Frame) {
  // Each pantry has its own offers, records and counter, so all dishes must share one pantry to
  // share ingredients.
  const offered = offers(frame);
  // Keeps the order in which names were first asked for, and `all` lists them that way.
  const made = new Map<string, Ingredient>();
  // New ids start after 20, which belongs to the skewers. Making those below uses up 21 before
  // their id is replaced, so the first new ingredient that a caller asks for gets 22.
  let lastId = 20;

  // Asking twice for a name gives the same object, so a change to it shows wherever it is used.
  // Names are compared exactly: another spelling makes a second ingredient.
  function find(name: string): Ingredient {
    const known = made.get(name);
    if (known) return known;
    // The first aisle that fits wins: "Rice vinegar" goes to sauces (2) before rice is tried.
    // "Chicken stock" is kept out of meat by the lookahead and ends at 16. Where none fits, -1 + 1
    // gives 0, and the category falls back to OTHERS.
    const aisle = aisles.findIndex(([, holds]) => holds.test(name)) + 1;
    const offer = offered[name];
    const product = sold[name];
    // The offer is spread last, so its id replaces the 0 and its price, weight, link and seller
    // replace the nulls. Kecap manis ends up with id 7, category 2 and brand product 1.
    const ingredient: Ingredient = {
      id: offer ? 0 : ++lastId,
      name,
      category_id: aisle || OTHERS,
      weight: null,
      price: null,
      image: offer ? `${slug(name)}.png` : null,
      nutrition_image: offer ? `${slug(name)}-nutrition.png` : null,
      product_link: null,
      seller: null,
      recipe_ids: [],
      brand_products: product ? [{ id: product, name, link: frame.web(`brand/1/${product}`) }] : [],
      ...offer,
    };
    // Without this a second request would make a new record with a new id.
    made.set(name, ingredient);
    return ingredient;
  }

  // The skewers are the one ingredient whose category is null. The copy has to go back into the
  // map under the same name, or `find` would still return the first record with id 21 and category
  // 17.
  const bare = { ...find('Bamboo skewers'), id: 20, category_id: null };
  made.set(bare.name, bare);
  // The skewers were made first but are listed last. They are told apart by identity, so `bare`
  // must be the very object in the map.
  return { find, all: () => [...[...made.values()].filter((one) => one !== bare), bare] };
}
