/** Differences between browsers. */
import type { Page } from '@playwright/test';

import { expect, test } from './fixtures';
import { choose, create } from './steps';

// The steps below name this user by id: links are opened for user 1, while user 2 writes the
// messages.
test.use({ user: 1 });

/**
 * Loads the app, so init scripts must be added before this is called. The wait for a known message
 * makes sure that the room has its content before a test measures or clicks anything.
 */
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
        // `offsetWidth` counts borders and scroll bar, `clientWidth` neither, so what is left
        // after adding the borders is the bar. A box 300 wide with borders of 1 and a bar of 15
        // has a `clientWidth` of 283: 300 - 285 = 15. A difference of up to 1 passes, as both
        // widths are rounded while borders may be fractions.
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
      // Waits for DOMContentLoaded because an init script runs before the page is parsed, when
      // there may be no head yet. `!important` lets the rule win over the app's own styles.
      const style = document.head.appendChild(document.createElement('style'));
      style.textContent = 'textarea { field-sizing: fixed !important }'; // as if it weren't known
    })
  );
  const input = await openRoom(page);
  const height = async () => (await input.boundingBox())?.height ?? 0;
  const empty = await height();
  expect(empty).toBeLessThan(45);
  await input.fill('Rendang\nRice\nCucumber');
  // Three lines are two more than the empty field has, at 20 pixels each: a field of 40 would grow
  // to 80. Sending must bring it back to the height it had.
  await expect.poll(height).toBe(empty + 2 * 20);
  await page.getByTestId('chat_send_btn').click();
  await expect.poll(height).toBe(empty);
});

test('a double click marks the words of a message, but not of a button', async ({ page }) => {
  const marked = () => page.evaluate(() => getSelection()?.toString().trim());
  await openRoom(page);
  const message = page.getByTestId('messages').getByText('Rawon is already on the stove');
  // The point lies near the start of the text, so the double click lands in its first word and
  // marks that alone.
  await message.dblclick({ position: { x: 10, y: 10 } });
  expect(await marked()).toBe('Rawon');
  await page.goBack();
  await page.getByTestId('bottom_tab_cook').dblclick();
  expect(await marked()).toBe('');
});

test('new messages and comments don’t move what the user is reading, in Safari too', async ({
  page,
  backEnd,
}) => {
  // Both parts are needed: code that asks `CSS.supports` is told no, and the style switches off
  // the browser's real anchoring, which would otherwise keep the position by itself and hide a
  // failure of the app.
  await page.addInitScript(() => {
    // As if scroll anchoring weren't known.
    CSS.supports = () => false;
    addEventListener('DOMContentLoaded', () => {
      const style = document.head.appendChild(document.createElement('style'));
      style.textContent = '* { overflow-anchor: none !important }';
    });
  });
  const budi = await backEnd.as(2);
  // Each entry says how to reach a list, where it is on the page and how Budi adds to it, so that
  // the same steps run for a chat room and for a livestream.
  const lists = [
    {
      path: 'Group Chat/12',
      testId: 'messages',
      say: (caption: string) =>
        budi.post('v1/gc/rooms/messages', {
          roomId: '12',
          contents: [{ type: 'text', meta: { caption }, tags: [] }],
        }),
    },
    {
      path: 'Livestream Audience/1',
      testId: 'ls_comment_list',
      say: (message: string) => budi.post('live-chat', { live_streaming_id: 1, message }),
    },
  ];
  await page.goto('/');
  for (const { path, testId, say } of lists) {
    for (let n = 1; n <= 20; n += 1) await say(`No. ${n}`);
    await backEnd.openLink(1, `${backEnd.origin}/l/to/${path}`);
    const list = page.getByTestId(testId);
    const read = list.getByText('No. 9', { exact: true });
    // Scrolls back by 100 pixels per try until No. 9 shows. The short timeout makes a failed look
    // lead quickly to the next step, not to a long wait in one place.
    await expect(async () => {
      await list.evaluate((element) => element.scrollBy(0, 100));
      await expect(read).toBeInViewport({ timeout: 100 });
    }).toPass();
    const position = await read.boundingBox();
    for (const text of ['No. 21', 'No. 22']) {
      await say(text);
      // Attached is enough, since a new message belongs outside the part that is in view. The wait
      // matters: comparing positions before the message is in the list would prove nothing.
      await expect(list.getByText(text, { exact: true })).toBeAttached();
    }
    expect(await read.boundingBox()).toEqual(position);
  }
});

