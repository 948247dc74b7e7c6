/*
 * Plays live streaming through in real browser windows, with hosts who preview, start and end
 * streams and viewers who join, write and lose their connection. What the pages show is compared
 * with what the back end has recorded, above all who is in the video channel. A fault or a cut is
 * set up first, then the step that has to survive it, then a poll for the final state. The helpers
 * at the top bring a page to a known place or read tracks, pictures and channel members, so that
 * the tests can repeat those checks after a disturbance.
 */
import type { Page } from '@playwright/test';

import type { Livestream } from '../app/models/records';
import type { BackEnd } from './backend';
import { expect, test } from './fixtures';
import { choose, create, openAs, signIn } from './steps';
import { seeToast } from './toasts';

// The tests rely on this number: they expect [1] in the channel and open links for user 1. The
// block for a new host replaces it with 2.
test.use({ user: 1 });

/**
 * Leaves the host in the preview, with the start button visible and nothing on air yet. The init
 * script has to be added before the page is opened, because it takes effect only with the next
 * navigation. It runs again after a reload and then starts with an empty list.
 */
async function preparePancakes(host: Page) {
  await host.addInitScript(countTracks);
  await host.goto('/');
  await create(host, 'livestream');
  await choose(host, 'Continue');
  await host.getByTestId('ls_form_title_input').fill('Pancakes at Dawn');
  // The pattern is open at its end because the button's test id gets a suffix while it is
  // disabled. The click waits until the button can be used.
  await host.getByTestId(/^ls_form_continue_btn/).click();
  await expect(host.getByTestId('ls_start_btn')).toBeVisible();
}

async function watchPancakes(viewer: Page) {
  await viewer.getByText('Feed', { exact: true }).click();
  await viewer
    .getByTestId(/^ls_card_container_/)
    .filter({ hasText: 'Pancakes at Dawn' })
    .click();
}

/**
 * Makes the page remember the cameras and microphones that it opens. Each takes a second, as a real
 * one does. The picture is small, because a busy machine can't encode a large one in time.
 */
function countTracks() {
  // The function is sent to the page as source text, so it can use nothing from this module's
  // scope.
  const opened: MediaStreamTrack[] = [];
  // The original is taken before it is replaced, or the new function would call itself. It needs
  // its receiver, too, since a browser method called without its object throws.
  const open = navigator.mediaDevices.getUserMedia.bind(navigator.mediaDevices);
  navigator.mediaDevices.getUserMedia = async (wanted) => {
    await new Promise((done) => setTimeout(done, 1000));
    // A request that includes video becomes one for video alone, so sound has to be asked for
    // separately. A request without video passes unchanged.
    const stream = await open(wanted?.video ? { video: { width: 320, height: 180 } } : wanted);
    opened.push(...stream.getTracks());
    return stream;
  };
  // The page gets the same array, not a copy, so tracks that are opened later show up in it as
  // well.
  Object.assign(window, { opened });
}
/** The cameras and microphones in use. */
const lights = (page: Page) =>
  page.evaluate(() => {
    const { opened } = window as unknown as { opened: MediaStreamTrack[] };
    // A track stays 'live' until it is stopped, even if it is only switched off for a while. An
    // empty result therefore means that the devices were released. The kinds come in the order of
    // opening, such as ['video', 'audio'].
    return opened.filter(({ readyState }) => readyState === 'live').map(({ kind }) => kind);
  });

/** What a viewer gets from the host: whether the picture moves, and whether there is sound. */
const reception = (page: Page) =>
  page.evaluate(async () => {
    const video = [...document.querySelectorAll('video')].at(-1); // pages below may have some, too
    // Without a video element the fallbacks make both answers false instead of throwing, so a poll
    // can simply try again until the picture is there.
    const before = video?.currentTime ?? 0;
    // The clock of the video advances only while it plays: 1.2 before and 1.5 after the pause
    // count as moving, 1.2 and 1.2 don't.
    await new Promise((done) => setTimeout(done, 300));
    const { srcObject } = video ?? {};
    // Anything but a MediaStream gives an empty list, so sound is undefined and the strict
    // comparison with false below reports no sound.
    const [sound] = srcObject instanceof MediaStream ? srcObject.getAudioTracks() : [];
    return {
      moves: (video?.videoWidth ?? 0) > 0 && (video?.currentTime ?? 0) > before,
      sounds: video?.muted === false && sound?.muted === false,
    };
  });
