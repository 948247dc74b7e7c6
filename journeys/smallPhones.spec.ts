/** What has to be in sight, and whole, on the smallest phones and with the longer words. */
import { expect, test } from './fixtures';

test.use({ user: 1, viewport: { width: 320, height: 568 } });

test.beforeEach(({ backEnd }) => backEnd.set({ country: 'ID' }));

test('what could not be had is asked for again without scrolling', async ({ page, backEnd }) => {
  for (const path of ['feed', 'recipe/*', 'occasion/*', 'user-carousel', 'seller/*'])
    await backEnd.fault({ path, status: 500, times: 0 });
  await page.goto('/');
  const retry = page.getByRole('button', { name: 'Ketuk untuk coba lagi' });
  for (const way of [page.getByText('Galeri'), page.getByTestId('bottom_tab_cook')]) {
    await way.click();
    await expect(retry.filter({ visible: true })).toBeInViewport({ ratio: 1 });
  }
});

test("a livestream's badge is whole, whatever the count beside it needs", async ({ page }) => {
  await page.goto('/');
  await page.getByTestId('bottom_tab_experiences').click();
  await page.getByText('SIARAN LIVE').click();
  for (const state of ['upcoming', 'replay']) {
    const words = page.getByTestId(`ls_card_badge_${state}`).first().locator('div');
    const cut = await words.evaluate((text) => text.scrollWidth > text.clientWidth);
    expect(cut, state).toBe(false);
  }
});
