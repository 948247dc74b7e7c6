/*
 * Runs group chats among several users and checks what each of them sees. `enter` gives a user a
 * browser context with the room open and the chat socket connected; others act through plain API
 * calls. Faults hold or refuse requests and cuts break the socket, which puts messages, replies
 * and events into a chosen order. Within a test, the steps build on what earlier ones left behind,
 * such as unread counts and scroll positions, so their order matters.
 */
import type { Browser, Page } from '@playwright/test';

import { IS_HIDE_NOTIF_POPUP } from '../app/config/storageKeys';
import type { ChatRoomDetail } from '../app/models/records';
import type { BackEnd } from './backend';
import { expect, test } from './fixtures';
import { signedIn } from './signedIn';
import { choosePhoto, say, setVisible } from './steps';

const OWNER = 18; // of Little Eaters
const TITLE = 'Rendang & Friends';
/**
 * Spread into faults so that they hit the sending of messages only, and not other requests.
 */
const posts = { path: 'v1/gc/rooms/messages', method: 'POST' };

/** A browser of its own for a user, with the room open. */
async function enter(browser: Browser, backEnd: BackEnd, user: number, title = TITLE) {
  // The entry goes into the saved state before the context is made from it, so the app finds it on
  // its very first load.
  const state = await signedIn(backEnd, user);
  state.origins[0]?.localStorage.push({ name: IS_HIDE_NOTIF_POPUP, value: 'true' });
  const context = await browser.newContext({ baseURL: backEnd.origin, storageState: state });
  const page = await context.newPage();
  await page.goto('/');
  await page.getByText(title).click();
  // A message posted before the socket is connected would not arrive as an event, so callers may
  // post as soon as this returns.
  await backEnd.connected('chat', user);
  return page;
}

const messages = (page: Page) => page.getByTestId('messages').getByTestId('message');
/**
 * Exact, because "No. 1" would otherwise also find "No. 10" and "No. 12".
 */
const said = (page: Page, text: string) => messages(page).getByText(text, { exact: true });

test('two people talk about dinner', async ({ browser, backEnd, provokes }) => {
  const [ana, budi] = await Promise.all([enter(browser, backEnd, 1), enter(browser, backEnd, 2)]);

  // The newest message is first, also when the reply to an earlier one comes late.
  const late = await backEnd.fault({ ...posts, after: true, hold: true });
  await say(ana, 'Hungry?');
  // The fault holds only the reply: the message itself is stored and reaches Budi while Ana's app
  // still waits.
  await expect(said(budi, 'Hungry?')).toBeVisible();
  await expect(ana.getByTestId('chat_input')).toBeFocused(); // for the next words
  await say(budi, 'Always');
  // Without its reply "Hungry?" still stands at the top, as the message being sent. Once the reply
  // is there, it must move below "Always", which was sent later.
  await expect(messages(ana).nth(1)).toContainText('Always');
  await late.release();
  await expect(messages(ana).nth(0)).toContainText('Always');
  await expect(messages(ana).nth(1)).toContainText('Hungry?');

  await say(ana, 'Soto or rawon?');
  await expect(said(budi, 'Soto or rawon?')).toBeInViewport();
  await budi.getByTestId('chat_input').pressSequentially('Neither: @nasi');
  await budi.getByTestId('suggested_recipes').getByText('Nasi Goreng', { exact: true }).click();
  await budi.getByTestId('chat_send_btn').click();
  await expect(messages(ana).getByRole('link', { name: 'Nasi Goreng' })).toBeInViewport();

  // A message that can't be sent stays, and doesn't hold up the next one.
  provokes('@createRoomMessage');
  // With `times: 0` the fault lasts until it is removed, so a repeated attempt would be refused
  // too.
  const refusal = await backEnd.fault({ ...posts, status: 403, times: 0 });
  await say(ana, 'Lost');
  await expect(ana.getByText('Not delivered. Tap to retry!')).toBeVisible();
  await expect(messages(ana).filter({ hasText: 'Lost' })).not.toContainText('Sent');
  await refusal.remove();
  await say(ana, 'Found');
  await expect(said(budi, 'Found')).toBeVisible();
  // "Found" has arrived by now, so the absence of "Lost" means that it was left out and not just
  // that it is slow.
  await expect(said(budi, 'Lost')).toHaveCount(0);
  await ana.getByRole('button', { name: 'Not delivered. Tap to retry!' }).click();
  await expect(said(budi, 'Lost')).toBeVisible();
  await expect(ana.getByText('Not delivered. Tap to retry!')).toBeHidden();

  // The app is closed while a photo is being sent, and the reply is lost.
  const held = await backEnd.fault({ ...posts, after: true, hold: true });
  // Leaves an unfinished mention in the field, with its suggestions open, to check that they don't
  // show up at the photo's caption.
  await ana.getByTestId('chat_input').pressSequentially('@nasi');
  await expect(ana.getByTestId('suggested_recipes')).toBeVisible();
  await ana.getByRole('button', { name: 'Add', exact: true }).click();
  await choosePhoto(ana, 'Image', 'rendang');
  await ana.getByTestId('media_caption').fill('Guess');
  await expect(ana.getByTestId('suggested_recipes')).toHaveCount(0);
  await ana.getByRole('button', { name: 'Send', exact: true }).last().click();
  // Budi's copy proves that the back end has the photo before the reload throws away the waiting
  // request.
  await expect(said(budi, 'Guess')).toBeVisible();
  await ana.reload();
  await held.release();
  await ana.getByText(TITLE).first().click();
  await say(ana, 'And?');
  await expect(said(budi, 'And?')).toBeVisible();
  // The reloaded app can't know whether the photo was delivered. Waiting for "And?" first gives a
  // second copy time to show up before they are counted.
  for (const page of [ana, budi]) await expect(said(page, 'Guess')).toHaveCount(1);
});

