/** Drawn pictures, kept in memory and in the project's cache folder. */
import { mkdir, readFile, rename, writeFile } from 'node:fs/promises';
import path from 'node:path';

const folder = path.join(__dirname, '../../.cache/pictures');
const drawn = new Map<string, Promise<Buffer>>();

export function cached(name: string, draw: () => Promise<Buffer>): Promise<Buffer> {
  const known = drawn.get(name);
  if (known) return known;
  const bytes = fetchOrDraw(path.join(folder, name), draw);
  drawn.set(name, bytes);
  bytes.catch(() => drawn.delete(name));
  return bytes;
}

async function fetchOrDraw(file: string, draw: () => Promise<Buffer>): Promise<Buffer> {
  const stored = await readFile(file).catch(() => null);
  if (stored) return stored;
  const bytes = await draw();
  await mkdir(path.dirname(file), { recursive: true });
  // Others may draw the same picture right now: each writes its own file, and the last one stays.
  const own = `${file}.${process.pid}`;
  await writeFile(own, bytes);
  await rename(own, file);
  return bytes;
}
