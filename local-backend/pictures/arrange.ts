/** Arranges the toppings of a dish. */
import { pieces, usual, widths, type PieceName } from './pieces';
import type { Sheet } from './sheet';

/** Small toppings are scattered, large ones lie in the middle, all others around them. */
const scattered = 'chilli springOnion shallots peanut grain worm bubble ice'.split(' ');
const central = 'cone fish crab roast drizzle swirl noodles sauce skewers'.split(' ');

interface Topping {
  name: string;
  colour: string;
  count: number;
  width: number;
}

type Put = (topping: Topping, x: number, y: number, turn: number, scale: number) => void;

const around = (away: number, angle: number) =>
  [Math.cos(angle) * away, Math.sin(angle) * away] as const;

/**
 * The view of the dish: from the side everything is lower. `flat` and `thick` are the vertical
 * scales of the ground and of the toppings on it.
 */
export interface Ground {
  flat: number;
  thick: number;
  top: number;
}

export const fromAbove: Ground = { flat: 1, thick: 1, top: 0 };

/** Names that begin with "@" are illustrations of the icon set. */
export function arrange(
  sheet: Sheet,
  text: string,
  space: number,
  isFilled: boolean,
  iconOf: (name: string) => string,
  { flat, thick, top }: Ground
): void {
  const laid: [y: number, draw: () => void][] = [];
  const put: Put = ({ name, colour }, x, y, turn, scale) => {
    const draw = () => {
      if (name === 'cone' && flat < 1)
        sheet.placed(0, 0, 0, 0.8, () => pieces.coneAcross(sheet, colour));
      else if (name.startsWith('@')) sheet.picture(iconOf(name.slice(1)), 100);
      else pieces[name as PieceName](sheet, colour);
    };
    laid.push([y, () => sheet.placed(x, y * flat + top, turn, scale, draw, thick)]);
  };
  /** Draws from back to front, because nearer toppings cover those behind them. */
  const serve = () => {
    laid.sort(([a], [b]) => a - b);
    for (const [, draw] of laid.splice(0)) draw();
  };
  const toppings = text.split(', ').map(readTopping);
  const middle = toppings.filter(({ name }) => central.includes(name));
  const small = toppings.filter(({ name }) => scattered.includes(name));
  const leaves = toppings.find(({ name }) => name === 'leaf');
  const others = toppings.filter((one) => ![...middle, ...small, leaves].includes(one));
  const [main, ...sides] = others;
  const first = sheet.between(0, Math.PI * 2);

  for (const topping of middle) put(topping, 0, 0, sheet.between(-10, 10), (space / 185) * 1.12);
  serve();
  const isMainEverywhere = main && middle.length === 0 && (!isFilled || main.count > 5);
  if (isMainEverywhere) {
    // It moves aside for the others.
    const aside = !isFilled && sides.length > 0 ? 0.24 : 0;
    const share = (isFilled ? 1.75 : 2.9 - main.count * 0.08) * (1 - aside);
    const scale = Math.min(2, (space * share) / (main.width * Math.sqrt(main.count)));
    const [dx, dy] = around(-aside * space, first);
    for (const [away, angle] of spread(main.count)) {
      const [x, y] = around(away * (1 - aside) * space, angle + first);
      put(main, x + dx, y + dy, sheet.between(-24, 24), scale);
    }
    layRing(put, sides, space * 0.74, first, true);
  } else {
    layRing(put, others, space * (middle.length > 0 ? 0.8 : 0.54), first, false);
  }

  serve();
  if (leaves) {
    const isMiddleTaken = isMainEverywhere || middle.length > 0;
    const [x, y] = isMiddleTaken ? around(space * 0.8, first + Math.PI) : [0, 0];
    for (let leaf = 0; leaf < leaves.count; leaf++) {
      const turn = (leaf * 360) / Math.max(5, leaves.count) + first * 57;
      const [dx, dy] = around(26, (turn * Math.PI) / 180);
      put(leaves, x + dx, y + dy, turn, 1.15);
    }
  }
  for (const topping of small)
    for (let piece = 0; piece < topping.count; piece++) {
      const [x, y] = sheet.within(0, 0, space * 0.86);
      put(topping, x, y, sheet.between(0, 360), sheet.between(0.9, 1.25));
    }
  serve();
}

/** Reads "prawn#f5824a*3": name, colour and number. */
function readTopping(text: string): Topping {
  const [, name = '', colour, count = '1'] = /^(@?[\w-]+)(?:#(\w+))?(?:\*(\d+))?$/.exec(text) ?? [];
  const known = Object.entries(usual).find(([each]) => each === name)?.[1] ?? '#ffffff';
  const width = widths[name as PieceName] ?? (name.startsWith('@') ? 100 : 60);
  return { name, colour: colour ? `#${colour}` : known, count: Number(count), width };
}

/** Groups lie side by side along the rim, or along a part of it, each as wide as it needs. */
function layRing(put: Put, groups: Topping[], away: number, first: number, isPart: boolean): void {
  const total = groups.reduce((sum, { count, width }) => sum + count * width, 0);
  const whole = isPart ? Math.min(Math.PI * 1.1, (total * 1.1) / away) : Math.PI * 2;
  const scale = Math.min(1.6, Math.max(1, (whole * away * 1.12) / total));
  let angle = first - (isPart ? whole / 2 : 0);
  for (const topping of groups)
    for (let piece = 0; piece < topping.count; piece++) {
      const step = (whole * topping.width) / total;
      const [x, y] = around(away, angle + step / 2);
      put(topping, x, y, ((angle + step / 2) * 180) / Math.PI + 90, scale);
      angle += step;
    }
}

/** Positions for things of one size within a circle: how far from the middle, and at what angle. */
function spread(count: number): [away: number, angle: number][] {
  const ring = (size: number, away: number) =>
    Array.from({ length: size }, (_, index): [number, number] => [
      away,
      (index / size) * Math.PI * 2,
    ]);
  if (count === 1) return [[0, 0]];
  if (count < 6) return ring(count, 0.45);
  if (count < 9) return [...ring(count - 1, 0.62), [0, 0]];
  return [...ring(Math.ceil(count * 0.68), 0.7), ...ring(Math.floor(count * 0.32), 0.27)];
}