test('new messages are marked until the user leaves the room', async ({ browser, backEnd }) => {
  const room = { roomId: '42' };
  const ana = await backEnd.as(1);
  // Starts from nothing unread, so that the counts below come from this test's messages alone.
  await ana.post('v1/gc/users/last-read', room);
  const zul = await backEnd.as(51);
  const post = (caption: string, by = zul) =>
    by.post('v1/gc/rooms/messages', {
      ...room,
      contents: [{ type: 'text', meta: { caption }, tags: [] }],
    });
  await post('Charcoal is on');
  await post('I do', ana); // from another phone
  await post('Who has skewers?');

  const page = await enter(browser, backEnd, 1, 'Balcony Grillers');
  // Three messages were posted, but Ana's own doesn't count as unread, wherever she wrote it.
  await expect(page.getByText('2 unread messages')).toBeVisible();
  const unread = async () =>
    (await ana.get<ChatRoomDetail>(`v1/gc/users/rooms/${room.roomId}`)).member.unread;
  await expect.poll(unread).toBe(0);
  await post('Found some'); // seen at once
  await expect(said(page, 'Found some')).toBeVisible();
  // The mark keeps the count from when she entered, though the record is already at 0 and another
  // message has come.
  await expect(page.getByText('2 unread messages')).toBeVisible();
  await expect.poll(unread).toBe(0);

  // Nothing is read while the user is at another app.
  await setVisible(page, false);
  await post('At last');
  await expect(said(page, 'At last')).toBeAttached();
  await expect.poll(unread).toBe(1);
  // Must listen before the page becomes visible, as that is what makes the app report the reading.
  const answer = page.waitForResponse('**/v1/gc/users/last-read');
  await setVisible(page, true);
  await expect(page.getByText('1 unread message')).toBeVisible();
  await answer; // says up to where she has read
  await page.getByRole('button', { name: 'Back', exact: true }).click();
  await page.getByText('Balcony Grillers').first().click();
  await expect(said(page, 'Found some')).toBeInViewport();
  // Everything was read before she left, so coming back shows no mark.
  await expect(page.getByTestId('unread_divider')).toHaveCount(0);
});