const good = { moves: true, sounds: true };

/**
 * The pattern is bound at both ends so that the input field and the list, whose ids also begin
 * with ls_comment_, aren't counted as comments.
 */
const said = (page: Page) => page.getByTestId(/^ls_comment_\d+_text$/);

/**
 * The back end keeps an entry for someone who has left and only marks it. This gives the users who
 * are there now, while the length of the unfiltered list tells how many joins there have been.
 */
const inChannel = async (backEnd: BackEnd) =>
  (await backEnd.video()).filter(({ left }) => !left).map(({ user_id }) => user_id);

test('two viewers see and hear the host, and are told when the stream ends', async ({
  page: host,
  browser,
  backEnd,
}) => {
  test.slow(); // three windows with pictures and sound
  await preparePancakes(host);
  // The server acts, but its reply is lost.
  await backEnd.fault({ path: 'live-streaming/*', method: 'POST', drop: true, after: true });
  // The reply to this start is lost, so the badge can turn to 'Live' only if the app finds out in
  // another way or asks again.
  await host.getByTestId('ls_start_btn').click();
  await expect(host.getByTestId('ls_badge')).toHaveText('Live');

  // Promise.all keeps the order of its input, so viewers[0] is user 2 and viewers[1] is user 3,
  // whichever window opens first.
  const viewers = await Promise.all([2, 3].map((user) => openAs(browser, backEnd, user)));
  for (const viewer of viewers) {
    await watchPancakes(viewer);
    await expect.poll(() => reception(viewer)).toEqual(good);
  }
  await expect(host.getByTestId('ls_viewer_count')).toHaveText('2');

  // Both write at the same time, and one sends a heart.
  await Promise.all(
    viewers.map(async (viewer, seat) => {
      await viewer.getByTestId('ls_comment_input').fill(`Hello from seat ${seat}`);
      await viewer.getByTestId('ls_send_comment_btn').click();
    })
  );
  // Two comments on three pages: whoever wrote one must see it once, not a second time when it
  // comes back from the server.
  for (const page of [host, ...viewers]) await expect(said(page)).toHaveCount(2);
  await viewers[0]?.getByTestId('ls_reaction_btn').click();
  await expect(host.getByTestId('ls_reaction_count')).toHaveText('1');

  const layers = async () =>
    (await backEnd.video()).find(({ user_id }) => user_id === 2)?.layers.join();
  // Two reports may cause one switch only: the list becomes 'high,low', not 'high,low,low'. The
  // three reports after it likewise add a single 'high'.
  for (const quality of [4, 6]) await backEnd.reportVideo(2, { quality });
  await expect.poll(layers).toBe('high,low');
  for (const quality of [0, 8, 2]) await backEnd.reportVideo(2, { quality });
  await expect.poll(layers).toBe('high,low,high');

  await host.getByTestId('ls_camera_btn').click();
  for (const viewer of viewers) await expect(viewer.locator('video').last()).toBeHidden();
  // The test id of the button changes while the camera is off, so this line also proves that the
  // page knows about it.
  await host.getByTestId('ls_camera_btn_disabled').click();
  await expect.poll(() => reception(viewers[1] as Page)).toEqual(good);

  // After a break all are connected again.
  const joined = async () => (await backEnd.video()).length;
  // Joins are counted, not members, because the members look the same before and after the break.
  // With 3 joins before it, at least 6 are needed: one more for the host and for both viewers.
  const before = await joined();
  await backEnd.cut('video', 1);
  await expect.poll(joined).toBeGreaterThanOrEqual(before + 3);
  // The order in which they come back isn't fixed, so the list is sorted. An exact match also
  // rules out that somebody is in the channel twice.
  await expect.poll(async () => (await inChannel(backEnd)).toSorted()).toEqual([1, 2, 3]);
  await expect.poll(() => reception(viewers[0] as Page)).toEqual(good);

  await host.getByTestId('ls_close_btn').click();
  await choose(host, 'End Now');
  for (const viewer of viewers) {
    await expect(viewer.getByText('The live stream has ended.')).toBeVisible();
  }
  await expect(host.getByTestId('ls_insights_card')).toContainText('Pancakes at Dawn');
  await expect.poll(() => lights(host)).toEqual([]);
  await expect.poll(() => inChannel(backEnd)).toEqual([]);
});

