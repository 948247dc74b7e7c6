import { expect, test } from './fixtures';
import { logOut, say, signIn, toast } from './steps';

test.use({ user: 1, permissions: ['notifications'] });

const TITLE = 'Rendang & Friends'; // a room that both are in
const posts = { path: 'v1/gc/rooms/messages', method: 'POST' };

test('two people share a phone, and neither finds or loses what is the other’s', async ({
  page,
  backEnd,
}) => {
  await page.goto('/');
  await page.getByTestId('bottom_tab_create').click();
  await page.getByTestId('menu_create_question_btn').click();
  await page.locator('textarea').last().fill('Is my wok too old?');
  await page.goBack();

  // A message is on its way, and stays there.
  await page.getByText(TITLE).click();
  const post = await backEnd.fault({ ...posts, hold: true });
  await say(page, 'Ana was here');
  await page.goBack();

  const refusal = await backEnd.fault({ path: 'auth/logout', status: 500, times: 0 });
  await logOut(page);
  await expect(toast(page, 'Sorry, something went wrong. Please try again.')).toBeVisible();
  await refusal.remove();
  await page.getByTestId('logout_btn').click();
  await page.getByTestId('popup_primary_btn').click();

  await signIn(page, backEnd, 'budi@example.com');
  await post.release();
  const push = (user: number, title: string) =>
    backEnd.push({ user }, { as: 'arrive', notification: { title, body: '' }, data: {} });
  await expect.poll(async () => (await backEnd.record('user', 2)).device_id).not.toBe('');
  await push(1, 'For Ana');
  await push(2, 'For Budi');
  await expect.poll(() => backEnd.did('notification-shown')).toMatchObject([{ name: 'For Budi' }]);

  await page.getByText(TITLE).click();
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
  await expect(page.getByTestId('message').getByText('Ana was here')).toHaveCount(1);
  await expect(page.getByText('Not delivered')).toHaveCount(0);
  await page.goBack();
  await page.getByTestId('bottom_tab_profile').click();
  await page.getByText('See my draft').click();
  await page.getByTestId('draft_question_btn').click();
  await expect(page.getByText('Is my wok too old?')).toBeVisible();
});
