/*
 * Takes posts through their life in the browser: they are written, published, changed and deleted,
 * and they outlast refusals, reloads, links and closed windows. Where a test needs a slow or
 * failing server, it sets a fault on the back end before the press that sends the request, looks
 * at the page meanwhile, and then releases or removes the fault. Locators are made once and used
 * again after the form has closed and reopened, since Playwright looks the element up at each use.
 * Where a toast alone proves too little, the requests that the back end received are counted.
 */
import type { Page } from '@playwright/test';

import type { ChatMessage } from '../app/models/records';
import { expect, test } from './fixtures';
import { addPhoto, choose, create } from './steps';
import { pressToast, seeToast } from './toasts';

test.use({ user: 1 });

test('a cooking story is written, published, changed and deleted', async ({ page, backEnd }) => {
  await page.goto('/');
  await create(page, 'cooking_story');
  const text = page.getByTestId('post_comment');
  await text.pressSequentially(' minutes');
  // Puts the caret before ' minutes', so that the tag is completed in the middle of a text and not
  // at its end.
  await text.press('Home');
  await text.pressSequentially('One pot, #sal');
  await page.getByTestId('challenge_tag').getByText('#Salad').click();
  // There are two spaces: one comes with the chosen tag, the other was typed before 'minutes'. The
  // next word is typed without a click, so it also shows that the caret stands between them.
  await expect(text).toHaveValue('One pot, #Salad  minutes');
  await page.keyboard.type('twenty');
  await expect(text).toHaveValue('One pot, #Salad twenty minutes');
  await page.getByTestId('tag_recipe').click();
  await page.getByTestId('recipe_search').fill('laksa');
  await page.getByTestId('recipe_result').getByText('Laksa', { exact: true }).click();
  const publish = page.getByTestId('publish_btn');
  await expect(publish).toBeDisabled();
  await expect(page.getByTestId('missing_line')).toContainText('photo');
  await addPhoto(page, 'laksa');
  await addPhoto(page, 'rendang');
  await expect(page.getByTestId('photo_tile')).toHaveCount(2);
  await publish.click();
  await page.getByRole('checkbox', { name: 'Weeknight Rescue' }).click();
  // Set before the post is sent. Otherwise the upload could be over before the strip is seen and a
  // second story is tried.
  const upload = await backEnd.fault({ path: 'review/create-submission', hold: true });
  await choose(page, 'Send');

  // The upload continues on other pages.
  await expect(page.getByTestId('upload_strip')).toContainText('Uploading...');
  await create(page, 'cooking_story');
  // While the first story is on its way, trying to create another brings up this toast.
  await seeToast(page, 'still pending');
  await page.keyboard.press('Escape');
  await page.getByTestId('bottom_tab_cook').click();
  await upload.release();
  await pressToast(page, 'Your post has been published');
  const post = page.getByTestId('comments');
  await expect(post.getByRole('link', { name: 'Laksa' })).toBeVisible();
  // The post has two photos and shows the first. After one is deleted further down, this counter
  // has to be gone.
  await expect(post.getByText('1/2')).toBeVisible();
  const room = await backEnd.as(2);
  // Reads the room as user 2, so the message is seen from another account than the author's. While
  // the room is empty this gives undefined, and the poll below tries again.
  const newest = async () =>
    (await room.get<{ messages: ChatMessage[] }>('v1/gc/rooms/40/messages?page=1&perPage=1'))
      .messages[0]?.contents[0].type;
  await expect.poll(newest).toBe('cookingStory');

  await post.getByTestId('post_options_btn').click();
  await choose(page, 'Edit');
  // The space at the end wasn't typed: the form adds it when it loads the text of a post.
  await expect(text).toHaveValue('One pot, #Salad twenty minutes ');
  await expect(page.getByTestId('photo_tile')).toHaveCount(2);
  await page.getByRole('button', { name: 'Delete Photo' }).first().click();
  await text.fill('One pot, half an hour');
  await publish.click();
  await choose(page, 'Send');
  await pressToast(page, 'Your post has been published');
  await expect(post.getByText('One pot, half an hour').first()).toBeVisible();
  await expect(post.getByText('1/2')).toHaveCount(0);

  await post.getByTestId('post_options_btn').click();
  await choose(page, 'Delete');
  await page.getByTestId('popup_primary_btn').click();
  await expect(page.getByText('One pot, half an hour')).toHaveCount(0);
});