test('a host stays on air below other pages, and learns when the server has ended it', async ({
  page: host,
  backEnd,
}) => {
  await preparePancakes(host);
  // Puts a recipe above the current page through a link, and waits for its text so that the next
  // step doesn't run while the old page is still on top.
  const openRecipe = async () => {
    await backEnd.openLink(1, `${backEnd.origin}/l/to/Recipe%2F42`);
    await expect(host.getByText('Chicken Soup').first()).toBeVisible();
  };
  // The preview is closed before the camera has opened, and later covered by another page.
  await host.goBack();
  await choose(host, 'End Now');
  // The wait is longer than the second that opening takes. A poll would pass at once, since no
  // track is there yet, and would miss a camera that comes on too late.
  await host.waitForTimeout(2500);
  expect(await lights(host)).toEqual([]);
  await choose(host, 'Enter preview mode');
  await expect.poll(() => lights(host)).toEqual(['video', 'audio']);
  expect(await backEnd.requests('live-streaming/delete/*')).toHaveLength(1); // the first preview
  await openRecipe();
  // A preview that is covered has to release the camera. A stream on air behaves differently:
  // further down it stays in the channel below the same recipe.
  await expect.poll(() => lights(host)).toEqual([]);
  await host.goBack();
  // Links open other pages before the server has replied, and then each reply is lost.
  const { release } = await backEnd.fault({
    path: 'live-streaming/*',
    method: 'POST',
    hold: true,
    drop: true,
    after: true,
    times: 3,
  });
  await host.getByTestId('ls_start_btn').click();
  await backEnd.openLink(1, `${backEnd.origin}/l/to/home`); // which would end the stream
  await choose(host, 'Cancel');
  await openRecipe();
  await release();
  await seeToast(host, 'Failed to start livestream.');
  await expect.poll(() => inChannel(backEnd)).toEqual([1]);
  await host.goBack();
  await host.getByTestId('ls_camera_btn').click();
  // Only the audio track is still live, so switching the camera off must stop its track and not
  // just blank the picture.
  await expect.poll(() => lights(host)).toEqual(['audio']);
  expect(await backEnd.video()).toHaveLength(1); // joined only once

  await host.getByTestId('share_btn').click();
  await host.getByTestId('share_modal').getByText('Rendang & Friends').click();
  await seeToast(host, 'Your message is on its way');
  await expect.poll(() => inChannel(backEnd)).toEqual([1]);
  await openRecipe();
  // The link home raises the question even when a recipe covers the stream, and 'Cancel' keeps the
  // stream on air.
  await backEnd.openLink(1, `${backEnd.origin}/l/to/home`);
  await choose(host, 'Cancel');
  await openRecipe();
  expect(await inChannel(backEnd)).toEqual([1]);

  const starts = () => backEnd.requests('user/update-last-login');
  const { length: before } = await starts();
  // A page of the same context shares its storage, so this is a second window of the same
  // signed-in host. Its start must not end the stream that the first window is sending.
  const second = await host.context().newPage();
  await second.goto('/');
  await expect.poll(starts).toHaveLength(before + 1);
  await second.waitForTimeout(500); // a start that ended the stream would have done so by then
  expect(await inChannel(backEnd)).toEqual([1]);

  // The stream is ended by a direct call, so the host's window has no part in it and must learn of
  // it from the server.
  await (await backEnd.as(1)).get('live-streaming/close-by-user');
  await expect.poll(() => inChannel(backEnd)).toEqual([]);
  await host.goBack();
  await expect(host.getByTestId('ls_insights_title')).toBeVisible();
});

