/** The people of the sample data, their heads and shoulders. */
import { hairOf } from './hair';
import { icon } from './icons';
import { dishIn, serveAcross } from './setting';
import { chance, dark, light, Sheet } from './sheet';
import { anyDish } from './themes';

export type Kind = 'man' | 'scarf' | 'woman' | 'older-man' | 'older-woman';

const skins = '#f3c9a5 #d9a077 #f7d8bd #c08a60 #e8b88f #a06c48'.split(' ');
const tops = '#fff4e6 #3f6f78 #f2a541 #d9576b #56789f #7a9a5b #2f3b4c #e8846b'.split(' ');
const grounds = '#ffd3c2 #bfe0d6 #ffe0a3 #c9d8f2 #f6c6d3 #d9e6b8 #ffb59e #a9cfd9 #e3cdf0'.split(
  ' '
);
const scarves = '#f2b8a8 #41737a #f4ead9 #8a5a7a #6f94bd #c9745c #8fb08a #39404f'.split(' ');
const inks = '#2b1d1a #3a251d #1f1b20 #553322 #2b1d1a'.split(' ');

/**
 * Wraps around the end of the list, so a whole number from 0 up finds an entry however large it
 * is: 12 in a list of five gives the third.
 */
const at = (some: string[], index: number): string => some[index % some.length] ?? '';

/** Some people have one of these instead of a portrait. */
const pets = 'cat-face sunflower steaming-bowl dog-face hibiscus cactus cupcake'.split(' ');

/** "avatar-woman-12": people with consecutive numbers look different. */
export async function avatar(name: string): Promise<Sheet> {
  // The kind is matched as briefly as possible, which leaves the hyphen and digits to the rest:
  // "avatar-older-man-7" gives "older-man" and "7". A name that doesn't match at all becomes a
  // woman.
  const [, kind = 'woman', digits] = /^avatar-([a-z-]+?)-?(\d*)$/.exec(name) ?? [];
  // Without digits the name itself leads to a number from 0 to 89.
  const number = digits ? Number(digits) : Math.floor(chance(name)() * 90);
  const sheet = new Sheet(320, 320, chance(name));
  layGround(sheet, number);
  // Picks 22, 31, 40 and so on, while 4 and 13 remain people. Taking off 4 makes the division by 9
  // come out whole, so 22 gives the third entry and 31 the fourth.
  if (number > 15 && number % 9 === 4) {
    const picture = await icon(at(pets, (number - 4) / 9));
    sheet.placed(160, 164, 0, 1, () => sheet.picture(picture, 214));
  } else sheet.placed(160, 176, 0, 1.5, () => drawPerson(sheet, kind as Kind, number));
  return sheet;
}

function layGround(sheet: Sheet, number: number): void {
  // Neighbouring numbers are 2 or 3 apart here, and with nine colours that means they don't share
  // a ground.
  const ground = at(grounds, number * 2 + (number >> 3));
  const { width, height } = sheet;
  sheet.box(0, 0, width, height, 0, sheet.slope(light(ground, 0.35), dark(ground, 0.1)));
}

/** Featured cooks wear a chef's hat, and have pans and herbs beside them: "woman-15", or a name. */
export async function cook(name: string): Promise<Sheet> {
  const sheet = new Sheet(480, 480, chance(name));
  // A name without a number at its end leaves both parts open: the kind then depends on whether it
  // contains "tini", and the number is drawn from the name.
  const [, kind = /tini/.test(name) ? 'woman' : 'man', digits] =
    /^([a-z-]+)-(\d+)$/.exec(name) ?? [];
  const number = digits ? Number(digits) : Math.floor(chance(`cook ${name}`)() * 90);
  const [left = '', right = ''] = await Promise.all(['herb', at(tools, number)].map(icon));
  layGround(sheet, number);
  sheet.circle(240, 280, 210, '#ffffff', 'fill-opacity=".3"');
  sheet.placed(76, 130, -18, 1, () => sheet.picture(left, 140));
  sheet.placed(404, 130, 14, 1, () => sheet.picture(right, 140));
  sheet.placed(240, 288, 0, 1.9, () => drawPerson(sheet, kind as Kind, number, true));
  return sheet;
}

