/*
 * Skips a build when the hash of its inputs equals the stamp kept in the folder; otherwise it
 * builds into a folder beside it and swaps that in on success.
 */
import { createHash } from 'node:crypto';
import {
  existsSync,
  mkdirSync,
  readdirSync,
  readFileSync,
  renameSync,
  rmSync,
  writeFileSync,
} from 'node:fs';
import { join } from 'node:path';

import type { Outcome } from './run';

/**
 * Builds the app into a folder, unless the build there has the same sources. The old build is
 * replaced when the new one is complete, because others may be using it.
 */
export async function buildOnce(
  folder: string,
  build: (into: string) => Promise<Outcome>,
  otherSources: string[] = []
): Promise<Outcome> {
  const stamp = join(folder, 'sources.txt');
  // Taken before the build, so a file edited during it leaves an outdated stamp and the next call
  // builds again.
  const sources = hashOfSources(otherSources);
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === sources) return { ok: true };

  const fresh = `${folder}-${process.pid}`;
  mkdirSync(fresh, { recursive: true });
  const outcome = await build(fresh);
  if (outcome.ok) {
    writeFileSync(join(fresh, 'sources.txt'), sources);
    // A rename can't replace a folder that has files, so the old one goes first.
    rmSync(folder, { recursive: true, force: true });
    renameSync(fresh, folder);
  }
  return outcome;
}

function hashOfSources(others: string[]): string {
  const hash = createHash('sha256');
  // Sorted, because the hash depends on the order of the files.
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
  // The path is hashed too, so renaming a file also causes a build.
  for (const file of [...files, ...settings, ...others])
    hash.update(file).update(readFileSync(file));
  for (const name of Object.keys(process.env).sort()) {
    if (name.startsWith('EXPO_PUBLIC_')) hash.update(`${name}=${process.env[name]}\n`);
  }
  return hash.digest('hex');
}
