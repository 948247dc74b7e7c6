/** A dish on a laid table, seen from above. */
import { dishes } from './dishes';
import { fillings } from './fillings';
import { icon } from './icons';
import { pieces, usual, widths, type PieceName } from './pieces';
import { chance, dark, light, Sheet } from './sheet';
import { vessels } from './vessels';

const tables = [
  '#f0c3a0',
  '#f3d3a6',
  '#f2b55c',
  '#f4c9bd',
  '#e58d6f',
  '#b9d3c0',
  '#7fb0a8',
  '#9dbbd6',
  '#e3b5b8',
  '#dcc6a6',
];
const cloths = ['#fa7268', '#6fa89c', '#f6b75a', '#fff6e8', '#8aa9c9', '#d9836a'];

/** Small things lie anywhere, large ones in the middle; all others get a place of their own. */
const scattered = 'chilli springOnion shallots peanut grain worm bubble ice'.split(' ');
const central = 'cone fish crab roast drizzle swirl noodles sauce skewers'.split(' ');

interface Topping {
  name: string;
  colour: string;
  count: number;
}

/** The dish whose picture a file's name asks for: "laksa-2" is laksa on another table. */
export const dishIn = (name: string): string | undefined =>
  Object.keys(dishes)
    .filter((dish) => name === dish || name.startsWith(`${dish}-`))
    .sort((a, b) => b.length - a.length)[0];

/** Draws a dish on its table, with the ingredients beside it. */
export async function drawDish(name: string, dish: string): Promise<Sheet> {
  const sheet = new Sheet(800, 600, chance(name));
  const isClose = name.endsWith('-close');
  layTable(sheet);
  if (!isClose) {
    const beside = dishes[dish]?.split('; ')[3]?.split(' ') ?? [];
    layBeside(sheet, await loadIcons(beside));
  }
  const x = 400 + sheet.between(-22, 22) + (isClose ? 90 : 0);
  await serve(sheet, dish, x, 300 + sheet.between(-8, 8), isClose ? 1.5 : 1);
  sheet.lightUp();
  return sheet;
}

/** Draws the dish alone, its plate about 480 wide. */
export async function serve(
  sheet: Sheet,
  dish: string,
  x: number,
  y: number,
  scale: number
): Promise<void> {
  const [vessel = '', filling = '', toppings = ''] = (dishes[dish] ?? '').split('; ');
  const names = [...toppings.matchAll(/@([\w-]+)/g)].map(([, name = '']) => name);
  const pictures = await loadIcons(names);
  sheet.placed(x, y, sheet.between(-25, 25), scale, () => {
    const [kind = '', colour = 'fbf5ea'] = vessel.split('#');
    const room = vessels[kind as keyof typeof vessels](sheet, `#${colour}`);
    const [base = '', baseColour] = filling.split('#');
    if (base) fillings[base as keyof typeof fillings](sheet, room, `#${baseColour}`);
    arrange(
      sheet,
      toppings.split(', ').map(readTopping),
      room,
      base !== '',
      (name) => pictures[names.indexOf(name)] ?? ''
    );
  });
}

const loadIcons = (names: string[]): Promise<string[]> => Promise.all(names.map(icon));