/** "cook-woman-15-laksa": the person of that avatar at the table, with their dish. */
export async function cookAt(name: string): Promise<Sheet> {
  const [, kind = '', digits, dish = ''] = /^cook-([a-z-]+?)-(\d+)-(.*)$/.exec(name) ?? [];
  const sheet = new Sheet(800, 600, chance(name));
  const number = Number(digits);
  // The same sum as in layGround, so the wall has the colour behind that person's avatar. Change
  // both together.
  const wall = at(grounds, number * 2 + (number >> 3));
  sheet.box(0, 0, 800, 600, 0, sheet.slope(light(wall, 0.45), dark(wall, 0.12)));
  // Each entry holds a pair, so one number chooses two things that go together.
  const things = at(
    ['~potted-plant ~pot-of-food', '~teapot ~herb', '~jar ~cooking', '~red-paper-lantern ~cactus'],
    number
  );
  const [left = '', right = ''] = await Promise.all(things.split(' ').map(icon));
  // Mirrors the scene. Odd numbers put the first thing at 150, the second at 660 and the person at
  // 424; even ones put them at 650, 140 and 376.
  const side = number % 2 ? 1 : -1;
  sheet.box(0, 170, 800, 14, 0, dark(wall, 0.3), 'fill-opacity=".5"');
  sheet.placed(400 - side * 250, 100, 0, 1, () => sheet.picture(left, 160));
  sheet.placed(400 + side * 260, 98, 0, 1, () => sheet.picture(right, 150));
  // The person has to come before the table: at this size the shoulders reach down to about y 349,
  // and the table top, from 310, covers what is below its edge.
  sheet.placed(400 + side * 24, 154, side * 3, 1.5, () =>
    drawPerson(sheet, kind as Kind, number, number % 4 === 1)
  );
  const table = at(['#d9a06a', '#f0d6b4', '#a96f45', '#f1ece6'], number);
  sheet.box(0, 310, 800, 290, 0, sheet.down(dark(table, 0.08), light(table, 0.15)));
  sheet.box(0, 310, 800, 5, 0, '#ffffff', 'fill-opacity=".4"');
  // High enough for the words that cover the lower part of a tile.
  await serveAcross(sheet, dishIn(dish) ?? anyDish(dish), 400 - side * 34, 382, 0.54);
  sheet.lightUp();
  return sheet;
}

const tools = 'cooking shallow-pan-of-food steaming-bowl hot-pepper pot-of-food'.split(' ');

/**
 * Draws around the origin, and callers place and scale the result. The order is the layering: hair
 * at the back, neck, ears, face, features, beard, front hair, hat and glasses. Moving a step
 * changes what covers what.
 */
function drawPerson(sheet: Sheet, kind: Kind, number: number, isCook = false): void {
  const isOld = kind.startsWith('older');
  const isMan = kind === 'man' || kind === 'older-man';
  // The multipliers spread consecutive numbers over the colours, and the shift varies the pattern.
  // Number 12 gives 60 + 3 = 63, which is 3 in a list of six.
  const skin = at(skins, number * 5 + (number >> 2));
  const ink = isOld ? at(['#d8d4d0', '#b5aeaa', '#eceae6'], number) : at(inks, number);
  const hair = hairOf(kind, number);
  hair.back?.(sheet, ink);
  // There are eight tops, and steps of 3 visit all of them before one repeats.
  neck(sheet, skin, isCook ? '#fffdf8' : at(tops, number * 3));
  if (kind !== 'scarf') ears(sheet, skin, !isMan && number % 2 === 0);
  sheet.path(face, sheet.lit(skin, 0.14));
  // Brows of older people get a darker grey than their hair, whose palest tone would hardly show
  // on the skin.
  features(sheet, { skin, ink: isOld ? '#8d8682' : ink, number, isMan, isOld });
  if (isMan) beard(sheet, ink, number);
  // With a scarf, the front part is the cloth, so it takes a scarf colour instead of the hair's.
  hair.front(sheet, kind === 'scarf' ? at(scarves, number * 3 + 1) : ink);
  if (isCook) hat(sheet);
  if (number % 7 === 3 || (isOld && number % 2 === 0))
    glasses(sheet, at(['#33261f', '#b5543c', '#3f5a75'], number));
}

const face = 'M-50 -22C-52 -78 52 -78 50 -22C50 24 30 58 0 58C-30 58 -50 24 -50 -22Z';

function neck(sheet: Sheet, skin: string, top: string): void {
  // The neck lies on the clothes, and the collar line follows its lower edge. The face is drawn
  // later and hides the top of the neck.
  sheet.path('M-98 130C-96 90 -60 80 -22 74H22C60 80 96 90 98 130Z', sheet.lit(top, 0.15));
  sheet.path('M-20 36H20V74Q0 98 -20 74Z', dark(skin, 0.16));
  sheet.line('M-25 74Q0 104 25 74', dark(top, 0.25), 4, 'stroke-opacity=".5"');
}

