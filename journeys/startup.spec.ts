/*
 * Drives the app through what can happen as it starts: a newcomer's chain of pop-ups, a splash
 * screen while replies are held back, a screen change without a spinner, and a tour opened from a
 * notification. The campaign, the held request and the script route are in place before the page
 * opens, because the first load has to meet them. What may arrive late is polled for, and what may
 * flash by is recorded inside the page.
 */
import type { Route } from '@playwright/test';

import { expect, test } from './fixtures';

const HOUR = 3_600_000;
const fromNow = (hours: number) => new Date(Date.now() + hours * HOUR).toISOString();

test.describe('a newcomer', () => {
  test.use({ user: 12, knowsExperiences: false });

  test('gets the pop-ups one after the other', async ({ page, backEnd, provokes }) => {
    // Runs from an hour ago to an hour ahead, so it is on during the test. `page_parameter` breaks
    // off before its value, and the error expected further down depends on that.
    const campaign = {
      start_date: fromNow(-1),
      end_date: fromNow(1),
      title: 'Pekan nasi',
      button_title: 'Ikut',
      open_page: true,
      page_key: 'Challenge',
      page_parameter: '{"challengeId":',
    };
    await backEnd.set({ remote_config: { popup_2_dev: JSON.stringify({ id: campaign }) } });
    await page.goto('/');

    const profile = page.getByTestId('profile_popup');
    const done = profile.getByRole('button', { name: 'Done' });
    await profile.getByRole('textbox').fill('  ');
    await expect(done).toBeDisabled();
    await profile.getByRole('textbox').fill('Lia');
    // Changed while the app still runs with the 'SG' it started with, so the next pop-up has a new
    // country to offer. The campaign is filed under `id` alone.
    await backEnd.set({ country: 'ID' });
    await done.click();
    await expect(profile).toContainText('Hi Lia!');
    await profile.getByRole('button', { name: 'Add later in my profile' }).click();

    const region = page.getByTestId('country_change_popup');
    await region.getByRole('button', { name: 'Change' }).click();
    // ID has five tabs where SG has six, so the missing shop tab shows that the change took
    // effect.
    await expect(page.getByTestId('bottom_tab_shop')).toHaveCount(0);

    // The parameters of its page are invalid: the pop-up closes, and no page opens.
    provokes('@MarketingPopup.@openPage');
    await page.getByTestId('marketing_popup').getByRole('button', { name: 'Ikut' }).click();
    await expect
      .poll(() => backEnd.did('crash'))
      .toContainEqual(expect.objectContaining({ name: '@MarketingPopup.@openPage' }));

    await page.getByTestId('experience_tooltip_btn').click();
    // The tooltip uses up the tap, so the home tab stays selected.
    await expect(page.getByTestId('bottom_tab_home')).toHaveAttribute('aria-selected', 'true');

    const latest = {
      image: null,
      title: '',
      description: [],
      updateLabel: '',
      updateLaterLabel: '',
    };
    // The back end reports 6.0.0 by default. After the reload the campaign shows again, and is put
    // off before the update pop-up is used.
    await backEnd.set({ version: { version: '7.0.0', isRequired: false, ...latest } });
    await page.reload();
    await page.getByTestId('marketing_popup').getByRole('button', { name: 'Later' }).click();
    await page.getByRole('button', { name: 'Update Now' }).click();
    await expect.poll(() => backEnd.did('open-url')).toHaveLength(1);
    await expect(page.getByTestId('update_popup')).toBeVisible();
  });
});

test.describe('a start on a slow network', () => {
  test.use({ user: 1 });

  test('shows the splash screen, and soon a way to try again', async ({ page, backEnd }) => {
    const home = page.getByTestId('bottom_tab_home');
    const profile = await backEnd.fault({ path: 'user/me', hold: true });
    // Holding back the first script shows that the splash screen is there before that script has
    // run.
    const waitForSplash = async (firstScript: Route) => {
      await expect(page.locator('#splash')).toBeVisible();
      await firstScript.continue();
    };
    await page.route('**/*.{js,bundle}*', waitForSplash, { times: 1 });
    await page.goto('/');
    await page.getByRole('button', { name: 'Tap to Retry' }).click();
    await expect(home).toBeVisible();
    await expect(page.locator('#splash')).toHaveCount(0);
    // Home is open while the first profile request still waits; its late reply must not take the
    // user away.
    await profile.release();
    await expect(home).toBeVisible();
  });
});

test.describe('an app whose code has loaded', () => {
  test.use({ user: 1 });

  test('opens a new page without a spinner', async ({ page }) => {
    await page.goto('/');
    await page.getByTestId('bottom_tab_profile').click();
    await expect(page.getByText('Last Viewed')).toBeVisible();
    await expect(page.getByRole('progressbar')).toHaveCount(0);
    // A spinner could come and go between two looks from outside, so the page watches its own
    // changes and keeps the finding in its title.
    await page.evaluate(() => {
      const look = () => {
        if (document.querySelector('[role=progressbar]')) document.title = 'a spinner was there';
      };
      new MutationObserver(look).observe(document.body, { childList: true, subtree: true });
    });
    await page.getByRole('button', { name: 'Settings' }).click();
    await expect(page.getByText('App Version')).toBeVisible();
    await expect(page).not.toHaveTitle('a spinner was there');
  });
});

test.describe('the mini tour', () => {
  test.use({ user: 1 });

  // With equal widths, the third of six buttons has its centre at 2.5 × 320 / 6 ≈ 133, off the
  // middle of the screen; the third of five is exactly in the middle, at 640 of 1280.
  for (const [country, buttons, width] of [
    ['SG', 6, 320],
    ['ID', 5, 1280],
  ] as const) {
    test(`begins at the third of ${buttons} buttons, ${width} wide`, async ({ page, backEnd }) => {
      await backEnd.set({ country });
      await page.setViewportSize({ width, height: 568 });
      await page.goto('/');
      await expect(page.getByTestId(/^bottom_tab_/)).toHaveCount(buttons);
      const notification = { title: 'Your first story', body: 'We show you how' };
      const press = (data: Record<string, string>) =>
        backEnd.push({ user: 1 }, { as: 'press', notification, data });
      // The recipe page hides the tab bar, so the tour has to bring it back before it can point at
      // a button.
      await press({ goto: 'Recipe', recipeId: '5' });
      await expect(page.getByTestId('bottom_tab_create')).toBeHidden();
      await press({ goto: 'Mini Tour' });

      const middle = async (id: string) => {
        const box = await page.getByTestId(id).boundingBox();
        return box && [box.x + box.width / 2, box.y + box.height / 2].map(Math.round);
      };
      await expect(page.getByTestId('mini_tour_bubble')).toBeInViewport({ ratio: 1 });
      expect(await middle('mini_tour_spotlight')).toEqual(await middle('bottom_tab_create'));
      await page.getByTestId('mini_tour_spotlight').click();
      await expect(page.getByTestId('mini_tour_spotlight')).toHaveCount(0);
      await expect(page.getByTestId('create_menu')).toBeVisible();
    });
  }
});
