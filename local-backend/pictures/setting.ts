/** A dish on its table: from above, across the table, cropped, or close. */
import { arrange, fromAbove, type Ground } from './arrange';
import { dishes } from './dishes';
import { fillings } from './fillings';
import { icon } from './icons';
import { chance, Sheet } from './sheet';
import { layStove, layTable, layTableAcross } from './tables';
import { ACROSS, footOf, stand, vessels, type VesselName } from './vessels';

/** The dish in a file's name: "laksa-2" is laksa on another table. */
export const dishIn = (name: string): string | undefined =>
  [...dishes.keys()]
    .filter((dish) => name === dish || name.startsWith(`${dish}-`))
    .sort((a, b) => b.length - a.length)[0];

/** Cakes are only drawn from above. */
const isFlat = (dish: string) => /^[^;]*; (cake|ring)/.test(dishes.get(dish) ?? '');

/** Whether a dish can be shown in a wok. */
const isFried = (dish: string) =>
  /^(plate|wok|bowl|pot)[^;]*; (rice|noodles|sauce|soup|leaves)/.test(dishes.get(dish) ?? '');

const views = ['top', 'side', 'close', 'side', 'corner', 'side-close', 'top', 'stove'];

/** The end of the file's name says how the dish is seen; without it the view is random. */
function viewOf(name: string, dish: string): string {
  // The sample films begin with this view, and so must their covers.
  if (name.endsWith('-video')) return 'side';
  const asked = views.findLast((view) => name.endsWith(`-${view}`));
  const view = asked ?? views[Math.floor(chance(`view ${name}`)() * views.length)] ?? 'top';
  const isPossible = view === 'stove' ? isFried(dish) : !view.startsWith('side') || !isFlat(dish);
  return isPossible ? view : 'corner';
}

/** Draws a dish on its table, with the ingredients beside it. */
export async function drawDish(name: string, dish: string): Promise<Sheet> {
  const sheet = new Sheet(800, 600, chance(name));
  const view = viewOf(name, dish);
  const [vessel = '', , , things = ''] = (dishes.get(dish) ?? '').split('; ');
  const beside = things.split(' ');
  const x = 400 + sheet.between(-22, 22);
  const y = 300 + sheet.between(-8, 8);
  if (view.startsWith('side')) {
    const [scale, dx, dy] = view === 'side' ? [1.22, 0, 60] : [1.65, 60, 80];
    const foot = footOf(vessel.split('#')[0] as VesselName) * scale;
    layTableAcross(sheet, x + dx, y + dy + foot);
    layBehind(sheet, await loadIcons(beside.map((one) => `~${one}`)));
    await serveAcross(sheet, dish, x + dx, y + dy, scale);
  } else if (view === 'stove') {
    layStove(sheet);
    await serve(sheet, dish, 400, 300, 1.12, 'wok');
  } else if (view === 'close') {
    layTable(sheet, x, y);
    await serve(sheet, dish, x + 70, y, 1.6);
  } else {
    const [scale, dx, dy] = view === 'top' ? [1, 0, 0] : [1.22, 70, 50];
    layTable(sheet, x + dx, y + dy);
    layBeside(sheet, await loadIcons(beside));
    await serve(sheet, dish, x + dx, y + dy, scale);
  }
  sheet.lightUp();
  return sheet;
}

/** Draws the dish alone, seen from above, its plate about 480 wide. */
export async function serve(
  sheet: Sheet,
  dish: string,
  x: number,
  y: number,
  scale: number,
  vessel?: VesselName
): Promise<void> {
  const fill = await preparing(dish, vessel);
  sheet.placed(x, y, sheet.between(-25, 25), scale, () => fill(sheet, false));
}

/** The same from the side. Cakes are seen from above, and smaller. */
export async function serveAcross(
  sheet: Sheet,
  dish: string,
  x: number,
  y: number,
  scale: number
): Promise<void> {
  if (isFlat(dish)) return serve(sheet, dish, x, y - 24 * scale, scale * 0.76);
  const fill = await preparing(dish);
  sheet.placed(x, y, 0, scale, () => fill(sheet, true));
}

/** Loads the illustrations of a dish. Returns the function that draws it at the origin. */
async function preparing(dish: string, otherVessel?: VesselName) {
  const [usual = '', filling = '', toppings = ''] = (dishes.get(dish) ?? '').split('; ');
  const names = [...toppings.matchAll(/@([\w-]+)/g)].map(([, name = '']) => name);
  const pictures = await loadIcons(names);
  const iconOf = (name: string) => pictures[names.indexOf(name)] ?? '';
  const [kind = '', code = 'fbf5ea'] = usual.split('#');
  const [base = '', baseColour] = filling.split('#');
  const vessel = otherVessel ?? (kind as VesselName);

  return (sheet: Sheet, isAcross: boolean) => {
    const rise = stand(sheet, vessel, `#${code}`, isAcross);
    let space = 0;
    const open = () => (space = vessels[vessel](sheet, `#${code}`));
    sheet.placed(0, -rise, 0, 1, open, isAcross ? ACROSS : 1);
    const ground = isAcross ? lieAcross(base, space, rise) : fromAbove;
    if (base) {
      const pour = () => fillings[base as keyof typeof fillings](sheet, space, `#${baseColour}`);
      sheet.placed(0, ground.top, 0, 1, pour, ground.flat);
    }
    arrange(sheet, toppings, space, base !== '', iconOf, ground);
  };
}

const heaps = 'rice noodles leaves ice'.split(' ');

/** From the side, a heap of rice rises above the rim, and a soup doesn't. */
function lieAcross(filling: string, space: number, rise: number): Ground {
  const flat = heaps.includes(filling) ? 0.74 : ACROSS;
  return { flat, thick: 0.82, top: (ACROSS - flat) * space - rise };
}

const loadIcons = (names: string[]): Promise<string[]> => Promise.all(names.map(icon));

/** Ingredients round the dish, partly cut off by the edge. */
function layBeside(sheet: Sheet, pictures: string[]): void {
  const corners = [
    [84, 84],
    [716, 92],
    [92, 520],
    [712, 514],
  ] as const;
  const first = Math.floor(sheet.random() * 4);
  pictures.forEach((picture, index) => {
    const [x, y] = corners[(first + index) % 4] ?? corners[0];
    const size = sheet.between(158, 196);
    const [dx, dy] = [sheet.between(-14, 14), sheet.between(-14, 14)];
    sheet.placed(x + dx, y + dy, sheet.between(-40, 40), 1, () => sheet.picture(picture, size));
  });
}

/** The same behind it, out of focus. */
function layBehind(sheet: Sheet, pictures: string[]): void {
  const points = [
    [96, 190],
    [706, 180],
    [sheet.random() < 0.5 ? 214 : 590, 148],
  ] as const;
  pictures.slice(0, 3).forEach((picture, index) => {
    const [x, y] = points[2 - index] ?? points[0];
    const size = sheet.between(180, 220) - (index === 0 ? 30 : 0);
    sheet.placed(x + sheet.between(-16, 16), y, sheet.between(-10, 10), 1, () =>
      sheet.picture(picture, size)
    );
  });
}
