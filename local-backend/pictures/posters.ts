/** Posters with a dish and a few words, and groups of illustrations. */
import { icon } from './icons';
import { serve, serveAcross } from './setting';
import { chance, colourOf, dark, light, Sheet } from './sheet';
import { anyDish, themeOf } from './themes';
import { words } from './words';

/** Three illustrations on a pale circle. */
export async function still(
  names: string,
  width = 800,
  height = 600,
  y = height / 2
): Promise<Sheet> {
  const sheet = new Sheet(width, height, chance(names));
  // The first name is the large illustration in the middle, the others stand left and right. The
  // results keep the order of the names, whichever is ready first.
  const [main = '', left = '', right = ''] = await Promise.all(names.split(' ').map(icon));
  const size = Math.min(width, height);
  const x = width / 2;
  sheet.box(0, 0, width, height, 0, sheet.slope('#fff1ec', '#ffd9cd'));
  sheet.circle(x, y, size * 0.42, '#ffffff', 'fill-opacity=".75"');
  // The main picture is drawn after its neighbours and overlaps them. On 800 by 600 they are 216
  // in size at x 220 and 580, and the main one is 336 in size at x 400.
  sheet.placed(x - size * 0.3, y + size * 0.16, -12, 1, () => sheet.picture(left, size * 0.36));
  sheet.placed(x + size * 0.3, y + size * 0.14, 12, 1, () => sheet.picture(right, size * 0.36));
  sheet.placed(x, y - size * 0.04, 0, 1, () => sheet.picture(main, size * 0.56));
  return sheet;
}

/** One large illustration, recognisable even in a tiny round picture. */
export async function badge(name: string, colour: string): Promise<Sheet> {
  const sheet = new Sheet(240, 240, chance(name));
  const picture = await icon(name);
  sheet.box(0, 0, 240, 240, 0, sheet.slope(light(colour, 0.3), dark(colour, 0.06)));
  sheet.placed(120, 122, 0, 1, () => sheet.picture(picture, 158));
  return sheet;
}

/**
 * A dish and a few words. The words are far from the edges, because screens crop posters to other
 * shapes.
 */
export async function poster(
  name: string,
  title: string,
  width: number,
  height: number
): Promise<Sheet> {
  const sheet = new Sheet(width, height, chance(name));
  const colour = colourOf(name);
  const [herb = '', chilli = ''] = await Promise.all(['herb', 'hot-pepper'].map(icon));
  // Wide posters have the dish at the right and the words at the left; all others, 1200 by 750
  // among them, have the words above the dish.
  const isWide = width > height * 1.6;
  const dish = themeOf(name) ?? anyDish(name);
  // A wide poster is limited by its width as well. The pale circle then takes at most 300/1420,
  // about 21% of the width, to the left of its centre at 71%, and so begins about where the words
  // end.
  const scale = isWide ? Math.min(height / 520, width / 1420) : height / 760;
  const [x, y] = isWide ? [width * 0.71, height / 2] : [width / 2, height * 0.68];
  sheet.box(0, 0, width, height, 0, sheet.slope(light(colour, 0.12), dark(colour, 0.2)));
  sheet.circle(x, y, 300 * scale, '#ffffff', 'fill-opacity=".14"');
  sheet.placed(x - 262 * scale, y + 178 * scale, 30, scale, () => sheet.picture(herb, 130));
  sheet.placed(x + 262 * scale, y - 176 * scale, 20, scale, () => sheet.picture(chilli, 120));
  // Waiting here keeps the layers in order: herbs, then the dish, then the words.
  if (isWide) await serve(sheet, dish, x, y, scale * 0.94);
  else await serveAcross(sheet, dish, x, y, scale * 0.94);
  // The words are centred at 34% and may take 32% of the width, so they stay between 18% and 50%.
  if (isWide) await write(sheet, title, width * 0.34, height / 2, width * 0.32, width * 0.062, 8);
  else await write(sheet, title, width / 2, height * 0.2, width * 0.66, height * 0.1, 13);
  return sheet;
}

/**
 * Writes white words around a point, at most `space` wide and with about `letters` letters a line.
 */
