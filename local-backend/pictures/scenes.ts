/** Every picture that isn't simply a dish: faces, icons, logos, posters, products. */
import { icon } from './icons';
import { dishIn, drawDish, serve } from './setting';
import { chance, dark, light, Sheet } from './sheet';
import { words } from './words';

const RED = '#fa7268';
const colours = ['#fa7268', '#f6a94a', '#5fa99b', '#7c9fd0', '#d9769a', '#8fb35a', '#c9835a'];

const colourOf = (name: string) => colours[Math.floor(chance(name)() * colours.length)] ?? RED;

/** "home-bake" as it is written on a poster. */
const titleOf = (name: string) =>
  name.replace(/(^|-)(\w)/g, (_, space, letter) => `${space && ' '}${letter.toUpperCase()}`);

/** What stands for the things that are shown as one small illustration. */
const icons: Record<string, string> = Object.fromEntries(
  `
flame fire, clock alarm-clock, completed check-mark-button
light green-salad, vegetarian broccoli, pork-free poultry-leg, dairy-free coconut, nuts peanuts, seafood shrimp, eggs egg, soy beans
wok shallow-pan-of-food, stockpot pot-of-food, saucepan fondue, frying-pan cooking, oven pie, rice-cooker cooked-rice, grill meat-on-bone, steamer dumpling, toaster bread, blender tropical-drink, air-fryer french-fries
chicken poultry-leg, beef cut-of-meat, pork bacon, fish fish, prawns shrimp, crab crab, rice cooked-rice, noodles steaming-bowl, tofu butter, tempeh waffle, vegetables leafy-green, coconut coconut, banana banana, apple red-apple, chocolate chocolate-bar, fruit mango, flour baguette-bread, lamb meat-on-bone
aisle-noodles-pasta spaghetti, aisle-sauces-pastes honey-pot, aisle-meat-poultry cut-of-meat, aisle-fish-seafood shrimp, aisle-eggs-dairy egg, aisle-rice-grains cooked-rice, aisle-fresh-herbs herb, aisle-shallots-garlic-chillies garlic, aisle-tofu-tempeh butter, aisle-vegetables carrot, aisle-fruit banana, aisle-spices hot-pepper, aisle-coconut-oil coconut, aisle-baking cupcake, aisle-nuts-beans peanuts, aisle-tins-stock canned-food, aisle-others shopping-bags
baking cupcake, noodles steaming-bowl, soup pot-of-food, daily cooking, roast poultry-leg, salad green-salad, welcomedish waving-hand
`
    .trim()
    .split(/, |\n/)
    .map((pair) => pair.split(' '))
);

/** The dish on pictures that are named for an occasion, a challenge or a place in the app. */
const themes: Record<string, string> = Object.fromEntries(
  `
hari-raya-table rendang, lunar-new-year nastar, weeknight-heroes mie-goreng, ready-in-minutes kaya-toast, lunch-box tuna-rice-balls, soup-for-rainy-days soto-ayam, baking banana-cake, first-tastes salmon-and-pumpkin-porridge, finger-food little-chicken-meatballs, toddler-meals makaroni-schotel, new-recipes laksa
challenge-baking fudgy-brownies, challenge-noodles hokkien-mee, challenge-soup chicken-soup, challenge-daily nasi-goreng, challenge-roast lemongrass-roast-chicken, challenge-salad gado-gado, challenge-welcomedish nasi-lemak, challenge-grillnight satay-ayam, challenge-kidscook little-chicken-meatballs, challenge-sambalfriday udang-balado, challenge-eggeveryday telur-balado, challenge-bluefood nasi-kerabu, challenge-tempehtime tempe-orek, challenge-kuihkuih kuih-seri-muka, challenge-cookiejar chocolate-chip-cookies, challenge-mooncake nastar
event-1 rendang, event-2 chocolate-chip-cookies, event-3 udang-balado, event-5 popiah, event-6 kuih-seri-muka, event-7 tempe-orek, event-8 banana-cake, event-9 char-kway-teow, event-10 nasi-tumpeng, event-11 burnt-cheesecake
noodle-week mee-siam, crunch-time gado-gado, how-shopping-works kangkung-belacan, fresh-today salmon-teriyaki-bowl, soto-for-dinner soto-ayam, home-bake banana-cake, soup-season bakso, cook-together nasi-tumpeng
sinar-pandan satay-ayam, kuali-merah char-kway-teow, toko-sunyi boiled-eggs, morning-mill apple-crumble, copper-ladle sesame-ginger-chicken, tambak-biru cereal-prawns, green-gecko-farm gado-gado, rempah-nusa rendang
livestream-1 nasi-goreng, livestream-3 soto-ayam, livestream-4 kaya-toast, livestream-5 chicken-rice, livestream-6 ikan-bakar, livestream-7 udang-balado, livestream-9 rendang, livestream-10 ayam-woku, livestream-12 char-kway-teow, livestream-13 sambal-pizza, livestream-14 dendeng-balado, livestream-15 roti-canai, livestream-16 nasi-tumpeng, livestream-17 satay-ayam
`
    .trim()
    .split(/, |\n/)
    .map((pair) => pair.split(' '))
);

