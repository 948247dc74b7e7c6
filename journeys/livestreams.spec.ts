/*
 * Takes livestreams from the form to a draft in the browser or a plan on the server, then through
 * preview, changes and deletion, and on to the feed. Many steps hold, drop or refuse a request and
 * then leave, reload or close the page at that moment. Afterwards the server's list and the form
 * are compared, because a livestream must not be lost or exist twice. The tests find their
 * livestream by its title, so the title has to differ from those that are there from the
 * beginning.
 */
import type { Page } from '@playwright/test';

import type { Livestream } from '../app/models/records';
import { expect, test } from './fixtures';
import { choose, choosePhoto, create, scrollFeedTo, setVisible } from './steps';
import { seeToast } from './toasts';

test.use({ user: 1, permissions: ['camera', 'microphone'] });

/** Opens the form for a livestream and fills in the title. Returns that field. */
async function writePancakes(page: Page) {
  await page.goto('/');
  await create(page, 'livestream');
  await choose(page, 'Continue');
  const title = page.getByTestId('ls_form_title_input');
  await title.fill('Pancakes before School');
  // A locator searches anew whenever it is used, so the tests can keep this one across reloads and
  // for forms that are opened later.
  return title;
}

/** Chooses the earliest time. */
async function schedule(page: Page) {
  const change = page.getByTestId('ls_schedule_edit_btn');
  // isVisible answers at once and doesn't wait, so the form must already be on the page. The edit
  // button is there if a time has been set before; otherwise the switch opens the same dialog.
  if (await change.isVisible()) await change.click();
  else await page.getByRole('switch', { name: 'Schedule later' }).click();
  await choose(page, 'Set schedule');
}

