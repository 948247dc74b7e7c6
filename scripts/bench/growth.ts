/** What one small act costs where there is little, and where there is much. */
import type { Browser, Page } from '@playwright/test';
import { setTimeout as wait } from 'node:timers/promises';

import type { BackEnd } from '../../journeys/backend';
import { discuss, fling, followLink, openAndRest } from './measures';
import { painted, withPhone, type Memory } from './phone';

/** Counts what the app writes to the device once it is opened. The result gives the bytes since it was last asked. */
async function countWritten(page: Page) {
  await page.addInitScript(() => {
    const writes: number[] = [];
    Object.assign(window, { writes });
    const { setItem } = Storage.prototype;
    Storage.prototype.setItem = function (name, value) {
      writes.push(name.length + value.length);
      setItem.call(this, name, value);
    };
  });
  return async () => {
    const writes = await page.evaluate<number[]>('writes.splice(0)');
    return writes.reduce((sum, bytes) => sum + bytes, 0);
  };
}

const RECIPE = 36; // nobody has said anything about it yet

/** The bytes written when a comment comes to the recipe that is open, by how many came before it. */
export async function bytesOfComment(
  browser: Browser,
  backEnd: BackEnd,
  memory: Memory,
  sizes: number[]
) {
  const written: number[] = [];
  let said = 0;
  for (const size of sizes) {
    await discuss(backEnd, RECIPE, size - said);
    said = size + 1;
    const bytes = await withPhone(browser, memory, async (phone) => {
      const takeWritten = await countWritten(phone.page);
      await openAndRest(phone, backEnd.origin);
      await followLink(backEnd, `Recipe/${RECIPE}`);
      await painted(phone.page, '[data-testid=recipe_comments_btn]');
      await wait(3000);
      await takeWritten();
      await discuss(backEnd, RECIPE, 1);
      await wait(3000);
      return takeWritten();
    });
    written.push(bytes);
  }
  return written;
}

const TALKED_ABOUT = 37; // by nobody yet

/** The requests after a break of the live connection, by how many comments are open and read to their end. */
export async function requestsOfBreak(
  browser: Browser,
  backEnd: BackEnd,
  memory: Memory,
  sizes: number[]
) {
  const requests: number[] = [];
  let said = 0;
  for (const size of sizes) {
    const more = size - said;
    await discuss(backEnd, TALKED_ABOUT, more);
    said = size;
    const count = await withPhone(browser, memory, async (phone) => {
      await openAndRest(phone, backEnd.origin);
      await followLink(backEnd, `Recipe Comments/${TALKED_ABOUT}`);
      const list = phone.page.getByTestId('comments');
      await list.waitFor();
      while ((await phone.page.getByText(`No. ${more}:`).count()) === 0) await fling(list, 4);
      await wait(3000);
      const asked = async () =>
        (await backEnd.requests('**')).filter(({ path }) => !path.startsWith('_local/')).length;
      const before = await asked();
      await backEnd.cut('realtime', 1);
      await wait(5000);
      return (await asked()) - before;
    });
    requests.push(count);
  }
  return requests;
}
