/*
 * Checks the frame around the screens: start, tab bar, Back, pushes, links and the end of a
 * session. Tests prepare the back end, load or reload the page, and then look at which tab is
 * selected or which heading is shown. What a start may rely on is tested by waiting until data is
 * in localStorage and then cutting, holding or resetting the back end before the next load. The
 * user is set for each group, so the test of a new installation outside them runs without one.
 */
import type { Page } from '@playwright/test';

import type { Push } from '../app/models/records';
import type { BackEnd } from './backend';
import { expect, test } from './fixtures';
import { signIn } from './steps';

/**
 * Without exact, a name would also match as part of a longer one, in any case of letters.
 */
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });
const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });
/**
 * The text is the same for each push, so tests differ only in how it reaches the app ('arrive',
 * 'press' or 'start') and in the data that says where to go.
 */
const push = (as: Push['as'], data: Push['data']): Push => ({
  as,
  notification: { title: 'News', body: 'Look here' },
  data,
});

/**
 * Reads the titles from the back end, so no test repeats them. The tuple keeps the order, recipe 5
 * and then 6, and lets both be destructured as present.
 */
const recipeNames = async (backEnd: BackEnd) =>
  [
    (await backEnd.record('recipe', 5)).recipename,
    (await backEnd.record('recipe', 6)).recipename,
  ] as const;

test('a new installation takes its language from the country, and shows the landing page once', async ({
  page,
  backEnd,
}) => {
  // Has to come before the first load, which is when the language is chosen.
  await backEnd.set({ country: 'ID' });
  await page.goto('/');
  await page.getByRole('button', { name: 'Daftar baru' }).click();
  await expect(page.getByPlaceholder('No. HP')).toBeVisible();
  await page.reload();
  await expect(page.getByPlaceholder('No. HP')).toBeVisible();
});

