/** What food is served in, seen from above, at the origin. Each gives the radius that is left inside. */
import { dark, light, type Sheet } from './sheet';

type Vessel = (sheet: Sheet, colour: string) => number;

const R = 238;

const rim = (sheet: Sheet, r: number, colour: string) => {
  sheet.circle(0, 0, r, sheet.slope(light(colour, 0.22), dark(colour, 0.16)));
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
    sheet.circle(2, 3, R * 0.785, sheet.slope('#f4ebdd', '#fffdf8'));
    return R * 0.76;
  },
  bowl(sheet, colour) {
    rim(sheet, R * 0.96, colour);
    sheet.circle(0, 0, R * 0.9, dark(colour, 0.4));
    sheet.circle(0, 0, R * 0.885, sheet.slope('#cdb8a0', '#f7eee0'));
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

export type VesselName = keyof typeof vessels;

interface Body {
  depth: number;
  /** How wide its foot is, of the whole. */
  foot: number;
  width?: number;
  colour?: string;
}

/** The vessels below their rim, as they are seen from the side. */
const bodies: Record<VesselName, Body> = {
  plate: { depth: 34, foot: 0.6 },
  bowl: { depth: 176, foot: 0.52, width: 0.96 },
  wok: { depth: 110, foot: 0.5, colour: '#3a3634' },
  pot: { depth: 150, foot: 0.84, width: 0.98, colour: '#b9754a' },
  dish: { depth: 84, foot: 0.9, width: 0.98 },
  board: { depth: 22, foot: 0.99, width: 1.04, colour: '#a86f3c' },
  leaf: { depth: 22, foot: 0.99, width: 1.04, colour: '#a86f3c' },
  cup: { depth: 26, foot: 0.6, width: 0.98, colour: '#f4ece0' },
};

/** The height of a circle that is seen from the side, for a width of 1. */
export const ACROSS = 0.6;

/** Where a vessel stands, below its middle. */
export const footOf = (name: VesselName) => bodies[name].depth / 2;

/** Draws the vessel's shadow and, across the table, its body. Gives the height of its rim. */
export function stand(sheet: Sheet, name: VesselName, own: string, isAcross: boolean): number {
  const { depth, foot, width = 1, colour = own } = bodies[name];
  const r = R * width;
  if (!isAcross) {
    sheet.shadow(0, 0, r, r, 0.5);
    return 0;
  }
  const base = r * foot;
  const waist = Math.min(r, base * 1.5);
  const rise = footOf(name);
  const shade = r * (foot + 1) * 0.52;
  sheet.shadow(12, rise + depth * 0.1, shade, shade * ACROSS, 0.5);
  const side =
    `M${-r} ${-rise}C${-r} ${depth * 0.5 - rise} ${-waist} ${depth - rise} ${-base} ${rise}` +
    `A${base} ${base * ACROSS} 0 0 0 ${base} ${rise}` +
    `C${waist} ${depth - rise} ${r} ${depth * 0.5 - rise} ${r} ${-rise}Z`;
  sheet.path(side, sheet.across(light(colour, 0.18), dark(colour, 0.38)));
  return rise;
}
