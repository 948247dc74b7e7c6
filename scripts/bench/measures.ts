/** What is measured, each the way a user meets it. */
import { setTimeout as wait } from 'node:timers/promises';

import type { Recipe } from '../../app/models/records';
import type { BackEnd } from '../../journeys/backend';
import { painted, type Phone } from './phone';

const LOOK = 1000; // ms that a user looks at a page
const QUIET = 5000; // ms after which a started app has loaded ahead whatever it wants to

export const firstScreen = ':root:not(:has([role=progressbar])) [role=tab]';

/** From the address to the first screen, and the JavaScript that came meanwhile. */
export async function launch({ page }: Phone, origin: string, screen: string) {
  await page.goto(origin, { waitUntil: 'commit' });
  const time = await painted(page, screen);
  const script = await page.evaluate(() =>
    performance
      .getEntriesByType('resource')
      .filter((entry) => entry instanceof PerformanceResourceTiming)
      .filter(({ initiatorType }) => initiatorType === 'script')
      .reduce((sum, { decodedBodySize }) => sum + decodedBodySize, 0)
  );
  return { time, script };
}

async function openByLink({ page }: Phone, backEnd: BackEnd, path: string) {
  await page.goto(backEnd.origin);
  await painted(page, firstScreen);
  await wait(QUIET);
  await backEnd.openLink(1, `${backEnd.origin}/l/to/${encodeURIComponent(path)}`);
}

/** Taps on the cards below a recipe, each recipe twice; then opens 30 more and weighs the page. */
export async function openRecipes(phone: Phone, backEnd: BackEnd) {
  const { page, devtools } = phone;
  await openByLink(phone, backEnd, 'Recipe/12');
  const suggested = await (await backEnd.as(1)).get<Recipe[]>('recipe/recommended?dietaries[]=1');
  const names = suggested.map(({ recipename }) => recipename);
  await painted(page, '[role=button]', names[0]);
  await wait(LOOK);

  /** From the tap on a recipe's card to its drawn page, which is closed again. */
  async function open(name: string) {
    const card = page.getByRole('button', { name, exact: true }).last();
    await card.scrollIntoViewIfNeeded();
    await page.evaluate(() => {
      const options = { once: true, capture: true };
      addEventListener('pointerup', ({ timeStamp }) => performance.mark('tap', { startTime: timeStamp }), options);
    });
    await card.tap();
    const drawn = await painted(page, '[role=heading]', name);
    const tapped = await page.evaluate(() => performance.getEntriesByName('tap').at(-1)?.startTime);
    await wait(LOOK);
    await page.getByTestId('back_btn').last().tap();
    await wait(LOOK);
    return drawn - (tapped ?? NaN);
  }
  async function openAll(recipes: string[]) {
    const times: number[] = [];
    for (const name of recipes) times.push(await open(name));
    return times;
  }
  async function weigh() {
    await devtools.send('HeapProfiler.collectGarbage');
    return (await devtools.send('Runtime.getHeapUsage')).usedSize;
  }

  const anew = await openAll(names);
  const again = await openAll(names);
  const before = await weigh();
  await openAll([...names, ...names, ...names]);
  return { anew, again, memory: { before, after: await weigh() } };
}