test('a livestream is planned, found, changed and deleted', async ({ page, backEnd }) => {
  await page.goto('/');
  await create(page, 'livestream');
  await choose(page, 'Continue');

  const title = page.getByTestId('ls_form_title_input');
  await title.fill('Rendang at Dawn');
  await choosePhoto(page, 'Add Cover', 'rendang');
  await choose(page, 'Done');
  await expect(page.getByText('Change Cover')).toBeVisible();

  // Matches the button with and without the suffix that its id has while disabled, so one locator
  // serves for both states.
  const submit = page.getByTestId(/^ls_form_continue_btn/);
  await page.getByTestId('ls_add_product_btn').click();
  await page.getByTestId('ls_product_0_name_input').fill('Clay pot');
  // A link with http doesn't count as complete: the button stays disabled until the same address
  // is given with https.
  await page.getByTestId('ls_product_0_link_input').fill('http://shop.example.com/pot');
  await expect(submit).toBeDisabled();
  const missing = page.getByTestId('missing_line');
  await expect(missing).toHaveText('A product still needs its name or link');
  await page.getByTestId('ls_product_0_link_input').fill('https://shop.example.com/pot');
  await expect(missing).toBeEmpty();

  // A time that is too early can't be selected.
  await page.getByRole('switch', { name: 'Schedule later' }).click();
  const date = page.getByTestId('ls_schedule_modal_date');
  const earliest = await date.innerText();
  const days = page.getByRole('radiogroup', { name: 'Set date and time' });
  // Choosing a later day must change the date shown. The day before it is chosen afterwards to
  // prove that one can also go back.
  await days.getByRole('radio').nth(2).click();
  await expect(days.getByRole('radio').nth(2)).toBeChecked();
  await expect(date).not.toHaveText(earliest);
  await days.getByRole('radio').nth(1).click();
  await expect(days.getByRole('radio').nth(1)).toBeChecked();
  await choose(page, 'Set schedule');

  // Here the server refuses and creates nothing, so the form must stay open with its content for
  // another try.
  await backEnd.fault({ path: 'live-streaming', method: 'POST', status: 422 });
  await submit.click();
  await seeToast(page, 'something went wrong');
  await expect(title).toHaveValue('Rendang at Dawn');
  // The server acts, but its reply is lost: there must not be a second livestream.
  await backEnd.fault({ path: 'live-streaming', method: 'POST', drop: true, after: true });
  await submit.click();
  await expect(page.getByText('Successfully scheduled.')).toBeVisible();
  await choose(page, 'See the schedule');
  await expect(page.getByText('Rendang at Dawn')).toHaveCount(1);

  const planned = page.getByTestId(/^ls_upcoming_/).filter({ hasText: 'Rendang at Dawn' });
  // The id is the last part of the test id: 'ls_upcoming_12' is split into 'ls', 'upcoming' and
  // '12', which gives 12.
  const id = Number((await planned.getAttribute('data-testid'))?.split('_').pop());
  const sent = await backEnd.record('live-streaming', id);
  expect(sent.thumbnail).toContain('/files/uploads/');
  // The record keeps the products as JSON text, so they are parsed before the comparison.
  expect(JSON.parse(sent.products)).toEqual([
    { name: 'Clay pot', link: 'https://shop.example.com/pot' },
  ]);

  const options = page.getByTestId('ls_options_btn');
  // The option buttons carry no id of their own. The position of the row among the planned ones
  // finds its button, which works as long as there is one button for a row, in the same order.
  const index = await planned.evaluate((row) =>
    [...document.querySelectorAll('[data-testid^=ls_upcoming_]')].indexOf(row)
  );
  await options.nth(index).click();
  await choose(page, 'Edit');
  await expect(title).toHaveValue('Rendang at Dawn');
  await title.fill('Rendang at Noon');
  await choose(page, 'Save');
  await expect(page.getByTestId(`ls_upcoming_${id}`)).toContainText('Rendang at Noon');
  // Only the title was changed, so saving must send back the very same start time.
  expect((await backEnd.record('live-streaming', id)).start_date).toBe(sent.start_date);

  await options.nth(index).click();
  await choose(page, 'Delete');
  await choose(page, 'Yes');
  await seeToast(page, 'Successfully deleted Schedule.');
  await expect(page.getByText('Rendang at Noon')).toHaveCount(0);

  // Another phone has deleted this one, and the list isn't fetched again yet.
  const list = await backEnd.fault({ path: 'live-streaming/by-user/1', hold: true, times: 0 });
  await (await backEnd.as(1)).get('live-streaming/delete/3');
  // The first row has to be record 3, the one deleted above. The held list still shows it, and
  // choosing 'Edit' must lead to a message, not to a form for something that is gone.
  await options.first().click();
  await choose(page, 'Edit');
  await seeToast(page, 'Sorry, live stream is unavailable');
  await list.remove();
  await expect(page.getByText('Soto Ayam, Slowly')).toHaveCount(0);
});

test('leaving the form before the preview is ready keeps the draft', async ({ page, backEnd }) => {
  const title = await writePancakes(page);
  const creation = await backEnd.fault({ path: 'live-streaming', method: 'POST', hold: true });
  // The wait begins before the click, or a fast request could be over before anyone looks. The end
  // of the address tells a creation from a change, whose path goes on with an id.
  const request = page.waitForRequest(
    (one) => one.method() === 'POST' && one.url().endsWith('/live-streaming')
  );
  // Two quick clicks must send one request, which the count below confirms.
  await page.getByTestId('ls_form_continue_btn').dblclick();
  await request;
  await page.getByTestId('back_btn').click();
  await choose(page, 'Save as draft');
  await seeToast(page, 'Saved as draft');
  await creation.release();
  // The late reply has to arrive before the draft is opened again, since the app must then remove
  // the livestream that nobody waits for any more.
  await (await request).response();

  await create(page, 'livestream');
  await choose(page, 'Retrieve Draft');
  await expect(title).toHaveValue('Pancakes before School');
  expect(await backEnd.requests('live-streaming', 'POST')).toHaveLength(1);
  await expect.poll(() => backEnd.requests('live-streaming/delete/*')).toHaveLength(1); // the next try makes a new one

  await schedule(page);
  // Pages may lie on top of each other with a back button each, and the last one belongs to the
  // page on top.
  await page.getByTestId('back_btn').last().click();
  await choose(page, 'Save as draft');
  await expect(title).toBeHidden();
  // The form offers no time in the past, so the stored draft is changed directly, as if it had
  // been lying there for years. The order of its fields must make no difference.
  await page.evaluate(() => {
    const { title, ...others } = JSON.parse(localStorage.getItem('LIVESTREAM_FORM_DRAFT') ?? '');
    const old = { ...others, start_date: '2020-02-01T11:00:00.000Z', title }; // in another order
    localStorage.setItem('LIVESTREAM_FORM_DRAFT', JSON.stringify(old));
  });
  await create(page, 'livestream');
  await choose(page, 'Retrieve Draft');
  await expect(page.getByTestId('missing_line')).toHaveText('The chosen time has passed');
  await expect(page.getByTestId('ls_form_continue_btn_disabled')).toBeDisabled();
  // The draft already has a time, so the helper goes through the edit button here and not through
  // the switch.
  await schedule(page);
  await expect(page.getByTestId('missing_line')).toBeEmpty();
  await page.getByTestId('back_btn').last().click();
  await choose(page, 'Discard Changes');
  await expect(title).toBeHidden();
  await create(page, 'livestream');
  await expect(title).toHaveValue(''); // no draft is left
});

