/** Ingredients and kitchen things on a table, for posts that aren't about a dish. */
import { icon } from './icons';
import { chance, Sheet } from './sheet';
import { layTable } from './tables';
import { linesByName } from './themes';

/**
 * The first picture of a line is the large one in the middle, and a repeated name is drawn again.
 * There are places for five others; a seventh name would land around the first corner, over the
 * picture already there.
 */
const stills = linesByName(`
market: leafy-green carrot tomato eggplant ear-of-corn garlic
herbs: herb leafy-green lime ginger-root leaf-fluttering-in-wind
spices: hot-pepper ginger-root garlic chestnut onion herb
chillies: hot-pepper hot-pepper bell-pepper hot-pepper tomato
turmeric: ginger-root ginger-root kitchen-knife garlic lemon
coconut: coconut coconut leaf-fluttering-in-wind palm-tree glass-of-milk
eggs: nest-with-eggs egg egg butter glass-of-milk
cake: birthday-cake cupcake egg butter strawberry
flour: bread sheaf-of-rice egg butter glass-of-milk
pans: shallow-pan-of-food cooking egg garlic pot-of-food
oven: pie croissant bread cupcake timer-clock
grill: meat-on-bone fire poultry-leg ear-of-corn lime
tea: teapot hot-beverage cookie lemon honey-pot
fruit: mango banana pineapple strawberry watermelon kiwi-fruit
vegetables: broccoli carrot cucumber bell-pepper potato mushroom
picnic: sandwich watermelon grapes cupcake tropical-drink
freezer: ice takeout-box snowflake pea-pod shrimp
`);

/** The one that a file's name begins with: "market-story-3". */
export async function stillLife(name: string): Promise<Sheet | null> {
  // Only the part before the first hyphen chooses the things, so "market-story-3" gives "market".
  // An unknown word ends in null, which drawScene passes on.
  const things = stills.get(name.split('-')[0] ?? '');
  if (!things) return null;
  // The whole name is the seed: "market-story-3" and "market-story-4" show the same things,
  // differently placed.
  const sheet = new Sheet(800, 600, chance(name));
  // The results keep the order of the names, whichever loads first, so the first is still the main
  // one.
  const [main = '', ...others] = await Promise.all(things.split(' ').map(icon));
  layTable(sheet, 400, 300);
  const points = [
    [170, 160],
    [632, 150],
    [648, 448],
    [160, 452],
    [410, 520],
  ] as const;
  others.forEach((picture, index) => {
    const [x, y] = points[index] ?? points[0];
    const [dx, dy] = [sheet.between(-24, 24), sheet.between(-20, 20)];
    const size = sheet.between(190, 240);
    sheet.placed(x + dx, y + dy, sheet.between(-24, 24), 1, () => sheet.picture(picture, size));
  });
  // Drawn after the others so that it lies on top where they meet: it reaches down to about 455,
  // while the thing at 410, 520 can begin near 400.
  sheet.placed(400, 290, sheet.between(-10, 10), 1, () => sheet.picture(main, 330));
  // This covers the whole sheet with light and shade, so it comes after everything that should
  // receive them.
  sheet.lightUp();
  return sheet;
}
