/*
 * Covers the ways into the app: signing in by email or with another account, starting from the
 * cache, after an update or a new installation, and being opened by pushes and links. Later tests
 * deal with Back, half-written comments and messages that arrive while the user is away. Tests
 * that restart the app first wait until the phone has kept what the next start needs, and those
 * that look for missing requests first let the running app finish or end it.
 */
import { queryKeys } from '../../app/hooks/api/cache/queryKeys';
import { expect, test } from './fixtures';

test('signs in and goes through the tabs', async ({ phone, backEnd }) => {
  await phone.press('landing_signup_btn');
  await phone.type('auth_email_input', 'budi@example.com');
  await phone.press('auth_continue_btn');
  await phone.type('OTP code verification', await backEnd.code('budi@example.com'));
  await phone.press('auth_confirm_otp_btn');
  for (const [tab, text] of [
    ['experiences', 'TRENDING'],
    ['cook', 'Top Collections'],
    ['shop', 'My List'],
    ['profile', '@budi'],
    ['home', 'Weeknight Rescue'],
  ] as const) {
    await phone.press(`bottom_tab_${tab}`);
    await phone.sees(text);
    await phone.rest();
  }
});

test('signs in with Apple, which only iPhones offer', async ({ phone }) => {
  await phone.press('landing_signup_btn');
  await phone.sees('Google');
  // Google is awaited first, so the buttons are on screen when Apple is found to be missing. The
  // test ends here on Android.
  if (phone.os === 'android') return void (await phone.misses('Apple'));
  await phone.press('auth_apple_btn');
  await phone.sees('Experiences');
});

test('signs in with Facebook although another user is signed in there, and signs out there again', async ({
  phone,
}) => {
  phone.device.facebookUser = 'ana@example.com'; // as earlier versions left it
  await phone.press('landing_signup_btn');
  await phone.press('auth_facebook_btn');
  await phone.sees('Experiences');
  // The sign-in must leave no Facebook user behind, neither the earlier one nor the one just used.
  expect(phone.device.facebookUser).toBeNull();
});

test('asks for another Google account when the first is refused', async ({ phone }) => {
  await phone.press('landing_signup_btn');
  await phone.press('auth_google_btn');
  await phone.sees('This email has already been taken');
  // The same button must lead on to another account; trying the refused one again would only bring
  // the same answer.
  await phone.press('auth_google_btn');
  await phone.sees('Experiences');
});