type Scene = (name: string) => Promise<Sheet>;

/** By folder, where one way of drawing serves for all names in it. */
const folders: Record<string, Scene> = {
  banners: (name) => poster(name, titleOf(name), 1200, 480),
  'brand_portal/cover_image': (name) => poster(name, titleOf(name), 1200, 600),
  'brand_portal/product': product,
  'brand_portal/seller': brand,
  chefs: cook,
  events: (name) => poster(name, '', 1200, 600),
  ingredients: product,
  organizer: brand,
  publishers: (name) => (name.startsWith('chef') ? cook(name) : brand(name)),
  shop: grocer,
};

/** The few pictures that the app itself asks for by name. */
const fixed: Record<string, Scene> = {
  'assets/livestream_default': () => poster('live', 'Live on Vemora', 800, 600),
  'assets/logo/Vemora_logo2': () => logo(RED, '#ffffff'),
  'assets/logo/watermark': () => logo('#ffffff'),
  'assets/media_fallback_image': () => still('camera-with-flash pancakes strawberry'),
  'assets/question_card_image': () => still('thinking-face red-question-mark cooking'),
  'assets/recommendation_card_image': () => still('thumbs-up star chopsticks'),
  'brisella-assets/brisella': () => still('trophy woman-cook-medium sparkles', 480, 600),
  'force-update/banner_en': () => still('rocket mobile-phone steaming-bowl'),
  'hero-banner/background': kitchenWall,
  'hero-banner/background_id': kitchenWall,
  'hero-banner/footer': () => headline('What shall we cook today?'),
  'hero-banner/footer_id': () => headline('Masak apa hari ini?'),
  'uploads/welcome_image_1': () => poster('welcome-1', 'Hello, I’m new here!', 800, 600),
  'uploads/welcome_image_2': () => poster('welcome-2', 'First dish, big smile', 800, 600),
  'uploads/welcome_image_3': () => poster('welcome-3', 'Let’s cook together', 800, 600),
  'web-assets/carousel_header': () => poster('carousel', 'Cooked by you', 1200, 400),
  'web-assets/login_art_1': () => still('video-camera man-cook-medium mobile-phone'),
  'web-assets/threads/Challenges': () => still('trophy fire star', 240, 240),
  'web-assets/threads/Feed': () => still('woman-light steaming-bowl red-heart', 240, 240),
  'web-assets/threads/Recipes': () => still('open-book carrot egg', 240, 240),
  'welcome/indo_landing_image': () => poster('landing', 'Masak bareng, yuk!', 800, 1200),
};

/** Draws the picture of this path, given without its ending; null when none is known. */
export async function drawScene(path: string): Promise<Sheet | null> {
  const folder = path.slice(0, Math.max(0, path.lastIndexOf('/')));
  const name = path.slice(path.lastIndexOf('/') + 1);
  const scene = fixed[path] ?? folders[folder];
  if (scene) return scene(name);
  const dish = dishIn(name) ?? themes[name];
  if (dish) return drawDish(name, dish);
  if (name.startsWith('avatar-')) return avatar(name);
  if (name.startsWith('flag-')) return flag(name);
  if (name.startsWith('challenge-') || name.startsWith('livestream-'))
    return poster(name, '', 800, 600);
  const known = icons[name];
  return known ? single(known) : null;
}

/** One frame of the short demonstrations: its steps appear one after the other. */
export async function drawDemo(name: string, step: number): Promise<Sheet> {
  const sheet = new Sheet(320, 240, chance(name));
  const shown = /ingredients/.test(name)
    ? 'egg carrot garlic'
    : 'kitchen-knife cooking steaming-bowl';
  sheet.box(0, 0, 320, 240, 0, sheet.slope('#ffe9e2', '#ffd2c4'));
  const pictures = await Promise.all(shown.split(' ').map(icon));
  pictures.forEach((picture, index) => {
    sheet.box(20 + index * 96, 66, 88, 108, 16, index <= step ? '#ffffff' : '#ffffff80');
    if (index <= step) sheet.placed(64 + index * 96, 120, 0, 1, () => sheet.picture(picture, 76));
  });
  return sheet;
}

