/** Single illustrations of the icon set, each drawn once and then kept in the cache folder. */
import { readFile } from 'node:fs/promises';
import sharp from 'sharp';
import { cached } from './cache';

const SIZE = 224;
let set: Promise<Buffer> | undefined;
const forget = setTimeout(() => (set = undefined), 10_000).unref();

/** The illustration as a picture that can stand in an SVG. */
export async function icon(name: string): Promise<string> {
  const bytes = await cached(`icons/${name}.png`, async () => {
    const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${SIZE}" height="${SIZE}" viewBox="-1 -1 34 34">${await body(name)}</svg>`;
    const drawing = await sharp(Buffer.from(svg)).png().toBuffer();
    // Its own outline, dark and blurred, is the shadow that it throws.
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

/**
 * The set is one file of 100 MB with a line of its own for every illustration. Finding a few lines
 * takes milliseconds, parsing all of it more than a second. It is let go soon after the last use.
 */
async function body(name: string): Promise<string> {
  set ??= readFile(require.resolve('@iconify-json/fluent-emoji/icons.json'));
  const bytes = await set;
  forget.refresh();
  const entry = bytes.indexOf(`"${name}": {`);
  const start = bytes.indexOf('"body": ', entry) + '"body": '.length;
  if (entry < 0) throw new Error(`the icon set has no ${name}`);
  const line = bytes.toString('utf8', start, bytes.indexOf('\n', start));
  return JSON.parse(line.replace(/,$/, ''));
}