async function write(
  sheet: Sheet,
  text: string,
  x: number,
  y: number,
  space: number,
  size: number,
  letters: number
): Promise<void> {
  // Fills each line until the next word would make it too long. With 13 letters, "Cook with love
  // today" becomes "Cook with" and "love today". A single word over the limit gets a line of its
  // own and isn't cut.
  const lines = text.split(' ').reduce<string[]>((all, word) => {
    const longer = `${all.at(-1) ?? ''} ${word}`.trim();
    return longer.length > letters && all.length > 0
      ? [...all, word]
      : [...all.slice(0, -1), longer];
  }, []);
  const written = await Promise.all(lines.map((line) => words(line, '#ffffff', size)));
  // One factor for all lines keeps their letters equally large: if the widest is 500 and the space
  // 400, all shrink to 0.8. The 1 keeps short words from being enlarged.
  const shrunk = Math.min(1, ...written.map(({ width }) => space / width));
  written.forEach(({ href, width, height }, index) => {
    // Centres the block on y. Two lines of size 50 start at y - 61 and at y.
    const top = y + (index - lines.length / 2) * size * shrunk * 1.22;
    sheet.image(href, x - (width * shrunk) / 2, top, width * shrunk, height * shrunk);
  });
}

export async function headline(text: string): Promise<Sheet> {
  const sheet = new Sheet(1200, 288, chance(text));
  const [left = '', right = ''] = await Promise.all(
    ['steaming-bowl', 'shallow-pan-of-food'].map(icon)
  );
  // The words keep their full size here. They have about 820 between the two illustrations, so a
  // title must be short enough for that.
  const { href, width, height } = await words(text, '#ffffff', 56);
  sheet.placed(98, 144, -8, 1, () => sheet.picture(left, 180));
  sheet.placed(1102, 144, 8, 1, () => sheet.picture(right, 180));
  sheet.image(href, 600 - width / 2, 144 - height / 2, width, height);
  return sheet;
}

/** The app's red with food scattered over it, faint enough to put buttons on. */
export async function kitchenWall(): Promise<Sheet> {
  const sheet = new Sheet(1080, 900, chance('wall'));
  const names = 'carrot lime egg garlic tomato mushroom herb banana avocado onion'.split(' ');
  const pictures = await Promise.all(names.map(icon));
  sheet.box(0, 0, 1080, 900, 0, sheet.slope('#ff9a86', '#f25f5c'));
  // The group makes everything inside it faint at once. It is written as raw markup, so it stays
  // open until the closing tag after the loop.
  sheet.add('<g opacity=".22">');
  for (let slot = 0; slot < 30; slot++) {
    // Six to a row, with every other row moved 90 to the right like bricks. Slot 7 lands at x 330
    // and y 260. The ten pictures don't divide evenly into rows of six, so a repeat isn't right
    // below its first.
    const x = (slot % 6) * 200 + (slot % 12 < 6 ? 40 : 130);
    sheet.placed(x, Math.floor(slot / 6) * 190 + 70, sheet.between(-40, 40), 1, () =>
      sheet.picture(pictures[slot % pictures.length] ?? '', 130)
    );
  }
  sheet.add('</g>');
  return sheet;
}

/** Many dishes close together on white, and a few words above them. */
export async function feast(title: string): Promise<Sheet> {
  const sheet = new Sheet(800, 1500, chance(title));
  const { href, width, height } = await words(title, '#fa7268', 74);
  sheet.image(href, 400 - width / 2, 20, width, height);
  const dishes = [
    ['soto-ayam', 540, 370],
    ['nasi-goreng', 226, 610],
    ['satay-ayam', 534, 840],
    ['gado-gado', 226, 1080],
    ['rendang', 566, 1290],
  ] as const;
  // One after another, not all at once, so that a lower dish reliably lies over the one above it.
  for (const [dish, x, y] of dishes) await serve(sheet, dish, x, y, 0.9);
  const beside = ['herb', 'hot-pepper', 'shrimp', 'garlic'];
  const pictures = await Promise.all(beside.map(icon));
  const spots = [
    [130, 280, -20],
    [700, 610, 20],
    [96, 850, -15],
    [716, 1080, 10],
  ] as const;
  // Pictures and spots are matched by position, so a new spot needs a name at the same place in
  // the list above.
  spots.forEach(([x, y, angle], index) =>
    sheet.placed(x, y, angle, 1, () => sheet.picture(pictures[index] ?? '', 130))
  );
  return sheet;
}