test('new messages don’t move the older ones that the user is reading', async ({
  browser,
  backEnd,
}) => {
  const clara = await backEnd.as(16);
  const post = (caption: string) =>
    clara.post('v1/gc/rooms/messages', {
      roomId: '46',
      contents: [{ type: 'text', meta: { caption }, tags: [] }],
    });
  // Enough messages to put No. 10 far from the end, with newer ones below it and older ones above.
  for (let n = 1; n <= 60; n += 1) await post(`No. ${n}`);

  const page = await enter(browser, backEnd, 1, 'Empty Fridge, Full Heart');
  const list = page.getByTestId('messages');
  await expect(async () => {
    await list.evaluate((element) => element.scrollBy(0, 500));
    await expect(said(page, 'No. 10')).toBeInViewport({ timeout: 100 });
  }).toPass({ intervals: [50] });
  // The oldest of them is loaded too, so older messages that arrive late can't be taken for
  // movement.
  await expect(said(page, 'No. 1')).toBeAttached();
  // Keeps the elements themselves: an equal position alone wouldn't show whether the rows had been
  // thrown away and built anew.
  const rows = await messages(page).elementHandles();
  const position = await said(page, 'No. 10').boundingBox();
  await post('No. 61');
  await post('No. 62');
  await expect(said(page, 'No. 62')).toBeAttached();
  expect(await said(page, 'No. 10').boundingBox()).toEqual(position);
  for (const row of rows) expect(await row.evaluate(({ isConnected }) => isConnected)).toBe(true);

  // After a break the newest messages are fetched again, without those that are being read. One
  // that comes meanwhile shows at once.
  const reading = await backEnd.fault({ path: 'v1/gc/rooms/46/messages', hold: true });
  await backEnd.cut('chat', 1);
  for (let n = 63; n <= 89; n += 1) await post(`No. ${n}`);
  // No. 90 must come by the new connection. The 27 messages before it fell into the break and
  // depend on the fetch that is still held.
  await backEnd.connected('chat', 1);
  await post('No. 90');
  await expect(said(page, 'No. 90')).toBeAttached();
  expect(await said(page, 'No. 10').boundingBox()).toEqual(position);
  await reading.release();
  // The gap is now filled between messages already on the page, and No. 10 still mustn't move.
  await expect(said(page, 'No. 89')).toBeAttached();
  expect(await said(page, 'No. 10').boundingBox()).toEqual(position);

  // The position is also kept below another page. Messages that come meanwhile stay unread until the
  // room is opened again.
  const ana = await backEnd.as(1);
  const unread = async () => (await ana.get<ChatRoomDetail>('v1/gc/users/rooms/46')).member.unread;
  // Compared with the count after leaving: only No. 91, which came while another page covered the
  // room, may add to it.
  const was = await unread();
  const where = await said(page, 'No. 10').boundingBox();
  await page.getByRole('heading', { name: 'Empty Fridge, Full Heart' }).click();
  await expect(page.getByText('Invite to group via link')).toBeVisible();
  await post('No. 91');
  await expect(said(page, 'No. 91')).toHaveCount(0);
  await page.getByRole('button', { name: 'Back', exact: true }).click();
  await expect(said(page, 'No. 91')).toBeAttached();
  expect(await said(page, 'No. 10').boundingBox()).toEqual(where);
  await page.getByRole('button', { name: 'Back', exact: true }).click();
  expect(await unread()).toBe(was + 1);
  await page.getByText('Empty Fridge, Full Heart').first().click();
  await expect(said(page, 'No. 91')).toBeInViewport();
  await expect.poll(unread).toBe(0);
  // Unlike a reader far up, one who is 40 pixels from the end is expected to follow new messages.
  await list.evaluate((element) => element.scrollBy(0, 40)); // almost at the end
  await post('No. 92');
  await post('No. 93');
  await expect(said(page, 'No. 93')).toBeInViewport();

  // A user who opens a notification may be in the room before the message is.
  await list.evaluate((element) => element.scrollBy(0, 500));
  await page.getByRole('button', { name: 'Back', exact: true }).click();
  await backEnd.cut('chat', 2);
  await post('No. 94');
  await page.getByText('Empty Fridge, Full Heart').first().click();
  // The message came during the break, so it may enter the list only after the room has opened,
  // and must still scroll into view.
  await expect(said(page, 'No. 94')).toBeInViewport();
});

test('a new member answers, reads, is removed and let in again', async ({ browser, backEnd }) => {
  const record = await backEnd.fault({ path: 'v1/gc/users/rooms/43', hold: true });
  const ana = await enter(browser, backEnd, 1, 'Little Eaters');
  // Once the messages have been asked for, the empty list means that the app holds them back until
  // it knows whether she has answered the questions.
  await expect.poll(() => backEnd.requests('v1/gc/rooms/43/messages')).not.toHaveLength(0);
  await expect(ana.getByRole('heading', { name: 'Little Eaters' })).toBeVisible();
  await expect(messages(ana)).toHaveCount(0);
  await record.release();
  await expect(ana.getByRole('button', { name: 'Next' })).toBeVisible();
  await expect(messages(ana)).toHaveCount(0);
  await ana.getByRole('button', { name: 'Next' }).click();
  await ana.getByRole('checkbox', { name: 'Find new recipes' }).click();
  const answer = ana.getByRole('button', { name: 'Let’s chat!' });
  await answer.click();
  await expect(said(ana, 'Three green beans today. We are celebrating.')).toBeVisible();

  const owner = await backEnd.as(OWNER);
  const [room, member] = [{ roomId: '43' }, { id: '1' }];
  await owner.post('v1/gc/rooms/remove-member', { ...room, memberId: member.id });
  await expect(ana.getByText(/no longer a participant/)).toBeVisible();
  await expect(ana.getByTestId('chat_input')).toBeHidden();
  // Written while she is out of the room, to check below that she can read it after her return.
  const contents = [{ type: 'text', meta: { caption: 'She is gone' }, tags: [] }];
  await owner.post('v1/gc/rooms/messages', { ...room, contents });
  await owner.post('v1/gc/rooms/members/add', { ...room, members: [member] });
  // Being let in again asks for the answers again, and the messages show only after this click.
  await answer.click(); // what was chosen before is still there
  await expect(said(ana, 'She is gone')).toBeVisible();
});
