/*
 * Follows notifications in the browser as user 1, from the mark on the bell through the inbox to
 * the pages they open, and down to the pushes the browser shows. The first test watches the unread
 * marks together with the requests that clear them, the second taps its way through a table of
 * notifications, and the third pushes to topics before and after the user is removed from a room.
 * Other users act through the back end, so the page has to learn of the changes by itself.
 */
import type { Page } from '@playwright/test';

import { expect, test } from './fixtures';

test.use({ user: 1, permissions: ['notifications'] });

const bell = (page: Page) => page.getByRole('button', { name: 'Notification' });
/**
 * Pages underneath can keep their own back button in the document, so only the visible one is
 * pressed.
 */
const back = (page: Page) =>
  page.getByRole('button', { name: 'Back' }).filter({ visible: true }).click();

test('opening the inbox marks it as read, except news of challenges, which have to be tapped', async ({
  page,
  backEnd,
}) => {
  await page.goto('/');
  await page.getByText('Feed', { exact: true }).click();
  await expect(bell(page).getByTestId('notification_unread')).toBeVisible();
  await bell(page).click();
  // Waits until the list is there. The check for a hidden text that follows would also pass on a
  // page that is still empty.
  await expect(page.getByRole('heading', { name: /Today|Yesterday/ }).first()).toBeVisible();
  await expect(page.getByText('Turn on notification')).toBeHidden();
  await expect.poll(() => backEnd.requests('notification-log/read-all')).toHaveLength(1);

  const news = page.getByRole('button', { name: /The Great Home Bake/ });
  await expect(news.getByTestId('notification_dot')).toBeVisible();
  // Reading the inbox has cleared every other dot, so the one left belongs to the challenge.
  await expect(page.getByTestId('notification_dot')).toHaveCount(1);
  await news.click();
  await expect(page.getByText('Cakes, pies, bread').first()).toBeVisible();
  await back(page);
  await expect(news).toBeVisible();
  await expect(page.getByTestId('notification_dot')).toBeHidden();
  // The pattern asks for something after "read/", so the earlier request to "read-all" doesn't
  // count here.
  await expect.poll(() => backEnd.requests('notification-log/read/*')).toHaveLength(1);
  await back(page);
  await expect(bell(page)).toBeVisible();
  await expect(bell(page).getByTestId('notification_unread')).toBeHidden();

  // The mark comes back with a new notification.
  const profile = page.getByRole('tab', { name: 'Profile' });
  await profile.click();
  await expect(page.getByTestId('profile_page')).toBeVisible();
  const comment = { recipe_id: 1, comment: 'Mine stuck to the pan' };
  await (await backEnd.as(2)).post('recipe-comment/create', comment);
  // Going to another tab and back shows the profile anew. The test doesn't claim that the mark
  // appears while the page stays open.
  await page.getByRole('tab', { name: 'Cook' }).click();
  await profile.click();
  await expect(bell(page).getByTestId('notification_unread')).toBeVisible();
});

test('each notification leads to what it is about', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('tab', { name: 'Profile' }).click();
  await bell(page).click();
  // Each pair holds a pattern for the button in the inbox and a text that only has to be visible
  // on the page it opens. For example, the notification with "14 people" has to lead to "Filmed it
  // this time".
  const pages: [notification: RegExp, page: string][] = [
    [/your post is pretty/, 'Baked it in a ring tin'],
    [/Budi mentioned you/, 'with twice the lime'],
    [/will make your recipe/, 'Smoky fried rice'],
    [/loved your livestream/, 'Testing the New Light'],
    [/commented on your recipe/, 'Cold rice really is the secret.'],
    [/Kirana mentioned you/, 'Go To Recipe'],
    [/commented on your post/, 'How long does fresh turmeric keep?'],
    [/14 people/, 'Filmed it this time'],
    [/New recipe: Rendang/, 'Beef cooked in coconut milk'],
    [/you're invited to/, 'Join the group'],
    [/You won!/, 'The bowl that makes everything better.'],
    [/Soup for Rainy Days/, 'Bak Kut Teh'],
    [/new cooking stories/, 'shared a new recipe'],
  ];
  for (const [notification, text] of pages) {
    await page.getByRole('button', { name: notification }).click();
    await expect(page.getByText(text).filter({ visible: true }).first()).toBeVisible();
    // The next notification is looked for in the inbox, so each round has to end there.
    await page.goBack();
  }
});

test('removed members get no more notifications of a room’s messages', async ({
  page,
  backEnd,
}) => {
  const room = { topic: '40_message_notif' };
  const everybody = { topic: 'Challenges' };
  // Tells whether a push to this topic is shown. Absence can't be waited for, so a second push
  // follows to a topic the user keeps: once that one is shown, the first has had its turn, and its
  // title is either in the list or not coming.
  const isTold = async (to: { topic: string }) => {
    // The random number keeps tries apart. Without it, a notification shown in an earlier try
    // would still be in the list and count for this one.
    const title = `${to.topic} ${Math.random()}`;
    await backEnd.push(to, { as: 'arrive', notification: { title, body: '' }, data: {} });
    const last = `Last ${title}`;
    await backEnd.push(everybody, {
      as: 'arrive',
      notification: { title: last, body: '' },
      data: {},
    });
    const shown = async () => (await backEnd.did('notification-shown')).map(({ name }) => name);
    // A short limit, because a lost push fails the try and `toPass` then begins a new one with new
    // titles.
    await expect.poll(shown, { timeout: 2000 }).toContain(last);
    return (await shown()).includes(title);
  };
  await page.goto('/');
  await expect(page.getByText('Weeknight Rescue')).toBeVisible();
  // Joining a topic takes a while after the page has loaded, so the question is repeated until the
  // answer is yes. Without this step, the "no" at the end could also come from never having
  // joined.
  await expect(async () => expect(await isTold(room)).toBe(true)).toPass();
  await backEnd.cut('device', 2); // the topic has to be left after the break
  // User 35 removes user 1, whose page stays open and has to leave the topic without being
  // reloaded.
  await (await backEnd.as(35)).post('v1/gc/rooms/remove-member', { roomId: '40', memberId: '1' });
  await expect(async () => expect(await isTold(room)).toBe(false)).toPass();
});
