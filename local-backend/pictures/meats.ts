/** Meat, fish and eggs, seen from above. */
import { dark, light, mix, type Piece } from './sheet';
/**
 * Pieces are drawn round the origin, and whoever uses one moves, turns and scales it with
 * sheet.placed. Later strokes cover earlier ones, so the order within a piece matters. "satisfies"
 * checks the pieces but keeps their names, so that one can call another, as the skewers and the
 * roast do.
 */
export const meats = {
  meat(sheet, colour) {
    const outline = sheet.blob(0, 0, 33, 28, 0.24, 5);
    sheet.under(outline);
    sheet.path(outline, sheet.lit(dark(colour, 0.35), 0.2));
    // The same outline, smaller and moved up, leaves the dark one visible as the side of the
    // chunk. For a half height of 28 the lower edge moves to about 17, while the upper edge stays
    // almost where it was.
    sheet.path(outline, sheet.lit(colour, 0.22), 'transform="translate(-2 -5) scale(.88 .8)"');
    // The fibres are joined into one path because it is drawn twice: dark, then light and 2
    // higher. Fresh random places for the second pass would separate each light line from its
    // groove.
    const fibres = Array.from({ length: 9 }, () => {
      const [x, y] = sheet.within(-5, -2, 16);
      return `M${x.toFixed(0)} ${y.toFixed(0)}q5 -2 11 -1`;
    }).join('');
    sheet.line(fibres, dark(colour, 0.5), 2.2, 'stroke-opacity=".4"');
    sheet.line(
      fibres,
      light(colour, 0.45),
      1.5,
      'transform="translate(0 -2)" stroke-opacity=".45"'
    );
    sheet.oval(-7, -15, 9, 3, '#ffffff', 'fill-opacity=".4"');
  },
  /** Sliced meat with a browned edge. */
  slice(sheet, colour) {
    const outline = 'M-38 16C-40 -24 40 -24 38 16Q0 28 -38 16Z';
    sheet.under(outline);
    sheet.path(outline, sheet.lit(dark(colour, 0.42), 0.3));
    // Moved down this time, so the browned edge shows along the top. The outer outline spans about
    // -14 to 22 and this one -6 to 23.
    sheet.path(outline, sheet.lit(colour, 0.2), 'transform="translate(0 5) scale(.9 .8)"');
    sheet.line('M-24 8Q0 0 24 8M-18 15Q0 9 18 15', dark(colour, 0.25), 2, 'stroke-opacity=".5"');
  },
  /** Meat pulled apart. */
  shreds(sheet, colour) {
    for (let shred = 0; shred < 16; shred++) {
      const [x, y] = sheet.within(0, 0, 22);
      const turn = sheet.between(-40, 40);
      const tone = mix(dark(colour, 0.22), light(colour, 0.4), sheet.random());
      // Each shred brings its own shadow, which therefore falls on the shreds drawn before it.
      // Drawing the shadows first would flatten the heap.
      sheet.placed(x, y, turn, 1, () => {
        sheet.line(
          'M-17 0Q0 -6 17 2',
          '#4a1f0c',
          8,
          'transform="translate(1 3)" stroke-opacity=".22"'
        );
        sheet.line('M-17 0Q0 -6 17 2', tone, 7.5);
      });
    }
  },
  drumstick(sheet, colour) {
    const leg =
      'M-40 2C-42 -32 -4 -38 18 -16C28 -8 38 -5 44 -3L42 9C34 10 26 14 16 22C-8 40 -40 32 -40 2Z';
    sheet.line('M40 3H68', '#5a2a0c', 10, 'transform="translate(2 5)" stroke-opacity=".35"');
    sheet.under(leg, 6);
    // The bone starts at x 40 while the leg reaches 44, and the leg is painted later, so it hides
    // the blunt end and the bone seems to come out of the meat.
    sheet.line('M40 3H66', '#f7ecd8', 9);
    sheet.circle(68, -2, 6.5, '#f7ecd8');
    sheet.circle(69, 8, 6.5, '#efe0c6');
    sheet.path(leg, sheet.lit(colour, 0.34));
    sheet.oval(-16, -13, 14, 6, '#ffffff', 'fill-opacity=".4" transform="rotate(-12)"');
    for (let spot = 0; spot < 9; spot++) {
      const [x, y] = sheet.within(-10, 2, 24);
      sheet.circle(x, y, sheet.between(1.5, 3.5), dark(colour, 0.5), 'fill-opacity=".45"');
    }
  },
  /** Satay, five of them, side by side. */
  skewers(sheet, colour) {
    for (let skewer = 0; skewer < 5; skewer++)
      sheet.placed(sheet.between(-8, 16), skewer * 52 - 104, sheet.between(-4, 4), 1.12, () => {
        sheet.line('M-150 0H112', '#4a1f0c', 6, 'transform="translate(2 6)" stroke-opacity=".35"');
        // The stick begins at -150, but the first chunk is centred at -78, which leaves a bare end
        // to hold. The last chunk, at 90, covers the other tip at 112.
        sheet.line('M-150 0H112', '#e0b775', 5.5);
        // Chunks are 42 apart and more than 60 wide, so they overlap as if pushed together. Each
        // is drawn anew with its own random outline.
        for (let piece = 0; piece < 5; piece++)
          sheet.placed(piece * 42 - 78, 0, sheet.between(-12, 12), 0.95, () =>
            meats.meat(sheet, colour)
          );
      });
  },
  /** A whole roast bird. */
  roast(sheet, colour) {
    // The legs come before the body, which hides their thick ends. A drumstick's bone points right
    // when it is not turned, so 140 and 40 degrees send the two bones down to the left and down to
    // the right.
    sheet.placed(-78, 74, 140, 1.25, () => meats.drumstick(sheet, colour));
    sheet.placed(78, 74, 40, 1.25, () => meats.drumstick(sheet, colour));
    const body = 'M-92 10C-96 -70 -50 -112 0 -112C50 -112 96 -70 92 10C84 82 -84 82 -92 10Z';
    sheet.under(body, 10);
    sheet.path(body, sheet.lit(colour, 0.36));
    sheet.line('M0 -96Q6 -20 0 60', dark(colour, 0.4), 5, 'stroke-opacity=".4"');
    sheet.path(
      'M-90 -20C-120 -10 -112 44 -72 40Q-66 0 -90 -20Z',
      sheet.lit(dark(colour, 0.1), 0.3)
    );
    sheet.path('M90 -20C120 -10 112 44 72 40Q66 0 90 -20Z', sheet.lit(dark(colour, 0.1), 0.3));
    sheet.oval(-36, -62, 34, 16, '#ffffff', 'fill-opacity=".4" transform="rotate(-24 -36 -62)"');
    sheet.line(
      sheet.strokes(76, 60, 3),
      dark(colour, 0.55),
      3,
      'stroke-opacity=".4" transform="translate(0 -16)"'
    );
  },
  // Takes no colour: an egg looks the same in every dish that uses this piece.
  friedEgg(sheet) {
    const white = sheet.blob(0, 0, 62, 54, 0.13, 10);
    sheet.under(white, 6);
    sheet.path(white, '#fffdf6', 'stroke="#e2a95c" stroke-width="4"');
    sheet.path(sheet.blob(3, 4, 44, 38, 0.1), '#f3ead9', 'fill-opacity=".7"');
    sheet.circle(-2, -1, 25, sheet.lit('#ffa817', 0.3));
    sheet.oval(-10, -10, 8, 5, '#ffffff', 'fill-opacity=".75"');
  },
  halfEgg(sheet) {
    sheet.shadow(0, 0, 34, 27, 0.4);
    sheet.oval(0, 0, 35, 28, sheet.lit('#fffaf0', 0.12));
    sheet.circle(3, 0, 17, sheet.lit('#ffa51f', 0.28));
    sheet.oval(-3, -6, 5, 3, '#ffffff', 'fill-opacity=".6"');
  },
  egg(sheet, colour) {
    sheet.shadow(0, 0, 36, 28, 0.4);
    sheet.oval(0, 0, 37, 29, sheet.lit(colour, 0.35));
    sheet.oval(-12, -11, 11, 6, '#ffffff', 'fill-opacity=".6"');
  },
  prawn(sheet, colour) {
    const body = 'M-20 14A23 23 0 1 1 16 19';
    sheet.line(body, '#4a1f0c', 21, 'transform="translate(2 5)" stroke-opacity=".35"');
    // The body is an open arc, and its thickness comes from the stroke alone. Shadow, flesh and
    // gleam share the path, so changing the curve moves all three, but not the stripes and the
    // tail, which have coordinates of their own.
    sheet.line(body, colour, 20);
    sheet.line(body, light(colour, 0.6), 8, 'transform="translate(-2 -3)" stroke-opacity=".7"');
    sheet.line(
      'M-32 1L-17 4M-29 -16L-16 -8M-14 -31L-8 -17M8 -32L4 -18M26 -19L14 -10M31 2L16 4',
      '#ffffff',
      3,
      'stroke-opacity=".55"'
    );
    sheet.path('M12 12L34 24L24 28L20 40L5 25Z', sheet.lit(dark(colour, 0.1), 0.3));
  },
  fish(sheet, colour) {
    const body =
      'M-150 0C-110 -58 20 -66 96 -12L150 -48C142 -14 142 18 150 48L96 14C20 66 -110 58 -150 0Z';
    sheet.under(body, 9);
    sheet.path(body, sheet.lit(colour, 0.32));
    sheet.path('M-40 -50C-10 -78 40 -66 56 -40Z', dark(colour, 0.25));
    sheet.line(
      'M-60 -34L-30 30M-22 -42L8 40M18 -40L46 32M54 -28L74 20',
      dark(colour, 0.55),
      8,
      'stroke-opacity=".75"'
    );
    sheet.line('M-104 -34Q-86 0 -104 34', dark(colour, 0.4), 4);
    sheet.circle(-122, -8, 8, '#fffaf0');
    sheet.circle(-122, -8, 4, '#2a1710');
    sheet.oval(-40, -30, 52, 8, '#ffffff', 'fill-opacity=".3"');
  },
  fillet(sheet, colour) {
    const outline = 'M-58 -22Q0 -42 56 -20Q66 4 52 26Q0 40 -54 28Q-66 4 -58 -22Z';
    sheet.under(outline, 6);
    sheet.path(outline, sheet.lit(colour, 0.28));
    sheet.line(
      'M-38 -26Q-28 0 -38 28M-14 -32Q-2 0 -14 33M12 -32Q24 0 12 33M36 -26Q46 0 36 29',
      light(colour, 0.55),
      3.5,
      'stroke-opacity=".75"'
    );
    sheet.oval(-16, -18, 26, 5, '#ffffff', 'fill-opacity=".4"');
  },
  /** A cut across the fish, with its bone. */
  steak(sheet, colour) {
    const outline = 'M-46 4C-44 -34 40 -38 48 0C50 30 20 34 4 22C-12 36 -46 34 -46 4Z';
    sheet.under(outline, 6);
    // The skin is always this grey; the given colour is for the flesh. Shrinking the flesh round
    // the origin, without moving it, leaves skin showing on all sides.
    sheet.path(outline, sheet.lit('#6d7480', 0.3));
    sheet.path(outline, sheet.lit(colour, 0.16), 'transform="scale(.9 .86)"');
    sheet.line(
      'M-30 2Q-16 -18 0 -6M30 0Q16 -20 0 -6M-24 12Q-12 0 0 -2M24 12Q12 0 0 -2',
      dark(colour, 0.22),
      2.5,
      'stroke-opacity=".6"'
    );
    // Drawn last, because the lines in the flesh end at (0, -6) and (0, -2), and the bone covers
    // the place where they meet.
    sheet.circle(0, -4, 6, '#fffaf0', `stroke="${dark(colour, 0.3)}" stroke-width="2"`);
  },
  crab(sheet, colour) {
    for (const side of [-1, 1]) {
      // Mirrors the limbs at x = 0 for the left side, so both sides share one set of paths. They
      // start between x 40 and 50 and are drawn before the shell, which reaches 68 and hides those
      // ends.
      const flip = `transform="scale(${side} 1)"`;
      sheet.line(
        'M50 0Q92 -10 108 24M48 16Q88 16 96 56M40 30Q70 44 70 82',
        dark(colour, 0.15),
        12,
        flip
      );
      sheet.line('M46 -22Q86 -40 88 -74', colour, 17, flip);
      sheet.path(
        'M70 -72C60 -116 84 -132 96 -134L92 -106L112 -126C124 -104 114 -72 88 -66Z',
        sheet.lit(colour, 0.35),
        flip
      );
    }
    sheet.shadow(0, 0, 66, 50, 0.45);
    sheet.path('M-68 -4C-62 -46 62 -46 68 -4C62 50 -62 50 -68 -4Z', sheet.lit(colour, 0.36));
    sheet.oval(-20, -20, 28, 9, '#ffffff', 'fill-opacity=".4"');
    // The shell's upper edge lies at about -35, so eyes centred at -40 stick out beyond it.
    for (const x of [-20, 20]) sheet.circle(x, -40, 6, '#2a1710');
  },
} satisfies Record<string, Piece>;
