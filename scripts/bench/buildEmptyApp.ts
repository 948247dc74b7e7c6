/*
 * Builds the app that launches are compared with: writes a bare page into the folder and bundles
 * `emptyApp.tsx` beside it as the `index.js` that the page loads, without development code.
 */
import { writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { offline, run } from '../run';

const page = `<!doctype html>
<style>html, body { height: 100% } #root { display: flex; height: 100% }</style>
<div id="root"></div>
<script src="/index.js" defer></script>`;

export function buildEmptyApp(folder: string) {
  writeFileSync(join(folder, 'index.html'), page);
  const files = `--bundle-output ${join(folder, 'index.js')} --assets-dest ${folder}`;
  const entry = 'scripts/bench/emptyApp.tsx';
  return run(`expo export:embed --platform web --dev false --entry-file ${entry} ${files}`, {
    env: offline,
  });
}
