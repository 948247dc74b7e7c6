/*
 * Checks the home page under unusual conditions: hints that depend on the date, broken rooms and
 * animations, lost connections and a very long list of rooms. Faults and changed records are set
 * up before the page opens, so the app meets them on its first load. Tests that expect something
 * to stay away first let enough time pass for it to appear.
 */
import { expect, test } from './fixtures';

test.use({ user: 1 });

test('a new user gets one onboarding hint a day', async ({ page, backEnd }) => {
  // The hint depends on the user's record, so this puts the user at the first day, before the app
  // reads it.
  await backEnd.change('user', 1, { gc_onboarding_day: 1, is_group_leader: false });
  // A fixed noon keeps the whole first part within one day, whenever the test runs.
  await page.clock.install({ time: '2030-01-01T12:00:00Z' });
  await page.goto('/');
  const home = page.getByRole('heading', { name: 'Home' });
  await page.getByRole('button', { name: 'Join group' }).click();
  await expect(page.getByRole('heading', { name: 'Groups' })).toBeVisible();
  // Following the hint moves the record from 1 to 2. Waiting for it makes sure that the server
  // knows before the reload.
  await expect.poll(async () => (await backEnd.record('user', 1)).gc_onboarding_day).toBe(2);

  await page.goBack();
  // The app returns to its own entry in the browser's history. A reload before that would lose it.
  await expect.poll(() => page.evaluate(() => window.history.state)).toBe('step');
  await page.reload();
  await expect(home).toBeVisible();
  // Runs the timers that would show a hint. Without this, its absence would prove nothing.
  await page.clock.runFor(3000);
  await expect(page.getByText('Groups await you...')).toBeHidden();

  // This changes the date but runs no timers, so the page is reloaded and the clock then moved on
  // by three seconds.
  await page.clock.setSystemTime('2030-01-02T12:00:00Z');
  await page.reload();
  await page.clock.runFor(3000);
  const hint = page.getByText('Groups await you...');
  await expect(hint).toBeVisible();

  // A page opened above the home page hides the hint without using it up: it shows again after the
  // return, still on the same day.
  const data = { goto: 'Recipe', recipeId: '5' };
  await backEnd.push({ user: 1 }, { as: 'press', notification: { title: '', body: '' }, data });
  await expect(page.getByRole('heading', { name: 'Soto Ayam' })).toBeVisible();
  await expect(hint).toBeHidden();
  await page.goBack();
  await page.clock.runFor(3000);
  await expect(hint).toBeVisible();

  await page.getByTestId('new_group_btn').last().click();
  await expect.poll(async () => (await backEnd.record('user', 1)).gc_onboarding_day).toBe(3);
  await expect(page.getByText('Take a peek!')).toBeVisible();
  await page.clock.runFor(1000); // it ignores taps until it has opened
  // A tap outside closes the peek.
  await page.mouse.click(5, 400); // beside it
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(home).toBeVisible();
  await expect(page.getByText('Fun activities!')).toBeHidden(); // until tomorrow
});

test('a broken room doesn’t hide the others or the tabs', async ({ page, backEnd, provokes }) => {
  // Two kinds of broken data: one room lacks its member, the other has a message whose users are
  // missing.
  const rooms = [
    { id: '9', title: 'Without its user', member: null },
    { id: '8', title: 'Without its messages', member: { status: 'active', role: 'owner' } },
  ];
  provokes('@ErrorBoundary');
  await backEnd.fault({ path: 'v1/gc/users/joined-rooms', body: { rooms }, times: 0 });
  const contents = [{ type: 'announcementMemberAdded', meta: { users: null } }];
  await backEnd.fault({
    path: 'v1/gc/rooms/8/messages',
    body: { messages: [{ contents }] },
    times: 0,
  });
  await page.goto('/');
  // Wait for the report first. Otherwise the checks below might pass before anything has broken.
  await expect.poll(() => backEnd.did('crash')).not.toHaveLength(0);
  await expect(page.getByText('Feed', { exact: true })).toBeVisible();
  await page.getByRole('tab', { name: 'Cook' }).click();
  await expect(page.getByText('Top Collections')).toBeVisible();
});