test('a livestream that never starts is a plan during its preview and a draft after it, never both', async ({
  page,
  backEnd,
}) => {
  const title = await writePancakes(page);
  const plan = page
    .getByTestId(/^ls_upcoming_/)
    .filter({ hasText: 'Pancakes before School', visible: true }); // the same list may lie below
  const openPlans = async () => {
    await backEnd.openLink(1, `${backEnd.origin}/l/to/User Livestreams/1`);
  };
  // Checks that the livestream is missing from the plans and present as a draft. Another plan must
  // be visible first, because a list that is still loading would also have no match. It ends in
  // the form with the draft retrieved, from where the next case goes on.
  const isDraftAlone = async () => {
    await openPlans();
    await expect(page.getByText('Soto Ayam, Slowly')).toBeVisible();
    await expect(plan).toHaveCount(0);
    await page.reload();
    await create(page, 'livestream');
    await choose(page, 'Retrieve Draft');
    await expect(title).toHaveValue('Pancakes before School');
  };
  const endPreview = async () => {
    await expect(page.getByTestId('ls_start_btn')).toBeVisible();
    await page.goBack();
    await choose(page, 'End Now');
  };
  await choose(page, 'Enter preview mode');
  // The server doesn't get the deletion before the next start of the app.
  const deletion = await backEnd.fault({ path: 'live-streaming/delete/*', drop: true, times: 0 });
  await endPreview();
  await expect(title).toHaveValue('Pancakes before School');
  await isDraftAlone();
  await deletion.remove();

  // The form is closed before the server replies.
  const creation = await backEnd.fault({ path: 'live-streaming', method: 'POST', hold: true });
  await choose(page, 'Enter preview mode');
  // The second creation has to be on its way before the form is closed. The first one belongs to
  // the preview above.
  await expect.poll(() => backEnd.requests('live-streaming', 'POST')).toHaveLength(2);
  await backEnd.openLink(1, `${backEnd.origin}/l/to/home`);
  await expect(title).toHaveCount(0);
  await creation.release();
  await isDraftAlone();

  // An older plan stays one, with or without a date.
  await choose(page, 'Enter preview mode');
  await expect(page.getByTestId('ls_start_btn')).toBeVisible();
  // A reload cuts the preview short without ending it, so nothing turns the livestream into a
  // draft. It remains a plan, and the steps below preview it again from there.
  await page.reload();
  await openPlans();
  await plan.click();
  await choose(page, 'Enter preview mode');
  await endPreview();
  await expect(page.getByText('Session information')).toBeVisible();
  await openPlans();
  await expect(plan).toHaveCount(1);
  await page.reload();
  await create(page, 'livestream');
  // An empty title shows that ending the preview of an older plan has left no draft behind.
  await expect(title).toHaveValue('');
});