function readTopping(text: string): Topping {
  const [, name = '', colour, count = '1'] = /^(@?[\w-]+)(?:#(\w+))?(?:\*(\d+))?$/.exec(text) ?? [];
  const known = Object.entries(usual).find(([each]) => each === name)?.[1] ?? '#ffffff';
  return { name, colour: colour ? `#${colour}` : known, count: Number(count) };
}

function layTable(sheet: Sheet): void {
  const table = tables[Math.floor(sheet.random() * tables.length)] ?? '';
  const { width, height } = sheet;
  sheet.box(0, 0, width, height, 0, sheet.slope(light(table, 0.3), dark(table, 0.08)));
  if (sheet.random() < 0.5)
    for (let plank = 1; plank < 5; plank++) {
      const y = plank * 125 + sheet.between(-8, 8);
      sheet.line(`M0 ${y}H${width}`, dark(table, 0.3), 3, 'stroke-opacity=".3"');
      sheet.line(`M0 ${y + 3}H${width}`, light(table, 0.6), 2, 'stroke-opacity=".4"');
    }
  const cloth = cloths[Math.floor(sheet.random() * cloths.length)] ?? '';
  const side = sheet.random() < 0.5 ? 150 : 650;
  sheet.placed(side, sheet.between(260, 360), sheet.between(-28, 28), 1, () => {
    sheet.box(-142, -222, 300, 460, 8, '#4a1f0c', 'fill-opacity=".16"');
    sheet.box(-150, -230, 300, 460, 8, sheet.slope(light(cloth, 0.35), cloth));
    for (const x of [-126, -114, 114, 126])
      sheet.line(`M${x} -230V230`, light(cloth, 0.75), 4, 'stroke-opacity=".65"');
  });
}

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

function arrange(
  sheet: Sheet,
  toppings: Topping[],
  room: number,
  isFilled: boolean,
  iconOf: (name: string) => string
): void {
  const put = ({ name, colour }: Topping, x: number, y: number, turn: number, scale: number) =>
    sheet.placed(x, y, turn, scale, () => {
      if (name.startsWith('@')) sheet.picture(iconOf(name.slice(1)), 100);
      else pieces[name as PieceName](sheet, colour);
    });
  const around = (away: number, angle: number) =>
    [Math.cos(angle) * away, Math.sin(angle) * away] as const;
  const first = sheet.between(0, Math.PI * 2);

  const middle = toppings.filter(({ name }) => central.includes(name));
  const [main, ...sides] = toppings.filter(
    ({ name }) => ![...central, ...scattered, 'leaf'].includes(name)
  );
  const isFull = main && middle.length === 0 && (!isFilled || main.count > 5);
  // What fills the dish makes room for what lies beside it.
  const aside = isFull && !isFilled && sides.length > 0 ? 0.24 : 0;
  const ring = isFull ? sides : main ? [main, ...sides] : [];

  for (const topping of middle) put(topping, 0, 0, sheet.between(-10, 10), (room / 185) * 1.12);
  if (isFull) {
    const { count, name } = main;
    const [dx, dy] = around(-aside * room, first);
    const size =
      (room * (isFilled ? 1.75 : 2.9 - count * 0.08) * (1 - aside)) /
      (widthOf(name) * Math.sqrt(count));
    for (const [away, angle] of spread(count)) {
      const [x, y] = around(away * (1 - aside) * room, angle + first);
      const turn = name === 'skewer' ? 0 : sheet.between(-24, 24);
      put(main, x + dx, y + dy, turn, Math.min(2, size));
    }
  }

  // Groups lie side by side along the rim, each as wide as it needs.
  const away = room * (isFull ? 0.74 : middle.length > 0 ? 0.8 : 0.54);
  const total = ring.reduce((sum, { count, name }) => sum + count * widthOf(name), 0);
  const whole = isFull ? Math.min(Math.PI * 1.1, (total * 1.1) / away) : Math.PI * 2;
  const scale = Math.min(1.6, Math.max(1, (whole * away * 1.12) / total));
  let angle = first - (isFull ? whole / 2 : 0);
  for (const topping of ring)
    for (let piece = 0; piece < topping.count; piece++) {
      const step = (whole * widthOf(topping.name)) / total;
      const [x, y] = around(away, angle + step / 2);
      put(topping, x, y, ((angle + step / 2) * 180) / Math.PI + 90, scale);
      angle += step;
    }

  for (const topping of toppings) {
    const { count, name } = topping;
    if (name === 'leaf') {
      const [x, y] = isFull || middle.length > 0 ? around(room * 0.8, first + Math.PI) : [0, 0];
      for (let leaf = 0; leaf < count; leaf++) {
        const turn = (leaf * 360) / Math.max(5, count) + first * 57;
        const [dx, dy] = around(26, (turn * Math.PI) / 180);
        put(topping, x + dx, y + dy, turn, 1.15);
      }
    }
    if (scattered.includes(name))
      for (let piece = 0; piece < count; piece++) {
        const [x, y] = sheet.within(0, 0, room * 0.86);
        put(topping, x, y, sheet.between(0, 360), sheet.between(0.9, 1.25));
      }
  }
}

const widthOf = (name: string) => widths[name as PieceName] ?? (name.startsWith('@') ? 100 : 60);

/** Places for so many things of one size within a circle: how far from the middle, and at what angle. */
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
