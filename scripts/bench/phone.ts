/** A browser that is as small and slow as a cheap phone. */
import type { Browser, BrowserContextOptions, CDPSession, Page } from '@playwright/test';

export interface Phone {
  page: Page;
  devtools: CDPSession;
}

export type Memory = NonNullable<BrowserContextOptions['storageState']>;
export const nothing: Memory = { cookies: [], origins: [] };

/** Opens a phone with this storage, and closes it afterwards. */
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

/** Waits until an element with this selector and text is painted, and returns the page's time. */
export async function painted(page: Page, selector: string, text = ''): Promise<number> {
  const time = await page.waitForFunction(
    ([kind, wanted]) => {
      const found = [...document.querySelectorAll(kind)];
      if (!found.some(({ textContent }) => textContent.includes(wanted))) return 0;
      // This runs before the frame is painted, and the timer after it.
      return new Promise<number>((tell) => setTimeout(() => tell(performance.now())));
    },
    [selector, text] as const,
    { polling: 'raf' }
  );
  return time.jsonValue();
}
