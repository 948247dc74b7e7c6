/** Hair, scarves and hats, on a head whose face is 100 wide. */
import type { Kind } from './portraits';
import { dark, light, type Piece, type Sheet } from './sheet';

interface Hair {
  /** What hangs behind the shoulders. */
  back?: Piece;
  /**
   * Required, so a head without hair carries a piece that draws nothing, like the last entry of
   * the men's list, instead of leaving this out.
   */
  front: Piece;
}

/**
 * Has to stay above the lists, which call it while the module loads: a const cannot be used before
 * its own line. The pieces written as functions further down are hoisted and have no such limit.
 */
const shape =
  (outline: string, gloss = ''): Piece =>
  (sheet, ink) => {
    sheet.path(outline, sheet.lit(ink, 0.16));
    if (gloss) sheet.line(gloss, light(ink, 0.4), 5, 'stroke-opacity=".35"');
  };

const fringe =
  'M-54 -6C-66 -96 66 -96 54 -6C50 -22 46 -34 38 -42Q0 -22 -38 -42C-46 -34 -50 -22 -54 -6Z';
const parted =
  'M-54 0C-68 -96 66 -100 54 0C52 -24 44 -42 22 -54C6 -36 -30 -32 -44 -30C-50 -22 -53 -12 -54 0Z';
const middle = 'M-54 4C-68 -94 68 -94 54 4C52 -24 34 -46 0 -60C-34 -46 -52 -24 -54 4Z';

const women: Hair[] = [
  {
    back: shape('M-58 -20C-70 -104 70 -104 58 -20C64 30 66 70 58 100H-58C-66 70 -64 30 -58 -20Z'),
    front: shape(fringe, 'M-30 -57Q0 -69 30 -57'),
  },
  {
    back: curls(
      [
        [-52, -40],
        [-62, -8],
        [-60, 26],
        [-48, 52],
        [52, -40],
        [62, -8],
        [60, 26],
        [48, 52],
        [0, -76],
        [-32, -68],
        [32, -68],
      ],
      24
    ),
    front: shape(parted),
  },
  {
    back: shape('M-60 -10C-74 -106 74 -106 60 -10C68 20 62 44 50 50H-50C-62 44 -68 20 -60 -10Z'),
    front: shape(parted, 'M-10 -65Q22 -67 38 -47'),
  },
  { back: bun, front: shape(middle, 'M-36 -41Q-24 -59 -8 -63') },
  {
    back: shape('M40 -60C96 -70 104 10 82 66C74 78 64 62 68 40C72 4 60 -20 36 -30Z'),
    front: shape(parted, 'M-20 -61Q4 -71 26 -61'),
  },
  {
    back: shape(
      'M-58 -10C-72 -104 72 -104 58 -10C80 20 56 44 72 74C78 96 60 106 44 104H-44C-60 106 -78 96 -72 74C-56 44 -80 20 -58 -10Z'
    ),
    front: shape(middle, 'M14 -63Q34 -57 42 -37'),
  },
  {
    front: shape(
      'M-53 4C-70 -100 68 -104 55 2C50 -16 48 -28 40 -40C14 -26 -8 -30 -22 -44C-32 -30 -46 -22 -53 4Z',
      'M-4 -65Q24 -69 38 -49'
    ),
  },
  { back: braids, front: shape(middle) },
  {
    back: shape(
      'M-60 -14C-74 -108 74 -108 60 -14C66 8 64 28 58 34L40 20H-40L-58 34C-64 28 -66 8 -60 -14Z'
    ),
    front: shape(fringe, 'M-26 -59Q0 -69 26 -59'),
  },
];

const men: Hair[] = [
  {
    front: shape(
      'M-53 -12C-64 -92 62 -98 53 -12C50 -24 46 -32 42 -38C16 -34 -14 -38 -34 -46C-42 -36 -48 -26 -53 -12Z',
      'M-20 -61Q6 -69 28 -59'
    ),
  },
  {
    front: shape(
      'M-52 -14C-58 -50 -56 -68 -34 -76C-14 -104 52 -96 50 -62C56 -48 54 -28 52 -14C48 -30 44 -40 36 -48C10 -56 -20 -54 -38 -44C-46 -36 -50 -26 -52 -14Z',
      'M-16 -73Q14 -83 36 -65'
    ),
  },
  {
    front: curls(
      [
        [-44, -34],
        [-34, -54],
        [-16, -66],
        [4, -70],
        [24, -64],
        [40, -50],
        [46, -32],
        [-4, -54],
        [18, -52],
      ],
      16
    ),
  },
  {
    front: shape(
      'M-51 -18C-58 -84 58 -84 51 -18C48 -32 42 -44 30 -50Q0 -58 -30 -50C-42 -44 -48 -32 -51 -18Z'
    ),
  },
  {
    front: shape(
      'M-54 -6C-70 -100 70 -100 54 -6C52 -24 46 -38 34 -48C20 -38 10 -44 0 -52C-10 -38 -24 -36 -36 -44C-46 -34 -52 -22 -54 -6Z',
      'M8 -65Q30 -63 42 -43'
    ),
  },
  { front: cap },
  {
    back: shape('M-56 -10C-70 -104 70 -104 56 -10C62 18 58 36 50 42H-50C-58 36 -62 18 -56 -10Z'),
    front: shape(middle),
  },
  { front: () => {} },
];

