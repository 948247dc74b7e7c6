/** `npm run build`: the web app, the bundles for phones, and a trial of the native projects. */
import { cpSync, mkdtempSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';

import { offline, part, run, type Outcome } from './run';
import { buildWebApp, webFolder } from './webApp';

/** Generates the Android and iOS projects in a temporary folder, to check their settings. */
async function tryNativeProjects(): Promise<Outcome> {
  const folder = mkdtempSync(join(tmpdir(), 'vemora-'));
  for (const source of ['package.json', 'app.config.ts', 'native', 'app/assets/images']) {
    cpSync(source, join(folder, source), { recursive: true });
  }
  symlinkSync(resolve('node_modules'), join(folder, 'node_modules'), 'junction');
  let outcome = await run('expo prebuild --no-install', { cwd: folder, env: offline });
  if (outcome.ok) outcome = checkPodfile(readFileSync(join(folder, 'ios/Podfile'), 'utf8'));
  rmSync(folder, { recursive: true });
  return outcome;
}

/**
 * Without this line the iOS project fails to build, but only on a Mac: Firebase's pods don't allow
 * Swift packages together with static frameworks.
 */
const checkPodfile = (podfile: string): Outcome =>
  /^\$RNFirebaseDisableSPM = true$[^]*^target /m.test(podfile)
    ? { ok: true }
    : { ok: false, output: `No "$RNFirebaseDisableSPM = true" before the targets of:\n${podfile}` };

const bundleFor = (platform: string) => () =>
  run(`expo export --platform ${platform} --output-dir dist/${platform}`, { env: offline });

void Promise.all([
  part(`Web app in ${webFolder}`, buildWebApp),
  part('Android bundle in dist/android', bundleFor('android')),
  part('iOS bundle in dist/ios', bundleFor('ios')),
  part('Native projects', tryNativeProjects),
]).then((parts) => {
  process.exitCode = parts.every(Boolean) ? 0 : 1;
});
