/** Tables, what lies on them, and the kitchen behind them. */
import { dark, light, type Sheet } from './sheet';
import { ACROSS } from './vessels';

/**
 * Planks and the table seen from the side both draw from these.
 */
const woods = '#e9c39a #d9a06a #a96f45 #70493a #f0d6b4 #5c4a44'.split(' ');
const paints = '#f4c9bd #b9d3c0 #7fb0a8 #9dbbd6 #f2b55c #e58d6f #e3b5b8 #4f7f7c #3f5a75'.split(' ');
const walls = '#f6d9c4 #dfe6d6 #c9dbe3 #f3e0b8 #5f6f6a #7a5a4c #f1cfc9'.split(' ');
/**
 * The marble top compares its pick with the last of these by its text, so a changed dark stone has
 * to be changed there too, or its veins turn dark on dark.
 */
const stones = '#f1ece6 #e4e2df #4a4c50'.split(' ');
const cloths = '#fa7268 #6fa89c #f6b75a #fff6e8 #8aa9c9 #d9836a #47677a'.split(' ');

type Table = (sheet: Sheet) => void;

/**
 * Covers the whole sheet, so a table calls it before it draws anything else.
 */
const fill = (sheet: Sheet, colour: string) =>
  sheet.box(
    0,
    0,
    sheet.width,
    sheet.height,
    0,
    sheet.slope(light(colour, 0.22), dark(colour, 0.12))
  );

/** Seen from above. */
const tables: Table[] = [
  function planks(sheet) {
    const wood = sheet.pick(woods);
    fill(sheet, wood);
    let grain = '';
    let joints = '';
    for (let plank = 0; plank < 5; plank++) {
      // Plank tops lie near -20, 110, 240, 370 and 500, each moved by up to 6, so that the first
      // one begins above the sheet.
      const y = plank * 130 - 20 + sheet.between(-6, 6);
      joints += `M0 ${y.toFixed()}H${sheet.width}`;
      for (let line = 1; line < 5; line++) {
        // Only the middle of a grain line is pulled, by up to 14; both ends keep the same height.
        // The four lines lie 26 to 104 below the joint, inside a plank of 130.
        const bend = (y + line * 26 + sheet.between(-14, 14)).toFixed();
        const end = (y + line * 26).toFixed();
        grain += `M0 ${end}Q${sheet.between(200, 600).toFixed()} ${bend} ${sheet.width} ${end}`;
      }
    }
    sheet.line(grain, dark(wood, 0.4), 2, 'stroke-opacity=".16"');
    sheet.line(joints, dark(wood, 0.5), 4, 'stroke-opacity=".4"');
  },
  function painted(sheet) {
    fill(sheet, sheet.pick(paints));
  },
  function marble(sheet) {
    const stone = sheet.pick(stones);
    fill(sheet, stone);
    // Every call gives another vein. It starts on the upper edge and falls 240 and then 360, which
    // is 600 in all; "t" mirrors the first bend, so the two parts join smoothly.
    const vein = () => {
      const x = sheet.between(-100, 800);
      return `M${x.toFixed()} 0q${sheet.between(20, 90).toFixed()} 90 ${sheet.between(40, 130).toFixed()} 240t${sheet.between(40, 160).toFixed()} 360`;
    };
    // The dark stone gets veins lighter than itself, the pale ones darker.
    const tone = stone === '#4a4c50' ? light(stone, 0.5) : dark(stone, 0.3);
    sheet.line(vein() + vein(), tone, 9, 'stroke-opacity=".1"');
    sheet.line(vein() + vein() + vein(), tone, 2.5, 'stroke-opacity=".25"');
  },
  /** Old tiles with a flower on each. */
  function tiled(sheet) {
    const colour = sheet.pick(['#5fa3a0', '#d98a72', '#6f8fb8', '#d9a94e']);
    fill(sheet, '#f7efe2');
    let petals = '';
    let joints = '';
    for (let x = 0; x <= 800; x += 100) joints += `M${x} 0V600`;
    for (let y = 0; y <= 600; y += 100) {
      joints += `M0 ${y}H800`;
      // A star with four points, 34 from its middle, which lies where two joints cross. The
      // control points, only 6 away from the middle, pull its sides inwards.
      for (let x = 0; x <= 800; x += 100)
        petals += `M${x - 34} ${y}Q${x - 6} ${y - 6} ${x} ${y - 34}Q${x + 6} ${y - 6} ${x + 34} ${y}Q${x + 6} ${y + 6} ${x} ${y + 34}Q${x - 6} ${y + 6} ${x - 34} ${y}Z`;
    }
    sheet.path(petals, colour, 'fill-opacity=".5"');
    sheet.line(joints, dark('#f7efe2', 0.3), 2.5, 'stroke-opacity=".35"');
  },
  function checked(sheet) {
    const colour = sheet.pick(['#ee6a5f', '#5fa08f', '#6c95c4', '#f0a94a']);
    fill(sheet, '#fffaf2');
    let down = '';
    let over = '';
    // Stripes 50 wide round 25, 125 and so on cover 0 to 50, 100 to 150, leaving gaps of the same
    // width. They run past the edges by 40.
    for (let x = 25; x < 800; x += 100) down += `M${x} -40V640`;
    for (let y = 25; y < 600; y += 100) over += `M-40 ${y}H840`;
    // The two directions are separate strokes, so that their opacities add up where they cross:
    // .38 + .62 × .38 is about .62, which makes the darker squares of the check.
    sheet.line(down, colour, 50, 'stroke-opacity=".38"');
    sheet.line(over, colour, 50, 'stroke-opacity=".38"');
  },
];

