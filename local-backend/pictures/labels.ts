/** Logos, flags, and bottles with a label. */
import { icon } from './icons';
import { chance, colourOf, dark, light, Sheet } from './sheet';
import { icons, titleOf } from './themes';
import { words } from './words';

/** The steaming bowl and the name beneath it. */
export async function logo(colour: string, ground?: string): Promise<Sheet> {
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

export async function brand(name: string): Promise<Sheet> {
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

export async function grocer(name: string): Promise<Sheet> {
  const sheet = new Sheet(480, 120, chance(name));
  const colour = name.endsWith('white') ? '#ffffff' : name.includes('one') ? '#2e8b57' : '#d9482b';
  const { href, width, height } = await words(titleOf(name.replace('-white', '')), colour, 56);
  const bag = await icon('shopping-bags');
  sheet.placed(60, 60, 0, 1, () => sheet.picture(bag, 110));
  sheet.image(href, 124, 60 - height / 2, width, height);
  return sheet;
}

/** A bottle with its name on the label; what isn't bottled shows as an illustration. */
export async function product(name: string): Promise<Sheet> {
  if (name.endsWith('-nutrition')) return nutrition(name);
  const sheet = new Sheet(600, 600, chance(name));
  const colour = colourOf(name);
  const shown = icons.get(name.replace(/^carbon-steel-/, ''));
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

/** The table from the back of the bottle. */
async function nutrition(name: string): Promise<Sheet> {
  const sheet = new Sheet(600, 600, chance(name));
  const rows = ['Energy', 'Fat', 'Sugar', 'Protein', 'Salt'].map((row) => {
    const amount = Math.floor(sheet.between(1, 40));
    return row === 'Energy' ? [row, `${amount * 10} kcal`] : [row, `${amount} g`];
  });
  const lines = [['Per 100 ml'], ...rows];
  sheet.box(0, 0, 600, 600, 0, '#fff9ee');
  for (const [index, line] of lines.entries()) {
    const y = 62 + index * 86;
    const [left, right] = await Promise.all(line.map((text) => words(text, '#3c2a22', 34)));
    if (left) sheet.image(left.href, 50, y, left.width, left.height);
    if (right) sheet.image(right.href, 550 - right.width, y, right.width, right.height);
    sheet.box(50, y + 54, 500, index ? 2 : 8, 0, '#3c2a22');
  }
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

export async function flag(name: string): Promise<Sheet> {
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