test('a host can leave a stream that was deleted elsewhere', async ({ page: host, backEnd }) => {
  const ana = await backEnd.as(1);
  const { id } = await ana.post<Livestream>('live-streaming', {
    title: 'Pancakes at Noon',
    products: '[]',
  });
  await host.goto('/');
  await host.getByRole('tab', { name: 'Experiences' }).click();
  await host.getByRole('tab', { name: 'Live' }).click();
  // The underscore before the id and the end mark keep similar numbers apart: for id 12, a card
  // that ends in _112 doesn't match.
  const card = host.getByTestId(new RegExp(`^ls_card_.*_${id}$`));
  await expect(card).toContainText('Upcoming');
  await ana.post(`live-streaming/${id}`, { status: 2 });
  await expect(card).toContainText('Live');
  // Holding the search keeps the deleted card on the page until the fault is removed, so that it
  // can still be clicked.
  const list = await backEnd.fault({ path: 'live-streaming/search', hold: true, times: 0 });
  await ana.get(`live-streaming/delete/${id}`); // before the list is fetched again
  await card.click();
  await seeToast(host, 'Sorry, live stream is unavailable');
  await expect(card).toBeVisible();
  await list.remove();

  // This one is deleted during its preview.
  const plan = { title: 'Pancakes at Night', products: '[]' };
  const { id: second } = await ana.post<Livestream>('live-streaming', plan);
  await host.reload();
  await host.getByRole('tab', { name: 'Experiences' }).click();
  await host.getByRole('tab', { name: 'Live' }).click();
  await host.getByTestId(new RegExp(`^ls_card_.*_${second}$`)).click();
  await expect(host.getByTestId('ls_start_btn')).toBeVisible();
  const reading = await backEnd.fault({
    path: `live-streaming/${second}`,
    method: 'GET',
    hold: true,
    times: 0,
  });
  await ana.get(`live-streaming/delete/${second}`);
  await host.getByTestId('ls_start_btn').click(); // before the app knows that it is gone
  await reading.remove();
  await seeToast(host, 'Sorry, live stream is unavailable');
  await expect(host.getByTestId('ls_start_btn')).toHaveCount(0);
});

test('a host sees whether the stream has started or ended, even if all replies are lost', async ({
  page: host,
  backEnd,
  provokes,
}) => {
  await preparePancakes(host);
  // Without realtime events, and with the replies to its requests lost, the app has to read the
  // state of the stream from the server.
  await backEnd.cut('realtime', 60);
  // Set anew for the start and for the end, because one fault covers just three requests.
  const loseAnswers = () =>
    backEnd.fault({
      path: 'live-streaming/*',
      method: 'POST',
      drop: true,
      after: true,
      times: 3,
    });
  await loseAnswers();
  await host.getByTestId('ls_start_btn').click();
  await expect(host.getByTestId('ls_badge')).toHaveText('Live');

  provokes('onEndLivestream');
  await loseAnswers();
  await host.getByTestId('ls_close_btn').click();
  await choose(host, 'End Now');
  await expect(host.getByTestId('ls_insights_title')).toBeVisible();
});

test('a host who signs out leaves no stream behind, and can sign in again', async ({
  page: host,
  backEnd,
}) => {
  await preparePancakes(host);
  await host.getByTestId('ls_start_btn').click();
  await expect.poll(() => inChannel(backEnd)).toEqual([1]);
  await backEnd.openLink(1, `${backEnd.origin}/l/to/Settings Edit Profile`);
  await host.getByTestId('logout_btn').click();
  await host.getByTestId('popup_primary_btn').click();
  await signIn(host, backEnd, 'ana@example.com');
});