test('a post isn’t lost when the app ends or the server refuses it', async ({
  page,
  backEnd,
  provokes,
}) => {
  await page.goto('/');
  await create(page, 'question');
  const text = page.getByTestId('post_comment');
  // Text and photo are checked together, after the reload as well as after the refusal, because a
  // draft has to bring back both.
  const isAsBefore = async () => {
    await expect(text).toHaveValue('How long does sambal keep in the fridge?');
    await expect(page.getByTestId('photo_tile')).toHaveCount(1);
  };
  await text.fill('How long does sambal keep in the fridge?');
  await addPhoto(page, 'chillies');
  // The tile shows that the form has taken the photo in. A reload before that could end the page
  // too early for the draft to hold it.
  await expect(page.getByTestId('photo_tile')).toHaveCount(1);
  await page.reload();
  await create(page, 'question');
  // Two quick taps must restore the draft once: a second photo tile would fail the check below.
  await page.getByRole('button', { name: 'Retrieve Draft' }).dblclick();
  await isAsBefore();

  provokes('queueSubmissions');
  // One request uses this fault up. That is why publishing succeeds further down although the
  // fault is never removed.
  await backEnd.fault({ path: 'review/create-submission', status: 500 });
  await choose(page, 'Publish');
  await seeToast(page, 'Failed to upload');

  // A link opens another page before the menu has closed.
  await create(page, 'question');
  await choose(page, 'Retrieve Draft');
  await backEnd.openLink(1, `${backEnd.origin}/l/to/Settings`);
  await expect(page.getByText('App Version')).toBeVisible();
  await choose(page, 'Back');
  await isAsBefore();
  await page.getByTestId('publish_btn').dblclick();
  await seeToast(page, 'Your post has been published');
  // One request was refused and one accepted. A third would mean that the double click had sent
  // the post twice.
  expect(await backEnd.requests('review/create-submission')).toHaveLength(2);
  await create(page, 'question');
  // Once the post is published, its draft is gone and the form opens empty.
  await expect(text).toHaveValue('');
});

test('changes to a post that the server refused are offered as a draft', async ({
  page,
  backEnd,
  provokes,
}) => {
  await page.goto('/');
  const text = page.getByTestId('post_comment');
  const ana = await backEnd.as(1);
  const question = { title: '', comment: 'How long does sambal keep?', photos: '[]', type: 2 };
  // Made directly at the server, so the app has no draft of this post when the first edit begins.
  const post = await ana.post<{ id: number }>('review/create-submission', question);
  // Without an argument this edits the first post; another post can be passed in its place.
  const edit = async ({ id } = post) => {
    await backEnd.openLink(1, `${backEnd.origin}/l/to/Question/${id}`);
    const options = page.getByTestId('comments').getByTestId('post_options_btn');
    // Pages below the current one can stay in the document with their own button, and a click
    // needs exactly one match.
    await options.filter({ visible: true }).click();
    await choose(page, 'Edit');
  };
  await edit();
  await text.fill('How long does sambal keep frozen?');
  provokes('queueSubmissions');
  // The refusal is held back, so the form can be closed, opened and closed again while the change
  // is still pending. The 403 arrives after release().
  const refusal = await backEnd.fault({ path: 'review/edit/*', status: 403, hold: true });
  await choose(page, 'Publish');
  await expect(text).toBeHidden();
  await edit();
  await expect(text).toHaveValue('How long does sambal keep frozen?'); // which is on its way
  await page.goBack();
  await expect(text).toBeHidden();
  await choose(page, 'Back');
  await refusal.release();
  await seeToast(page, 'Failed to upload');
  await edit();
  await choose(page, 'Retrieve Draft');
  await expect(text).toHaveValue('How long does sambal keep frozen?');
  // The draft still belongs to the existing post. Once that post has been deleted, the same draft
  // opens under 'Ask a Question' instead.
  await expect(page.getByRole('heading', { name: 'Edit' })).toBeVisible();
  await page.getByTestId('back_btn').last().click();
  await choose(page, 'Save as draft');
  await expect(text).toBeHidden();

  // Also while changes to another post are being published.
  await edit(await ana.post('review/create-submission', { ...question, comment: 'Is it hot?' }));
  await text.fill('Is it too hot?');
  // Without a status, the held request succeeds when it is released. Until then the draft of the
  // first post must stay apart from the change that is being sent for the second.
  const reply = await backEnd.fault({ path: 'review/edit/*', hold: true });
  await choose(page, 'Publish');
  await expect(text).toBeHidden();
  await edit();
  await choose(page, 'Retrieve Draft');
  await expect(text).toHaveValue('How long does sambal keep frozen?');
  await page.goBack();
  await expect(text).toBeHidden();
  await reply.release();
  await seeToast(page, 'Your post has been published');

  // When the post is deleted, its changes become a new post.
  await backEnd.remove('review', post.id);
  await choose(page, 'Back');
  await create(page, 'question');
  await choose(page, 'Retrieve Draft');
  await expect(page.getByRole('heading', { name: 'Ask a Question' })).toBeVisible();
  await choose(page, 'Publish');
  await seeToast(page, 'Your post has been published');
});

