/** Single illustrations of the icon set, each drawn once and then kept in the cache folder. */
import { readFile } from 'node:fs/promises';
import sharp from 'sharp';
import { cached } from './cache';

const SIZE = 224;
let set: Promise<Buffer> | undefined;

/** The illustration as a picture that can stand in an SVG. */
export async function icon(name: string): Promise<string> {
  const bytes = await cached(`icons/${name}.png`, async () => {
    const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${SIZE}" height="${SIZE}" viewBox="0 0 32 32">${await body(name)}</svg>`;
    return sharp(Buffer.from(svg)).png().toBuffer();
  });
  return `data:image/png;base64,${bytes.toString('base64')}`;
}

/**
 * The set is one file of 100 MB with an entry on a line of its own for every illustration. Reading
 * those few lines takes milliseconds, parsing all of it more than a second.
 */
async function body(name: string): Promise<string> {
  set ??= readFile(require.resolve('@iconify-json/fluent-emoji/icons.json'));
  const bytes = await set;
  setTimeout(() => (set = undefined), 10_000).unref();
  const entry = bytes.indexOf(`"${name}": {`);
  const start = bytes.indexOf('"body": ', entry) + '"body": '.length;
  if (entry < 0) throw new Error(`the icon set has no ${name}`);
  const line = bytes.toString('utf8', start, bytes.indexOf('\n', start));
  return JSON.parse(line.replace(/,$/, ''));
}
