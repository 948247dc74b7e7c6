import type { Browser, Page } from '@playwright/test';

import type { BackEnd } from './backend';
import { expect, test } from './fixtures';
import { signedIn } from './signedIn';
import { choose } from './steps';

test.use({ user: 1 });

/** Another person, in a window of their own. */
async function openAs(browser: Browser, backEnd: BackEnd, user: number) {
  const context = await browser.newContext({ storageState: await signedIn(backEnd, user) });
  const page = await context.newPage();
  await page.goto(backEnd.origin);
  return page;
}

async function watch(page: Page, title: string) {
  await page.getByText('Feed', { exact: true }).click();
  await page
    .getByTestId(/^ls_card_container_/)
    .filter({ hasText: title })
    .click();
}

/** What a window shows of the host: whether its picture moves, and whether there is sound. */
const reception = (page: Page) =>
  page.evaluate(async () => {
    const video = document.querySelector('video');
    const before = video?.currentTime ?? 0;
    await new Promise((done) => setTimeout(done, 300));
    const { srcObject } = video ?? {};
    const [sound] = srcObject instanceof MediaStream ? srcObject.getAudioTracks() : [];
    return {
      moves: (video?.videoWidth ?? 0) > 0 && (video?.currentTime ?? 0) > before,
      sounds: video?.muted === false && sound?.muted === false,
    };
  });

test('one cooks, two others see and hear it, and all know when it is over', async ({
  page: host,
  browser,
  backEnd,
}) => {
  await host.goto('/');
  await host.getByTestId('bottom_tab_create').click();
  await host.getByTestId('menu_create_livestream_btn').click();
  await choose(host, 'Continue');
  await host.getByTestId('ls_form_title_input').fill('Pancakes at Dawn');
  await host.getByTestId(/^ls_form_continue_btn/).click();
  await host.getByTestId('ls_start_btn').click();
  await expect(host.getByTestId('ls_preparation_text')).toHaveText('You’re live!');

  const viewers = [await openAs(browser, backEnd, 2), await openAs(browser, backEnd, 3)];
  for (const viewer of viewers) {
    await watch(viewer, 'Pancakes at Dawn');
    await expect.poll(() => reception(viewer)).toEqual({ moves: true, sounds: true });
  }
  await expect(host.getByTestId('ls_viewer_count')).toHaveText('2');

  await host.getByTestId('ls_close_btn').click();
  await choose(host, 'End Now');
  for (const viewer of viewers) {
    await expect(viewer.getByText('The live stream has ended.')).toBeVisible();
  }
  // Nothing of it goes on: no window is in the channel, and the camera's light is out.
  const sockets = async () =>
    (await backEnd.sockets()).filter(({ channel }) => channel === 'video');
  await expect.poll(sockets).toEqual([]);
});
