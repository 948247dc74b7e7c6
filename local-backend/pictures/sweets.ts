/** Cakes, breads and sweets, seen from above. */
import { dark, light, type Piece } from './sheet';
/**
 * Each piece is drawn round the origin, and the caller moves and scales it. Later shapes cover
 * earlier ones, so shadows come first. Pieces that use strokes, blob, within or between take
 * numbers from the sheet's sequence, so changing how many they take alters whatever is drawn after
 * them.
 */
export const sweets = {
  /** A cut piece of something in two layers: its top and, darker, its side. */
  block(sheet, colour) {
    // The shadow shows 4 to the right of the piece and 8 below it, since the light comes from the
    // upper left.
    sheet.box(-38, -22, 82, 64, 6, '#4a1f0c', 'fill-opacity=".35"');
    sheet.box(-40, -12, 80, 46, 5, dark(colour, 0.35));
    sheet.box(-40, 10, 80, 10, 2, light(colour, 0.35), 'fill-opacity=".6"');
    // The top ends at 12 and the side at 34, so 22 of the side stay visible. The pale strip
    // beneath starts at 10, and its first 2 are hidden here.
    sheet.box(-40, -32, 80, 44, 6, sheet.lit(colour, 0.25));
    sheet.oval(-14, -20, 20, 6, '#ffffff', 'fill-opacity=".3"');
    // With a length of 2 and round ends these strokes look like pores. They are scattered round
    // the origin, so the shift of -10 brings them to the middle of the top, which runs from -32 to
    // 12.
    sheet.line(
      sheet.strokes(14, 12, 2),
      dark(colour, 0.4),
      3,
      'stroke-opacity=".35" transform="translate(0 -10)"'
    );
  },
  /** The same with white sticky rice or coconut below. */
  layered(sheet, colour) {
    sheet.box(-32, -30, 70, 70, 5, '#4a1f0c', 'fill-opacity=".35"');
    sheet.box(-34, -8, 68, 44, 4, '#f4efe2');
    sheet.line(
      sheet.strokes(16, 26, 6),
      '#d8cdb4',
      4,
      'transform="translate(0 22)" stroke-opacity=".7"'
    );
    // This covers the upper edge of the rice. The top ends at -4, so a darker band remains from
    // there to 7.
    sheet.box(-34, -8, 68, 15, 2, dark(colour, 0.22));
    sheet.box(-34, -36, 68, 32, 4, sheet.lit(colour, 0.25));
    sheet.oval(-10, -28, 18, 5, '#ffffff', 'fill-opacity=".45"');
  },
  /** A cake of many thin layers, cut. */
  stripes(sheet, colour) {
    sheet.box(-44, -26, 94, 62, 4, '#4a1f0c', 'fill-opacity=".35"');
    sheet.box(-46, -32, 92, 62, 4, colour);
    // Nine stripes, 7 apart, start at -30, and the last ends at 28.6, just inside the cake's lower
    // edge at 30.
    for (let layer = 0; layer < 9; layer++)
      sheet.box(-46, -30 + layer * 7, 92, 2.6, 1, dark(colour, 0.55));
    // The glow goes over the stripes and fades to nothing at the rim, so it softens them most in
    // the middle.
    sheet.box(-46, -32, 92, 62, 4, sheet.fade('#ffffff', '#ffffff', 0.25, 0));
  },
  ball(sheet, colour) {
    sheet.shadow(0, 0, 28, 28, 0.45);
    sheet.circle(0, 0, 29, sheet.lit(colour, 0.38));
    sheet.oval(-9, -12, 8, 5, '#ffffff', 'fill-opacity=".6"');
  },
  coconutBall(sheet, colour) {
    // The ball brings its own shadow and must come first, or it would hide the coconut.
    sweets.ball(sheet, colour);
    sheet.line(sheet.strokes(26, 34, 7), '#ffffff', 2.6, 'stroke-opacity=".9"');
  },
  tart(sheet, colour) {
    sweets.ball(sheet, colour);
    sheet.circle(0, -2, 3.5, '#4a2410');
    sheet.line('M0 -2L5 5', '#4a2410', 3);
  },
  cookie(sheet, colour) {
    const outline = sheet.blob(0, 0, 46, 45, 0.05, 10);
    sheet.under(outline, 6);
    sheet.path(outline, sheet.lit(colour, 0.28));
    // Chips have their middles within 35 of the origin and reach about 8 farther, which keeps them
    // close to the cookie's edge at most. Their fill is defined once and shared, as the same
    // colour and depth give the same gradient.
    for (let chip = 0; chip < 9; chip++) {
      const [x, y] = sheet.within(0, 0, 35);
      sheet.path(sheet.blob(x, y, 7, 6, 0.2, 6), sheet.lit('#4b2412', 0.3));
    }
    sheet.line(sheet.strokes(36, 14, 1), '#ffffff', 2.6, 'stroke-opacity=".8"');
  },
  /** A little shell-shaped sponge. */
  shell(sheet, colour) {
    const outline = 'M-30 18C-38 -14 -18 -34 0 -34C18 -34 38 -14 30 18C20 30 -20 30 -30 18Z';
    sheet.under(outline);
    sheet.path(outline, sheet.lit(colour, 0.32));
    sheet.line(
      'M0 22V-26M-10 21L-15 -20M10 21L15 -20M-19 18L-26 -8M19 18L26 -8',
      dark(colour, 0.35),
      2.5,
      'stroke-opacity=".5"'
    );
  },
  /** A half-moon of pastry with a crimped edge. */
  puff(sheet, colour) {
    const outline = 'M-50 14A50 44 0 0 1 50 14Q0 30 -50 14Z';
    sheet.under(outline, 7);
    // Eleven circles follow the upper arc from the left tip to the right one; the sixth, at an
    // angle of 1.5 π, sits at 0, -28. The pastry is painted over them afterwards, so only about 6
    // of each stands out as the crimp.
    for (let crimp = 0; crimp <= 10; crimp++) {
      const angle = Math.PI * (1 + crimp / 10);
      sheet.circle(
        Math.cos(angle) * 48,
        14 + Math.sin(angle) * 42,
        8,
        sheet.lit(dark(colour, 0.12), 0.3)
      );
    }
    sheet.path(outline, sheet.lit(colour, 0.34));
    sheet.oval(-8, -8, 20, 7, '#ffffff', 'fill-opacity=".4"');
  },
  toast(sheet, colour) {
    sheet.box(-43, -35, 92, 82, 12, '#4a1f0c', 'fill-opacity=".35"');
    sheet.box(-46, -41, 92, 82, 12, sheet.lit(dark(colour, 0.2), 0.25));
    // The crumb is 7 smaller than the crust on every side, which leaves an even brown border.
    sheet.box(-39, -34, 78, 68, 9, sheet.lit(colour, 0.25));
    sheet.line(sheet.strokes(30, 26, 2), dark(colour, 0.35), 3, 'stroke-opacity=".35"');
  },
  /** A slice of loaf cake. */
  loaf(sheet, colour) {
    const outline = 'M-40 38V-16C-46 -44 46 -44 40 -16V38Q0 44 -40 38Z';
    sheet.under(outline, 7);
    sheet.path(outline, sheet.lit(dark(colour, 0.38), 0.25));
    // The same outline, shrunk, leaves the darker one visible as a crust: the side at 40 comes to
    // 34.
    sheet.path(outline, sheet.lit(colour, 0.2), 'transform="scale(.85 .86) translate(0 2)"');
    sheet.line(sheet.strokes(27, 26, 2), dark(colour, 0.45), 3.5, 'stroke-opacity=".45"');
  },
  /** Bananas and fruit, cut lengthwise and fried or poached. */
  banana(sheet, colour) {
    const outline = 'M-50 -8Q0 34 50 -8Q56 6 42 18Q0 44 -42 18Q-56 6 -50 -8Z';
    sheet.under(outline);
    sheet.path(outline, sheet.lit(colour, 0.36));
    // At the middle the fruit runs from about 13 to 31 and this line passes at 19, so the gleam
    // follows the bend near its upper edge.
    sheet.line('M-36 8Q0 30 36 8', '#ffffff', 4, 'stroke-opacity=".35"');
    sheet.line(
      sheet.strokes(18, 12, 3),
      dark(colour, 0.4),
      3,
      'transform="translate(0 14)" stroke-opacity=".4"'
    );
  },
  /** Green jelly strands of cendol. */
  worm(sheet, colour) {
    sheet.line(
      'M-16 0Q-6 -9 2 0T18 0',
      '#4a1f0c',
      8,
      'transform="translate(1 3)" stroke-opacity=".2"'
    );
    // T mirrors the last control point: -8 -12 becomes 12 12, so the strand rises and then dips.
    // The gleam lies only on the rise.
    sheet.line('M-20 0Q-8 -12 2 0T22 0', colour, 8);
    sheet.line('M-14 -2Q-6 -9 2 -2', '#ffffff', 2, 'stroke-opacity=".6"');
  },
  // It takes no colour, so one that is passed has no effect; the see-through white lets the drink
  // below show.
  ice(sheet) {
    sheet.box(-16, -15, 34, 32, 7, '#ffffff', 'fill-opacity=".55"');
    sheet.box(-12, -12, 18, 8, 4, '#ffffff', 'fill-opacity=".8"');
  },
  bubble(sheet) {
    // One size serves both circles, so the gleam keeps its place: at 10 it is 2.5 in radius and
    // lies at -3, -3.
    const size = sheet.between(4, 13);
    sheet.circle(0, 0, size, '#f6e2c4', 'fill-opacity=".75" stroke="#fffaf0" stroke-width="1.5"');
    sheet.circle(-size * 0.3, -size * 0.3, size * 0.25, '#ffffff');
  },
  /** Cream or syrup, poured in and stirred once. */
  swirl(sheet, colour) {
    const curl =
      'M-96 18C-104 -76 84 -104 100 -4C100 74 -42 82 -48 14C-44 -34 42 -36 44 6C40 26 12 26 6 12';
    // The same curve twice, wide and faint beneath narrow and dense, gives the cream a soft edge
    // of 4.5 on both sides.
    sheet.line(curl, colour, 26, 'stroke-opacity=".4"');
    sheet.line(curl, colour, 17, 'stroke-opacity=".85"');
  },
} satisfies Record<string, Piece>;