test('the app opens in a browser without a valid language', async ({ page }) => {
  // "C" isn't a well-formed language tag, and `Intl` throws a RangeError for such tags. Reaching
  // the messages shows that the app starts and renders in spite of it.
  await page.addInitScript(() => Object.defineProperty(navigator, 'language', { value: 'C' }));
  await openRoom(page);
});

test('the browser’s own Back closes one page at a time', async ({ page }) => {
  await page.goto('/');
  // All by the browser's protocol: after Playwright's own steps, Back wouldn't skip any entries.
  const browser = await page.context().newCDPSession(page);
  // Returns a copy of the value as plain data, so the expression must give something that JSON can
  // hold, such as a pair of numbers, or undefined.
  const read = async <T>(expression: string) =>
    (await browser.send('Runtime.evaluate', { expression, returnByValue: true })).result.value as T;
  const mouse = (
    type: 'mousePressed' | 'mouseReleased',
    button: 'left' | 'back',
    [x, y] = [0, 0]
  ) => browser.send('Input.dispatchMouseEvent', { type, button, clickCount: 1, x, y });
  // Takes the first button or tab whose label, or else text, contains the words. Those without
  // width are hidden and can't be clicked. A box at 10, 20 that is 80 wide and 40 high gives [50,
  // 40].
  const centre = (text: string) =>
    read<[number, number] | undefined>(`
      [...document.querySelectorAll('[role=button], [role=tab]')]
        .filter((button) => (button.ariaLabel ?? button.innerText).includes('${text}'))
        .map((button) => button.getBoundingClientRect())
        .filter(({ width }) => width > 0)
        .map(({ x, y, width, height }) => [x + width / 2, y + height / 2])[0]`);
  const visible = (text: string) => expect.poll(() => centre(text), text).toBeTruthy();

  const path = ['Profile', 'Settings', 'Edit Profile'];
  for (const text of path) {
    await visible(text);
    const at = await centre(text);
    await mouse('mousePressed', 'left', at);
    await mouse('mouseReleased', 'left', at);
  }
  await visible('Save');
  // Each Back should show the button that led to the page just closed: "Edit Profile" on Settings,
  // then "Settings" on Profile, then the "Profile" tab. If one press closed two pages, the button
  // waited for would be missed.
  for (const text of path.reverse()) {
    await mouse('mouseReleased', 'back'); // pressing it would touch the page
    await visible(text);
  }
  await visible('Rendang & Friends');
});

test('code that can’t be loaded leaves the page as it is, and is there once it can', async ({
  page,
  context,
}) => {
  await page.goto('/');
  // Fetched now because the browser is offline by the time the photo is chosen.
  const photo = await page.request.get('/files/uploads/rendang.jpg');
  const file = { name: 'photo.jpg', mimeType: 'image/jpeg', buffer: await photo.body() };
  await create(page, 'question');
  const text = page.getByTestId('post_comment');
  await text.fill('Is my wok too old?');
  await page.getByTestId('add_media_btn').click();
  // Starts listening before the click that opens the file chooser, or the event could be missed.
  const chooser = page.waitForEvent('filechooser');
  await choose(page, 'Photos');

  await context.setOffline(true);
  await (await chooser).setFiles([file]);
  await choose(page, 'Edit Photo');
  await expect(page.getByRole('dialog')).toContainText('You’re offline');
  await choose(page, 'Cancel');
  await expect(page.getByTestId('photo_tile')).toBeVisible();
  await expect(text).toHaveValue('Is my wok too old?');

  // A new version has replaced the file.
  const files = '**/draggable-*.js';
  await page.route(files, (route) => route.fulfill({ status: 404 }));
  // Set up before the connection returns: the app asks for the file again without a click, and the
  // answer could come before a later wait.
  const refusal = page.waitForResponse(files);
  await context.setOffline(false);
  await refusal;
  await choose(page, 'Edit Photo');
  await expect(page.getByTestId('cropper')).toBeHidden();
  await page.unroute(files);
  // No click comes between the end of the 404s and this check, so the app itself must try again
  // and then open the editor that was asked for.
  await expect(page.getByTestId('cropper')).toBeVisible();
  await choose(page, 'Cancel');
  await expect(text).toHaveValue('Is my wok too old?');
});
