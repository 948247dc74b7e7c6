/** The pictures and films under /files/. They are drawn when they are first asked for. */
import { readdirSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import path from 'node:path';
import sharp, { type Sharp } from 'sharp';
import { cached } from './cache';
import { demoTimes, drawDemo } from './demo';
import { drawScene } from './scenes';
import { chance, type Sheet } from './sheet';
import { shower } from './shower';

interface Picture {
  type: string;
  bytes: Buffer;
}

const folder = path.join(__dirname, 'files');
const films = readdirSync(folder).map((file) => path.parse(file).name);

/** The film whose name the file's name begins with, the longest if several do; or the sample. */
function film(name: string): Promise<Buffer> {
  const own = films
    .filter((each) => name.toLowerCase().startsWith(each))
    .sort((a, b) => b.length - a.length)[0];
  return readFile(path.join(folder, `${own ?? 'sample'}.mp4`));
}

/** What lies at this path, such as "recipe/laksa.jpg"; null for names that begin with "missing". */
export async function picture(address: string): Promise<Picture | null> {
  const { dir, ext, name } = path.posix.parse(address);
  if (name.startsWith('missing')) return null;
  if (ext === '.mp4') {
    return { type: 'video/mp4', bytes: await film(name) };
  }
  if (ext === '.json') return { type: 'application/json', bytes: shower() };
  if (ext === '.gif') {
    return { type: 'image/gif', bytes: await cached(address, () => animate(name)) };
  }
  const format = formats[ext as keyof typeof formats] ?? formats['.jpg'];
  const bytes = await cached(address, async () => {
    const scene = await drawScene(path.posix.join(dir, name));
    // A livestream's cover fills the screen of a phone until its film shows.
    const density = name.startsWith('cook-') ? 108 : 72;
    return format.write(scene ? render(scene, density) : plain(name));
  });
  return { type: format.type, bytes };
}

const formats = {
  '.jpg': {
    type: 'image/jpeg',
    write: (image: Sharp) => image.removeAlpha().jpeg({ quality: 84 }).toBuffer(),
  },
  '.png': {
    type: 'image/png',
    write: (image: Sharp) => image.png().toBuffer(),
  },
  '.webp': { type: 'image/webp', write: (image: Sharp) => image.webp().toBuffer() },
};

const render = (sheet: Sheet, density = 72) => sharp(Buffer.from(sheet.svg()), { density });

/** A plain colour, always the same for a name. */
function plain(name: string): Sharp {
  const random = chance(name);
  const [r, g, b] = [random, random, random].map((next) => 150 + Math.floor(next() * 90));
  const background = { r, g, b };
  return sharp({ create: { width: 800, height: 600, channels: 3, background } });
}

async function animate(name: string): Promise<Buffer> {
  const frames = await Promise.all(
    demoTimes.map(async (_, step) =>
      render(await drawDemo(name, step))
        .png()
        .toBuffer()
    )
  );
  return sharp(frames, { join: { animated: true } })
    .gif({ delay: demoTimes, colours: 64 })
    .toBuffer();
}
