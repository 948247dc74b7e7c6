/*
 * Tries synthetic scroll gestures on the comment list of one recipe and prints where the list
 * stands after each. It signs in through stored values, opens the list by a link, and then sends
 * the gestures over the DevTools session. The screenshot at the end shows the list after the last
 * gesture.
 */
import { chromium } from '@playwright/test';
import { startBackend } from '../../local-backend/server';
import { backEndAt } from '../../journeys/backend';
import { chromiumPath } from '../chromium';
import { LOGIN_TOKEN_STORAGE_KEY, localStorageKeys } from '../../app/config/storageKeys';
import { takePhone } from './phone';
import { setTimeout as wait } from 'node:timers/promises';
void (async () => {
  const app = await startBackend({ port: 0, web: '/tmp/bench/base/web', quiet: true });
  const be = backEndAt(app.origin);
  const browser = await chromium.launch({ executablePath: chromiumPath() });
  const token = await be.tokenOf(1);
  const { page, devtools } = await takePhone(browser, { cookies: [], origins: [{ origin: app.origin, localStorage: [{ name: LOGIN_TOKEN_STORAGE_KEY, value: token }, { name: `mmkv.default\\${localStorageKeys.hasSeenExperiencesTooltip}`, value: 'true' }] }] });
  await page.goto(app.origin);
  await wait(6000);
  await be.openLink(1, `${app.origin}/l/to/Recipe%20Comments%2F1`);
  await page.getByTestId('comments').waitFor(); await wait(1000);
  const pos = () => page.getByTestId('comments').evaluate((e) => [e.scrollTop | 0, e.scrollHeight, e.clientHeight, getComputedStyle(e).overflowY, getComputedStyle(e).touchAction]);
  // Six gestures, each starting where the one before left the list, so compare the change in
  // scrollTop and not its value. The printed time includes the wait of 500 ms, in which a fling
  // can run on.
  for (const g of ['touch', 'mouse', 'default'] as const) for (const p of [true, false]) {
    const t = Date.now();
    await devtools.send('Input.synthesizeScrollGesture', { x: 195, y: 500, yDistance: -300, speed: 2000, gestureSourceType: g, preventFling: p });
    await wait(500);
    console.log(g, p, await pos(), Date.now() - t);
  }
  await page.screenshot({ path: '/tmp/bench/comments.png' });
  await browser.close(); await app.close();
})();
