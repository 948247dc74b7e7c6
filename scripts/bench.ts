/**
 * `npm run bench`: how fast the production web app is in a browser of phone size whose processor is
 * slowed four times. Compare numbers of one run only, and run it while the machine has little to do.
 */
import { chromium, type Browser } from '@playwright/test';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { backEndAt } from '../journeys/backend';
import { startBackend } from '../local-backend/server';
import { buildEmptyApp } from './bench/buildEmptyApp';
import { bytesOfComment, requestsOfBreak } from './bench/growth';
import {
  findRecipes,
  flingComments,
  flingCookTab,
  launch,
  memoryOf,
  openAndFlingFeed,
  openAndFlingRoom,
  tapRecipes,
} from './bench/measures';
import { chromiumPath, ensureChromium } from './chromium';
import { part } from './run';
import { buildWebApp, webFolder } from './webApp';

/**
 * Sorts the given array in place, so callers must not need its order afterwards. Of nine values it
 * takes the fifth, of an even number the upper middle one, and of none NaN.
 */
const median = (values: number[]) => values.sort((a, b) => a - b)[values.length >> 1] ?? NaN;
const ms = (times: number[]) => `${median(times).toFixed()} ms`;
const mb = (bytes: number) => `${(bytes / 1e6).toFixed(2)} MB`;
const kb = (bytes: number) => `${(bytes / 1000).toFixed(1)} kB`;
const tell = (what: string, result: string, aim = '') =>
  console.log(`${what.padEnd(44)}${result.padStart(8)}   ${aim}`);
/** Compares what the same action costs in a short list and in a long one. */
const tellGrowth = (what: string, [few = NaN, many = NaN]: number[], unit: typeof kb) =>
  tell(what, `${(many / few).toFixed(1)} ×`, `${unit(many)}, or ${unit(few)} (aim: under 2 ×)`);

/**
 * Prints each result as soon as it has it. The measurements run one after the other, since two at
 * once would compete for the processor. The stored state of user 1 comes first because the later
 * ones start from it; only the empty app starts with nothing.
 */
async function measure(browser: Browser, app: string, emptyApp: string) {
  const backEnd = backEndAt(app);
  const memory = await memoryOf(browser, backEnd, 1);

  const [times, emptyTimes]: [number[], number[]] = [[], []];
  let [script, emptyScript] = [0, 0];
  // The two apps take turns, so a machine that gets slower during the run affects both alike. The
  // bytes of script are kept from the last round only.
  for (let n = 0; n < 9; n += 1) {
    const real = await launch(browser, app, memory);
    const empty = await launch(browser, emptyApp);
    times.push(real.time);
    emptyTimes.push(empty.time);
    [script, emptyScript] = [real.script, empty.script];
  }
  // Medians of 900 ms and 600 ms would give 1.50. This ratio says more than the bare time, which
  // depends on the machine.
  const ratio = (median(times) / median(emptyTimes)).toFixed(2);
  tell(
    'Launch, signed in, to the first screen',
    ms(times),
    `${ratio} times an empty app (aim: no growth)`
  );
  tell('Launch of an empty app', ms(emptyTimes));
  tell('JavaScript loaded until then', mb(script), `an empty app: ${mb(emptyScript)}`);

  const { first, again, growth } = await tapRecipes(browser, backEnd, memory);
  tell('Tap on a recipe card to its page', ms(first));
  tell('The same, opened before', ms(again), 'aim: under 150 ms');
  tell('Memory after 30 more recipes', `+${mb(growth)}`, 'aim: no growth');

  // One share for each of the three flings, not one for each frame. Shares of 0.01, 0.013 and 0.02
  // are printed as 1.3 %.
  const long = await flingComments(browser, backEnd, memory);
  tell(
    'Frames over 32 ms, 500 comments flung',
    `${(100 * median(long)).toFixed(1)} %`,
    'aim: under 2 %'
  );

  const feed = await openAndFlingFeed(browser, backEnd, memory);
  tell('Tap that opens the feed to its rows', ms(feed.times), 'aim: under 150 ms');
  tell(
    'The same frames, the whole feed flung',
    `${(100 * median(feed.long)).toFixed(1)} %`,
    'aim: under 2 %'
  );

  const room = await openAndFlingRoom(browser, backEnd, memory);
  tell('Tap on a chat room to its messages', ms(room.times), 'aim: under 150 ms');
  tell(
    'The same frames, 500 messages flung',
    `${(100 * median(room.long)).toFixed(1)} %`,
    'aim: under 2 %'
  );
  // Measured in the same open room, with its 500 messages still loaded.
  tell('Letter typed below them to its frame', ms(room.letters), 'aim: under 32 ms');

  // The pause that the search makes after the last letter is already taken off these times.
  const found = await findRecipes(browser, backEnd, memory);
  tell('Last letter typed to what was found', ms(found), 'aim: under 150 ms');
  const longCook = await flingCookTab(browser, backEnd, memory);
  tell(
    'The same frames, cook tab flung',
    `${(100 * median(longCook)).toFixed(1)} %`,
    'aim: under 2 %'
  );

  // The sizes must rise, because each round only adds the comments that are still lacking. The
  // results come in the same order, as `tellGrowth` expects: 600 bytes and then 900 make "1.5 ×".
  const written = await bytesOfComment(browser, backEnd, memory, [5, 2000]);
  tellGrowth('Written for a comment, 2000 before it, or 5', written, kb);
  // `String` prints the bare count, as requests have no unit.
  const requests = await requestsOfBreak(browser, backEnd, memory, [5, 500]);
  tellGrowth('Requests after a break, 500 comments, or 5', requests, String);
}

async function bench() {
  await ensureChromium();
  const emptyFolder = mkdtempSync(join(tmpdir(), 'vemora-'));
  try {
    // Both builds may run at the same time, as nothing is measured yet.
    const built = await Promise.all([
      part('Web app', buildWebApp),
      part('Empty app', () => buildEmptyApp(emptyFolder)),
    ]);
    if (!built.every(Boolean)) process.exit(1);

    // Port 0 lets the system choose a free one, so both servers can run side by side. Both apps
    // come from the same kind of server, which keeps the comparison fair.
    const app = await startBackend({ port: 0, web: webFolder, quiet: true });
    const emptyApp = await startBackend({ port: 0, web: emptyFolder, quiet: true });
    const browser = await chromium.launch({ executablePath: chromiumPath() });
    await measure(browser, app.origin, emptyApp.origin);
    // Here `part` is the browser or one of the servers, not the imported function.
    await Promise.all([browser, app, emptyApp].map((part) => part.close()));
  } finally {
    rmSync(emptyFolder, { recursive: true });
  }
}

void bench();
