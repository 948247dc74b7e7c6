/*
 * Works in one chat room in the browser as user 1, while user 2 posts and changes records directly
 * at the back end. Before each test the start page is loaded and the room opened, so the tests
 * begin inside the chat. They find a message by its text, act on it through the menu of a long
 * press, and then compare what the page shows with what the back end has received. The last test
 * opens a second window in the same browser context, because the two windows have to agree on who
 * sends a photo.
 */
import type { Locator, Page } from '@playwright/test';

import { expect, test } from './fixtures';
import { choose, choosePhoto, hold } from './steps';
import { seeToast } from './toasts';

// Reading the clipboard from a script in the page, as `copied` does, needs the read permission.
test.use({ user: 1, permissions: ['clipboard-read', 'clipboard-write'] });

const ROOM = '12';
/**
 * Several messages can contain the same text, and an action on more than one element would fail,
 * so the first match in the page is taken.
 */
const said = (page: Page, text: string) =>
  page.getByTestId('message').filter({ hasText: text }).first();

/** The time below a message, where there is no link to press. */
const foot = (message: Locator) => message.getByText(/ [ap]m$/);
const copied = (page: Page) => page.evaluate(() => navigator.clipboard.readText());

test.beforeEach(async ({ page }) => {
  await page.goto('/');
  await page.getByText('Rendang & Friends').click();
});

test('shared content shows its current state, or that it was deleted', async ({
  page,
  backEnd,
}) => {
  const budi = await backEnd.as(2);
  // The caption differs from the current title on purpose: recipe 5 is sent as "recipe of old", so
  // finding "Soto Ayam" proves that the page has looked the recipe up instead of showing what was
  // sent.
  const share = (type: string, id: string) =>
    budi.post('v1/gc/rooms/messages', {
      roomId: ROOM,
      contents: [{ type, meta: { id, caption: `${type} of old` } }],
    });
  await share('recipe', '5');
  await expect(said(page, 'Save recipe')).toContainText('Soto Ayam');
  await share('challenge', '1');
  await expect(said(page, 'Join challenge')).toContainText('#Baking');
  await share('event', '1');
  await expect(said(page, 'Join event')).toContainText('Rendang from Scratch');
  // Older posts may lack these.
  const nothing = null as never;
  // The record has to change before it is shared, so that the story is already without both fields
  // when the page first shows it.
  await backEnd.change('review', 7, { comment: nothing, challenges: nothing });
  await share('cookingStory', '7');
  await expect(said(page, 'Save story')).toContainText('Rain, soup, socks');
  await share('liveStream', '6');
  await expect(said(page, 'Watch replay')).toContainText('Ikan Bakar');

  // The check below relies on the newest message coming first in the page.
  await share('recipe', '30');
  await expect(page.getByTestId('message').first()).toContainText('Content is no longer available');
  // One of the room's messages names "delete/5" as its recipe.
  expect(await backEnd.requests('recipe/delete/**')).toEqual([]);

  // The message of recipe 30 came later, so this finds recipe 5 only as long as deleted content
  // offers no "Save recipe".
  await said(page, 'Save recipe').getByRole('button', { name: 'Save recipe' }).click();
  await expect(page.getByRole('heading', { name: 'Soto Ayam' })).toBeVisible();
});