/** A table from above, most of them with a cloth or a mat, and cutlery. */
export function layTable(sheet: Sheet, x: number, y: number): void {
  tables[Math.floor(sheet.random() * tables.length)]?.(sheet);
  const cloth = sheet.pick(cloths);
  // Cloth and cutlery take opposite sides. With x = 400 and side = 1, the cloth lies round 650 and
  // the cutlery round 95.
  const side = sheet.random() < 0.5 ? -1 : 1;
  const chance = sheet.random();
  // One draw decides between three cases: a cloth for half of the tables, a mat for the next 22 in
  // 100, and a bare top for the other 28.
  if (chance < 0.5) layCloth(sheet, x + side * 250, y + sheet.between(-40, 50), cloth);
  else if (chance < 0.72) layMat(sheet, x, y, cloth);
  if (sheet.random() < 0.5) layCutlery(sheet, x + side * -305, y);
}

function layCloth(sheet: Sheet, x: number, y: number, cloth: string): void {
  sheet.placed(x, y, sheet.between(-28, 28), 1, () => {
    // The shadow is the same box, 8 further right and down. It has to come first, so that the
    // cloth leaves only a strip of it in sight.
    sheet.box(-142, -222, 300, 460, 8, '#4a1f0c', 'fill-opacity=".16"');
    sheet.box(-150, -230, 300, 460, 8, sheet.slope(light(cloth, 0.35), cloth));
    sheet.line(
      'M-126 -230V230M-114 -230V230M114 -230V230M126 -230V230',
      light(cloth, 0.75),
      4,
      'stroke-opacity=".65"'
    );
  });
}

/** Round and woven, beneath the dish. */
function layMat(sheet: Sheet, x: number, y: number, colour: string): void {
  sheet.circle(x + 5, y + 8, 287, '#4a1f0c', 'fill-opacity=".2"');
  sheet.circle(x, y, 285, colour);
  // The rings keep to the outer part of the mat, because a dish covers the rest: at full size the
  // widest round vessel, the board, reaches 238 × 1.04, about 248.
  for (const r of [276, 264, 252])
    sheet.circle(
      x,
      y,
      r,
      'none',
      `stroke="${light(colour, 0.45)}" stroke-width="4" stroke-dasharray="9 6"`
    );
}

function layCutlery(sheet: Sheet, x: number, y: number): void {
  const isWood = sheet.random() < 0.5;
  // Draws one shape twice, first as a shifted brown shadow and then in its own colour, so a shape
  // has to take its colour from the argument. The opacity belongs to the group, which keeps
  // overlapping parts of the shadow, such as the fork's head and handle, from growing darker.
  const lies = (draw: (colour: string) => void) => {
    sheet.add('<g transform="translate(5 7)" opacity=".3">');
    draw('#4a1f0c');
    sheet.add('</g>');
    draw(isWood ? '#b5713c' : '#e9e6e1');
  };
  sheet.placed(x, y, sheet.between(-12, 12), 1, () => {
    if (isWood) lies((colour) => sheet.line('M-12 -190L-8 190M10 -190L12 190', colour, 9));
    else
      lies((colour) => {
        sheet.line('M-26 -60V180M30 -90V180', colour, 10);
        sheet.oval(-26, -110, 24, 40, colour);
        sheet.path(
          'M8 -170V-110Q8 -78 30 -78Q52 -78 52 -110V-170H46V-116H41V-170H33V-116H27V-170H19V-116H14V-170Z',
          colour
        );
      });
  });
}