test.describe('signed in', () => {
  test.use({ user: 1 });

  test('the tab bar leads through the app', async ({ page }) => {
    await page.goto('/');
    await expect(tab(page, 'Home')).toHaveAttribute('aria-selected', 'true');
    // Only the shop needs more than a press: its introduction is closed before the loop goes on to
    // Profile.
    for (const name of ['Experiences', 'Cook', 'Shop', 'Profile']) {
      await tab(page, name).click();
      await expect(tab(page, name)).toHaveAttribute('aria-selected', 'true');
      if (name !== 'Shop') continue;
      await page.getByText('Get Started').waitFor(); // the first visit explains the shop
      await page.keyboard.press('Escape');
    }
    await tab(page, 'Experiences').click();
    await expect(tab(page, 'Challenges')).toHaveAttribute('aria-selected', 'true');
    await tab(page, 'Events').click();
    await expect(tab(page, 'Events')).toHaveAttribute('aria-selected', 'true');
    await page.getByRole('button', { name: 'Search Vemora' }).click();
    await expect(tab(page, 'Home')).toBeHidden();
  });

  test('the Back button leads back as on a phone', async ({ page }) => {
    await page.goto('/');
    await tab(page, 'Experiences').click();
    await page.getByRole('button', { name: 'Search Vemora' }).click();
    await expect(tab(page, 'Experiences')).toBeHidden();
    // Two steps led here, so two steps lead back: first to the tab that search was opened from,
    // then to Home.
    await page.goBack();
    await expect(tab(page, 'Experiences')).toHaveAttribute('aria-selected', 'true');
    await page.goBack();
    await expect(tab(page, 'Home')).toHaveAttribute('aria-selected', 'true');
  });

  test('the second tap that closes a page presses nothing below it', async ({ page }) => {
    await page.goto('/');
    await page.getByText('Feed', { exact: true }).click();
    await page.getByText('Cake Emergencies, Live').click();
    // The first click closes the page and the second lands on the same spot, on whatever is there
    // by then. The feed must still be showing afterwards.
    await page.getByTestId('ls_close_btn').dblclick(); // above the bell of the feed
    await expect(page.getByText('Cake Emergencies, Live')).toBeVisible();
  });

  test('a user from Indonesia has Indonesian texts and no shop', async ({ page, backEnd }) => {
    await backEnd.set({ country: 'ID' });
    await page.goto('/');
    // Given a list, toHaveText checks number, order and texts together, so a tab for the shop
    // would fail here.
    await expect(page.getByRole('tablist').last().getByRole('tab')).toHaveText([
      'Beranda',
      'Aktivitas',
      'Buat',
      'Masakan',
      'Profil',
    ]);
    const [request] = await backEnd.requests('user/me');
    expect(request?.headers).toMatchObject({ channel: 'app', language: 'id' });
  });

  test('the next start needs no connection', async ({ page, backEnd }) => {
    await page.goto('/');
    await expect(tab(page, 'Home')).toBeVisible();
    // This function runs inside the page, so it can't use variables of the test. Waiting for it
    // ensures that the first start has stored the profile before the connection goes.
    const isKept = () => Object.values(localStorage).some((text) => text.includes('profileData'));
    await page.waitForFunction(isKept);

    await backEnd.fault({ path: '**', drop: true, times: 0 });
    await page.reload();
    await expect(tab(page, 'Home')).toBeVisible();
  });

  test('a slow server does not hold up the next start', async ({ page, backEnd }) => {
    await page.goto('/');
    const isKept = () => Object.values(localStorage).some((text) => text.includes('profileData'));
    await page.waitForFunction(isKept);
    // Both replies are held before the reload and released after the tab bar is visible, so the
    // start can't have waited for either.
    const lookUp = await backEnd.fault({ path: 'geo/**', hold: true });
    const profile = await backEnd.fault({ path: 'user/me', hold: true });
    await page.reload();
    await expect(tab(page, 'Home')).toBeVisible();
    await lookUp.release();
    await profile.release();
  });

  test('a user whose token is invalid is signed out, and leaves no data behind', async ({
    page,
    backEnd,
    provokes,
  }) => {
    const kept = () => page.evaluate(() => JSON.stringify(localStorage));
    await page.goto('/');
    await expect.poll(kept).toContain('ana@example.com');
    provokes('Unauthorized');
    await page.goto('about:blank'); // an open app would be told at once, and start signed out
    // The token stays in the browser's storage while the back end forgets it, so the next load
    // starts with one that is refused.
    await backEnd.reset();
    await page.goto('/');
    await signIn(page, backEnd, 'budi@example.com');
    // The chat connection of user 2 shows that the new session is running; only then does it mean
    // something that the old address is gone from the storage.
    await expect.poll(backEnd.sockets).toContainEqual({ channel: 'chat', user_id: 2 });
    expect(await kept()).not.toContain('ana@example.com');
  });

  test('a pressed push opens its screen', async ({ page, backEnd }) => {
    await page.goto('/');
    const [first, second] = await recipeNames(backEnd);
    const press = (data: Push['data']) => backEnd.push({ user: 1 }, push('press', data));

    await press({ goto: 'Experiences Events' });
    await expect(tab(page, 'Events')).toHaveAttribute('aria-selected', 'true');
    // Of these three pushes only the last may open a recipe. The first merely arrives, and the id
    // of the second isn't a plain number. Had either opened recipe 6, its heading could be on the
    // page, which the count of 0 excludes.
    await backEnd.push({ user: 1 }, push('arrive', { goto: 'Recipe', recipeId: '6' }));
    await press({ goto: 'Recipe', recipeId: 'delete/6' });
    await press({ goto: 'Recipe', recipeId: '5' });
    await expect(heading(page, first)).toBeVisible();
    await expect(heading(page, second)).toHaveCount(0);

    // The data names a recipe and a link to the shop, and the link wins.
    await press({ goto: 'Recipe', recipeId: '6', deeplink: `${backEnd.origin}/l/to/shop` });
    await expect(tab(page, 'Shop')).toHaveAttribute('aria-selected', 'true');
  });

  test('a push that starts the app opens its screen once', async ({ page, backEnd }) => {
    await page.goto('/');
    await backEnd.connected('device', 1);
    const [name] = await recipeNames(backEnd);
    // This push belongs to the next load. The second reload must lead to Home again, or the recipe
    // would come back at each start.
    await backEnd.push({ user: 1 }, push('start', { goto: 'Recipe', recipeId: '5' }));
    await page.reload();
    await expect(heading(page, name)).toBeVisible();
    await page.reload();
    await expect(tab(page, 'Home')).toBeVisible();
  });

  test('links open new screens, but the own profile in its tab', async ({ page, backEnd }) => {
    await page.goto('/');
    const [first, second] = await recipeNames(backEnd);
    // Encoding turns 'Recipe/5' into 'Recipe%2F5', so the target stays one segment of the link's
    // path.
    const follow = (path: string) =>
      backEnd.openLink(1, `${backEnd.origin}/l/to/${encodeURIComponent(path)}`);

    await follow('Recipe/5');
    // Followed while recipe 5 is open. Back has to show that one again, so the second screen lies
    // on the first and doesn't replace it.
    await follow('Recipe/6');
    await expect(heading(page, second)).toBeVisible();
    await page.getByRole('button', { name: 'Back' }).click();
    await expect(heading(page, first)).toBeVisible();
    // User 1 is the one signed in, so this link selects the tab instead of opening another screen.
    await follow('PublicProfile/1');
    await expect(tab(page, 'Profile')).toHaveAttribute('aria-selected', 'true');
  });

  test('a room shows as soon as the user is added to it', async ({ page, backEnd }) => {
    await page.goto('/');
    // The chat channel must be open before the room changes, because the page isn't reloaded and
    // can learn of it only while running.
    await backEnd.connected('chat', 1);
    await expect(page.getByText('Weeknight Rescue')).toBeVisible();
    // User 2 adds the member through a session of their own, apart from the page.
    const owner = await backEnd.as(2);
    const members = [{ id: '1', username: 'ana', displayName: 'Ana', picture: '' }];
    await owner.post('v1/gc/rooms/members/add', { roomId: '7', members });
    await expect(page.getByText('Budi’s Test Kitchen')).toBeVisible();
  });
});

test.describe('banned', () => {
  test.use({ user: 5 });

  test('a banned account sees nothing but that', async ({ page, backEnd }) => {
    await page.goto('/');
    await expect(page.getByText('+6580000005')).toBeVisible();
    // A count of 0 would also hold before anything is drawn, so the text above is awaited first.
    await expect(page.getByRole('tab')).toHaveCount(0);
    expect(await backEnd.sockets()).not.toContainEqual({ channel: 'chat', user_id: 5 });
  });
});