/** As on a slow phone, photos take a moment to be made smaller. */
const slowDownPhotos = (page: Page) =>
  page.addInitScript(() => {
    const { toBlob } = HTMLCanvasElement.prototype;
    HTMLCanvasElement.prototype.toBlob = function (...args) {
      // The arrow function keeps `this`, the canvas, which toBlob needs when it is called 1.5
      // seconds later.
      setTimeout(() => toBlob.apply(this, args), 1500);
    };
  });

for (const kind of ['question', 'cooking_story']) {
  test(`a ${kind} that waits for its photo shows that, and can still be saved as a draft`, async ({
    page,
    backEnd,
  }) => {
    await slowDownPhotos(page);
    await page.goto('/');
    const text = page.getByTestId('post_comment');
    const publish = async () => {
      await page.getByTestId('publish_btn').click();
      // A cooking story has one more step than a question: its publish button leads to a page with
      // 'Send'.
      if (kind === 'cooking_story') await choose(page, 'Send');
    };
    await create(page, kind);
    await text.fill('How long does sambal keep?');
    await addPhoto(page, 'chillies');
    await publish();
    // The photo takes 1.5 seconds to be made smaller, so the press has been accepted but nothing
    // can be sent yet.
    await expect(page.getByTestId('publish_btn')).toHaveAttribute('aria-busy', 'true');
    await page.getByTestId('back_btn').last().click();
    await choose(page, 'Save as draft');
    await expect(text).toBeHidden();

    const retrieve = async () => {
      await create(page, kind);
      await choose(page, 'Retrieve Draft');
      await expect(text).toHaveValue('How long does sambal keep?');
    };
    await retrieve();
    // Saves the retrieved draft once more without a change. The photo has to survive this second
    // round too.
    await page.getByTestId('back_btn').last().click();
    await choose(page, 'Save as draft');
    await retrieve();
    await expect(page.getByTestId('photo_tile')).toHaveCount(1);
    // Longer than the 1.5 seconds that the photo needs. Had saving the draft not cancelled the
    // earlier press, its request would have been sent by now.
    await page.waitForTimeout(2000);
    expect(await backEnd.requests('review/create-submission')).toHaveLength(0);
    await publish();
    await seeToast(page, 'Your post has been published');
    await create(page, kind);
    await expect(text).toHaveValue('');
  });
}

test('a submitted post is published although a link opens another page, and its form closes', async ({
  page,
  backEnd,
}) => {
  await slowDownPhotos(page);
  await page.goto('/');
  // The first link leads to a tab and the second to a page of its own. The form has to close in
  // both cases.
  for (const [target, text] of [
    ['cook', 'How long does sambal keep?'],
    ['Settings', 'Does it keep in the freezer?'],
  ] as const) {
    await create(page, 'question');
    await page.getByTestId('post_comment').fill(text);
    await addPhoto(page, 'chillies');
    await choose(page, 'Publish');
    // The photo is still being made smaller when the link opens, so the post has to go on without
    // its form in view.
    await backEnd.openLink(1, `${backEnd.origin}/l/to/${target}`);
    await expect(page.getByTestId('post_comment')).toBeHidden();
    await seeToast(page, 'Your post has been published');
  }
  await page.goBack();
  await expect(page.getByTestId('bottom_tab_create')).toBeVisible();
  // Hidden wouldn't be enough here: no form may be left in the document below the page that was
  // opened.
  await expect(page.getByTestId('post_comment')).toHaveCount(0);
});

test('an interrupted upload continues at the next start, in one window only', async ({
  page,
  backEnd,
}) => {
  await page.goto('/');
  await create(page, 'recommendation');
  await page.getByTestId('post_comment').fill('Toast the belacan first');
  await addPhoto(page, 'chillies');
  await expect(page.getByTestId('photo_tile')).toHaveCount(1);
  const ticket = { path: 'upload/get-upload-url', hold: true } as const;
  // Holds the upload at its first request, so that closing the page interrupts it for certain.
  const ended = await backEnd.fault(ticket);
  await choose(page, 'Publish');
  await expect(page.getByTestId('upload_strip')).toBeVisible();
  await page.close();
  // The held request ended with its page. Its fault goes before a new one is set for the next
  // start.
  await ended.remove();

  const upload = await backEnd.fault(ticket);
  const [first, second] = [await page.context().newPage(), await page.context().newPage()];
  await first.goto('/');
  // One request came from the closed page and one from the first window. Waiting for it makes sure
  // that the first window has taken the upload before the second one opens.
  await expect.poll(() => backEnd.requests(ticket.path)).toHaveLength(2);
  await second.goto('/');
  await expect(second.getByTestId('bottom_tab_create')).toBeVisible();
  await second.waitForTimeout(1000); // it would have begun by then
  await upload.release();
  await seeToast(first, 'Your post has been published');
  // Had both windows continued the upload, there would be two submissions.
  expect(await backEnd.requests('review/create-submission')).toHaveLength(1);
  await create(first, 'recommendation');
  await expect(first.getByTestId('post_comment')).toHaveValue('');
});