test('a broken animation doesn’t hide the home page', async ({ page, backEnd, provokes }) => {
  const animation = { is_visible: true, anim_url: `${backEnd.origin}/files/assets/shower.json` };
  // Turned into text twice: each setting is itself a JSON string within the stored JSON object.
  const config = JSON.stringify({ en: animation });
  // Runs in the browser before the app's own scripts, so the app finds the setting when it starts.
  // It can't see the test's variables, which is why the text is passed as an argument.
  await page.addInitScript((home_shower) => {
    const values = { home_shower, home_shower_dev: home_shower };
    localStorage.setItem('remoteConfig', JSON.stringify(values));
  }, config);
  provokes('@ErrorBoundary');
  // The file arrives as valid JSON, but its only layer is null, so the failure comes when it is
  // drawn and not when it is loaded.
  await backEnd.fault({ path: 'files/assets/shower.json', body: { layers: [null] } });
  await page.goto('/');
  await expect.poll(() => backEnd.did('crash')).not.toHaveLength(0);
  await expect(page.getByText('Feed', { exact: true })).toBeVisible();
});

test('messages of others show on the home page at once, also after a break of the connection', async ({
  page,
  backEnd,
  provokes,
}) => {
  provokes('@fetchUserRooms');
  const failure = await backEnd.fault({ path: 'v1/gc/users/joined-rooms', status: 500, times: 0 });
  await page.goto('/');
  const retry = page.getByRole('button', { name: 'Tap to Retry' });
  await expect(retry).toBeVisible();
  await failure.remove();
  await retry.click();
  const row = page.getByRole('button', { name: /Weeknight Rescue/ });
  await expect(row).toBeVisible();
  const rooms = await (
    await backEnd.as(1)
  ).get<{ rooms: { id: string; title: string }[] }>('v1/gc/users/joined-rooms');
  const roomId = rooms.rooms.find(({ title }) => title === 'Weeknight Rescue')?.id;
  // Writes through the back end as another user, so the row can change only if the open page hears
  // of it.
  const other = await backEnd.as(2);
  const say = (caption: string) =>
    other.post('v1/gc/rooms/messages', {
      roomId,
      contents: [{ type: 'text', meta: { caption }, tags: [] }],
    });
  await say('Dinner is ready');
  await expect(row).toContainText('Dinner is ready');

  await backEnd.cut('chat', 2);
  // Sent right after the cut, when the app may not be connected yet, so it must also catch up on
  // what it missed.
  await say('And it gets cold');
  await expect(row).toContainText('And it gets cold');
});

test('a room that rises from far below brings no other rows with it', async ({ page, backEnd }) => {
  const ana = await backEnd.as(1);
  // Sixty newer rooms push "Empty Fridge" so far down that its row isn't in the page at first.
  for (let n = 0; n < 60; n += 1) {
    const room = {
      name: `Soup Club ${n}`,
      picture: '',
      description: [],
      purposes: [],
      members: [],
    };
    await ana.post('v1/gc/rooms', room);
  }
  await page.goto('/');
  const risen = page.getByRole('button', { name: /Empty Fridge/ });
  await expect(page.getByText('Soup Club 25')).toBeAttached(); // the rows ahead are there, too
  await expect(risen).toHaveCount(0);
  const contents = [{ type: 'text', meta: { caption: 'Half a cabbage' }, tags: [] }];
  // A new message lifts this room to the top, where its row must appear without the long stretch
  // between.
  await (await backEnd.as(16)).post('v1/gc/rooms/messages', { roomId: '46', contents });
  await expect(risen).toBeVisible();
  await page.waitForTimeout(1000); // they would have come by then, each with a request
  // The first of the new rooms lies far down the list and stands for the rows that must not have
  // been loaded.
  await expect(page.getByText('Soup Club 0', { exact: true })).toHaveCount(0);
});
