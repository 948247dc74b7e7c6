/** A slow phone, as far as a browser can be one. */
import type { Browser, BrowserContextOptions, CDPSession, Page } from '@playwright/test';

export interface Phone {
  page: Page;
  devtools: CDPSession;
}

export type Memory = NonNullable<BrowserContextOptions['storageState']>;
export const nothing: Memory = { cookies: [], origins: [] };

/** Takes a phone that remembers no more than this, and puts it away after use. */
export async function withPhone<T>(
  browser: Browser,
  storageState: Memory,
  work: (phone: Phone) => Promise<T>
): Promise<T> {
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
  const result = await work({ page, devtools });
  await context.close();
  return result;
}

/** Waits until an element of this kind and text is painted, and tells when, by the page's clock. */
export async function painted(page: Page, selector: string, text = ''): Promise<number> {
  const time = await page.waitForFunction(
    ([kind, wanted]) => {
      const found = [...document.querySelectorAll(kind)];
      if (!found.some(({ textContent }) => textContent.includes(wanted))) return 0;
      // This runs before a frame is drawn, the timer afterwards.
      return new Promise<number>((tell) => setTimeout(() => tell(performance.now())));
    },
    [selector, text] as const,
    { polling: 'raf' }
  );
  return time.jsonValue();
}