test('a livestream for practice is never public, neither its draft nor its plan', async ({
  page,
  backEnd,
}) => {
  const title = await writePancakes(page);
  const start = page.getByTestId('ls_start_btn');
  const practise = async () => {
    await choose(page, 'Audience');
    await page.getByRole('radio', { name: 'Practice' }).click();
    await choose(page, 'Save');
  };
  // The pattern needs something after the slash, so it covers changes to a livestream but not its
  // creation.
  const change = { path: 'live-streaming/*', method: 'POST' };
  await choose(page, 'Enter preview mode');
  await expect(start).toBeVisible();

  await backEnd.fault({ ...change, status: 422 });
  await practise();
  await seeToast(page, 'Unable to save your Changes');
  // The selection stays, to be saved again.
  await expect(page.getByRole('radio', { name: 'Practice' })).toBeChecked();
  const saving = await backEnd.fault({ ...change, hold: true });
  // The dialog is still open with 'Practice' selected after the refusal, so saving again is
  // enough.
  await choose(page, 'Save');
  await page.getByTestId('ls_close_btn').click();
  await choose(page, 'End Now'); // before the server has answered
  await expect(title).toHaveValue('Pancakes before School');
  await saving.release();

  await page.reload();
  await create(page, 'livestream');
  await choose(page, 'Retrieve Draft');
  await backEnd.fault({ ...change, status: 422 });
  // Creating the livestream works, but a change sent to it is refused. The app must go back to the
  // form, since a preview could then show as practice what the server has as public.
  await choose(page, 'Enter preview mode');
  await seeToast(page, 'something went wrong');
  await expect(title).toHaveValue('Pancakes before School');

  await choose(page, 'Enter preview mode');
  await expect(start).toBeVisible();
  await choose(page, 'Audience');
  await page.getByRole('radio', { name: 'Public' }).click();
  // Waits for the reply so that the server surely has the livestream as public before the next
  // change is refused. The wait is set up ahead of the click in order not to miss it.
  const answer = page.waitForResponse(/live-streaming\/\d+$/);
  await choose(page, 'Save');
  await answer;
  const refusal = await backEnd.fault({ ...change, hold: true, status: 422, times: 2 });
  await practise();
  // Pressed while the change to 'Practice' is still unanswered. When the refusal comes, the dialog
  // has to show 'Public' again, which is what the server has.
  await start.click();
  await expect(start).toBeHidden();
  await refusal.release();
  await expect(page.getByRole('radio', { name: 'Public' })).toBeChecked(); // the host is told

  await backEnd.fault({ ...change, hold: true });
  await page.getByRole('radio', { name: 'Practice' }).click();
  await choose(page, 'Save');
  await start.click(); // while the server still has it as public
  await expect(page.getByTestId('ls_badge')).toHaveText('Practice');
});

test('a livestream becomes private even if the app is closed at once', async ({
  page,
  backEnd,
}) => {
  await writePancakes(page);
  await choose(page, 'Enter preview mode');
  await choose(page, 'Audience');
  await page.getByRole('radio', { name: 'Practice' }).click();
  const change = { path: 'live-streaming/*', method: 'POST' };
  // Without after, the request is lost before the server acts on it. The change can therefore
  // reach the record only if the app remembers it and sends it again at its next start.
  await backEnd.fault({ ...change, drop: true });
  await choose(page, 'Save');
  await expect.poll(() => backEnd.requests(change.path, change.method)).toHaveLength(1);
  await page.reload();
  const ana = await backEnd.as(1);
  const plans = async () => {
    const all = await ana.get<Livestream[]>('live-streaming/by-user/1');
    return all.filter((stream) => stream.title === 'Pancakes before School');
  };
  // Comparing with an array of one element also checks the count, so a second livestream of this
  // title would fail here.
  await expect.poll(plans).toMatchObject([{ type: 2 }]);
});

