/** The browser of the journeys: named by CHROMIUM, found on the PATH, or installed on first use. */
import { chromium } from '@playwright/test';
import { existsSync, readFileSync } from 'node:fs';
import { delimiter, join } from 'node:path';

import { run } from './run';

const names = ['chromium', 'google-chrome', 'google-chrome-stable', 'chromium-browser'];

export function chromiumPath(): string {
  const folders: string[] = (process.env.PATH ?? '').split(delimiter);
  return (
    process.env.CHROMIUM ??
    names
      .flatMap((name) => folders.map((folder) => join(folder, name)))
      .find((file) => existsSync(file)) ??
    chromium.executablePath()
  );
}

export async function ensureChromium(): Promise<void> {
  if (existsSync(chromiumPath())) return;
  console.log('No Chromium on the PATH or in the setting CHROMIUM: installing one.');
  // Debian's package brings the libraries that it needs, but only root may install it.
  const install =
    isDebian() && process.getuid?.() === 0
      ? 'apt-get update && DEBIAN_FRONTEND=noninteractive apt-get install --yes chromium'
      : 'playwright install chromium';
  const { ok, output } = await run(install);
  if (!ok) throw new Error(`${output}\nChromium can't be installed. Name yours in CHROMIUM.`);
}

function isDebian(): boolean {
  const about = '/etc/os-release';
  return existsSync(about) && /^ID=debian$/m.test(readFileSync(about, 'utf8'));
}
