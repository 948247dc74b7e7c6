/** Runs once before the journeys. The function that it returns runs after them. */
import { cpSync, mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { ensureChromium } from '../scripts/chromium';
import { buildWebApp, webFolder } from '../scripts/webApp';

export default async function prepare() {
  await ensureChromium();
  const { ok, output } = await buildWebApp();
  if (!ok) throw new Error(`The web app can't be built.\n${output}`);

  // Served from a copy: another build may replace the original meanwhile.
  const copy = mkdtempSync(join(tmpdir(), 'vemora-web-'));
  cpSync(webFolder, copy, { recursive: true });
  process.env['WEB_DIR'] = copy;
  return () => rmSync(copy, { recursive: true });
}