test('while a livestream is being scheduled nothing is lost, and its host’s last word counts', async ({
  page,
  backEnd,
}) => {
  const title = await writePancakes(page);
  await schedule(page);
  const ana = await backEnd.as(1);
  const plans = async () => {
    const all = await ana.get<Livestream[]>('live-streaming/by-user/1');
    return all.filter((stream) => stream.title === 'Pancakes before School');
  };
  const submit = async () => {
    await page.getByTestId('ls_form_continue_btn').click();
    // The form is locked while its livestream is being created, so this shows that the submission
    // has begun.
    await expect(title).not.toBeEditable();
  };
  const leave = async (option: string) => {
    await page.getByTestId('back_btn').last().click();
    await choose(page, option);
    await expect(title).toBeHidden();
  };
  // The server creates the livestream at once and only the reply is held back. The app is left not
  // knowing whether it worked.
  const creation = { path: 'live-streaming', method: 'POST', hold: true, after: true } as const;

  // Before it creates a livestream, the app asks for those that are there.
  const reading = await backEnd.fault({ path: 'live-streaming/by-user/1', hold: true });
  await submit();
  await leave('Save as draft');
  await create(page, 'livestream');
  await choose(page, 'Retrieve Draft');
  await submit();
  // Set up before the reading is released, because the creation follows right after it. Two
  // submissions of the same draft are waiting by now, and they must lead to one livestream.
  const answer = await backEnd.fault(creation);
  const reply = page.waitForResponse((one) => one.request().method() === 'POST');
  await reading.release();
  await expect.poll(plans).toHaveLength(1);

  // The same draft is scheduled in another window, and here Back is pressed twice.
  const other = await page.context().newPage();
  await other.goto('/');
  await create(other, 'livestream');
  await choose(other, 'Retrieve Draft');
  await other.getByTestId('ls_form_continue_btn').click();
  const back = page.getByTestId('back_btn').last();
  await back.click();
  await answer.release();
  await reply;
  // The question raised by the first press may cover the button, and a normal click would wait for
  // it to be free. Sending the event directly imitates a second press that was already on its way.
  await back.dispatchEvent('click');
  await choose(page, 'Cancel');
  for (const window of [page, other]) {
    await expect(window.getByText('Successfully scheduled.')).toBeVisible();
  }
  await other.close();
  const planned = await plans();
  // Both windows have reported success, yet there must be a single record. It is kept to be
  // compared with the list at the end.
  expect(planned).toHaveLength(1);

  await page.reload();
  await create(page, 'livestream');
  await title.fill('Pancakes before School');
  await schedule(page);
  await backEnd.fault(creation);
  await submit();
  await expect.poll(plans).toHaveLength(2);
  await leave('Discard Changes');
  await page.reload(); // before the server has answered
  // The discarded livestream was already created, so there were two with this title. After the
  // restart the app must delete the new one and leave the earlier one exactly as it was.
  await expect.poll(plans).toEqual(planned);
});

for (const kept of ['draft', 'plan'] as const) {
  test(`a livestream is there once if the app ends while it is created, as a ${kept}`, async ({
    page,
    backEnd,
  }) => {
    const title = await writePancakes(page);
    if (kept === 'plan') {
      await schedule(page);
    }
    const call = { path: 'live-streaming', method: 'POST' };
    // The livestream exists on the server before the app hears of it, and the reload below happens
    // in between.
    const answer = await backEnd.fault({ ...call, hold: true, after: true });
    const ana = await backEnd.as(1);
    const plans = async () => {
      const all = await ana.get<Livestream[]>('live-streaming/by-user/1');
      return all.filter((stream) => stream.title === 'Pancakes before School');
    };
    await page.getByTestId('ls_form_continue_btn').click();
    await expect.poll(plans).toHaveLength(1);
    await page.reload();
    await answer.remove();
    if (kept === 'plan') await seeToast(page, 'Successfully scheduled');
    // As a plan the record stays. As a draft it has to be deleted from the server, because the
    // draft in the browser takes its place.
    await expect.poll(plans).toHaveLength(kept === 'plan' ? 1 : 0);
    await create(page, 'livestream');
    if (kept === 'draft') await choose(page, 'Retrieve Draft');
    await expect(title).toHaveValue(kept === 'draft' ? 'Pancakes before School' : '');
    // The next start has to recognise what the server already has; creating it again would make a
    // second request.
    expect(await backEnd.requests(call.path, call.method)).toHaveLength(1);
  });
}

