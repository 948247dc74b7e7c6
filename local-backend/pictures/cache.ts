/** Drawn pictures, kept in the project's cache folder so that each is drawn once. */
import { createHash } from 'node:crypto';
import { readdirSync, readFileSync } from 'node:fs';
import { mkdir, readFile, rename, writeFile } from 'node:fs/promises';
import path from 'node:path';

const folder = path.join(__dirname, '../../.cache/pictures');
const drawn = new Map<string, Promise<Buffer>>();

const digest = (...parts: (string | Buffer)[]) =>
  parts.reduce((hash, part) => hash.update(part), createHash('sha1')).digest('hex');

/** Changes with the code that draws: then all pictures are drawn again. */
const edition = digest(
  ...readdirSync(__dirname, { withFileTypes: true })
    .filter((entry) => entry.isFile())
    .map((entry) => readFileSync(path.join(__dirname, entry.name)))
);

export function cached(name: string, draw: () => Promise<Buffer>): Promise<Buffer> {
  const known = drawn.get(name);
  if (known) return known;
  const bytes = readOrDraw(path.join(folder, digest(edition, name)), draw);
  drawn.set(name, bytes);
  bytes.catch(() => drawn.delete(name));
  return bytes;
}

async function readOrDraw(file: string, draw: () => Promise<Buffer>): Promise<Buffer> {
  const stored = await readFile(file).catch(() => null);
  if (stored) return stored;
  const bytes = await draw();
  // Renamed when it is complete, because other back ends may read it meanwhile. If it can't be
  // written, it is drawn again next time.
  const own = `${file}.${process.pid}`;
  await mkdir(folder, { recursive: true })
    .then(() => writeFile(own, bytes))
    .then(() => rename(own, file))
    .catch(() => undefined);
  return bytes;
}
