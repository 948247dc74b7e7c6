/*
 * Sends synthetic scroll gestures to a bare page with one scrolling box, without the app or a back
 * end, and prints the box's scrollTop after each.
 */
import { chromium } from '@playwright/test';
import { chromiumPath } from '../chromium';
import { takePhone } from './phone';
import { setTimeout as wait } from 'node:timers/promises';
void (async () => {
  const browser = await chromium.launch({ executablePath: chromiumPath() });
  const { page, devtools } = await takePhone(browser, undefined);
  await page.setContent('<meta name=viewport content="width=device-width"><body style="margin:0;overflow:hidden"><div id=a style="height:700px;overflow:auto"><div style="height:9000px">x</div></div>');
  // A negative distance scrolls down, a positive one back up. The position carries over between
  // gestures and can't exceed 8300, the content's 9000 less the box's 700.
  for (const g of ['touch', 'mouse'] as const) for (const [y, d] of [[500, -300], [600, -300], [200, 300]] as const) {
    await devtools.send('Input.synthesizeScrollGesture', { x: 195, y, yDistance: d, speed: 2000, gestureSourceType: g, preventFling: false });
    await wait(500);
    console.log(g, y, d, await page.evaluate(() => document.getElementById('a')!.scrollTop));
  }
  await browser.close();
})();
