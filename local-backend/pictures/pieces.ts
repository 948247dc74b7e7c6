/** Everything that can lie on a dish, by the names that dishes.ts uses. */
import { fillings } from './fillings';
import { greens } from './greens';
import { meats } from './meats';
import { dark, light, mix, type Piece } from './sheet';
import { sweets } from './sweets';

const others = {
  /** Rice pressed into a cone. */
  cone(sheet, colour) {
    const r = 185;
    sheet.shadow(0, 0, r * 0.62, r * 0.62, 0.5);
    // The cone is seen from above as twelve discs, each smaller than the one beneath. The radius
    // falls from about 115 to a twelfth of that, and the last disc lies 17.6 left and 26.4 up,
    // which makes the tip lean. The order matters, because a larger disc drawn later would hide
    // the smaller ones.
    const steps = 12;
    for (let step = 0; step < steps; step++) {
      const size = r * 0.62 * (1 - step / steps);
      const tone = mix(dark(colour, 0.22), light(colour, 0.55), step / steps);
      sheet.circle(-step * 1.6, -step * 2.4, size, tone);
      // The strokes are made around the origin, so they need the same shift as their disc.
      sheet.line(
        sheet.strokes(size, 26, 7),
        light(tone, 0.35),
        5,
        `transform="translate(${-step * 1.6} ${-step * 2.4})"`
      );
    }
  },
  /** The same from the side. */
  coneAcross(sheet, colour) {
    sheet.oval(8, 30, 150, 96, sheet.fade('#4a1f0c', '#4a1f0c', 0.5, 0));
    // The origin is near the base, not in the middle: the base is at its widest at y 22 and the
    // tip is about 280 above the origin.
    sheet.path(
      'M-128 22C-92 -60 -40 -210 -16 -262Q0 -284 16 -262C40 -210 92 -60 128 22A130 82 0 0 1 -128 22Z',
      sheet.across(light(colour, 0.3), dark(colour, 0.3))
    );
    for (const tone of [dark(colour, 0.2), light(colour, 0.35), light(colour, 0.6)]) {
      const grains = Array.from({ length: 110 }, () => {
        // The square root evens out the grains. The cone widens downwards, so a plain random
        // number would crowd them at the tip. At 0 a grain lies on the tip, at y -262; at 1 it
        // lies up to 118 to the side and near y 68, raised by up to 26 at the edges to follow the
        // round base.
        const down = Math.sqrt(sheet.random());
        const x = sheet.between(-1, 1) * 118 * down;
        const y = -262 + down * 330 - Math.abs(x) * 0.22;
        return `M${x.toFixed()} ${y.toFixed()}l${sheet.between(-6, 6).toFixed()} 5`;
      });
      // All 110 grains of a tone become one path, so the drawing gains three elements instead of
      // 330.
      sheet.line(grains.join(''), tone, 6);
    }
  },
  tofu(sheet, colour) {
    // The shadow is the same box moved 2 right and 5 down, and has to come before the tofu to lie
    // under it.
    sheet.box(-22, -17, 48, 42, 8, '#4a1f0c', 'fill-opacity=".35"');
    sheet.box(-24, -22, 48, 42, 8, sheet.lit(colour, 0.3));
    sheet.box(-17, -16, 34, 28, 6, light(colour, 0.35), 'fill-opacity=".55"');
  },
  roll(sheet, colour) {
    sheet.box(-50, -13, 106, 36, 17, '#4a1f0c', 'fill-opacity=".35"');
    sheet.box(-53, -20, 106, 37, 17, sheet.lit(colour, 0.32));
    sheet.box(-42, -15, 80, 8, 4, '#ffffff', 'fill-opacity=".32"');
    for (let spot = 0; spot < 8; spot++)
      sheet.circle(
        sheet.between(-42, 42),
        sheet.between(-10, 12),
        sheet.between(2, 6),
        dark(colour, 0.4),
        'fill-opacity=".3"'
      );
  },
  /** A cut roll, standing: its filling shows. */
  maki(sheet, colour) {
    sheet.shadow(0, 0, 31, 31, 0.45);
    sheet.circle(0, 0, 32, sheet.lit(colour, 0.2));
    sheet.circle(0, 0, 25, '#f7ead0');
    // Centres are asked for within 15 and radii go up to 9, so a filling reaches 24 at most and
    // stays inside the rice, whose radius is 25.
    for (const filling of ['#f08a3c', '#79b84a', '#ffd35c', '#e8553c', '#fff6e0', '#8fc45c']) {
      const [x, y] = sheet.within(0, 0, 15);
      sheet.circle(x, y, sheet.between(6, 9), filling);
    }
  },
  cracker(sheet, colour) {
    // The random outline is made once and kept, so that the shadow and the cracker have the same
    // edge.
    const outline = sheet.blob(0, 0, 44, 36, 0.16, 11);
    sheet.under(outline, 6);
    sheet.path(outline, sheet.lit(colour, 0.25));
    for (let bubble = 0; bubble < 12; bubble++) {
      const [x, y] = sheet.within(0, 0, 30);
      sheet.circle(x, y, sheet.between(2, 6), light(colour, 0.6), 'fill-opacity=".6"');
    }
  },
  dumpling(sheet, colour) {
    const outline = 'M-36 12Q-38 -20 0 -24Q38 -20 36 12Q0 28 -36 12Z';
    sheet.under(outline);
    sheet.path(outline, sheet.lit(colour, 0.16));
    // The four folds all end at 0 -16, where the dough is gathered.
    sheet.line(
      'M-26 2Q-16 -14 0 -16M26 2Q16 -14 0 -16M-12 8Q-6 -8 0 -16M12 8Q6 -8 0 -16',
      dark(colour, 0.22),
      2.5,
      'stroke-opacity=".6"'
    );
  },
  /** A crisp little cup with a prawn on top. */
  tartlet(sheet, colour) {
    sheet.shadow(0, 0, 36, 36, 0.45);
    sheet.circle(
      0,
      0,
      37,
      sheet.lit(colour, 0.3),
      `stroke="${dark(colour, 0.2)}" stroke-width="4"`
    );
    sheet.circle(0, 0, 27, '#f3dfae');
    sheet.line(sheet.strokes(22, 20, 9), '#f5a54a', 4, 'stroke-opacity=".7"');
    // The colour comes from a constant declared further down. That works because this body runs
    // only when a tartlet is drawn, after the module has loaded.
    sheet.placed(0, 0, 20, 0.62, () => meats.prawn(sheet, usual.prawn));
  },
  /** A small bowl of curry or sauce beside the food. */
  bowlet(sheet, colour) {
    sheet.shadow(0, 0, 62, 62, 0.45);
    sheet.circle(0, 0, 62, sheet.lit('#f7f0e4', 0.15));
    sheet.circle(0, 0, 52, sheet.fade(light(colour, 0.2), dark(colour, 0.2)));
    sheet.oval(-16, -18, 18, 8, '#ffffff', 'fill-opacity=".35"');
    for (let spot = 0; spot < 12; spot++) {
      const [x, y] = sheet.within(0, 0, 44);
      sheet.circle(x, y, sheet.between(2, 5), dark(colour, 0.35), 'fill-opacity=".5"');
    }
  },
  /** A small nest of noodles or a spoon of sauce, on top of something else. */
  noodles: (sheet, colour) => fillings.noodles(sheet, 78, colour),
  // A piece receives just a sheet and a colour, while a filling also wants its size, so the size
  // is fixed here.
  sauce: (sheet, colour) => fillings.sauce(sheet, 74, colour),
  /** Sauce, drawn to and fro in a thin thread. */
  drizzle(sheet, colour) {
    // Nine curves, each 30 wide, run from -135 to 135 and swing up and down by turns. Their height
    // follows a circle of radius 150 around the origin, so the thread keeps to a round dish. The
    // first has its middle at -120, where the circle is 90 high, and gets -81; the fifth has its
    // middle at 0 and gets -135. A curve reaches three quarters of that.
    const thread = Array.from({ length: 9 }, (_, turn) => {
      const x = turn * 30 - 135;
      const high = Math.sqrt(150 ** 2 - (x + 15) ** 2) * (turn % 2 ? 0.9 : -0.9);
      return `C${x} ${high} ${x + 30} ${high} ${x + 30} 0`;
    });
    const d = `M-135 0${thread.join('')}`;
    // Shadow, sauce and gleam use the same thread, moved by a few units, and must be drawn in this
    // order.
    sheet.line(d, '#4a1f0c', 8, 'transform="translate(1 4)" stroke-opacity=".25"');
    sheet.line(d, colour, 7);
    sheet.line(d, '#ffffff', 2, 'transform="translate(-1 -1)" stroke-opacity=".35"');
  },
} satisfies Record<string, Piece>;

/**
 * When two groups have a piece of the same name, the later group wins. The keys stay exact, so the
 * type below accepts only names that exist, and a misspelt one in the list of widths doesn't
 * compile.
 */
export const pieces = { ...greens, ...meats, ...sweets, ...others };
export type PieceName = keyof typeof pieces;

/** Colours of pieces for which the dish names none. */
export const usual = {
  chilli: '#e02a1c',
  leaf: '#4f9a35',
  peanut: '#dca05a',
  pod: '#d8281a',
  prawn: '#f5824a',
};

/** The widths of pieces that aren't about 60 wide. */
export const widths: Partial<Record<PieceName, number>> = {
  banana: 108,
  block: 88,
  cookie: 96,
  cracker: 84,
  drumstick: 118,
  egg: 76,
  fillet: 124,
  friedEgg: 124,
  halfEgg: 72,
  layered: 76,
  loaf: 88,
  puff: 108,
  roll: 112,
  stripes: 98,
  tartlet: 78,
  toast: 98,
};
