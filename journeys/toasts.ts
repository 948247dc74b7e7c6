/**
 * A toast may be gone before a busy machine looks at the page again, so each page remembers its
 * toasts until a test has seen them.
 */
import { expect, type BrowserContext, type Page } from '@playwright/test';

type Remembering = Window & typeof globalThis & { toasts: HTMLElement[] };

export const rememberToasts = (context: BrowserContext) =>
  context.addInitScript(() => {
    const known = new WeakSet<Element>();
    const toasts: HTMLElement[] = [];
    Object.assign(window, { toasts });
    new MutationObserver(() => {
      for (const toast of document.querySelectorAll<HTMLElement>('[role=alert]')) {
        if (!known.has(toast)) toasts.push(toast);
        known.add(toast);
      }
    }).observe(document, { childList: true, subtree: true });
  });

/** Waits for the next toast with this text, and forgets those before it. */
const nextToast = (page: Page, text: string, isPressed: boolean) => {
  const find = () =>
    page.evaluate(
      ([words, press]) => {
        const { toasts } = window as Remembering;
        const index = toasts.findIndex(({ textContent }) => textContent.includes(words));
        const toast = toasts.splice(0, index + 1).at(-1);
        if (press) toast?.click();
        return toast !== undefined;
      },
      [text, isPressed] as const
    );
  return expect.poll(find, { message: `toast "${text}"`, intervals: [100] }).toBe(true);
};
export const seeToast = (page: Page, text: string) => nextToast(page, text, false);
export const pressToast = (page: Page, text: string) => nextToast(page, text, true);
