/** What lies in a bowl or on a plate, seen from above. Sizes are for a plate of radius 200. */
import { dark, light, mix, type Sheet } from './sheet';

/** Fills the round (x, y, r) of a dish. */
type Base = (sheet: Sheet, x: number, y: number, r: number, colour: string) => void;
/** Lies on top, about 60 wide, at the origin. */
type Piece = (sheet: Sheet, colour: string) => void;

const dots = (sheet: Sheet, x: number, y: number, r: number, count: number, length: number) =>
  Array.from({ length: count }, () => {
    const [px, py] = sheet.within(x, y, r);
    const angle = sheet.between(0, Math.PI);
    const dx = Math.cos(angle) * length;
    const dy = Math.sin(angle) * length;
    return `M${px.toFixed(1)} ${py.toFixed(1)}l${dx.toFixed(1)} ${dy.toFixed(1)}`;
  }).join('');

export const bases = {
  rice(sheet, x, y, r, colour) {
    sheet.shadow(x, y, r * 0.9, r * 0.9, 0.35);
    sheet.path(sheet.blob(x, y, r, r, 0.05, 14), sheet.lit(colour, 0.18));
    const tones = [dark(colour, 0.22), colour, light(colour, 0.35), light(colour, 0.65)];
    for (const tone of tones) sheet.line(dots(sheet, x, y, r * 0.97, 170, 9), tone, 5.5);
    sheet.oval(x - r * 0.25, y - r * 0.3, r * 0.6, r * 0.5, sheet.fade('#ffffff', '#ffffff', 0.3, 0));
  },
  soup(sheet, x, y, r, colour) {
    sheet.circle(x, y, r, sheet.fade(light(colour, 0.18), dark(colour, 0.18)));
    for (let drop = 0; drop < 26; drop++) {
      const [px, py] = sheet.within(x, y, r * 0.93);
      const size = sheet.between(3, 13);
      sheet.circle(px, py, size, light(colour, 0.4), 'opacity=".35"');
      sheet.circle(px - size * 0.3, py - size * 0.3, size * 0.25, '#ffffff', 'opacity=".6"');
    }
  },
  noodles(sheet, x, y, r, colour) {
    sheet.shadow(x, y, r * 0.9, r * 0.9, 0.35);
    sheet.path(sheet.blob(x, y, r * 0.96, r * 0.96, 0.05, 14), dark(colour, 0.35));
    for (let strand = 0; strand < 85; strand++) {
      const away = r * sheet.between(0.1, 0.93);
      const from = sheet.between(0, Math.PI * 2);
      const to = from + sheet.between(0.8, 2.1) * Math.min(1.6, (r * 0.5) / away);
      const [cx, cy] = sheet.within(x, y, (r - away) * 0.5);
      const point = (angle: number) =>
        `${(cx + Math.cos(angle) * away).toFixed(1)} ${(cy + Math.sin(angle) * away).toFixed(1)}`;
      const d = `M${point(from)}A${away.toFixed(1)} ${away.toFixed(1)} 0 0 1 ${point(to)}`;
      const tone = mix(dark(colour, 0.1), light(colour, 0.25), sheet.random());
      sheet.line(d, dark(colour, 0.4), 11, 'opacity=".55"');
      sheet.line(d, tone, 8);
      sheet.line(d, light(tone, 0.55), 2, 'opacity=".6"');
    }
  },
  sauce(sheet, x, y, r, colour) {
    sheet.path(sheet.blob(x, y, r, r, 0.06, 13), sheet.lit(colour, 0.25));
    for (let shine = 0; shine < 16; shine++) {
      const [px, py] = sheet.within(x, y, r * 0.85);
      const size = sheet.between(8, 26);
      sheet.oval(px, py, size, size * 0.5, light(colour, 0.35), 'opacity=".35"');
    }
    sheet.line(dots(sheet, x, y, r * 0.85, 50, 2), dark(colour, 0.45), 3.5, 'opacity=".5"');
  },
  leaves(sheet, x, y, r, colour) {
    sheet.shadow(x, y, r * 0.9, r * 0.9, 0.35);
    for (let leaf = 0; leaf < 46; leaf++) {
      const [px, py] = sheet.within(x, y, r * 0.8);
      const tone = mix(dark(colour, 0.25), light(colour, 0.3), sheet.random());
      sheet.placed(px, py, sheet.between(0, 360), sheet.between(0.9, 1.6), () =>
        pieces.leaf(sheet, tone)
      );
    }
  },
} satisfies Record<string, Base>;

