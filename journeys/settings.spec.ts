/*
 * Covers what must stay apart and what must be shared when accounts, browser tabs and settings
 * change. The first test hands one browser from user 1 to user 2 and back while a message is still
 * unanswered, the second watches a sign-out from another tab, and the third changes settings and
 * leaves a form with unsaved text. Back-end records are read where the screen alone can't prove
 * the result.
 */
import { expect, test } from './fixtures';
import { create, logOut, say, signIn } from './steps';
import { seeToast } from './toasts';

test.use({ user: 1, permissions: ['notifications'] });

const TITLE = 'Rendang & Friends'; // a room that both are in
const posts = { path: 'v1/gc/rooms/messages', method: 'POST' };

test('two users of a phone neither see nor lose each other’s drafts and messages', async ({
  page,
  backEnd,
  provokes,
}) => {
  test.slow(); // three sign-ins
  await page.goto('/');
  await create(page, 'question');
  await page.getByTestId('post_comment').fill('Is my wok too old?');
  await page.goBack();

  // A message is being sent, and gets no reply.
  await page.getByText(TITLE).click();
  // The hold comes before the message is sent, so its fate is still open when user 1 signs out.
  const post = await backEnd.fault({ ...posts, hold: true });
  await say(page, 'Ana was here');
  await page.getByTestId('chat_input').fill('Half a thought');
  await page.goBack();

  provokes('@handleLogout');
  // While this refusal is active, signing out fails and the user stays on the page. That is why
  // the second attempt below can press the button without finding its way there again.
  const refusal = await backEnd.fault({ path: 'auth/logout', status: 500, times: 0 });
  await logOut(page);
  await seeToast(page, 'Sorry, something went wrong. Please try again.');
  await refusal.remove();
  await page.getByTestId('logout_btn').click();
  await page.getByTestId('popup_primary_btn').click();

  await signIn(page, backEnd, 'budi@example.com');
  // The reply is let go while user 2 is signed in, the moment when it could end up with the wrong
  // user.
  await post.release();
  const push = (user: number, title: string) =>
    backEnd.push({ user }, { as: 'arrive', notification: { title, body: '' }, data: {} });
  await expect.poll(async () => (await backEnd.record('user', 2)).device_id).not.toBe('');
  await push(1, 'For Ana');
  await push(2, 'For Budi');
  // toMatchObject compares the length of an array too, so this one entry also proves that the push
  // to user 1, sent first, showed nothing.
  await expect.poll(() => backEnd.did('notification-shown')).toMatchObject([{ name: 'For Budi' }]);

  await page.getByText(TITLE).click();
  // It is the same room, so the unfinished text of user 1 would appear here if it were kept for
  // the room alone.
  await expect(page.getByTestId('chat_input')).toHaveValue('');
  await say(page, 'Budi was here');
  await expect(page.getByTestId('message').getByText('Budi was here')).toBeVisible();
  await expect(page.getByText('Ana was here')).toHaveCount(0);
  await page.goBack();
  await page.getByTestId('bottom_tab_profile').click();
  await expect(page.getByTestId('profile_page').getByText('Budi').first()).toBeVisible();
  await expect(page.getByText('See my draft')).toHaveCount(0);
  await logOut(page);

  await signIn(page, backEnd, 'ana@example.com');
  await page.getByText(TITLE).click();
  // A count of exactly 1 rules out both a lost message and a doubled one.
  await expect(page.getByTestId('message').getByText('Ana was here')).toHaveCount(1);
  await expect(page.getByText('Not delivered')).toHaveCount(0);
  await page.goBack();
  await page.getByTestId('bottom_tab_profile').click();
  await page.getByText('See my draft').click();
  await page.getByTestId('draft_question_btn').click();
  await expect(page.getByText('Is my wok too old?')).toBeVisible();
});

test('all tabs of a browser have the same user', async ({ page, context, backEnd }) => {
  // Pages of one context share their storage. This one isn't reloaded below, so it has to notice
  // the change of user by itself.
  const other = await context.newPage();
  await other.goto('/');
  await expect(other.getByTestId('bottom_tab_home')).toBeVisible();
  await page.goto('/');
  await logOut(page);
  await expect(other.getByTestId('landing_signup_btn')).toBeVisible();
  await signIn(page, backEnd, 'budi@example.com');
  await other.getByTestId('bottom_tab_profile').click();
  await expect(other.getByTestId('profile_page').getByText('Budi').first()).toBeVisible();
});

test('settings apply at once, and unsaved changes to the profile aren’t lost without a question', async ({
  page,
  backEnd,
}) => {
  // Matches both languages, because the test switches to Indonesian halfway and goes on using it.
  const back = () =>
    page
      .getByRole('button', { name: /^(Back|Kembali)$/ })
      .last()
      .click();
  await page.goto('/');
  await page.getByTestId('bottom_tab_profile').click();
  await page.getByRole('button', { name: 'Settings' }).click();
  await page.getByText('Contact Us').click(); // with a mail app, which no browser can open
  await seeToast(page, 'support@example.com');
  await page.getByText('Autoplay on feed').click();
  await page.getByRole('checkbox', { name: 'Never' }).click();
  await back();
  await expect(page.getByRole('button', { name: 'Autoplay on feed Never' })).toBeVisible();
  await page.getByText('Language').click();
  await page.getByRole('checkbox', { name: 'Indonesian' }).click();
  await back();

  await page.getByText('Pengaturan Profil').click();
  const place = page.getByTestId('profile_location');
  await place.fill('Ubud');
  await back();
  await page.getByTestId('popup_secondary_btn').click();
  await expect(place).toHaveValue('Ubud');
  await page.getByTestId('save_profile_btn').click();
  await seeToast(page, 'Successfully updated.');
  const saves = (await backEnd.requests('user/1', 'POST')).map(({ body }) => body);
  // toContainEqual compares the whole body, so a save that also sent unchanged fields would not
  // match.
  expect(saves).toContainEqual({ address: 'Ubud' });
  await place.fill('Nowhere');
  await back();
  // The other button of this popup kept the text above; this one drops 'Nowhere', and the profile
  // shows the saved place.
  await page.getByTestId('popup_primary_btn').click();
  await back();
  await expect(page.getByTestId('profile_page').getByText('Ubud')).toBeVisible();
  await page.reload();
  await expect(page.getByRole('heading', { name: 'Beranda' })).toBeVisible();
});
