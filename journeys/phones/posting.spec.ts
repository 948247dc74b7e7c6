/*
 * Checks that comments, posts and chat messages reach the back end once their writer has sent
 * them, even if the request is refused, the user leaves, or the app ends or is updated meanwhile.
 * The helpers fill in a question or publish its draft; the tests then interrupt the work and count
 * the requests that arrive. The device outlives a restart, so its files, its list of what it did
 * and switches such as isSlow carry over from one start to the next until a test changes them.
 */
import { expect, test, type Phone } from './fixtures';

test.use({ user: 1 });

/**
 * Stops before publishing, so that each test can interrupt the post in its own way. The wait for
 * the tile makes sure that the photo is in the form by the time the caller publishes.
 */
async function askWithPhoto(phone: Phone) {
  await phone.openPage('Question Submission');
  await phone.type('post_comment', 'How long does sambal keep?');
  phone.chooses('sambal.jpg');
  await phone.press('add_media_btn');
  await phone.press('Photos');
  await phone.view('photo_tile');
}

/**
 * Names each file just before the press that asks for it: first the film, then its cover. The last
 * wait lets a caller restart at once, because by then the edited file is part of what the phone
 * keeps.
 */
async function askWithFilm(phone: Phone) {
  await phone.openPage('Question Submission');
  await phone.type('post_comment', 'How thick should it be?');
  phone.chooses('soto.mp4');
  await phone.press('add_media_btn');
  await phone.press('Videos');
  phone.chooses('cover.jpg');
  await phone.press('Add Cover');
  await phone.keeps('unfinished/edited');
}

/**
 * Needs a question that was kept as a draft, and a phone on which the tab bar can be reached, as
 * after a restart.
 */
async function publishDraft(phone: Phone) {
  await phone.press('bottom_tab_create');
  await phone.press('Ask a question');
  await phone.press('Retrieve Draft');
  await phone.press('publish_btn');
}

test('a comment is written', async ({ phone }) => {
  await phone.openPage('Recipe Comments', { id: 1 });
  await phone.type('comment_input', 'Made it twice');
  await phone.press('comment_send_btn');
  await phone.sees('Successfully submitted your comment'); // until then it stands in the field
  await phone.sees('Made it twice');
});

test('a comment that is refused when its page is closed already can be sent again', async ({
  phone,
  backEnd,
}) => {
  const comments = { path: 'recipe-comment/create', method: 'POST' };
  // The refusal is held back until release(), which gives the test time to close the page while
  // the request is still under way.
  const answer = await backEnd.fault({ ...comments, hold: true, status: 500 });
  await phone.openPage('Recipe Comments', { id: 1 });
  await phone.type('comment_input', 'Made it twice');
  await phone.press('comment_send_btn');
  // Without this wait the page could close before the request was sent, which would be another
  // case.
  await expect.poll(() => backEnd.requests(comments.path)).toHaveLength(1);
  phone.closePage();
  await answer.release();
  await phone.sees('Failed submitting your comment');
  await phone.openPage('Recipe Comments', { id: 1 });
  await phone.sees('Made it twice');
  await phone.press('comment_send_btn');
  await phone.sees('Successfully submitted your comment');
});

test('a post with a photo is sent, also while the user is at another app', async ({
  phone,
  backEnd,
}) => {
  await askWithPhoto(phone);
  await phone.press('publish_btn');
  // On Android the app's own timers stand still from here until comeBack, so the post has to get
  // through without them. The request is awaited before the return, so the return can't be what
  // sends it.
  phone.leave();
  await expect.poll(() => backEnd.requests('review/create-submission')).toHaveLength(1);
  phone.comeBack();
  await phone.sees('Your post has been published');
  const [upload] = await backEnd.requests('files/uploads/*', 'PUT');
  expect(upload?.headers).toMatchObject({ 'content-type': 'image/jpeg' });
});

