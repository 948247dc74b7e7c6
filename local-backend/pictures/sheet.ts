/** A sheet to draw on: SVG shapes with soft light from the upper left. */
import type { Matrix3x3 } from 'sharp';

type Random = () => number;

/** Random numbers from 0 to 1, always the same ones for a text. */
export function chance(seed: string): Random {
  let state = 2166136261;
  for (const letter of seed) state = Math.imul(state ^ letter.charCodeAt(0), 16777619);
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 4294967296;
  };
}

export function mix(from: string, to: string, share: number): string {
  const part = (colour: string, at: number) => parseInt(colour.slice(at, at + 2), 16);
  return `#${[1, 3, 5]
    .map((at) => Math.round(part(from, at) * (1 - share) + part(to, at) * share))
    .map((value) => value.toString(16).padStart(2, '0'))
    .join('')}`;
}

/** Makes all colours a little more vivid. */
export const strength: Matrix3x3 = [
  [1.14, -0.13, -0.01],
  [-0.04, 1.05, -0.01],
  [-0.04, -0.13, 1.17],
];

const made = new Map<string, string>();

/** The same for a colour in an SVG, such as "#fa7268" with its quotation marks. */
function vivid(colour: string): string {
  const known = made.get(colour);
  if (known) return known;
  const parts = [2, 4, 6].map((at) => parseInt(colour.slice(at, at + 2), 16));
  const strong = strength.map((row) => {
    const sum = row.reduce((total, share, index) => total + share * (parts[index] ?? 0), 0);
    return Math.max(0, Math.min(255, Math.round(sum)))
      .toString(16)
      .padStart(2, '0');
  });
  const result = `"#${strong.join('')}"`;
  made.set(colour, result);
  return result;
}

const colours = ['#fa7268', '#f6a94a', '#5fa99b', '#7c9fd0', '#d9769a', '#8fb35a', '#c9835a'];

/** A colour of the app's family, always the same for a name. */
export const colourOf = (name: string) =>
  colours[Math.floor(chance(name)() * colours.length)] ?? '#fa7268';

export const light = (colour: string, share = 0.3) => mix(colour, '#ffffff', share);
export const dark = (colour: string, share = 0.3) => mix(colour, '#3a1208', share);

/** Draws a thing at the origin, most of them about 60 wide. */
export type Piece = (sheet: Sheet, colour: string) => void;

const n = (value: number) => Math.round(value * 10) / 10;
const fine = (value: number) => Math.round(value * 1000) / 1000;

export class Sheet {
  private readonly defs = new Map<string, string>();
  private readonly parts: string[] = [];

  constructor(
    readonly width: number,
    readonly height: number,
    readonly random: Random
  ) {}

  /** A number from `low` to `high`. */
  between(low: number, high: number): number {
    return low + (high - low) * this.random();
  }

  /** One of them, by chance. */
  pick(some: readonly string[]): string {
    return some[Math.floor(this.random() * some.length)] ?? '';
  }

  /** A point within the circle, evenly spread. */
  within(x: number, y: number, radius: number): [number, number] {
    const angle = this.between(0, Math.PI * 2);
    const away = radius * Math.sqrt(this.random());
    return [x + Math.cos(angle) * away, y + Math.sin(angle) * away];
  }

  add(...parts: string[]): void {
    this.parts.push(...parts);
  }

  /** Light from the upper left over everything, and a little darkness far from it. */
  lightUp(): void {
    const day = this.gradient(
      'day',
      '<linearGradient id="ID" x2="1" y2="1"><stop stop-color="#fff6d8" stop-opacity=".26"/>' +
        '<stop offset=".45" stop-color="#fff6d8" stop-opacity="0"/><stop offset=".6" stop-color="#5a2410" stop-opacity="0"/>' +
        '<stop offset="1" stop-color="#5a2410" stop-opacity=".3"/></linearGradient>'
    );
    this.box(0, 0, this.width, this.height, 0, day);
  }

  /** Turns, scales and moves all that `draw` adds. `flat` scales it vertically. */
  placed(x: number, y: number, angle: number, scale: number, draw: () => void, flat = 1): void {
    const size = flat === 1 ? fine(scale) : `${fine(scale)} ${fine(scale * flat)}`;
    this.add(`<g transform="translate(${n(x)} ${n(y)}) scale(${size}) rotate(${n(angle)})">`);
    draw();
    this.add('</g>');
  }

  /** A fill that is lit from the upper left. */
  lit(colour: string, depth = 0.3): string {
    return this.gradient(
      `lit${colour}${depth}`,
      `<radialGradient id="ID" cx=".35" cy=".3" r=".8"><stop stop-color="${light(colour, depth)}"/>` +
        `<stop offset=".5" stop-color="${colour}"/><stop offset="1" stop-color="${dark(colour, depth)}"/></radialGradient>`
    );
  }

  /** A fill that fades from the middle outwards. */
  fade(inner: string, outer: string, opacity = 1, end = opacity): string {
    return this.gradient(
      `fade${inner}${outer}${opacity}${end}`,
      `<radialGradient id="ID"><stop stop-color="${inner}" stop-opacity="${opacity}"/>` +
        `<stop offset="1" stop-color="${outer}" stop-opacity="${end}"/></radialGradient>`
    );
  }