export const pieces = {
  leaf(sheet, colour) {
    sheet.path('M-28 0Q-8 -20 28 0Q-8 20 -28 0Z', sheet.slope(light(colour, 0.25), dark(colour, 0.2)));
    sheet.line('M-26 0H22M-10 0L0 -8M-10 0L0 8M4 0L12 -5M4 0L12 5', light(colour, 0.45), 1.5);
  },
  meat(sheet, colour) {
    const outline = sheet.blob(0, 0, 31, 25, 0.16, 8);
    sheet.path(outline, dark(colour, 0.55), 'transform="translate(2 5)" opacity=".55"');
    sheet.path(outline, sheet.lit(colour, 0.28));
    sheet.line('M-16 -8Q0 -16 14 -9M-18 2Q0 -6 18 3M-12 12Q2 6 14 12', dark(colour, 0.3), 2.5, 'opacity=".45"');
    sheet.oval(-9, -11, 9, 4, '#ffffff', 'opacity=".4"');
  },
  friedEgg(sheet) {
    const white = sheet.blob(0, 0, 62, 54, 0.13, 10);
    sheet.path(white, '#7a3c12', 'transform="translate(3 6)" opacity=".35"');
    sheet.path(white, '#fffdf6', 'stroke="#e2a95c" stroke-width="4"');
    sheet.path(sheet.blob(3, 4, 44, 38, 0.1), '#f3ead9', 'opacity=".7"');
    sheet.circle(-2, -1, 25, sheet.lit('#ffa817', 0.3));
    sheet.oval(-10, -10, 8, 5, '#ffffff', 'opacity=".75"');
  },
  halfEgg(sheet) {
    sheet.shadow(0, 0, 34, 27, 0.4);
    sheet.oval(0, 0, 35, 28, sheet.lit('#fffaf0', 0.12));
    sheet.circle(3, 0, 17, sheet.lit('#ffa51f', 0.28));
    sheet.oval(-3, -6, 5, 3, '#ffffff', 'opacity=".6"');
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
    for (let seed = 0; seed < 5; seed++)
      sheet.oval(0, -13, 7, 8, '#ffb27a', `transform="rotate(${seed * 72})"`);
    sheet.circle(0, 0, 5, '#ff8d70');
  },
  carrot(sheet) {
    sheet.shadow(0, 0, 22, 22, 0.35);
    sheet.circle(0, 0, 23, sheet.lit('#f98a1f', 0.25));
    sheet.circle(0, 0, 10, '#ffb14f', 'opacity=".8"');
  },
  chilli(sheet, colour) {
    sheet.line('M-9 0A9 7 0 1 1 9 0A9 7 0 1 1 -9 0', dark(colour, 0.4), 6.5, 'transform="translate(1 2)" opacity=".4"');
    sheet.line('M-9 0A9 7 0 1 1 9 0A9 7 0 1 1 -9 0', colour, 5.5);
    sheet.circle(-2, 1, 1.8, '#ffe9b0');
    sheet.circle(3, -1, 1.8, '#ffe9b0');
  },
  springOnion(sheet) {
    sheet.circle(0, 0, 7.5, '#e8f7c8', 'stroke="#4fa32e" stroke-width="4"');
  },
  shallots(sheet) {
    const curls = () => `M${sheet.between(-16, 6).toFixed(0)} ${sheet.between(-12, 12).toFixed(0)}q8 -9 16 0`;
    sheet.line(curls() + curls(), '#7d3d10', 5);
    sheet.line(curls() + curls() + curls(), '#c4762a', 4);
  },
  sprouts(sheet) {
    for (let sprout = 0; sprout < 5; sprout++) {
      const y = sprout * 8 - 16;
      const bend = sheet.between(-14, 14);
      sheet.line(`M-30 ${y}Q0 ${y + bend} 28 ${y}`, '#d8d2b8', 7, 'transform="translate(1 3)" opacity=".6"');
      sheet.line(`M-30 ${y}Q0 ${y + bend} 28 ${y}`, '#fffdf0', 6);
      sheet.oval(30, y, 6, 4.5, '#f0d268');
    }
  },
  prawn(sheet, colour) {
    const body = 'M-20 14A23 23 0 1 1 16 19';
    sheet.line(body, dark(colour, 0.5), 21, 'transform="translate(2 5)" opacity=".4"');
    sheet.line(body, colour, 20);
    sheet.line(body, light(colour, 0.55), 8, 'transform="translate(-2 -3)" opacity=".7"');
    sheet.line('M-33 1L-16 4M-30 -17L-15 -8M-14 -32L-7 -16M8 -33L4 -17M27 -20L13 -10M32 2L15 4', dark(colour, 0.18), 2.5, 'opacity=".7"');
    sheet.path('M14 12L34 26L22 28L18 40L6 24Z', sheet.lit(dark(colour, 0.1), 0.3));
  },
  tofu(sheet, colour) {
    sheet.box(-22, -17, 48, 42, 8, '#5a2a0c', 'opacity=".35"');
    sheet.box(-24, -22, 48, 42, 8, sheet.lit(colour, 0.3));
    sheet.box(-17, -16, 34, 28, 6, light(colour, 0.35), 'opacity=".55"');
  },
  peanut(sheet) {
    sheet.oval(1, 2, 9, 7, '#6e3a12', 'opacity=".4"');
    sheet.oval(0, 0, 9, 6.5, sheet.lit('#dca05a', 0.35));
  },
  cracker(sheet, colour) {
    const outline = sheet.blob(0, 0, 44, 36, 0.16, 11);
    sheet.path(outline, '#5a2a0c', 'transform="translate(3 6)" opacity=".35"');
    sheet.path(outline, sheet.lit(colour, 0.25));
    for (let bubble = 0; bubble < 12; bubble++) {
      const [x, y] = sheet.within(0, 0, 30);
      sheet.circle(x, y, sheet.between(2, 6), light(colour, 0.6), 'opacity=".6"');
    }
  },
  skewer(sheet, colour) {
    sheet.line('M-130 0H120', '#8a5a24', 6, 'transform="translate(2 5)" opacity=".35"');
    sheet.line('M-130 0H120', '#e0b775', 5.5);
    for (let piece = 0; piece < 5; piece++)
      sheet.placed(piece * 40 - 52, 0, sheet.between(-12, 12), 0.85, () => pieces.meat(sheet, colour));
  },
  potato(sheet, colour) {
    const outline = sheet.blob(0, 0, 28, 24, 0.12, 7);
    sheet.path(outline, '#5a2a0c', 'transform="translate(2 5)" opacity=".35"');
    sheet.path(outline, sheet.lit(colour, 0.3));
    sheet.oval(-8, -9, 8, 4, '#ffffff', 'opacity=".45"');
  },
} satisfies Record<string, Piece>;