test('a film and its cover outlive an update of the app, and are sent in a smaller copy', async ({
  phone,
  backEnd,
}) => {
  await askWithFilm(phone);
  phone.restart({ isUpdate: true });
  await publishDraft(phone);
  await phone.sees('Your post has been published');
  const awake = ['activateBackgroundTask', 'compress', 'deactivateBackgroundTask'];
  // The whole list is compared, so the film must be compressed exactly once, and on an iPhone
  // between the start and the end of a background task.
  expect(phone.device.did).toEqual(phone.device.os === 'ios' ? awake : ['compress']);
  const uploads = await backEnd.requests('files/uploads/*', 'PUT');
  // Sorted, because the film and its cover may arrive in either order.
  expect(uploads.map(({ headers }) => Object(headers)['content-type']).sort()).toEqual([
    'image/jpeg',
    'video/mp4',
  ]);
  const film = uploads.find(({ path }) => path.endsWith('.mp4'))?.path ?? '';
  const stored = await (await fetch(`${backEnd.origin}/${film}`)).text();
  // The s flag lets the dots cross line breaks. A 'free' must follow 'moov' with no 'home' after
  // it: 'moov..home..free' passes, 'moov..free..home' doesn't.
  expect(stored).toMatch(/moov.+free(?!.*home)/s);

  // The next start deletes the files.
  phone.restart();
  const kept = () => [...phone.device.files.keys()].filter((uri) => uri.includes('unfinished'));
  await expect.poll(kept).toEqual([]);
});

test('chosen photos aren’t lost when the system ends the app meanwhile', async ({ phone }) => {
  await phone.openPage('Recipe Submission');
  phone.chooses('laksa.jpg');
  // Set once the form is open, so that it is the choice of a photo that gets interrupted.
  phone.device.endsWhileChoosing = true;
  await phone.press('add_media_btn');
  await phone.press('Photos');
  await phone.keeps('recipe null');
  phone.restart();
  await phone.openPage('Recipe Submission');
  await phone.view('+ Add More');
});

// Makes one test for each form. The values are the page, its entry under the create tab, and the
// element that shows the photo in a retrieved draft.
for (const [page, entry, photo] of [
  ['Question Submission', 'Ask a question', 'photo_tile'],
  ['Recipe Submission', 'Upload a Recipe', 'photo_page'],
] as const) {
  test(`${page}: the draft has the photos that were being made smaller when the app ended`, async ({
    phone,
  }) => {
    await phone.openPage(page);
    phone.chooses('laksa.jpg');
    // Slow work leaves time to end the app before the smaller copy is ready. It is switched off
    // again before the draft is retrieved, so that the copy can be finished then.
    phone.device.isSlow = true;
    await phone.press('add_media_btn');
    await phone.press('Photos');
    // At this point the draft still refers to the original in the gallery; the last line of the
    // test waits for the edited copy.
    await phone.keeps('gallery/laksa.jpg');
    phone.restart();
    phone.device.isSlow = false;
    await phone.press('bottom_tab_create');
    await phone.press(entry);
    await phone.press('Retrieve Draft');
    await phone.view(photo);
    await phone.keeps('unfinished/edited');
  });
}

test('an interrupted post continues when the user opens the app, not when a push starts it', async ({
  phone,
  backEnd,
}) => {
  await askWithPhoto(phone);
  const files = { path: 'files/uploads/*', method: 'PUT' };
  // Holding the upload keeps the post unfinished until the app is restarted.
  const upload = await backEnd.fault({ ...files, hold: true });
  await phone.press('publish_btn');
  const uploads = () => backEnd.requests(files.path, files.method);
  await expect.poll(uploads).toHaveLength(1);
  phone.device.startsUnseen = true; // in the background, for a push
  phone.restart({ isUpdate: true });
  // From here an upload would succeed, so a count that stays at one shows that the unseen app
  // didn't try.
  await upload.remove();
  await phone.rest();
  expect(await uploads()).toHaveLength(1);

  phone.comeBack();
  await phone.sees('Your post has been published');
  // The interrupted upload and its repetition make two, but the post itself may be created only
  // once.
  expect(await uploads()).toHaveLength(2);
  expect(await backEnd.requests('review/create-submission')).toHaveLength(1);
});