function ears(sheet: Sheet, skin: string, hasRings: boolean): void {
  for (const side of [-1, 1]) {
    // The ears are centred on the edge of the face, which is drawn afterwards and covers their
    // inner halves.
    sheet.oval(side * 50, -8, 9, 13, dark(skin, 0.08));
    if (hasRings) sheet.circle(side * 53, 9, 4.5, '#f7c948');
  }
}

interface Looks {
  skin: string;
  ink: string;
  number: number;
  isMan: boolean;
  isOld: boolean;
}

function features(sheet: Sheet, { skin, ink, number, isMan, isOld }: Looks): void {
  // Laughing closes the eyes to arcs and opens the mouth. Multiples of three have the open mouth
  // too, so 3 smiles with open eyes, 6 laughs, and 4 has only a line for lips.
  const isLaughing = number % 5 === 1;
  for (const side of [-1, 1]) {
    sheet.oval(side * 29, 16, 11, 7, '#f0705f', 'fill-opacity=".22"');
    const brow = `M${side * 11} -${number % 2 ? 27 : 25}Q${side * 21} -33 ${side * 32} -${isMan ? 25 : 26}`;
    sheet.line(brow, ink, isMan ? 5.5 : 3.6);
    if (isLaughing) sheet.line(`M${side * 14} -7Q${side * 21} -16 ${side * 28} -7`, '#2b1d1a', 4);
    else {
      sheet.oval(side * 21, -9, 5.6, 7, '#2b1d1a');
      // The gleam is shifted left in both eyes instead of being mirrored, so the light seems to
      // come from one side.
      sheet.circle(side * 21 - 1.8, -12, 2, '#ffffff');
      if (!isMan) sheet.line(`M${side * 25} -14L${side * 30} -17`, '#2b1d1a', 2.6);
    }
    if (isOld)
      sheet.line(
        `M${side * 34} -4L${side * 39} -7M${side * 34} 0H${side * 40}`,
        dark(skin, 0.3),
        1.8
      );
  }
  sheet.line('M-4 9Q0 13 5 9', dark(skin, 0.32), 3);
  const lips = isMan ? dark(skin, 0.45) : at(['#c8453f', '#b8505a', '#a8443a'], number);
  if (isLaughing || number % 3 === 0) {
    sheet.path('M-17 23Q0 29 17 23Q13 42 0 42Q-13 42 -17 23Z', '#8a2a2a');
    sheet.path('M-14 25Q0 30 14 25Q13 31 0 32Q-13 31 -14 25Z', '#ffffff');
  } else sheet.line('M-14 26Q0 38 14 26', lips, 4.2);
}

function beard(sheet: Sheet, ink: string, number: number): void {
  const full =
    'M-49 -4C-48 36 -28 62 0 62C28 62 48 36 49 -4C42 12 32 16 19 18Q0 12 -19 18C-32 16 -42 12 -49 -4Z';
  // Of six consecutive numbers one has a full beard and one a moustache. The full beard covers the
  // mouth that features has drawn, so lips are drawn again on top of it.
  if (number % 6 === 2) {
    sheet.path(full, ink, 'fill-opacity=".92"');
    sheet.line('M-12 28Q0 36 12 28', '#f3a79a', 4.5);
  } else if (number % 6 === 5)
    sheet.path('M-19 21Q-10 13 0 17Q10 13 19 21Q8 23 0 21Q-8 23 -19 21Z', ink);
}

function glasses(sheet: Sheet, frame: string): void {
  sheet.line('M-7 -10Q0 -15 7 -10M-35 -12L-49 -16M35 -12L49 -16', frame, 3.4);
  // The lenses have the same centres as the eyes in features, 21 to the side and 9 up, and have to
  // move with them.
  for (const side of [-1, 1])
    sheet.circle(
      side * 21,
      -9,
      14,
      '#ffffff',
      `fill-opacity=".18" stroke="${frame}" stroke-width="3.4"`
    );
}

function hat(sheet: Sheet): void {
  sheet.path(
    'M-50 -52C-84 -78 -60 -116 -30 -106C-20 -126 20 -126 30 -106C60 -116 84 -78 50 -52Z',
    sheet.lit('#ffffff', 0.1)
  );
  // The band comes last, to cover the lower edge of the crown and the hair under it.
  sheet.box(-51, -62, 102, 24, 6, sheet.across('#fffdf8', '#e9dfd6'));
}
