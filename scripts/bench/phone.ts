/** A slow phone, as far as a browser can be one. */
import type { Browser, BrowserContextOptions, Page } from '@playwright/test';

export type Phone = Awaited<ReturnType<typeof takePhone>>;

export async function takePhone(
  browser: Browser,
  storageState?: BrowserContextOptions['storageState']
) {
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
  return { page, devtools, putAway: () => context.close() };
}

/** Waits until an element of this kind and text is painted, and tells when, by the page's clock. */
export async function painted(page: Page, selector: string, text = ''): Promise<number> {
  const time = await page.waitForFunction(
    ([kind, wanted]) => {
      const found = [...document.querySelectorAll(kind)];
      const isThere = found.some((element) => element.textContent.includes(wanted));
      // This runs at the begin of a frame, the timer when the frame has been drawn.
      return isThere && new Promise<number>((tell) => setTimeout(() => tell(performance.now())));
    },
    [selector, text] as const,
    { polling: 'raf' }
  );
  return Number(await time.jsonValue());
}
