/*
 * Checks that profile pages keep up with what happens elsewhere: a recipe is liked and deleted, a
 * picture changed, a user blocked, a stream begun and ended, a draft left behind. Actions of the
 * signed-in user go through the page, while those of user 2 go straight to the back end and have
 * to appear without a reload. Faults come before the steps that meet them. The tests at the top
 * level run as user 1, and the last group replaces that user with one who has no recipe yet.
 */
import type { Livestream } from '../app/models/records';
import { expect, test } from './fixtures';
import { choose, choosePhoto } from './steps';
import { seeToast } from './toasts';

test.use({ user: 1 });

test('the profile follows what its user does', async ({ page, backEnd }) => {
  await page.goto('/');
  await page.getByTestId('bottom_tab_profile').click();
  const profile = page.getByTestId('profile_page');
  const crumble = profile.getByText('Apple Crumble', { exact: true });
  await expect(crumble).toHaveCount(1); // among the own recipes

  await crumble.click();
  await choose(page, 'React');
  await page.getByRole('menuitem', { name: 'Will Make' }).click();
  await seeToast(page, 'Successfully liked');
  await page.getByTestId('back_btn').click();
  await expect(crumble).toHaveCount(3); // seen last, and liked

  await crumble.first().click();
  await page.getByTestId('recipe_options_btn').click();
  await choose(page, 'Delete');
  await page.getByTestId('popup_primary_btn').click();
  await expect(profile).toBeVisible();
  // The recipe stood in three lists and was opened from one of them. Deleting it has to clear all
  // three.
  await expect(crumble).toHaveCount(0);

  // "See All" opens the whole list.
  await profile.getByRole('button', { name: 'See All' }).last().click();
  await expect(page.getByText('Your Recipes')).toBeVisible();
  await expect(page.getByText('Nasi Goreng').last()).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).last().click();

  // A picture that can't be uploaded changes nothing.
  const stored = async () => (await backEnd.record('user', 1)).avatar;
  const before = await stored();
  const picture = profile.getByTestId('profile_picture');
  // This fault serves one request, so the same steps fail in the first round and succeed in the
  // second.
  await backEnd.fault({ path: 'upload/get-upload-url', status: 422 });
  for (const outcome of ['failed', 'stored']) {
    await picture.click();
    await choosePhoto(page, 'Change picture', 'rendang');
    await choose(page, 'Done');
    if (outcome === 'failed') {
      await seeToast(page, 'Failed to update profile');
      expect(await stored()).toBe(before);
    }
  }
  // The second round waits for no toast, so the record is polled until the new address is there.
  await expect.poll(stored).toContain('/files/uploads/');
});

test('another user is blocked and unblocked', async ({ page, backEnd }) => {
  // 22 characters a hundred times make 2200, enough to push the posts far down when the
  // description is opened at the end.
  const description = 'There is always rice. '.repeat(100);
  await backEnd.change('user', 2, { description, softlink: 'https://budi.example' });
  // With `times: 0` the fault stays until it is removed, so requests that the app repeats by
  // itself fail as well.
  const posts = await backEnd.fault({ path: 'user/reviews-paginated/2', status: 500, times: 0 });
  await page.goto('/');
  await backEnd.openLink(1, `${backEnd.origin}/l/to/PublicProfile/2`);
  await expect(page.getByText('@budi')).toBeVisible();

  // A failed request doesn't look like an empty list.
  await expect(page.getByRole('button', { name: 'Tap to Retry' })).toBeVisible();
  await expect(page.getByText('No Posts Yet')).toHaveCount(0);
  // Has to come before the retry, which would otherwise fail again.
  await posts.remove();
  await choose(page, 'Tap to Retry');
  const post = page.getByText('First try at Ana').first(); // a second one measures it
  await expect(post).toBeVisible();

  const budi = await backEnd.as(2);
  await page.getByRole('tab', { name: 'Live' }).click();
  const replay = page.getByText('Ikan Bakar on a Very Small Balcony');
  await expect(replay).toBeInViewport();

  // Each tab keeps its scroll position.
  const top = async () => (await replay.boundingBox())?.y ?? 0;
  // The mark for all later comparisons: if the replay starts at 600, its top has to be above 500,
  // both after scrolling and after each return.
  const scrolled = (await top()) - 100;
  // The wheel acts on what is under the pointer, so the pointer has to be over the list.
  await replay.hover();
  await page.mouse.wheel(0, 1000);
  await expect.poll(top).toBeLessThan(scrolled);
  await page.getByRole('tab', { name: 'Posts' }).click();
  await expect(post).toBeInViewport();
  await page.waitForTimeout(500); // lists drop what is out of sight, but not at once
  await page.getByRole('tab', { name: 'Live' }).click();
  await expect(replay).toBeInViewport();
  await expect.poll(top).toBeLessThan(scrolled);
  await replay.click();
  await expect(page.getByTestId('ls_title')).toBeVisible();
  // Coming back from a page on top has to keep the position just as changing tabs does.
  await page.goBack();
  await expect(replay).toBeInViewport();
  await expect.poll(top).toBeLessThan(scrolled);

  const stream = await budi.post<Livestream>('live-streaming', {
    title: 'Lontong Tonight',
    thumbnail: '',
    products: [],
  });
  // Status 2 makes the stream appear on the open profile, and status 3 takes it away again.
  await budi.post(`live-streaming/${stream.id}`, { status: 2 });
  await expect(page.getByText('Lontong Tonight')).toBeVisible();
  await budi.post(`live-streaming/${stream.id}`, { status: 3 });
  await expect(page.getByText('Lontong Tonight')).toHaveCount(0);

  await page.getByTestId('profile_options_btn').click();
  await choose(page, 'Block');
  await page.getByTestId('popup_primary_btn').click();
  const notice = page.getByText('You have blocked this profile');
  await expect(notice.first()).toBeVisible();
  await expect(post).toHaveCount(0);
  await page.getByRole('button', { name: 'Unblock' }).first().click();
  await page.getByTestId('popup_primary_btn').click();
  await expect(notice).toHaveCount(0);
  await expect(post).toBeVisible();

  // The posts can still be reached below a very long description.
  await choose(page, 'See More');
  await expect(page.getByText('@budi')).not.toBeInViewport();
  // `force` leaves out Playwright's check that the text itself would receive the pointer. It is
  // enough that the wheel turns over the page.
  await page.getByText('There is always rice.').first().hover({ force: true });
  await page.mouse.wheel(0, 1500);
  await expect(post).toBeInViewport();

  // Somebody who has blocked this user
  await backEnd.openLink(1, `${backEnd.origin}/l/to/PublicProfile/4`);
  await expect(page.getByText('You have been blocked by this user').first()).toBeVisible();
});

test.describe('a new cook', () => {
  // Replaces user 1 for this group alone.
  test.use({ user: 14 });

  test('begins a first recipe and finds it again', async ({ page }) => {
    await page.goto('/');
    await page.getByTestId('bottom_tab_profile').click();
    const title = page.getByTestId('recipe_name');
    await choose(page, 'Submit your first recipe!');
    await title.fill('Burnt Toast');
    await page.getByTestId('back_btn').click();
    await choose(page, 'Leave page');

    await page.getByRole('button', { name: 'See my draft' }).click();
    await expect(page.getByRole('heading', { name: 'My Draft' })).toBeVisible();
    // The draft can be reached in two ways. After its own page has been seen, the button for a
    // first recipe has to lead to the same title.
    await choose(page, 'Back');
    await choose(page, 'Submit your first recipe!');
    await expect(title).toHaveValue('Burnt Toast');
  });
});
