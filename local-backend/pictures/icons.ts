/** Single illustrations of the icon set, each drawn once and then kept in the cache folder. */
import { open } from 'node:fs/promises';
import sharp from 'sharp';
import { cached } from './cache';
import { strength } from './sheet';

const SIZE = 224;

/** An illustration as a data URL for an SVG. "~" before its name blurs it. */
export async function icon(name: string): Promise<string> {
  const bytes = await cached(`icons/${name}.png`, async () => {
    if (name.startsWith('~')) {
      const sharpOne = Buffer.from((await icon(name.slice(1))).split(',')[1] ?? '', 'base64');
      return sharp(sharpOne).resize(112).blur(2.2).png().toBuffer();
    }
    const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${SIZE}" height="${SIZE}" viewBox="-1 -1 34 34">${await body(name)}</svg>`;
    const drawing = await sharp(Buffer.from(svg)).recomb(strength).png().toBuffer();
    // The shadow is its outline, darkened and blurred.
    const shadow = await sharp(drawing)
      .linear([0, 0, 0, 0.4], [74, 31, 12, 0])
      .affine([1, 0, 0, 1], { odx: 4, ody: 9, background: '#00000000' })
      .blur(5)
      .png()
      .toBuffer();
    return sharp(shadow)
      .composite([{ input: drawing }])
      .png()
      .toBuffer();
  });
  return `data:image/png;base64,${bytes.toString('base64')}`;
}

const file = require.resolve('@iconify-json/fluent-emoji/icons.json');
/** Longer than any entry. */
const PIECE = 512 * 1024;

/**
 * The set is one JSON file of 100 MB, sorted by name, with one line for each illustration. A binary
 * search reads only a small part of it.
 */
async function body(name: string): Promise<string> {
  const set = await open(file);
  const read = async (from: number, length: number) => {
    const { buffer, bytesRead } = await set.read(Buffer.allocUnsafe(length), 0, length, from);
    return buffer.subarray(0, bytesRead);
  };
  try {
    let from = 0;
    let to = (await set.stat()).size;
    while (to - from > PIECE) {
      const middle = Math.floor((from + to) / 2);
      const piece = await read(middle, PIECE);
      const end = piece.indexOf('": {\n');
      const found = piece.toString('latin1', piece.lastIndexOf('"', end - 1) + 1, end);
      if (found <= name) from = middle;
      else to = middle;
    }
    const page = await read(from, to - from + PIECE);
    const entry = page.indexOf(`"${name}": {\n`);
    const start = page.indexOf('"body": ', entry) + '"body": '.length;
    if (entry < 0) throw new Error(`the icon set has no ${name}`);
    const line = page.toString('utf8', start, page.indexOf('\n', start));
    return JSON.parse(line.replace(/,$/, ''));
  } finally {
    await set.close();
  }
}
