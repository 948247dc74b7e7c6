/** The illustration or dish that is drawn for a file's name. */
import { chance } from './sheet';

/** Lines such as "market: carrot tomato" as a map. */
export const linesByName = (text: string): Map<string, string> =>
  new Map(
    text
      .trim()
      .split('\n')
      .map((line) => line.split(': ') as [string, string])
  );

/** "wok shallow-pan-of-food, oven pie" as a map. */
const pairs = (text: string): Map<string, string> =>
  new Map(
    text
      .trim()
      .split(/,\s+/)
      .map((pair) => {
        const [subject = '', shown = ''] = pair.split(' ');
        return [subject, shown];
      })
  );

/**
 * The icon set's names for meals, feelings, diets, appliances, main ingredients and aisles of
 * the shop; what it lacks is drawn as on a dish ("=") or in the shop ("%"). Two stand side by side ("+").
 */
export const icons = pairs(`
  flame fire, clock alarm-clock, completed check-mark-button,
  breakfast cooking, lunch bento-box, dinner spaghetti, supper steaming-bowl, snack pretzel,
  tea-time teapot, drinks tropical-drink, salad green-salad, dessert shortcake,
  comforting hugging-face, happy beaming-face-with-smiling-eyes, festive party-popper,
  proud star-struck, adventurous compass, calm relieved-face, refreshed droplet,
  light green-salad, vegetarian broccoli, pork-free poultry-leg, dairy-free coconut, nuts peanuts,
  seafood shrimp, eggs egg, soy =tofu#f4e2b8*3,
  wok %wok, stockpot pot-of-food, saucepan fondue, frying-pan cooking, oven pie,
  rice-cooker cooked-rice, grill meat-on-bone, steamer %steamer,
  blender tropical-drink, air-fryer french-fries,
  chicken poultry-leg, beef cut-of-meat, pork bacon, lamb meat-on-bone, fish fish, prawns shrimp,
  crab crab, rice cooked-rice, noodles spaghetti, tofu =tofu#f7ecd2*4, tempeh =tofu#b8702c*4,
  vegetables leafy-green, coconut coconut, banana banana, apple red-apple, fruit mango,
  chocolate chocolate-bar, flour %bag#e88f8a, bread bread,
  aisle-noodles-pasta spaghetti, aisle-sauces-pastes %bottle#6a2a14, aisle-meat-poultry cut-of-meat,
  aisle-fish-seafood shrimp, aisle-eggs-dairy egg+glass-of-milk, aisle-rice-grains cooked-rice,
  aisle-fresh-herbs herb, aisle-shallots-garlic-chillies garlic, aisle-tofu-tempeh =tofu#f7ecd2*4,
  aisle-vegetables carrot, aisle-fruit banana, aisle-spices %spices, aisle-coconut-oil coconut,
  aisle-baking %bag#e88f8a, aisle-nuts-beans peanuts, aisle-tins-stock canned-food,
  aisle-others shopping-bags
`);

const themes = pairs(`
  hari-raya-table rendang, lunar-new-year nastar, weeknight-heroes mie-goreng,
  ready-in-minutes kaya-toast, lunch-box tuna-rice-balls, soup-for-rainy-days soto-ayam,
  baking banana-cake, first-tastes salmon-and-pumpkin-porridge, new-recipes laksa,
  finger-food little-chicken-meatballs, toddler-meals makaroni-schotel,
  noodle-week mee-siam, crunch-time gado-gado, how-shopping-works kangkung-belacan,
  fresh-today salmon-teriyaki-bowl, soto-for-dinner soto-ayam, home-bake banana-cake,
  soup-season bakso, cook-together nasi-tumpeng,
  sinar-pandan satay-ayam, toko-sunyi boiled-eggs, morning-mill apple-crumble,
  copper-ladle sesame-ginger-chicken, tambak-biru cereal-prawns, green-gecko-farm gado-gado,
  rempah-nusa rendang
`);

/** The dish that stands for an occasion, a challenge, an event or a brand. */
export const themeOf = (name: string): string | undefined => themes.get(name);

/** Any of those dishes, always the same for a name. */
export const anyDish = (name: string): string => {
  const dishes = [...themes.values()];
  return dishes[Math.floor(chance(name)() * dishes.length)] ?? 'laksa';
};

/** "soto-for-dinner" as it is written on a poster. */
export const titleOf = (name: string) =>
  name
    .split('-')
    .map((word) =>
      /^(for|from|of|the|to|with)$/.test(word)
        ? word
        : word.slice(0, 1).toUpperCase() + word.slice(1)
    )
    .join(' ');
