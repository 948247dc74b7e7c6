/*
 * Drives the search screen as user 1, in one test for which results are shown and in another for
 * where the list is scrolled to. The page is operated like a user would, while backEnd holds back
 * replies and lists the requests it got. Each step waits for something visible or for a recorded
 * request, so the order of holding, typing and releasing decides what is proved.
 */
import { expect, test } from './fixtures';
import { choose } from './steps';

test.use({ user: 1 });

test('results stay while the user types, and a late reply doesn’t replace newer ones', async ({
  page,
  context,
  backEnd,
  provokes,
}) => {
  await page.goto('/');
  await page.getByRole('tab', { name: 'Experiences' }).click();
  await page.getByRole('button', { name: 'Search Vemora' }).click();
  await page.getByRole('button', { name: 'Laksa' }).click();
  const hearts = page.getByRole('switch', { name: 'Like' });
  // A result is a button that contains a Like switch, so other buttons with the same text, such as
  // the one pressed above, don't count.
  const result = (name: string) => page.getByRole('button', { name }).filter({ has: hearts });
  await expect(result('Laksa').first()).toBeVisible();

  // The hold has to be in place before 'brow' is typed, or its reply could come before the check
  // that the old results stay.
  const late = await backEnd.fault({
    path: 'recipe/limited-search',
    match: { query: 'brow' },
    hold: true,
  });
  const input = page.getByTestId('search_input');
  await input.fill('brow');
  await expect.poll(() => backEnd.requests('event').then((all) => all.length)).toBeGreaterThan(1);
  await expect(result('Laksa').first()).toBeVisible();
  await input.fill('rendang');
  await expect(result('Rendang').first()).toBeVisible();
  // Released after the newer results are shown, so the older query is answered last.
  await late.release();
  await expect(result('Brownies')).toHaveCount(0);

  await page.getByRole('button', { name: 'Clear' }).click();
  await page.keyboard.type('friday'); // the cursor is still in the field
  const challenges = page.getByRole('tab', { name: /^Challenges/ }).last();
  await challenges.click();
  const found = page.getByRole('button', { name: '#SambalFriday' });
  await found.click();
  await expect(page.getByRole('button', { name: 'Join Now' })).toBeVisible();
  await page.goBack();
  await expect(found).toBeInViewport();
  await expect(challenges).toHaveAttribute('aria-selected', 'true');

  // The tab stays selected after a short break of the connection.
  provokes('Network Error');
  const retry = page.getByRole('button', { name: 'Tap to Retry' });
  await context.setOffline(true);
  await expect(retry).toBeVisible();
  await context.setOffline(false);
  await expect(retry).toHaveCount(0);
  await expect(found).toBeInViewport();
});

test('the results of a new search start at the top', async ({ page, backEnd }) => {
  await page.goto('/');
  await page.getByRole('tab', { name: 'Experiences' }).click();
  await page.getByRole('button', { name: 'Search Vemora' }).click();
  const input = page.getByTestId('search_input');
  const first = page.getByRole('switch', { name: 'Like' }).first();
  await input.fill('a');
  // The wheel acts where the mouse is, so the mouse must be over the list first.
  await first.hover();
  const asked = () => backEnd.requests('recipe/limited-search');
  await expect(async () => {
    await page.mouse.wheel(0, 5000);
    expect((await asked()).length).toBeGreaterThan(6);
  }).toPass();
  await input.fill('an');
  // With no request yet, at(-1) is undefined, which doesn't match, and the poll goes on.
  await expect.poll(async () => (await asked()).at(-1)?.query).toMatchObject({ query: 'an' });
  await expect(first).toBeInViewport();

  await page.mouse.wheel(0, 1500);
  await expect(first).not.toBeInViewport();
  await page.getByRole('button', { name: 'Sorting and Filter' }).click();
  await choose(page, '60 mins');
  await choose(page, 'Apply');
  await expect(first).toBeInViewport();

  await page.getByRole('tab', { name: /^Live/ }).last().click();
  const stream = page.getByTestId('ls_card_search').first();
  await stream.hover();
  await input.fill('a');
  // The short inner timeout makes a failed attempt scroll again soon instead of waiting in place.
  await expect(async () => {
    await page.mouse.wheel(0, 1500);
    await expect(stream).not.toBeInViewport({ timeout: 200 });
  }).toPass();
  await input.fill('o');
  await expect(stream).toBeInViewport();
});
