import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { offline, run, type Outcome } from './run';

export const webFolder = 'dist/web';

/**
 * Builds the production web app, unless the one in its folder was built from the same sources.
 * The finished app takes the old one's place at once, so that a running back end never serves half.
 */
export async function buildWebApp(): Promise<Outcome> {
  const stamp = join(webFolder, 'sources.txt');
  const sources = hashOfSources();
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === sources) return { ok: true };

  const fresh = `${webFolder}-${process.pid}`;
  const outcome = await run(`expo export --platform web --output-dir ${fresh}`, {
    env: offline,
  });
  if (outcome.ok) {
    writeFileSync(join(fresh, 'sources.txt'), sources);
    rmSync(webFolder, { recursive: true, force: true });
    renameSync(fresh, webFolder);
  }
  return outcome;
}

function hashOfSources(): string {
  const hash = createHash('sha256');
  const files = readdirSync('app', { recursive: true, withFileTypes: true })
    .filter((entry) => entry.isFile())
    .map((entry) => join(entry.parentPath, entry.name))
    .sort();
  const settings = [
    'package-lock.json',
    'app.config.ts',
    'babel.config.js',
    'metro.config.js',
    'public/index.html',
  ];
  for (const file of [...files, ...settings]) hash.update(file).update(readFileSync(file));
  for (const name of Object.keys(process.env).sort()) {
    if (name.startsWith('EXPO_PUBLIC_')) hash.update(`${name}=${process.env[name]}\n`);
  }
  return hash.digest('hex');
}