test('the menu of a long press stays open when the finger is lifted', async ({ page }) => {
  const text = page.getByTestId('message').getByText('Rawon is already on the stove');
  await text.hover(); // once it stands still
  // Measured after the hover, because a position taken while the list still moves would send the
  // touch elsewhere. The fallback only satisfies the type of `boundingBox`, which can be null.
  const { x, y } = (await text.boundingBox()) ?? { x: 0, y: 0 };

  // Playwright's own tap lifts the finger at once. The DevTools protocol sends the start and the
  // end of a touch separately, so the menu can be examined in between. It exists only in Chromium.
  const finger = await page.context().newCDPSession(page);
  await finger.send('Emulation.setTouchEmulationEnabled', { enabled: true });
  const touch = (type: 'touchStart' | 'touchEnd', touchPoints: { x: number; y: number }[]) =>
    finger.send('Input.dispatchTouchEvent', { type, touchPoints });
  // Ten pixels in from the corner, so that the touch lands on the text and not on its edge.
  await touch('touchStart', [{ x: x + 10, y: y + 10 }]);
  const copy = page.getByRole('menuitem', { name: 'Copy text' });
  await copy.click({ trial: true }); // it has stopped moving and can be pressed
  // The list holds the fingers that remain on the screen, so it is empty once the only one is
  // lifted.
  await touch('touchEnd', []);
  await copy.click();
  await seeToast(page, 'Copied to clipboard');
});

test('messages are copied, pinned and deleted', async ({ page, backEnd }) => {
  const tip = said(page, 'For tonight I would take');
  await hold(page, foot(tip));
  await page.getByRole('menuitem', { name: 'Copy text' }).click();
  await seeToast(page, 'Copied to clipboard');
  expect(await copied(page)).toBe(
    'For tonight I would take Rendang, and here is how to choose a wok: https://example.com/woks'
  );

  const soup = said(page, 'Soup!');
  await hold(page, foot(soup));
  await page.getByRole('menuitem', { name: 'Pin' }).click();
  await expect(page.getByText('4 Pinned Message')).toBeVisible();
  await hold(page, foot(soup));
  // This only opens the question whether to delete. The message is removed at the back end while
  // the question is open, so the confirmation below concerns a message that is already gone, and
  // the page still has to drop it and its pin: 4 pinned messages become 3.
  await page.getByRole('menuitem', { name: 'Delete' }).click();
  // The message is deleted already, as after a lost reply.
  const [{ _id: messageId } = { _id: '' }] = (
    await (
      await backEnd.as(2)
    ).get<{ messages: { _id: string; contents: unknown }[] }>(
      `v1/gc/rooms/${ROOM}/messages?page=1&perPage=25`
    )
  ).messages.filter(({ contents }) => JSON.stringify(contents).includes('Soup!'));
  await backEnd.remove('room-message', Number(messageId));
  await page.getByRole('button', { name: 'Delete for everyone' }).click();
  await expect(soup).toBeHidden();
  await expect(page.getByText('3 Pinned Message')).toBeVisible();
});

test('a second window doesn’t send a photo that the first one is sending', async ({
  page,
  context,
  backEnd,
}) => {
  const file = { path: 'files/uploads/*', method: 'PUT' };
  // Set before the photo is chosen, so that the upload is held as soon as it arrives and the first
  // window is still sending when the second one opens.
  const upload = await backEnd.fault({ ...file, hold: true });
  await choose(page, 'Add');
  await choosePhoto(page, 'Image', 'laksa');
  await page.getByRole('dialog').getByRole('button', { name: 'Send' }).click();
  // The second window may open only after the upload has arrived. Otherwise a single upload later
  // on wouldn't tell which window had begun it.
  await expect.poll(() => backEnd.requests(file.path, file.method)).toHaveLength(1);

  const second = await context.newPage();
  await second.goto('/');
  await expect(second.getByText('Rendang & Friends')).toBeVisible();
  await second.waitForTimeout(1000); // it would have begun by then
  expect(await backEnd.requests(file.path, file.method)).toHaveLength(1);

  // When the first window closes, the second one sends it.
  await page.close();
  // The first window is closed, so this message has to come from the second one. Letting the held
  // upload go afterwards must not add another: the count stays at 1.
  await expect.poll(() => backEnd.requests('v1/gc/rooms/messages', 'POST')).toHaveLength(1);
  await upload.release();
  expect(await backEnd.requests('v1/gc/rooms/messages', 'POST')).toHaveLength(1);
});
