/** Measures what a small action costs in a short list of comments and in a long one. */
import type { Browser, Page } from '@playwright/test';
import { setTimeout as wait } from 'node:timers/promises';

import type { BackEnd } from '../../journeys/backend';
import { discuss, fling, followLink, openAndRest } from './measures';
import { painted, withPhone, type Memory } from './phone';

/**
 * Counts the bytes that the app writes to the device. Each call of the result returns those since
 * the last call.
 */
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

const RECIPE = 36; // has no comments yet

/** The bytes that one more comment on the open recipe writes, for each number of earlier ones. */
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

const TALKED_ABOUT = 37; // has no comments yet

/** The requests after a break of the realtime connection, for each number of loaded comments. */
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
