/*
 * Covers challenges and events, with the stress on what the user sees while the server is slow,
 * refuses or can't be reached. Held faults keep a reply back, so that a change on the page can
 * only come from the app itself, and releasing them shows whether it lasts. Data is prepared or
 * looked up through the back end, and the rest goes through the page.
 */
import { expect, test } from './fixtures';

test.use({ user: 1 });

test('a challenge is found, a submission is liked, and the form opens with the hashtag', async ({
  page,
  context,
  backEnd,
  provokes,
}) => {
  await page.goto('/');
  await page.getByRole('tab', { name: 'Experiences' }).click();

  // The tab stays selected after a short break of the connection.
  await page.getByRole('tab', { name: /^ACTIVE/ }).click();
  const baking = page.getByRole('heading', { name: '#Baking' });
  await expect(baking).toBeVisible();
  // Requests fail while the browser is offline. Without this, the reports about them would fail
  // the test at its end.
  provokes('Network Error');
  await context.setOffline(true);
  // Waiting for the button makes sure that the app has noticed the break before the connection
  // returns.
  await expect(page.getByRole('button', { name: 'Tap to Retry' })).toBeVisible();
  await context.setOffline(false);
  await expect(baking).toBeVisible();

  await page.getByRole('tab', { name: /^TRENDING/ }).click();
  await page.getByRole('heading', { name: '#SambalFriday' }).click();

  const heart = page.getByRole('switch', { name: 'Like' }).first();
  await expect(heart).toBeEnabled();
  // The sample data may hold either state, so the test reads it and expects the opposite. A liked
  // submission must become unliked, and the other way round.
  const wasLiked = (await heart.getAttribute('aria-checked')) === 'true';
  const fault = await backEnd.fault({ path: '*/*/like', hold: true });
  await heart.click();
  await expect(heart).toBeChecked({ checked: !wasLiked });
  await fault.release();
  // The server's reply must not turn the switch back.
  await expect(page.getByRole('switch', { name: 'Like', checked: !wasLiked })).not.toHaveCount(0);

  await page.getByRole('button', { name: 'Join Now' }).click();
  await page.getByRole('button', { name: 'Cooking Story' }).click();
  // The space at the end lets the user type on right after the hashtag.
  await expect(page.getByTestId('post_comment')).toHaveValue('#SambalFriday ');
  await expect.poll(async () => (await backEnd.requests('challenge/viewed/*')).length).toBe(1);
});

test('the last winners of a challenge stay visible after a break of the connection', async ({
  page,
  context,
  backEnd,
}) => {
  await backEnd.set({ page_size: 2 }); // whole rows: half a row wouldn't change the list's height
  // Submissions 43 to 57 get the ranks 143 to 157, so the text "157" marks the end that the test
  // scrolls to.
  for (let id = 43; id <= 57; id += 1) await backEnd.change('submission', id, { rank: 100 + id });
  await page.goto('/');
  await backEnd.openLink(1, `${backEnd.origin}/l/to/Challenge/1`);
  await page.getByText('WINNERS').click();
  const last = page.getByText('157', { exact: true });
  // The wheel scrolls whatever is under the pointer, so it must be above the list first.
  await page.mouse.move(195, 400);
  // More rows load while scrolling, so one long turn wouldn't get there. Each try scrolls 500
  // pixels and looks for 200 ms, until the last rank is in view.
  await expect(async () => {
    await page.mouse.wheel(0, 500);
    await expect(last).toBeInViewport({ timeout: 200 });
  }).toPass();

  const path = 'challenge/rank-submissions/1';
  // Page 5 stays unanswered during the refresh, so the list has a gap in the middle while the end
  // must remain in view.
  const between = await backEnd.fault({ path, match: { page: '5' }, hold: true });
  // Scrolling may have asked for page 10 already. Only requests after this count prove that the
  // list was read again.
  const before = (await backEnd.requests(path)).length;
  await context.setOffline(true);
  await context.setOffline(false);
  await expect
    .poll(async () => (await backEnd.requests(path)).slice(before))
    .toContainEqual(expect.objectContaining({ query: { page: 10 } }));
  await expect(last).toBeInViewport();
  await between.remove();
});

test('joining an event shows at once, and is undone when the server refuses', async ({
  page,
  backEnd,
}) => {
  const events = await (
    await backEnd.as(1)
  ).get<{ data: { id: number; name: string; is_interested: boolean; group_link: string }[] }>(
    'event/by-status?status=Upcoming&page=1'
  );
  // The event must start as not joined, or the card would show "Joined" before the tap.
  const event = events.data.find((one) => one.group_link && !one.is_interested);
  // Stops here if there is no such event. The empty name used further down would match any button.
  expect(event).toBeDefined();
  await page.goto('/');
  await page.getByRole('tab', { name: 'Experiences' }).click();
  await page.getByRole('tab', { name: 'Events' }).click();
  const card = page.getByRole('button', { name: event?.name ?? '' });
  await card.click();
  await expect(page.getByRole('heading', { name: event?.name ?? '' })).toBeVisible();

  // Held and refused at once: the card can show "Joined" before the answer, and the 403 arrives
  // only on release.
  const fault = await backEnd.fault({ path: 'event/toggle-interest', status: 403, hold: true });
  // The label of the button belongs to the event, so it is read from the record.
  const button = (await backEnd.record('event', event?.id ?? 0)).button_text ?? '';
  await page.getByRole('button', { name: button }).click();
  await page.getByRole('button', { name: 'Close' }).last().click();
  await expect(card).toContainText('Joined');
  await fault.release();
  await expect(card).not.toContainText('Joined');
});

test('tabs that failed to load can be retried, and a deleted event says that it is gone', async ({
  page,
  backEnd,
}) => {
  // Keeps failing until it is removed, so the retry can succeed only after that.
  const fault = await backEnd.fault({ path: 'event/tabs', status: 500, times: 0 });
  await page.goto('/');
  await page.getByRole('tab', { name: 'Experiences' }).click();
  await page.getByRole('tab', { name: 'Events' }).click();
  const retry = page.getByRole('button', { name: 'Tap to Retry' });
  await expect(retry).toBeVisible();
  await fault.remove();
  await retry.click();

  const card = page.getByRole('button', { name: /interested/ }).first();
  await expect(card).toBeVisible();
  const { data } = await (
    await backEnd.as(1)
  ).get<{ data: { id: number; name: string }[] }>('event?query=&page=1');
  const text = (await card.textContent()) ?? '';
  // The card doesn't give its id, so the event is found by the name that the card's text contains.
  const id = data.find(({ name }) => text.includes(name))?.id;
  await backEnd.fault({ path: `event/${id}`, status: 404 }); // deleted since the list was read
  await card.click();
  await expect(page.getByText('We cannot find the event')).toBeVisible();
});