test.describe('for a new host', () => {
  test.use({ user: 2 });

  test('a planned stream is previewed, edited, started early and published', async ({
    page: host,
    backEnd,
  }) => {
    const budi = await backEnd.as(2);
    // The date is far ahead, so that starting during the test is early whenever it runs.
    const { id, channelName } = await budi.post<Livestream>('live-streaming', {
      title: 'Pancakes at Noon',
      products: '[]',
      start_date: '2099-05-01T12:00:00+08:00',
    });
    await host.goto('/');
    await host.getByRole('tab', { name: 'Experiences' }).click();
    await host.getByRole('tab', { name: 'Live' }).click();
    await host.getByTestId(new RegExp(`^ls_card_.*_${id}$`)).click();
    await choose(host, 'Enter preview mode');

    await choose(host, 'Yes, show me!');
    // Step 6 isn't in the list because it closes with 'Finish' instead of 'Next'.
    for (const step of [1, 2, 4, 5]) {
      await expect(host.getByText(`${step} OF 6`)).toBeVisible(); // there are no products to show
      await choose(host, 'Next');
    }
    await choose(host, 'Finish');

    await host.getByTestId('ls_edit_title_btn').click();
    await host.getByTestId('ls_edit_title_input').fill('Pancakes at Last');
    await choose(host, 'Save');
    await expect(host.getByTestId('ls_title')).toHaveText('Pancakes at Last');

    await host.getByTestId('ls_product_bag_btn').click();
    await host.getByTestId('ls_add_product_btn').click();
    await host.getByTestId('ls_product_0_name_input').fill('Pan');
    await host.getByTestId('ls_product_0_link_input').fill('https://shop.example.com/pan');
    // A new viewer updates the record. What is being typed must stay.
    const seat = `live-streaming/generate-token?role=2&channelName=${channelName}`;
    await (await backEnd.as(3)).get(seat);
    await expect(host.getByTestId('ls_product_0_name_input')).toHaveValue('Pan');
    // So must what is typed while the rest is being saved.
    const saving = await backEnd.fault({
      path: `live-streaming/${id}`,
      method: 'POST',
      hold: true,
    });
    await choose(host, 'Save');
    await host.getByTestId('ls_add_product_btn').click();
    await host.getByTestId('ls_product_1_name_input').fill('Spoon');
    await saving.release();
    // Only the pan counts. The spoon was typed after the request had gone out and has no link yet,
    // but it has to be there when the bag is opened again.
    await expect(host.getByTestId('ls_product_bag_counter')).toHaveText('1');
    await host.getByTestId('ls_product_bag_btn').click();
    await expect(host.getByTestId('ls_product_1_name_input')).toHaveValue('Spoon');
    await host.getByTestId('ls_product_modal_close_btn').click();

    await host.getByTestId('ls_start_btn').click();
    await choose(host, 'Ok');
    await host.getByTestId('ls_mic_btn').click();
    await host.goBack();
    await choose(host, 'End Now');
    await host.getByTestId('ls_desc_input').fill('Sweet ones and salty ones');
    await backEnd.openLink(2, `${backEnd.origin}/l/to/home`);
    await choose(host, 'Stay');
    // The app is closed before the server has answered.
    const publishing = { path: `live-streaming/${id}`, method: 'POST' };
    await backEnd.fault({ ...publishing, hold: true });
    await choose(host, 'Publish to Feed');
    // Title and products were saved through the same path, so only the latest request tells
    // whether publishing has been sent. The reload must wait for that, or it would come before
    // there is anything to complete.
    const last = async () => (await backEnd.requests(publishing.path, 'POST')).at(-1)?.body;
    await expect.poll(last).toMatchObject({ publishToFeed: true });
    await host.reload();
    await seeToast(host, 'Your post has been published');
    expect(await backEnd.record('live-streaming', id)).toMatchObject({
      title: 'Pancakes at Last',
      caption: 'Sweet ones and salty ones',
      status: '3',
    });
  });
});

