/** Differences between browsers. */
import type { Page } from '@playwright/test';

import { expect, test } from './fixtures';

test.use({ user: 1 });

async function openRoom(page: Page) {
  await page.goto('/');
  await page.getByText('Rendang & Friends').click();
  const messages = page.getByTestId('messages'); // the room's row on Home quotes the last one
  await expect(messages.getByText('Rawon is already on the stove')).toBeInViewport();
  return page.getByTestId('chat_input');
}

/** The elements that are narrower inside, because of a scroll bar. */
const scrollBars = (page: Page) =>
  page.evaluate(() =>
    [...document.querySelectorAll<HTMLElement>('body *')]
      .filter((element) => {
        const { borderLeftWidth, borderRightWidth, overflowY } = getComputedStyle(element);
        const inner =
          element.clientWidth + parseFloat(borderLeftWidth) + parseFloat(borderRightWidth);
        return /auto|scroll/.test(overflowY) && element.offsetWidth - inner > 1;
      })
      .map((element) => element.outerHTML.slice(0, 200))
  );

test('scroll bars don’t make pages and fields narrower', async ({ page }) => {
  const input = await openRoom(page);
  await input.fill('One more line\n'.repeat(20));
  await expect.poll(() => scrollBars(page)).toEqual([]);
});

test('a message field grows with its text, in Safari too', async ({ page }) => {
  await page.addInitScript(() =>
    addEventListener('DOMContentLoaded', () => {
      const style = document.head.appendChild(document.createElement('style'));
      style.textContent = 'textarea { field-sizing: fixed !important }'; // as if it weren't known
    })
  );
  const input = await openRoom(page);
  const height = async () => (await input.boundingBox())?.height ?? 0;
  const empty = await height();
  expect(empty).toBeLessThan(45);
  await input.fill('Rendang\nRice\nCucumber');
  await expect.poll(height).toBe(empty + 2 * 20);
  await page.getByTestId('chat_send_btn').click();
  await expect.poll(height).toBe(empty);
});

test('the app opens in a browser without a valid language', async ({ page }) => {
  await page.addInitScript(() => Object.defineProperty(navigator, 'language', { value: 'C' }));
  await openRoom(page);
});
