/** Logos and flags. */
import { icon } from './icons';
import { chance, colourOf, dark, light, Sheet } from './sheet';
import { titleOf } from './themes';
import { words } from './words';

/**
 * The app's logo. With a background it is the picture of recipes without one. Then it has no name,
 * because the recipe's title would lie on it.
 */
export async function logo(colour: string, ground?: string): Promise<Sheet> {
  // The fixed seed gives the logo the same random numbers each time it is drawn.
  const sheet = new Sheet(600, 600, chance('logo'));
  if (ground) sheet.box(0, 0, 600, 600, 0, ground);
  // Three wisps of steam. In each, "t" mirrors the bend before it, so the line swings left and
  // then right over 112 units; the middle one starts 22 higher.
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
  if (ground) return sheet;
  const { href, width, height } = await words('Vemora', colour, 84);
  sheet.image(href, 300 - width / 2, 486, width, height);
  return sheet;
}

/** The emblem and colour of each brand's logo. */
const brands: Record<string, [emblem: string, colour: string]> = {
  'copper-ladle': ['spoon', '#b5683a'],
  'green-gecko-farm': ['lizard', '#4f8f45'],
  'kuali-merah': ['shallow-pan-of-food', '#cf3f30'],
  'morning-mill': ['sheaf-of-rice', '#e0973a'],
  'rempah-nusa': ['hot-pepper', '#7a3f5a'],
  'sinar-pandan': ['sun', '#2f8f6a'],
  'tambak-biru': ['shrimp', '#2f75ad'],
  'toko-sunyi': ['crescent-moon', '#44507c'],
  'warung-bu-tini': ['pot-of-food', '#c9643a'],
};

export async function brand(name: string): Promise<Sheet> {
  const sheet = new Sheet(400, 400, chance(name));
  // A brand missing from the table still gets a logo, with a plate as its emblem and a colour
  // derived from its name.
  const [emblem, colour] = brands[name] ?? ['fork-and-knife-with-plate', colourOf(name)];
  // One word to a line, and words after the third are dropped.
  const lines = titleOf(name).split(' ').slice(0, 3);
  const picture = await icon(emblem);
  // Promise.all keeps the order of the words whichever is ready first, so the index below is the
  // line's place.
  const written = await Promise.all(lines.map((line) => words(line, '#ffffff', 42)));
  // Lines start 92 below the emblem's middle and are 45 apart. With three of them the last starts
  // at 122 + 92 + 90 = 304; from 140 it would start at 322, nearer to the ring's lower edge.
  const top = lines.length > 2 ? 122 : 140;
  // The app crops logos to a circle.
  sheet.box(0, 0, 400, 400, 0, sheet.slope(light(colour, 0.16), dark(colour, 0.16)));
  sheet.circle(200, 200, 182, 'none', 'stroke="#ffffff" stroke-width="5" stroke-opacity=".75"');
  sheet.circle(200, top, 82, '#ffffff', 'fill-opacity=".94"');
  sheet.placed(200, top, 0, 1, () => sheet.picture(picture, 132));
  written.forEach(({ href, width, height }, index) => {
    // Long words shrink to 270 wide, and short ones are not enlarged. A word 360 wide gets the
    // factor 0.75 and starts at 200 - 135 = 65.
    const shrunk = Math.min(1, 270 / width);
    sheet.image(
      href,
      200 - (width * shrunk) / 2,
      top + 92 + index * 45,
      width * shrunk,
      height * shrunk
    );
  });
  return sheet;
}

const grocers: Record<string, [title: string, colour: string]> = {
  fairprice: ['FairPrice', '#2e8b57'],
  redmart: ['Redmart', '#d9482b'],
};

/** "redmart-white" is for buttons in the grocer's colour. */
export async function grocer(name: string): Promise<Sheet> {
  const sheet = new Sheet(480, 120, chance(name));
  // If removing the suffix changed the name, the white version was asked for: "redmart-white"
  // finds the entry of "redmart" and gets white letters.
  const own = name.replace('-white', '');
  const [title, colour] = grocers[own] ?? [titleOf(own), '#2e8b57'];
  const { href, width, height } = await words(title, own === name ? colour : '#ffffff', 64);
  const bag = await icon('shopping-bags');
  // Centres bag and title as one group, with 116 kept for the bag and the gap after it. A title
  // 300 wide gives a start of 32, so the title runs from 148 to 448 and leaves 32 on the right
  // too. Titles wider than 364 would run over the edges.
  const start = (480 - width - 116) / 2;
  sheet.placed(start + 50, 60, 0, 1, () => sheet.picture(bag, 108));
  sheet.image(href, start + 116, 60 - height / 2, width, height);
  return sheet;
}

interface Flag {
  stripes: string[];
  emblem?: string;
  /** The colours of the upper left corner, and of the crescent and star on it. */
  corner?: string;
  /**
   * Works without a corner too: the crescent and star then lie directly on the stripes.
   */
  crescent?: string;
}

/** The flags of cuisines; their stripes go from top to bottom. */
const flags: Record<string, Flag> = {
  'flag-chinese': { stripes: ['#dc2b26'], emblem: 'star' },
  'flag-home': { stripes: ['#ffd9cd', '#fff1ec'], emblem: 'house-with-garden' },
  'flag-indian': { stripes: ['#f59a2e', '#ffffff', '#2f8f46'] },
  'flag-indonesian': { stripes: ['#d8342c', '#ffffff'] },
  'flag-malaysian': {
    stripes: [
      '#d8342c',
      '#ffffff',
      '#d8342c',
      '#ffffff',
      '#d8342c',
      '#ffffff',
      '#d8342c',
      '#ffffff',
    ],
    corner: '#26417e',
    crescent: '#ffd23f',
  },
  'flag-nordic': { stripes: ['#dceaf6', '#ffffff'], emblem: 'snowflake' },
  'flag-padang': { stripes: ['#d8342c', '#ffffff'], emblem: 'hot-pepper' },
  'flag-peranakan': { stripes: ['#f7c6d4', '#bfe0d6'], emblem: 'cherry-blossom' },
  'flag-singaporean': { stripes: ['#e23a3a', '#ffffff'], crescent: '#ffffff' },
};

export async function flag(name: string): Promise<Sheet> {
  const sheet = new Sheet(240, 160, chance(name));
  const { stripes, emblem, corner, crescent } = flags[name] ?? { stripes: ['#f6a94a', '#fff1ec'] };
  const height = 160 / stripes.length;
  // Each stripe is one unit too tall, so no thin gap shows where heights such as 160 / 3 fall
  // between pixels. The next stripe covers the surplus, and the last one's falls outside the
  // sheet.
  stripes.forEach((colour, index) => sheet.box(0, index * height, 240, height + 1, 0, colour));
  // With eight stripes of 20, the corner's height of 80 covers exactly the upper four.
  if (corner) sheet.box(0, 0, 124, 80, 0, corner);
  if (crescent) {
    // Two arcs between the same two points: the one of radius 28 goes out round the left, and the
    // one of radius 24 comes back inside it. The sliver between them is a crescent open towards
    // the star.
    sheet.path('M50 17A28 28 0 1 0 50 63A24 24 0 1 1 50 17Z', crescent);
    sheet.path('M78 24L82 35H94L84.500 42L88 54L78 47L68 54L71.500 42L62 35H74Z', crescent);
  }
  const picture = emblem && (await icon(emblem));
  if (picture) sheet.placed(120, 80, 0, 1, () => sheet.picture(picture, 108));
  return sheet;
}