test('a story is published although its writer leaves the app at once, and the system ends it', async ({
  phone,
  backEnd,
}) => {
  await phone.openPage('Submission Form');
  await phone.type('post_comment', 'One pot, one spoon');
  phone.chooses('laksa.jpg');
  await phone.press('add_media_btn');
  await phone.press('Photos');
  await phone.view('photo_tile');
  await phone.press('publish_btn');
  await phone.press('Send');
  phone.leave();
  await phone.rest();
  // The new start is in view although the user had left: whether the app is away is read afresh
  // from device.startsUnseen, which this test doesn't set.
  phone.restart();
  await expect.poll(() => backEnd.requests('review/create-submission')).toHaveLength(1);
});

test('a photo goes into a chat room, with a word about it', async ({ phone, backEnd }) => {
  await phone.openPage('Group Chat', { id: '40' });
  await phone.press('Add');
  phone.chooses('sambal.jpg');
  await phone.press('Image');
  await phone.type('media_caption', 'Mild, medium, and sorry');
  await phone.press('Send');
  await expect.poll(() => backEnd.requests('v1/gc/rooms/messages', 'POST')).toHaveLength(1);
  await phone.sees('Mild, medium, and sorry');
});

test('a photo that couldn’t be sent to a room is sent after an update of the app', async ({
  phone,
  backEnd,
  provokes,
}) => {
  provokes('@processRequest');
  const noStorage = await backEnd.fault({ path: 'files/uploads/*', status: 500, times: 0 });
  await phone.openPage('Group Chat', { id: '40' });
  await phone.press('Add');
  phone.chooses('sambal.jpg');
  await phone.press('Image');
  await phone.press('Send');
  await phone.sees('Not delivered');
  // With the original gone from the gallery, the message can only be sent from a copy that the app
  // made itself.
  phone.device.files.delete('file:///gallery/sambal.jpg');
  await noStorage.remove();
  // Nothing is pressed after this: the restarted app has to send the message of its own accord.
  phone.restart({ isUpdate: true });
  await expect.poll(() => backEnd.requests('v1/gc/rooms/messages', 'POST')).toHaveLength(1);
});

test.describe('a film ends the app each time that it is made smaller', () => {
  const compressed = ({ device }: Phone) => device.did.filter((one) => one === 'compress').length;
  // Waits until the compression of each start has begun, then ends the app in the middle of it.
  // The counts go 1, 2, 3, and the third restart leads to a start that should give up.
  async function startUntilGivenUp(phone: Phone) {
    for (const times of [1, 2, 3]) {
      await expect.poll(() => compressed(phone)).toBe(times);
      phone.restart();
    }
  }

  test('after three starts its post is a draft again', async ({ phone }) => {
    await askWithFilm(phone);
    phone.device.isSlow = true;
    await phone.press('publish_btn');
    await startUntilGivenUp(phone);
    await phone.sees('Failed to upload');
    // Still three: the start that reported the failure didn't try the film again.
    expect(compressed(phone)).toBe(3);
    phone.device.isSlow = false;
    await publishDraft(phone);
    await phone.sees('Your post has been published');
  });

  test('after three starts only its sender sends it to a room', async ({ phone, backEnd }) => {
    await phone.openPage('Group Chat', { id: '40' });
    await phone.press('Add');
    phone.chooses('soto.mp4');
    await phone.press('Video');
    phone.device.isSlow = true;
    await phone.press('Send');
    await startUntilGivenUp(phone);
    await phone.sees('Your message failed to send');
    // One more start shows that giving up is remembered: the count stays at three until the sender
    // taps the message.
    phone.restart();
    await phone.openPage('Group Chat', { id: '40' });
    await phone.sees('Not delivered');
    await phone.rest();
    expect(compressed(phone)).toBe(3);
    phone.device.isSlow = false;
    await phone.press('Not delivered. Tap to retry!');
    await expect.poll(() => backEnd.requests('v1/gc/rooms/messages', 'POST')).toHaveLength(1);
  });
});
