/** What food is served in, seen from above, at the origin. Each gives the radius that is left inside. */
import { dark, light, type Sheet } from './sheet';

type Vessel = (sheet: Sheet, colour: string) => number;

const R = 238;

const rim = (sheet: Sheet, r: number, colour: string) => {
  sheet.shadow(0, 0, r, r, 0.5);
  sheet.circle(0, 0, r, sheet.lit(colour, 0.2));
  sheet.circle(
    0,
    0,
    r - 3,
    'none',
    `stroke="${light(colour, 0.65)}" stroke-width="3" stroke-opacity=".7"`
  );
};

export const vessels = {
  plate(sheet, colour) {
    rim(sheet, R, colour);
    sheet.circle(0, 0, R * 0.8, dark(colour, 0.12));
    sheet.circle(2, 3, R * 0.785, sheet.fade('#fffdf8', '#f1e7d8'));
    return R * 0.76;
  },
  bowl(sheet, colour) {
    rim(sheet, R * 0.96, colour);
    sheet.circle(0, 0, R * 0.9, sheet.fade(dark(colour, 0.3), dark(colour, 0.5)));
    sheet.circle(0, 0, R * 0.885, '#f7eee0');
    sheet.circle(0, 0, R * 0.885, sheet.fade('#ffffff', '#8a5a3a', 0, 0.4));
    return R * 0.84;
  },
  /** Dark iron with two handles. */
  wok(sheet) {
    for (const side of [-1, 1])
      sheet.line(
        `M${side * 222} -44C${side * 292} -40 ${side * 292} 40 ${side * 222} 44`,
        '#33302f',
        20
      );
    rim(sheet, R, '#4a4644');
    sheet.circle(0, 0, R * 0.93, sheet.fade('#3b3735', '#211e1d'));
    return R * 0.83;
  },
  /** Brown clay with two ears. */
  pot(sheet) {
    for (const side of [-1, 1])
      sheet.box(side * 236 - 34, -40, 68, 80, 24, sheet.lit('#a5653a', 0.25));
    rim(sheet, R * 0.98, '#b9754a');
    sheet.circle(0, 0, R * 0.89, '#5a2f1a');
    return R * 0.85;
  },
  /** For the oven: round, with handles. */
  dish(sheet, colour) {
    for (const side of [-1, 1])
      sheet.box(side * 232 - 36, -52, 72, 104, 26, sheet.lit(colour, 0.25));
    rim(sheet, R * 0.98, colour);
    sheet.circle(0, 0, R * 0.9, dark(colour, 0.35));
    return R * 0.875;
  },
  board(sheet) {
    const wood = '#c98f56';
    sheet.shadow(0, 0, R * 1.04, R * 1.04, 0.5);
    sheet.circle(0, 0, R * 1.04, sheet.lit(wood, 0.25));
    for (let grain = -6; grain <= 6; grain++) {
      const y = grain * 36;
      const half = Math.sqrt((R * 1.02) ** 2 - y ** 2);
      const bend = sheet.between(-14, 14);
      sheet.line(
        `M${-half} ${y}Q0 ${y + bend} ${half} ${y}`,
        dark(wood, 0.35),
        2.5,
        'stroke-opacity=".4"'
      );
    }
    return R * 0.9;
  },
  /** A banana leaf on a board. */
  leaf(sheet) {
    vessels.board(sheet);
    const green = '#5f9f45';
    const outline =
      'M-262 -120Q-120 -196 70 -178Q214 -166 268 -92Q276 60 236 128Q90 196 -90 178Q-226 160 -264 92Q-276 -20 -262 -120Z';
    sheet.path(outline, '#3a1a08', 'transform="translate(4 10)" fill-opacity=".35"');
    sheet.path(outline, sheet.slope(light(green, 0.18), dark(green, 0.2)));
    for (let vein = -14; vein <= 14; vein++) {
      const x = vein * 17;
      sheet.line(
        `M${x} 0Q${x + 14} -80 ${x + 6} -150M${x} 0Q${x + 14} 80 ${x + 6} 150`,
        light(green, 0.3),
        1.6,
        'stroke-opacity=".5"'
      );
    }
    sheet.line('M-262 -6Q0 8 262 -4', light(green, 0.5), 7);
    return R * 0.76;
  },
  /** A glass of tea on its saucer. */
  cup(sheet) {
    rim(sheet, R * 0.98, '#f4ece0');
    sheet.circle(0, 0, R * 0.74, dark('#f4ece0', 0.1));
    sheet.shadow(0, 0, R * 0.68, R * 0.68, 0.4);
    sheet.circle(0, 0, R * 0.68, '#ffffff', 'fill-opacity=".85"');
    return R * 0.62;
  },
} satisfies Record<string, Vessel>;
