/*
 * Follows posts through the feed: reactions, comments, reports, new posts and a page that fails to
 * load. The tests compare the page before and after an action, since the feed should keep its
 * place when the user returns but jump to the top for a new post. Where the age of a post matters,
 * the test moves the browser's clock instead of waiting.
 */
import type { Page } from '@playwright/test';

import { expect, test } from './fixtures';
import { choose, create, scrollFeedTo } from './steps';

test.use({ user: 1 });

const openFeed = async (page: Page) => {
  await page.goto('/');
  await page.getByText('Feed', { exact: true }).click();
};

test('a post is liked and commented on, and the feed is where it was left', async ({
  page,
  backEnd,
}) => {
  await openFeed(page);
  const row = page.getByTestId('feed_row').filter({ hasText: 'Rice cooker cake, anyone?' });
  await scrollFeedTo(page, row.getByText('Write your comments...'));
  // Reads the number at the start of a label, so "12 people" gives 12. The digit in the pattern
  // for comments keeps the plain "Comment" button out.
  const counted = async (what: RegExp) => parseInt(await row.getByText(what).innerText());
  const likes = await counted(/people$/);
  const comments = await counted(/\d Comment$/);
  const comment = row.getByRole('button', { name: 'Comment', exact: true });
  // The left edge of the button beside the reaction. It must not move when "React" becomes "Haha".
  const left = async () => (await comment.boundingBox())?.x;
  const beside = await left();
  await row.getByRole('button', { name: 'React' }).click();
  const like = await backEnd.fault({ path: 'review-like/toggle', hold: true });
  await row.getByRole('menuitem', { name: 'Haha' }).click();
  await expect(row.getByRole('button', { name: 'Haha' })).toBeVisible(); // before the server knows
  expect(await left()).toBe(beside);
  expect(await counted(/people$/)).toBe(likes + 1);
  await like.release();

  const position = await row.boundingBox();
  // Both clicks run in one go inside the browser, like a quick double tap. If two pages opened,
  // the search for a single text box below would fail.
  await row.getByText('Write your comments...').evaluate((field: HTMLElement) => {
    field.click();
    field.click(); // before the page shows
  });
  await page.getByRole('textbox').fill('Use the steam setting');
  await page.getByRole('button', { name: 'Send' }).click();
  await expect(page.getByTestId('comments').getByText('Use the steam setting')).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).filter({ visible: true }).click();
  await expect(row.getByText(`${comments + 1} Comment`)).toBeVisible();
  // A precision of -1 allows a difference of less than 5 pixels.
  expect((await row.boundingBox())?.y).toBeCloseTo(position?.y ?? 0, -1);

  await row.getByTestId('post_options_btn').click();
  await page.getByRole('button', { name: 'Report' }).click();
  await page.getByRole('button', { name: 'Not Homemade' }).click();
  await expect(row).toBeHidden();
});

test('the feed shows the user’s new post, however far it was scrolled', async ({ page }) => {
  await openFeed(page);
  // Moves away from the top, so that the new post comes into view only if the feed scrolls back.
  await scrollFeedTo(page, page.getByText('Rice cooker cake, anyone?'));
  await create(page, 'question');
  await page.getByTestId('post_comment').fill('How long does sambal keep?');
  await choose(page, 'Publish');
  await expect(page.getByTestId('feed').getByText('How long does sambal keep?')).toBeInViewport();
});

test('a failed page of the feed can be retried, and new posts are announced', async ({
  page,
  backEnd,
  provokes,
}) => {
  // Must come before the page opens, so that the app's timers and dates use this clock from the
  // start.
  await page.clock.install();
  // Only the second page fails, so the feed itself opens and the retry button appears at its end.
  const fault = await backEnd.fault({
    path: 'feed',
    match: { page: '2' },
    status: 500,
    times: 0,
  });
  await openFeed(page);
  const retry = page.getByRole('button', { name: 'Tap to Retry' });
  await scrollFeedTo(page, retry);
  const asked = async () => (await backEnd.requests('feed')).length;
  const before = await asked();
  // Gives an unwanted automatic retry the time to show up in the count.
  await page.waitForTimeout(1000);
  expect(await asked()).toBe(before); // the end is in sight, but nobody has reached it again
  await fault.remove();
  await retry.click();
  await expect(retry).toBeHidden();

  const title = 'Who has a wok to lend?';
  const question = { type: 2, title, comment: 'Only for a night', photos: [] };
  // Another user posts directly through the back end, so the open page has to find out by itself.
  await (await backEnd.as(2)).post('review/create-submission', question);
  provokes('timeout of'); // what is in flight has taken too long when the clock leaps
  await page.clock.fastForward('05:00');
  await page.getByRole('button', { name: 'New Creations' }).click();
  await expect(page.getByText(title)).toBeInViewport();

  const newest = page.getByTestId('feed_row').filter({ hasText: title });
  await expect(newest.getByText('5m')).toBeVisible();
  // The post is now 65 minutes old, which is shown in whole hours as "1h".
  await page.clock.fastForward('01:00:00');
  await expect(newest.getByText('1h')).toBeVisible();
});