async function single(name: string): Promise<Sheet> {
  const sheet = new Sheet(224, 224, chance(name));
  const picture = await icon(name);
  sheet.placed(112, 112, 0, 1, () => sheet.picture(picture, 224));
  return sheet;
}

const faces = {
  man: 'man-light man-medium man-curly-hair-medium man-beard-medium man-cook-medium'.split(' '),
  scarf: 'light medium-light medium'.split(' ').map((tone) => `woman-with-headscarf-${tone}`),
  woman: 'woman-light woman-medium woman-curly-hair-medium woman-cook-medium'.split(' '),
};

async function avatar(name: string): Promise<Sheet> {
  const sheet = new Sheet(320, 320, chance(name));
  const [, kind = ''] = name.split('-');
  const some = faces[kind as keyof typeof faces] ?? faces.woman;
  const drawing = some[Math.floor(sheet.random() * some.length)] ?? 'woman-light';
  const face = await icon(drawing);
  const colour = colourOf(name);
  sheet.box(0, 0, 320, 320, 0, sheet.slope(light(colour, 0.55), light(colour, 0.1)));
  sheet.circle(70, 60, 130, '#ffffff', 'fill-opacity=".2"');
  // The faces with a scarf or a cook's hat are drawn smaller, to the waist.
  const size = /scarf|cook/.test(drawing) ? 350 : 272;
  sheet.placed(160, size === 350 ? 214 : 172, 0, 1, () => sheet.picture(face, size));
  return sheet;
}

async function cook(name: string): Promise<Sheet> {
  const sheet = new Sheet(480, 480, chance(name));
  const isWoman = /tini|nara|wulan|rina|fitri/.test(name);
  const [face = '', pan = '', herb = ''] = await Promise.all(
    [isWoman ? 'woman-cook-medium' : 'man-cook-medium', 'cooking', 'herb'].map(icon)
  );
  const colour = colourOf(name);
  sheet.box(0, 0, 480, 480, 0, sheet.slope(light(colour, 0.5), colour));
  sheet.circle(240, 270, 200, '#ffffff', 'fill-opacity=".25"');
  sheet.placed(78, 92, -18, 1, () => sheet.picture(herb, 150));
  sheet.placed(408, 96, 14, 1, () => sheet.picture(pan, 150));
  sheet.placed(240, 290, 0, 1, () => sheet.picture(face, 400));
  return sheet;
}

/** Things that belong together, on a soft round ground. */
async function still(names: string, width = 800, height = 600): Promise<Sheet> {
  const sheet = new Sheet(width, height, chance(names));
  const [main = '', left = '', right = ''] = await Promise.all(names.split(' ').map(icon));
  const size = Math.min(width, height);
  const [x, y] = [width / 2, height / 2];
  sheet.box(0, 0, width, height, 0, sheet.slope('#fff1ec', '#ffd9cd'));
  sheet.circle(x, y, size * 0.42, '#ffffff', 'fill-opacity=".75"');
  sheet.placed(x - size * 0.3, y + size * 0.16, -12, 1, () => sheet.picture(left, size * 0.36));
  sheet.placed(x + size * 0.3, y + size * 0.14, 12, 1, () => sheet.picture(right, size * 0.36));
  sheet.placed(x, y - size * 0.04, 0, 1, () => sheet.picture(main, size * 0.56));
  return sheet;
}

/** A dish that reaches in from the right, and a few words beside it. */
async function poster(name: string, title: string, width: number, height: number): Promise<Sheet> {
  const sheet = new Sheet(width, height, chance(name));
  const colour = colourOf(name);
  const [herb = '', chilli = ''] = await Promise.all(['herb', 'hot-pepper'].map(icon));
  const isTall = height > width;
  const isWide = width > height * 1.6;
  const scale = (isTall ? width : height) / (isWide ? 480 : 600);
  const [x, y] = isTall ? [width / 2, height * 0.66] : [width - 195 * scale, height / 2];
  const places = Object.values(themes);
  const dish = themes[name] ?? places[Math.floor(sheet.random() * places.length)] ?? '';
  sheet.box(0, 0, width, height, 0, sheet.slope(light(colour, 0.12), dark(colour, 0.12)));
  sheet.circle(x, y, 300 * scale, '#ffffff', 'fill-opacity=".14"');
  sheet.placed(x - 262 * scale, y + 178 * scale, 30, scale, () => sheet.picture(herb, 130));
  sheet.placed(x - 232 * scale, y - 190 * scale, -30, scale, () => sheet.picture(chilli, 120));
  await serve(sheet, dish, x, y, scale * 0.94);
  await write(
    sheet,
    title,
    width * 0.06,
    isTall ? height * 0.2 : height / 2,
    width * (isTall ? 0.1 : 0.062)
  );
  return sheet;
}

