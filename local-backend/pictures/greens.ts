/** Vegetables, herbs and what is scattered over a dish, seen from above. */
import { dark, light, mix, type Piece } from './sheet';
/**
 * Each entry draws one ingredient around the origin by issuing calls on the sheet it is handed,
 * and returns nothing. Calls run from back to front, shadow first, then body, then highlights, so
 * reordering them would hide details. Entries that accept a colour derive their shades from it,
 * while the others use fixed colours. The satisfies clause checks every entry against Piece yet
 * keeps the literal keys for callers.
 */
export const greens = {
  leaf(sheet, colour) {
    const outline = 'M-28 0Q-8 -20 28 0Q-8 20 -28 0Z';
    sheet.under(outline, 3);
    sheet.path(outline, sheet.slope(light(colour, 0.2), dark(colour, 0.25)));
    sheet.line(
      'M-26 0H22M-10 0L0 -8M-10 0L0 8M4 0L12 -5M4 0L12 5',
      light(colour, 0.3),
      1.3,
      'stroke-opacity=".8"'
    );
  },
  /** Beans, water spinach, vegetables in batons. */
  stalks(sheet, colour) {
    for (let stalk = 0; stalk < 5; stalk++) {
      // Gives -22, -11, 0, 11 and 22, so the five stalks are centred on the origin.
      const y = stalk * 11 - 22;
      // Built once per stalk because it contains random bends; shadow, body and highlight must
      // share the string to follow the same curve.
      const line = `M-34 ${y}Q0 ${(y + sheet.between(-9, 9)).toFixed(0)} 34 ${(y + sheet.between(-6, 6)).toFixed(0)}`;
      sheet.line(line, '#4a1f0c', 9, 'transform="translate(1 3)" stroke-opacity=".35"');
      sheet.line(line, mix(colour, dark(colour, 0.3), sheet.random()), 9);
      sheet.line(line, light(colour, 0.5), 2, 'transform="translate(0 -2)" stroke-opacity=".6"');
    }
  },
  sprouts(sheet) {
    for (let sprout = 0; sprout < 6; sprout++) {
      const y = sprout * 8 - 20;
      // Only the control point is random. Both ends stay at y, so the head drawn at x 30 always
      // meets its stem.
      const stem = `M-30 ${y}Q0 ${(y + sheet.between(-16, 16)).toFixed(0)} 28 ${y}`;
      sheet.line(stem, '#a9905c', 7, 'transform="translate(1 3)" stroke-opacity=".45"');
      sheet.line(stem, '#fffdf0', 6);
      sheet.oval(30, y, 6, 4.5, '#f0d268');
    }
  },
  cucumber(sheet) {
    sheet.shadow(0, 0, 29, 29, 0.35);
    sheet.circle(0, 0, 29, '#4c9a3c');
    sheet.circle(0, 0, 25.5, '#d9f0b4');
    sheet.circle(0, 0, 16, '#c4e596');
    for (let seed = 0; seed < 8; seed++)
      sheet.oval(0, -11, 2.2, 5, '#f6ffe2', `transform="rotate(${seed * 45})"`);
  },
  tomato(sheet) {
    sheet.shadow(0, 0, 29, 29, 0.35);
    sheet.circle(0, 0, 29, '#d8311f');
    sheet.circle(0, 0, 25, '#f2583e');
    // Five turns of 72 degrees close the circle. Each oval spans radius 5 to 21, inside the 25
    // flesh and touching the core drawn next.
    for (let seed = 0; seed < 5; seed++)
      sheet.oval(0, -13, 7, 8, '#ffb27a', `transform="rotate(${seed * 72})"`);
    sheet.circle(0, 0, 5, '#ff8d70');
  },
  /** Sliced across: carrots, sausages, bananas, mushrooms. */
  coin(sheet, colour) {
    sheet.shadow(0, 0, 22, 22, 0.35);
    sheet.circle(0, 0, 23, sheet.lit(colour, 0.25));
    sheet.circle(0, 0, 17, light(colour, 0.25), 'fill-opacity=".7"');
    sheet.circle(0, 0, 5, dark(colour, 0.2), 'fill-opacity=".35"');
  },
  lime(sheet) {
    sheet.shadow(0, 0, 29, 29, 0.35);
    sheet.circle(0, 0, 30, '#5aa02c');
    sheet.circle(0, 0, 26, '#eef8c6');
    for (let part = 0; part < 8; part++)
      sheet.path('M0 -4L-8 -20Q0 -26 8 -20Z', '#a5d64a', `transform="rotate(${part * 45})"`);
  },
  chilli(sheet, colour) {
    // Two half arcs are needed, since an SVG arc that ends where it starts draws nothing.
    const ring = 'M-9 0A9 7 0 1 1 9 0A9 7 0 1 1 -9 0';
    sheet.line(ring, '#4a1f0c', 6, 'transform="translate(1 2)" stroke-opacity=".35"');
    sheet.line(ring, colour, 5.5);
    sheet.circle(-2, 1, 1.8, '#ffe9b0');
    sheet.circle(3, -1, 1.8, '#ffe9b0');
  },
  /** A whole pod. */
  pod(sheet, colour) {
    const outline = 'M-34 -7Q-10 -16 14 -6Q34 2 46 16Q20 14 4 10Q-22 10 -34 -7Z';
    sheet.under(outline, 4);
    sheet.path(outline, sheet.lit(colour, 0.35));
    sheet.line('M-24 -8Q-4 -12 14 -3', '#ffffff', 3, 'stroke-opacity=".5"');
    sheet.line('M-33 -7L-46 -14', '#4f8f2a', 5);
  },
  springOnion(sheet) {
    sheet.circle(1, 2, 8, '#4a1f0c', 'fill-opacity=".25"');
    // The stroke straddles the edge, so the green ring covers radius 5.5 to 9.5.
    sheet.circle(0, 0, 7.5, '#e8f7c8', 'stroke="#4fa32e" stroke-width="4"');
  },
  shallots(sheet) {
    // Every call picks a new start, so strands differ. Each begins with an absolute M, which lets
    // the results be joined into one path.
    const curls = () =>
      `M${sheet.between(-16, 6).toFixed(0)} ${sheet.between(-12, 12).toFixed(0)}q8 -9 16 0`;
    sheet.line(curls() + curls(), '#7d3d10', 5);
    sheet.line(curls() + curls() + curls(), '#c4762a', 4);
  },
  potato(sheet, colour) {
    // Kept in a variable so the shadow and the body share one outline.
    const outline = sheet.blob(0, 0, 28, 24, 0.12, 7);
    sheet.under(outline);
    sheet.path(outline, sheet.lit(colour, 0.3));
    sheet.oval(-8, -9, 8, 4, '#ffffff', 'fill-opacity=".45"');
  },
  peanut(sheet, colour) {
    sheet.oval(1, 2, 9, 7, '#4a1f0c', 'fill-opacity=".35"');
    sheet.oval(0, 0, 9, 6.5, sheet.lit(colour, 0.35));
  },
  /** Sweet corn, peas, sago, sesame: small and many. */
  grain(sheet, colour) {
    sheet.circle(0.8, 1.2, 5.5, '#4a1f0c', 'fill-opacity=".25"');
    sheet.circle(0, 0, 5, sheet.lit(colour, 0.35));
  },
} satisfies Record<string, Piece>;
