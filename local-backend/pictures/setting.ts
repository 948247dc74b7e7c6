/** A dish on a laid table, seen from above. */
import { arrange } from './arrange';
import { dishes } from './dishes';
import { fillings } from './fillings';
import { icon } from './icons';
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
    arrange(sheet, toppings, room, base !== '', (name) => pictures[names.indexOf(name)] ?? '');
  });
}

const loadIcons = (names: string[]): Promise<string[]> => Promise.all(names.map(icon));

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
