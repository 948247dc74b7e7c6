/** Runs once before the journeys. */
import { ensureChromium } from '../scripts/chromium';
import { buildWebApp } from '../scripts/webApp';

export default async function prepare() {
  await ensureChromium();
  const { ok, output } = await buildWebApp();
  if (!ok) throw new Error(`The web app can't be built.\n${output}`);
}
