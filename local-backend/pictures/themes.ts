/** What stands for a subject: a small illustration, or a dish. The names are those of the files. */
import { chance } from './sheet';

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

/** The icon set's names for challenges, diets, appliances, main ingredients and aisles of the shop. */
export const icons = pairs(`
  flame fire, clock alarm-clock, completed check-mark-button,
  baking cupcake, daily cooking, roast poultry-leg, salad green-salad, soup pot-of-food,
  welcomedish waving-hand,
  light green-salad, vegetarian broccoli, pork-free poultry-leg, dairy-free coconut, nuts peanuts,
  seafood shrimp, eggs egg, soy beans,
  wok shallow-pan-of-food, stockpot pot-of-food, saucepan fondue, frying-pan cooking, oven pie,
  rice-cooker cooked-rice, grill meat-on-bone, steamer dumpling, toaster bread,
  blender tropical-drink, air-fryer french-fries,
  chicken poultry-leg, beef cut-of-meat, pork bacon, lamb meat-on-bone, fish fish, prawns shrimp,
  crab crab, rice cooked-rice, noodles steaming-bowl, tofu takeout-box, tempeh beans,
  vegetables leafy-green, coconut coconut, banana banana, apple red-apple, fruit mango,
  chocolate chocolate-bar, flour baguette-bread,
  aisle-noodles-pasta spaghetti, aisle-sauces-pastes honey-pot, aisle-meat-poultry cut-of-meat,
  aisle-fish-seafood shrimp, aisle-eggs-dairy egg, aisle-rice-grains cooked-rice,
  aisle-fresh-herbs herb, aisle-shallots-garlic-chillies garlic, aisle-tofu-tempeh beans,
  aisle-vegetables carrot, aisle-fruit banana, aisle-spices hot-pepper, aisle-coconut-oil coconut,
  aisle-baking cupcake, aisle-nuts-beans peanuts, aisle-tins-stock canned-food,
  aisle-others shopping-bags
`);

const themes = pairs(`
  hari-raya-table rendang, lunar-new-year nastar, weeknight-heroes mie-goreng,
  ready-in-minutes kaya-toast, lunch-box tuna-rice-balls, soup-for-rainy-days soto-ayam,
  baking banana-cake, first-tastes salmon-and-pumpkin-porridge, new-recipes laksa,
  finger-food little-chicken-meatballs, toddler-meals makaroni-schotel,
  challenge-baking fudgy-brownies, challenge-noodles hokkien-mee, challenge-soup chicken-soup,
  challenge-daily nasi-goreng, challenge-roast lemongrass-roast-chicken, challenge-salad gado-gado,
  challenge-welcomedish nasi-lemak, challenge-grillnight satay-ayam,
  challenge-kidscook little-chicken-meatballs, challenge-lunchbox tuna-rice-balls,
  challenge-sambalfriday udang-balado, challenge-eggeveryday telur-balado,
  challenge-bluefood nasi-kerabu, challenge-tempehtime tempe-orek,
  challenge-kuihkuih kuih-seri-muka, challenge-cookiejar chocolate-chip-cookies,
  event-1 rendang, event-2 chocolate-chip-cookies, event-3 udang-balado, event-5 popiah,
  event-6 kuih-seri-muka, event-7 tempe-orek, event-8 banana-cake, event-9 char-kway-teow,
  event-10 nasi-tumpeng, event-11 burnt-cheesecake,
  livestream-1 nasi-goreng, livestream-3 soto-ayam, livestream-4 kaya-toast,
  livestream-5 chicken-rice, livestream-6 ikan-bakar, livestream-7 udang-balado,
  livestream-9 rendang, livestream-10 ayam-woku, livestream-12 char-kway-teow,
  livestream-13 sambal-pizza, livestream-14 dendeng-balado, livestream-15 roti-canai,
  livestream-16 nasi-tumpeng, livestream-17 satay-ayam,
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

/** "home-bake" as it is written on a poster. */
export const titleOf = (name: string) =>
  name.replace(/(^|-)(\w)/g, (_, space, letter) => `${space && ' '}${letter.toUpperCase()}`);