/** White words, a few to the line, their middle at `y`. */
async function write(
  sheet: Sheet,
  text: string,
  x: number,
  y: number,
  size: number
): Promise<void> {
  const lines = text.match(/.{1,13}(?= |$)/g) ?? [];
  const written = await Promise.all(lines.map((line) => words(line.trim(), '#ffffff', size)));
  written.forEach(({ href, width, height }, index) => {
    const top = y + (index - lines.length / 2) * size * 1.2;
    sheet.image(href, x, top, width, height);
  });
}

async function headline(text: string): Promise<Sheet> {
  const sheet = new Sheet(1200, 288, chance(text));
  const [left = '', right = ''] = await Promise.all(
    ['steaming-bowl', 'shallow-pan-of-food'].map(icon)
  );
  const { href, width, height } = await words(text, '#ffffff', 56);
  sheet.placed(98, 144, -8, 1, () => sheet.picture(left, 180));
  sheet.placed(1102, 144, 8, 1, () => sheet.picture(right, 180));
  sheet.image(href, 600 - width / 2, 144 - height / 2, width, height);
  return sheet;
}

/** The app's red with food scattered over it, faint enough to put buttons on. */
async function kitchenWall(): Promise<Sheet> {
  const sheet = new Sheet(1080, 900, chance('wall'));
  const names = 'carrot lime egg garlic tomato mushroom herb banana avocado onion'.split(' ');
  const pictures = await Promise.all(names.map(icon));
  sheet.box(0, 0, 1080, 900, 0, sheet.slope('#ff9a86', '#f25f5c'));
  sheet.add('<g opacity=".22">');
  for (let place = 0; place < 30; place++) {
    const x = (place % 6) * 200 + (place % 12 < 6 ? 40 : 130);
    sheet.placed(x, Math.floor(place / 6) * 190 + 70, sheet.between(-40, 40), 1, () =>
      sheet.picture(pictures[place % pictures.length] ?? '', 130)
    );
  }
  sheet.add('</g>');
  return sheet;
}

/** The steaming bowl and the name beneath it. */
async function logo(colour: string, ground?: string): Promise<Sheet> {
  const sheet = new Sheet(600, 600, chance('logo'));
  if (ground) sheet.box(0, 0, 600, 600, 0, ground);
  for (const [x, y] of [
    [236, 150],
    [300, 128],
    [364, 150],
  ])
    sheet.line(`M${x} ${y}q-26 30 0 56t0 56`, colour, 26);
  sheet.path(
    'M136 290H464Q470 290 470 300C464 380 420 420 372 436V448Q372 460 360 460H240Q228 460 228 448V436C180 420 136 380 130 300Q130 290 136 290Z',
    colour
  );
  const { href, width, height } = await words('Vemora', colour, 84);
  sheet.image(href, 300 - width / 2, 486, width, height);
  return sheet;
}

async function brand(name: string): Promise<Sheet> {
  const sheet = new Sheet(400, 400, chance(name));
  const colour = colourOf(name);
  const emblems = ['herb', 'steaming-bowl', 'sheaf-of-rice', 'hot-pepper', 'leafy-green', 'shrimp'];
  const emblem = await icon(emblems[Math.floor(sheet.random() * emblems.length)] ?? 'herb');
  sheet.box(0, 0, 400, 400, 0, '#ffffff');
  sheet.circle(200, 200, 184, sheet.slope(light(colour, 0.15), dark(colour, 0.1)));
  sheet.circle(200, 200, 168, 'none', 'stroke="#ffffff" stroke-width="4" stroke-opacity=".7"');
  sheet.placed(200, 138, 0, 1, () => sheet.picture(emblem, 150));
  const lines = await Promise.all(
    titleOf(name)
      .split(' ')
      .map((line) => words(line, '#ffffff', 44))
  );
  lines.slice(0, 3).forEach(({ href, width, height }, index) => {
    sheet.image(href, 200 - width / 2, 214 + index * 48, width, height);
  });
  return sheet;
}