/**
 * The first outline is two closed halves mirrored at x = 0, one for each side of the head, which
 * leaves the crown bare. The other two are the men's own objects, picked by position, so
 * reordering that list changes this one too.
 */
const older: Hair[] = [
  {
    front: shape(
      'M-54 -2C-66 -50 -52 -62 -44 -58C-46 -40 -48 -24 -46 -14ZM54 -2C66 -50 52 -62 44 -58C46 -40 48 -24 46 -14Z'
    ),
  },
  men[0] as Hair,
  men[3] as Hair,
];
/**
 * Picked by position as well. The cast checks nothing at run time: if the women's list became too
 * short, an undefined entry would land here and hairOf would answer with the scarf.
 */
const olderWomen = [women[3], women[6], women[8]] as Hair[];

export function hairOf(kind: Kind, number: number): Hair {
  // A kind without an entry in this table gets the women's list.
  const some =
    { man: men, scarf: [scarf], woman: women, 'older-man': older, 'older-woman': olderWomen }[
      kind
    ] ?? women;
  // Doubling alone would reach just the even places of a list of even length; the shift adds one
  // more for every eight numbers. With the eight men, 0 to 7 give places 0, 2, 4, 6 twice over,
  // and 8 gives 17 % 8 = 1. A negative number can yield a negative place, which holds nothing,
  // hence the scarf.
  return some[(number * 2 + (number >> 3)) % some.length] ?? scarf;
}

function curls(points: [x: number, y: number][], size: number): Piece {
  return (sheet, ink) => {
    for (const [x, y] of points) sheet.circle(x, y, size, sheet.lit(ink, 0.2));
  };
}

function bun(sheet: Sheet, ink: string): void {
  sheet.circle(0, -88, 25, sheet.lit(ink, 0.2));
  // Drawn after the knot, so it hides the knot's lower part. The knot reaches up to -113 and this
  // circle to -98, so 15 units stand out on top.
  sheet.circle(0, -40, 58, ink);
}

function braids(sheet: Sheet, ink: string): void {
  // Each braid goes down from y 10 to 86 in steps of 19, while its knots drift outwards from 58 to
  // 64 and narrow from 13 to 9.
  for (const side of [-1, 1])
    for (let knot = 0; knot < 5; knot++)
      sheet.oval(side * (58 + knot * 1.5), 10 + knot * 19, 13 - knot, 12, sheet.lit(ink, 0.22));
  sheet.circle(0, -34, 58, ink);
}

function cap(sheet: Sheet): void {
  sheet.path('M-53 -30C-58 -94 58 -94 53 -30Q0 -46 -53 -30Z', sheet.lit('#d9534a', 0.2));
  sheet.path('M-56 -30Q0 -56 62 -30Q76 -18 60 -20Q0 -38 -56 -30Z', dark('#d9534a', 0.25));
}

/**
 * The second outline in the path is the opening for the face: under the even-odd rule, what lies
 * inside both outlines stays unpainted. The opening is 88 wide, so the cloth overlaps the edges of
 * a face of 100.
 */
const scarf: Hair = {
  front(sheet, colour) {
    // A ring round the face that falls over the shoulders.
    sheet.path(
      'M-66 -14C-74 -108 74 -108 66 -14C70 30 84 60 92 120H-92C-84 60 -70 30 -66 -14ZM-44 -20C-46 20 -28 56 0 56C28 56 46 20 44 -20C42 -62 -42 -62 -44 -20Z',
      sheet.lit(colour, 0.18),
      'fill-rule="evenodd"'
    );
    sheet.line(
      'M-50 30C-30 80 40 70 74 96M52 24C40 58 10 72 -20 78',
      dark(colour, 0.3),
      4,
      'stroke-opacity=".35"'
    );
    sheet.line('M-46 -22C-44 -66 44 -66 46 -22', light(colour, 0.5), 4, 'stroke-opacity=".5"');
  },
};