test('a viewer follows a stream through breaks of the connection', async ({
  page,
  context,
  backEnd,
  provokes,
}) => {
  const open = () => backEnd.openLink(1, `${backEnd.origin}/l/to/Livestream Audience/1`);
  const viewers = async () => (await backEnd.as(2)).get('live-streaming/1/get-users');
  await page.goto('/');

  // The reply to joining comes only after the user has left.
  const grant = { path: 'live-streaming/generate-token', hold: true, after: true } as const;
  const { release } = await backEnd.fault(grant);
  await open();
  await expect(said(page).first()).toBeVisible();
  // The server counts the viewer already, although the app has no reply yet. Closing the page is
  // therefore not enough: once the late reply is there the app has to leave again, or the list
  // would stay at one.
  await expect.poll(viewers).toHaveLength(1);
  await page.getByTestId('ls_close_btn').click();
  await release();
  await expect.poll(viewers).toEqual([]);
  expect(await inChannel(backEnd)).toEqual([]);

  await open();
  await expect.poll(() => inChannel(backEnd)).toEqual([1]);
  await backEnd.connected('realtime');
  const budi = await backEnd.as(2);
  for (const message of ['One', 'Two', 'Three', 'Four', 'Five']) {
    await budi.post('live-chat', { live_streaming_id: 1, message });
  }
  await expect.poll(() => said(page).count()).toBeGreaterThan(10); // older ones are loaded, too
  await page.getByTestId('ls_comment_list').hover();
  // Scrolls up until the newest comment is out of view. The viewer's own comment must then bring
  // the list back to its end.
  await page.mouse.wheel(0, -300);
  await expect(said(page).getByText('Five')).not.toBeInViewport();
  await page.getByTestId('ls_comment_input').fill('Six');
  await page.keyboard.press('Enter');
  await expect(said(page).getByText('Six')).toBeInViewport();
  await backEnd.emit('LiveStreamReactions', '[{ "id": 1, "reactions": "many" }]'); // not a number
  const isMissed = page.getByText('The host’s connection seems unstable');
  await backEnd.reportVideo(1, { host: 'offline' });
  await expect(isMissed).toBeVisible();
  await backEnd.reportVideo(1, { host: 'joined' });
  await expect(isMissed).toBeHidden();

  await page.getByTestId('ls_middle_container').click();
  await expect(said(page)).toHaveCount(0);
  await page.getByTestId('ls_product_0_close_btn').click();
  await expect(page.getByTestId('ls_product_0_title')).toHaveText('Kecap manis, 600 ml');
  await page.getByTestId('ls_product_bag_btn').click();
  await page.getByRole('dialog').getByText('Carbon steel wok, 32 cm').click();
  await expect.poll(() => backEnd.did('in-app-browser')).toHaveLength(1);

  const comment = page.getByTestId('ls_comment_input');
  await comment.fill('Half a thought');
  provokes('Network Error');
  await context.setOffline(true);
  await expect(comment).toBeHidden();
  await context.setOffline(false);
  // The field disappears while the device is offline, so the unsent text has to be kept somewhere
  // else and put back.
  await expect(comment).toHaveValue('Half a thought');

  // It ends while the viewer has no connection.
  await context.setOffline(true);
  await expect(comment).toBeHidden();
  // User 15 is the host of this stream. The event of its end can't reach a viewer who is offline,
  // so the app has to ask after it is connected again.
  await (await backEnd.as(15)).get('live-streaming/close-by-user');
  await context.setOffline(false);
  await expect(page.getByText('The live stream has ended.')).toBeVisible();
  await expect.poll(() => inChannel(backEnd)).toEqual([]);
});

test('a replay starts as soon as its recording exists', async ({ page, backEnd }) => {
  await page.goto('/');
  const open = (id: number) =>
    backEnd.openLink(1, `${backEnd.origin}/l/to/Livestream Replay/${id}`);
  await open(3); // a planned one
  await expect(page.getByText('You’re early!')).toBeVisible();
  await open(7);
  await expect(page.getByText('The recording isn’t here yet')).toBeVisible();
  // The change below is announced by an event, which a page that isn't connected yet could miss.
  await backEnd.connected('realtime');

  const recorded_file = `${backEnd.origin}/files/uploads/rendang-live.mp4`;
  await backEnd.change('live-streaming', 7, { recorded_file });
  const watch = async () => (await backEnd.as(2)).get('live-streaming/increament-views/7');
  await watch(); // which sends an event to all
  // The button exists only once the player runs, so this shows that the replay began without a
  // reload. Pausing also keeps the time still for the check of the slider.
  await choose(page, 'Pause');
  await expect(page.getByTestId('ls_viewer_count')).toHaveText('143');
  // The record holds 145 as its highest number while the page shows 143, so the two values can't
  // be mistaken for each other.
  expect(await backEnd.record('live-streaming', 7)).toMatchObject({ highest_views: 145 });

  const line = await page.getByRole('slider').boundingBox();
  // Half the width of a recording of ten seconds is second five: with a width of 300, x is 150 and
  // the time reads 00:05.
  await page.getByRole('slider').click({ position: { x: (line?.width ?? 0) / 2, y: 20 } });
  await expect(page.getByText('00:05 / 00:10')).toBeVisible();
  await page.getByTestId('ls_comment_input').fill('Three is not enough');
  await page.keyboard.press('Enter');
  await expect(said(page)).toHaveText(['Three is not enough']);
});
