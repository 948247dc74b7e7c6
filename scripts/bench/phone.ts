/** A slow phone, as far as a browser can be one. */
import type { Browser, BrowserContextOptions, CDPSession, Page } from '@playwright/test';

export interface Phone {
  page: Page;
  devtools: CDPSession;
}

export async function takePhone(
  browser: Browser,
  storageState: BrowserContextOptions['storageState']
): Promise<Phone> {
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    isMobile: true,
    hasTouch: true,
    locale: 'en-US',
    storageState,
  });
  const page = await context.newPage();
  const devtools = await context.newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  return { page, devtools };
}

/**
 * Waits until an element of this kind and text has been painted, and gives the time of that on the
 * page's own clock.
 */
export async function painted(page: Page, selector: string, text = ''): Promise<number> {
  const time = await page.waitForFunction(
    ([kind, wanted]) => {
      const isThere = [...document.querySelectorAll(kind)].some(
        ({ textContent }) => textContent.includes(wanted)
      );
      // A timer that is set within a frame runs when the frame is drawn.
      return isThere && new Promise<number>((tell) => setTimeout(() => tell(performance.now())));
    },
    [selector, text] as const,
    { polling: 'raf' }
  );
  return (await time.jsonValue()) || NaN;
}