test.describe('signed in', () => {
  test.use({ user: 1 });

  test('starts from the cache without a connection', async ({ phone, backEnd }) => {
    await phone.openPage('cook');
    // The connection may be cut only after this query is stored, or the next start would have
    // nothing to show.
    await phone.keeps(`"queryKey":["${queryKeys.cookTopCollection}"]`);
    await backEnd.fault({ path: '**', drop: true, times: 0 });
    phone.restart();
    await phone.press('bottom_tab_cook');
    await phone.sees('Hari Raya Table');
  });

  test('stays signed in after an update, but not after a new installation', async ({ phone }) => {
    await phone.sees('Weeknight Rescue');
    await phone.keeps(`"queryKey":["${queryKeys.profileData}"]`);
    phone.device.facebookUser = 'ana@example.com'; // as earlier versions left it
    phone.restart({ isUpdate: true });
    await phone.sees('Weeknight Rescue');
    await expect.poll(() => phone.device.facebookUser).toBeNull();

    phone.deleteApp();
    phone.restart();
    await phone.view('landing_signup_btn');
    // A second start after the new installation must not find the old session either. It opens at
    // the sign-in page instead of the landing page.
    phone.restart();
    await phone.sees('Continue with phone');
  });

  test('sends its push token to the server, and each new one', async ({ phone, backEnd }) => {
    // Other changes to the user go to the same path, so only bodies with a device_id count.
    // Object() turns a null body into an empty object, on which 'in' doesn't throw.
    const told = async () =>
      (await backEnd.requests('user/1', 'POST')).filter(({ body }) => 'device_id' in Object(body));
    await phone.sees('Weeknight Rescue');
    await expect.poll(told).toMatchObject([{ body: { device_id: 'push-token' } }]);
    phone.getPushToken();
    await expect.poll(told).toHaveLength(2);
  });

  test('is started by a push', async ({ phone }) => {
    phone.device.startingPush = { goto: 'Recipe', recipeId: '1' };
    await phone.sees('Smoky fried rice');
  });

  test('is started by a link', async ({ phone }) => {
    // On an iPhone startApp drops this link unless the bundle asks for RNBranch while it first
    // runs, so the test also fails there if the library is loaded too late.
    phone.device.startingLink = { $deeplink_path: 'Occasion/1' };
    await phone.sees('Hari Raya Table');
  });

  test('sends no requests when it is started in the background for a push', async ({
    phone,
    backEnd,
  }) => {
    const topics = () => phone.device.asynchronousStore.get('groupsNotifTopics');
    const visits = () => backEnd.requests('user/update-last-login');
    const languages = () => backEnd.requests('user/update-language');
    await phone.sees('Weeknight Rescue');
    await expect.poll(topics).toContain('40');
    // Runs twice, with the phone unlocked and then locked. The pairs are [0, false] and [1, true],
    // so one language request is expected before the first hidden start and two before the second,
    // the latter sent after the user came back.
    for (const [starts, isLocked] of [false, true].entries()) {
      await expect.poll(languages).toHaveLength(starts + 1); // told half a second after the start
      await phone.rest();
      // Ending the app keeps its late requests out of the list that is taken next as the state to
      // compare with.
      phone.end(); // it asks for more two seconds after its start
      const before = await backEnd.requests('**');
      const { length: visitsBefore } = await visits();
      const badge = phone.os === 'ios' ? 1 : 0; // Android has none to set
      Object.assign(phone.device, { startsUnseen: true, isLocked, badge });
      phone.restart();
      await phone.rest();
      // Compares the whole list, so a single request of any kind from the unseen app fails the
      // test.
      expect(await backEnd.requests('**')).toEqual(before);

      phone.comeBack();
      await phone.sees('Weeknight Rescue');
      // On an iPhone this sees the badge go from 1 to 0; on Android it is 0 from the beginning.
      await expect.poll(() => phone.device.badge).toBe(0);
      await expect.poll(visits).toHaveLength(visitsBefore + 1);
      // The stored topics must survive the hidden start, also the one on a locked phone.
      expect(topics()).toContain('40');
    }
  });

  test('shows a push, and opens the pages of pushes and links', async ({ phone }) => {
    await phone.sees('Weeknight Rescue');
    phone.getPush('Ana likes <b>Soup &amp; Salad</b>');
    await expect.poll(() => phone.device.did).toContain('Ana likes <b>Soup &amp; Salad</b>');
    phone.pressPush({ goto: 'Recipe', recipeId: '1' });
    await phone.sees('Smoky fried rice');
    phone.openLink({ $deeplink_path: 'Occasion/1' });
    await phone.sees('Hari Raya Table');
  });

  test('Back asks before it leaves a form, and closes a page', async ({ phone }) => {
    // Gives the form a page to return to, so that the end of the test can follow Back from the
    // form to the recipe and then to the start page.
    await phone.openPage('Recipe', { recipeId: 1 });
    await phone.openPage('Submission Form');
    await phone.sees('Share your Creation');
    await phone.goBack();
    await phone.sees('Save as draft');
    if (phone.os === 'android') {
      await phone.goBack(); // closes only the question
      await phone.misses('Save as draft');
      await phone.rest(); // until its window is gone
      // Brings the question up again, since the first one was closed without an answer. On an
      // iPhone it is still open from the first time.
      await phone.goBack();
    }
    await phone.press('Save as draft');
    await phone.sees('Smoky fried rice');
    await phone.goBack();
    await phone.sees('Weeknight Rescue');
  });

  test('a half-written comment stays with its recipe when a push opens another one', async ({
    phone,
    backEnd,
  }) => {
    await phone.sees('Weeknight Rescue');
    phone.pressPush({ goto: 'Recipe Comments', recipe_id: '1' });
    await phone.type('comment_input', 'Half a thought');
    phone.pressPush({ goto: 'Recipe Comments', recipe_id: '5' });
    // The second recipe must be on screen before its page is closed; otherwise the close could hit
    // the first one.
    await phone.sees((await backEnd.record('recipe', 5)).recipename);
    phone.closePage();
    await phone.press('Send');
    const sent = () => backEnd.requests('recipe-comment/create');
    // The ids in the pushes are strings, while the comment is sent with the number 1, the recipe
    // it was begun on, and not 5.
    await expect.poll(sent).toMatchObject([{ body: { recipe_id: 1, comment: 'Half a thought' } }]);
  });

  test('shows a message of a room only while the user is elsewhere', async ({ phone }) => {
    await phone.sees('Weeknight Rescue');
    const getMessage = (title: string) =>
      phone.getPush(title, {
        type: 'message_notification',
        senderId: '2',
        roomId: '40',
        id: '40',
        largeIcon: 'https://example.com/room.jpg',
        attachment: 'https://example.com/cake.jpg',
      });
    // Arrives while the app is in use, so it must not be shown. The filter below would let its
    // title through, so showing it fails the test.
    getMessage('Seen already');
    phone.leave();
    getMessage('Weeknight Rescue');
    // On Android the first is for the whole group.
    const shown =
      phone.os === 'android' ? ['Weeknight Rescue', 'Weeknight Rescue'] : ['Weeknight Rescue'];
    await expect
      .poll(() => phone.device.did.filter((one) => /^(Seen|Week)/.test(one)))
      .toEqual(shown);
  });
});