  /** A fill that runs from the upper left to the lower right. */
  slope(from: string, to: string): string {
    return this.gradient(
      `slope${from}${to}`,
      `<linearGradient id="ID" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>`
    );
  }

  /** A fill that runs from left to right, as light does on something upright. */
  across(from: string, to: string): string {
    return this.gradient(
      `across${from}${to}`,
      `<linearGradient id="ID"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>`
    );
  }

  down(from: string, to: string): string {
    return this.gradient(
      `down${from}${to}`,
      `<linearGradient id="ID" x2="0" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>`
    );
  }

  circle(x: number, y: number, r: number, fill: string, more = ''): void {
    this.add(`<circle cx="${n(x)}" cy="${n(y)}" r="${n(r)}" fill="${fill}" ${more}/>`);
  }

  oval(x: number, y: number, rx: number, ry: number, fill: string, more = ''): void {
    this.add(
      `<ellipse cx="${n(x)}" cy="${n(y)}" rx="${n(rx)}" ry="${n(ry)}" fill="${fill}" ${more}/>`
    );
  }

  box(x: number, y: number, w: number, h: number, round: number, fill: string, more = ''): void {
    this.add(
      `<rect x="${n(x)}" y="${n(y)}" width="${n(w)}" height="${n(h)}" rx="${round}" fill="${fill}" ${more}/>`
    );
  }

  path(d: string, fill: string, more = ''): void {
    this.add(`<path d="${d}" fill="${fill}" ${more}/>`);
  }

  line(d: string, colour: string, width: number, more = ''): void {
    this.add(
      `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" ${more}/>`
    );
  }

  image(href: string, x: number, y: number, width: number, height: number): void {
    this.add(
      `<image href="${href}" x="${n(x)}" y="${n(y)}" width="${n(width)}" height="${n(height)}"/>`
    );
  }

  /** A finished square picture, its middle at the origin. */
  picture(href: string, size: number): void {
    this.image(href, -size / 2, -size / 2, size, size);
  }

  /** A soft shadow under something round, fallen to the lower right. */
  shadow(x: number, y: number, rx: number, ry = rx, strength = 0.4): void {
    const soft = this.gradient(
      `shadow${strength}`,
      `<radialGradient id="ID"><stop offset=".6" stop-color="#4a1f0c" stop-opacity="${strength}"/>` +
        `<stop offset="1" stop-color="#4a1f0c" stop-opacity="0"/></radialGradient>`
    );
    this.oval(x + rx * 0.06, y + ry * 0.12, rx * 1.18, ry * 1.18, soft);
  }

  /** A shade beneath something that isn't round. */
  under(outline: string, down = 5): void {
    this.path(outline, '#4a1f0c', `transform="translate(2 ${down})" fill-opacity=".35"`);
  }

  /** Light on the upper left of something round that lies at the origin. */
  shine(r: number, strength = 0.3): void {
    const glow = this.fade('#ffffff', '#ffffff', strength, 0);
    this.oval(-r * 0.28, -r * 0.32, r * 0.6, r * 0.48, glow);
  }

  /** Many short strokes within a circle at the origin, as one outline. */
  strokes(r: number, count: number, length: number): string {
    return Array.from({ length: count }, () => {
      const [x, y] = this.within(0, 0, r);
      const angle = this.between(0, Math.PI);
      return `M${n(x)} ${n(y)}l${n(Math.cos(angle) * length)} ${n(Math.sin(angle) * length)}`;
    }).join('');
  }

  /** The outline of an uneven round thing, such as a piece of meat or a heap of rice. */
  blob(x: number, y: number, rx: number, ry = rx, uneven = 0.12, points = 9): string {
    const around = Array.from({ length: points }, (_, index): [number, number] => {
      const angle = (index / points) * Math.PI * 2;
      const away = 1 + this.between(-uneven, uneven);
      return [x + Math.cos(angle) * rx * away, y + Math.sin(angle) * ry * away];
    });
    const at = (index: number) => around[index % points] ?? [x, y];
    const middle = (index: number) => {
      const [ax, ay] = at(index);
      const [bx, by] = at(index + 1);
      return `${n((ax + bx) / 2)} ${n((ay + by) / 2)}`;
    };
    const curves = around.map((_, index) => {
      const [cx, cy] = at(index + 1);
      return `Q${n(cx)} ${n(cy)} ${middle(index + 1)}`;
    });
    return `M${middle(0)}${curves.join('')}Z`;
  }

  svg(): string {
    const { width, height } = this;
    const drawing = `<defs>${[...this.defs.values()].join('')}</defs>${this.parts.join('')}`;
    return (
      `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">` +
      `${drawing.replace(/"#[0-9a-f]{6}"/g, vivid)}</svg>`
    );
  }

  private gradient(key: string, markup: string): string {
    const id = `f${key.replace(/\W/g, '')}`;
    this.defs.set(id, markup.replace('ID', id));
    return `url(#${id})`;
  }
}