test('a plan that the server never got is created at the next start, by one window only', async ({
  page,
  backEnd,
}) => {
  await writePancakes(page);
  await schedule(page);
  const own = { path: 'live-streaming/by-user/1', hold: true } as const; // comes before the plan
  const reading = await backEnd.fault(own);
  await page.getByTestId('ls_form_continue_btn').click();
  await expect.poll(() => backEnd.requests(own.path)).toHaveLength(1);
  await page.close(); // an answer now might still reach it, and it would go on for a moment

  // Both pages share the storage of the closed one, so either could find the unfinished plan there
  // and create it.
  const [first, second] = [await page.context().newPage(), await page.context().newPage()];
  await first.goto('/');
  // The second request for the list shows that the first window has taken up the plan. It waits
  // for the reply while the other window starts, which is when both could act.
  await expect.poll(() => backEnd.requests(own.path)).toHaveLength(2);
  await second.goto('/');
  await expect(second.getByTestId('bottom_tab_create')).toBeVisible();
  await second.waitForTimeout(1000); // it would have begun by then
  await reading.release();
  await seeToast(first, 'Successfully scheduled');
  expect(await backEnd.requests('live-streaming', 'POST')).toHaveLength(1);
});

test('live streams come first in the feed, and replays take reactions and comments', async ({
  page,
  backEnd,
}) => {
  await page.goto('/');
  await page.getByText('Feed', { exact: true }).click();
  const strip = page.getByTestId(/^ls_card_container_/);
  const host = strip.filter({ hasText: 'Nasi Goreng for the Whole Street' });
  await expect(host).toBeVisible();
  await backEnd.connected('realtime');
  const nara = await backEnd.as(15);
  // The host ends the stream by this change, and its card must leave the open feed without a
  // reload.
  await nara.post('live-streaming/1', { status: 3 });
  await expect(host).toHaveCount(0);

  const replay = page.getByTestId('feed_row').filter({ hasText: 'Ikan Bakar' });
  await scrollFeedTo(page, replay);

  // Held first and then refused: the reaction has to appear before the server answers and must be
  // taken back afterwards.
  const refusal = await backEnd.fault({
    path: 'live-streaming-like/toggle',
    status: 403,
    hold: true,
  });
  const react = replay.getByTestId('post_like_btn');
  await react.click();
  await replay.getByRole('menuitem', { name: 'Haha' }).click();
  await expect(react).toHaveAccessibleName('Haha');
  await refusal.release();
  await expect(react).not.toHaveAccessibleName('Haha');

  await expect(replay).toContainText('3 Comment');
  const rina = await backEnd.as(4);
  await rina.post('live-chat', { user_id: 4, live_streaming_id: 6, message: 'Trying this today' });
  // The number goes from 3 to 4 while the feed stays open, so the new comment of another user must
  // have arrived by itself.
  await expect(replay).toContainText('4 Comment');
});

test.describe('in a device without a fixed time zone', () => {
  test.use({ timezoneId: '' });

  test('open pages follow the device into another one', async ({ page, backEnd }) => {
    // The zone has to change while the page is running, which the browser's debugging protocol
    // allows. Such a session is available in Chromium only.
    const device = await page.context().newCDPSession(page);
    const flyTo = (timezoneId: string) =>
      device.send('Emulation.setTimezoneOverride', { timezoneId });
    await flyTo('Asia/Singapore');
    // This moment is 11:00 in UTC, so it reads 19:00 in Singapore, at UTC+8, and 18:00 in Jakarta,
    // at UTC+7.
    await backEnd.change('live-streaming', 3, { start_date: '2030-02-01T19:00:00+08:00' });
    await page.goto('/');
    await backEnd.openLink(1, `${backEnd.origin}/l/to/User Livestreams/1`);
    const plan = page.getByTestId('ls_upcoming_3');
    await expect(plan).toContainText('Fri, Feb 1 at 19:00');
    // The zone changes while the page is hidden, as it would on a flight. The time must be right
    // once the page is visible again, without a reload.
    await setVisible(page, false);
    await flyTo('Asia/Jakarta');
    await setVisible(page, true);
    await expect(plan).toContainText('Fri, Feb 1 at 18:00');
  });
});