async function grocer(name: string): Promise<Sheet> {
  const sheet = new Sheet(480, 120, chance(name));
  const colour = name.endsWith('white') ? '#ffffff' : name.includes('one') ? '#2e8b57' : '#d9482b';
  const { href, width, height } = await words(titleOf(name.replace('-white', '')), colour, 56);
  const bag = await icon('shopping-bags');
  sheet.placed(60, 60, 0, 1, () => sheet.picture(bag, 110));
  sheet.image(href, 124, 60 - height / 2, width, height);
  return sheet;
}

/** A bottle with its name on the label; what isn't bottled shows as an illustration. */
async function product(name: string): Promise<Sheet> {
  const sheet = new Sheet(600, 600, chance(name));
  const colour = colourOf(name);
  const shown = icons[name.replace(/^carbon-steel-/, '')];
  sheet.box(0, 0, 600, 600, 0, sheet.slope(light(colour, 0.78), light(colour, 0.5)));
  sheet.oval(300, 520, 190, 34, sheet.fade('#4a1f0c', '#4a1f0c', 0.3, 0));
  if (shown) {
    const picture = await icon(shown);
    sheet.placed(300, 310, 0, 1, () => sheet.picture(picture, 420));
    return sheet;
  }
  const glass = dark(colour, 0.35);
  sheet.box(256, 64, 88, 62, 14, sheet.slope(light(colour, 0.2), dark(colour, 0.2)));
  sheet.path(
    'M262 120H338V170C338 210 410 216 410 280V490Q410 520 380 520H220Q190 520 190 490V280C190 216 262 210 262 170Z',
    sheet.slope(light(glass, 0.25), dark(glass, 0.35))
  );
  sheet.box(206, 290, 14, 190, 7, '#ffffff', 'fill-opacity=".35"');
  sheet.box(190, 300, 220, 150, 0, '#fff9ee');
  sheet.box(190, 300, 220, 12, 0, colour);
  sheet.box(190, 438, 220, 12, 0, colour);
  const lines = titleOf(name.replace(/-\d$/, '')).split(' ').slice(0, 3);
  const label = await Promise.all(lines.map((line) => words(line, dark(colour, 0.45), 32)));
  label.forEach(({ href, width, height }, index) => {
    const shrunk = Math.min(1, 200 / width);
    const top = 375 + (index - lines.length / 2) * 40;
    sheet.image(href, 300 - (width * shrunk) / 2, top, width * shrunk, height * shrunk);
  });
  return sheet;
}

/** A cuisine's flag: stripes from top to bottom, and what else is on it. */
const flags: Record<string, { stripes: string[]; emblem?: string }> = {
  'flag-chinese': { stripes: ['#dc2b26'], emblem: 'star' },
  'flag-home': { stripes: ['#ffd9cd', '#fff1ec'], emblem: 'house-with-garden' },
  'flag-indian': { stripes: ['#f59a2e', '#ffffff', '#2f8f46'] },
  'flag-indonesian': { stripes: ['#d8342c', '#ffffff'] },
  'flag-malaysian': {
    stripes: ['#d8342c', '#ffffff', '#d8342c', '#ffffff', '#d8342c', '#ffffff'],
    emblem: 'crescent-moon',
  },
  'flag-nordic': { stripes: ['#dceaf6', '#ffffff'], emblem: 'snowflake' },
  'flag-padang': { stripes: ['#d8342c', '#ffffff'], emblem: 'hot-pepper' },
  'flag-peranakan': { stripes: ['#f7c6d4', '#bfe0d6'], emblem: 'cherry-blossom' },
  'flag-singaporean': { stripes: ['#e23a3a', '#ffffff'], emblem: 'crescent-moon' },
};

async function flag(name: string): Promise<Sheet> {
  const sheet = new Sheet(240, 160, chance(name));
  const { stripes, emblem } = flags[name] ?? { stripes: ['#f6a94a', '#fff1ec'] };
  stripes.forEach((colour, index) => {
    const height = 160 / stripes.length;
    sheet.box(0, index * height, 240, height + 1, 0, colour);
  });
  const picture = emblem && (await icon(emblem));
  if (picture) sheet.placed(66, 62, 0, 1, () => sheet.picture(picture, 92));
  return sheet;
}