/** A table from the side, with a blurred kitchen behind it. */
export function layTableAcross(sheet: Sheet, x: number, y: number): void {
  const { width, height } = sheet;
  // The height at which the wall ends and the table begins.
  const edge = sheet.between(120, 175);
  const wall = sheet.pick(walls);
  const table = sheet.pick([...woods, '#f1ece6', '#7fb0a8', '#e58d6f']);
  // Reaches 4 below the edge, so that no gap shows between wall and table.
  sheet.box(0, 0, width, edge + 4, 0, sheet.slope(light(wall, 0.35), dark(wall, 0.1)));
  // Light that falls in through leaves and lamps, out of focus.
  for (let spot = 0; spot < 9; spot++) {
    const size = sheet.between(14, 42);
    sheet.circle(
      sheet.between(0, width),
      sheet.between(0, edge - 10),
      size,
      '#fff6dc',
      `fill-opacity="${sheet.between(0.12, 0.4).toFixed(2)}"`
    );
  }
  // Painted after the spots, because a spot near the edge, with a radius of up to 42, can hang
  // over it; the table covers that part.
  sheet.box(0, edge, width, height - edge, 0, sheet.down(dark(table, 0.06), light(table, 0.22)));
  let joints = '';
  // Joints fan out from the middle at 400 to suggest depth: 95 apart at the far edge and 210 at
  // the near one. Plank 2 runs from 590 to 820.
  for (let plank = -6; plank <= 6; plank++)
    joints += `M${(400 + plank * 95).toFixed()} ${edge.toFixed()}L${(400 + plank * 210).toFixed()} ${height}`;
  if (sheet.random() < 0.6) sheet.line(joints, dark(table, 0.45), 3, 'stroke-opacity=".28"');
  sheet.box(0, edge, width, 5, 0, '#ffffff', 'fill-opacity=".35"');
  if (sheet.random() < 0.55) {
    const cloth = sheet.pick(cloths);
    // The mat is drawn at the origin, so that flattening it by ACROSS leaves its place alone: 570
    // wide, it becomes about 342 high.
    sheet.placed(x, y, 0, 1, () => layMat(sheet, 0, 0, cloth), ACROSS);
  }
}

/** A gas stove, its flame round the middle. */
export function layStove(sheet: Sheet): void {
  fill(sheet, sheet.pick(['#c9cdd0', '#3f4347', '#e9ddd0']));
  sheet.circle(400, 300, 330, '#1d1f22', 'fill-opacity=".85"');
  const flames = Array.from({ length: 40 }, (_, index) => {
    const angle = (index / 40) * Math.PI * 2;
    // A point at a distance from the middle of the stove, turned a little from this flame's own
    // angle.
    const at = (away: number, turn = 0) =>
      `${(400 + Math.cos(angle + turn) * away).toFixed()} ${(300 + Math.sin(angle + turn) * away).toFixed()}`;
    // Flames stand 0.157 apart, in radians, and are 0.12 wide at the foot, which leaves a small
    // gap between them. Only the tip varies.
    return `M${at(258, -0.06)}Q${at(290, -0.05)} ${at(sheet.between(300, 322))}Q${at(290, 0.05)} ${at(258, 0.06)}Z`;
  }).join('');
  // The same flames follow in yellow at .95 of the size, with tips at 285 to 306 instead of 300 to
  // 322, so blue stays visible at the outer ends.
  sheet.path(flames, '#4f9ef0', 'fill-opacity=".9"');
  sheet.path(
    flames,
    '#ffd27a',
    'fill-opacity=".8" transform="translate(400 300) scale(.95) translate(-400 -300)"'
  );
  // Eight bars that point to the middle, drawn last so that they lie over the flames.
  sheet.line(
    'M400 -30V20M400 580V630M40 300H-40M760 300H840M120 60L150 90M680 60L650 90M120 540L150 510M680 540L650 510',
    '#17181a',
    22
  );
}
