/*
 * Plays group life from both sides: asking to join, answering, promoting, removing, and making a
 * new group. Several windows or direct calls to the back end act for different users, and the open
 * pages have to follow without a reload. Held replies and links that open in the middle of a form
 * check that drafts survive, that requests aren't sent twice and that late answers don't disturb
 * what the user does now.
 */
import { expect, test } from './fixtures';
import { choose, choosePhoto, hold, openAs } from './steps';
import { seeToast } from './toasts';

test.describe('in a group', () => {
  test.use({ user: 2 });

  // `page` belongs to Budi, who leads the group, and `maya` is a second window. Both stay open
  // throughout, because much of the test is about one window showing what was done in the other.
  test('somebody asks to join, is let in, leads the room, and is out again', async ({
    page,
    browser,
    backEnd,
  }) => {
    await page.goto('/');
    await page.getByRole('button', { name: /Budi’s Test Kitchen/ }).click();
    await page.getByRole('heading', { name: 'Budi’s Test Kitchen' }).click();
    // The leader counts as a member, so the group starts with one. The count goes to 2 when Maya
    // joins and back to 1 when she is removed.
    await expect(page.getByText('Joined (1)')).toBeVisible();

    const maya = await openAs(browser, backEnd, 14);
    await maya.getByTestId('new_group_btn').click();
    await maya.getByText('Budi’s Test Kitchen').click();
    await choose(maya, 'Request to Join');
    await maya.getByLabel('Indonesia +62').click();
    await maya.getByPlaceholder('Enter Country Name').fill('singa');
    await maya.getByText(/Singapore/).click();
    // The list of countries must have closed before the form is used again.
    await expect(maya.getByPlaceholder('Enter Country Name')).toHaveCount(0);
    // A locator searches anew each time it is used, so this one still works after the form was
    // closed and reopened.
    const send = maya.getByRole('button', { name: 'Request to Join' }).last();
    // Singapore's code is chosen, but the space makes this number unacceptable and the button
    // stays disabled.
    await maya.getByTestId('phone_input').fill('9123 4567');
    await expect(send).toBeDisabled();
    await maya.getByTestId('phone_input').fill('0091234567');
    await backEnd.openLink(14, `${backEnd.origin}/l/to/Group Chat Detail/101`); // a group of others
    await expect(maya.getByText('Members (10)')).toBeVisible();
    await expect(maya.getByRole('dialog')).toHaveCount(0); // the form has given way
    await choose(maya, 'Back');
    // The form was left without sending. Opening it again must bring back the number that was
    // typed.
    await choose(maya, 'Request to Join');
    await expect(maya.getByTestId('phone_input')).toHaveValue('0091234567');
    await send.click();
    await choose(maya, 'Got it');
    await expect(maya.getByRole('button', { name: 'Request sent' })).toBeVisible();
    const [asked] = await backEnd.requests('v1/gc/rooms/request');
    // The leading zeros are gone and the number is numeric: "0091234567" is sent as 91234567, with
    // 65 apart from it.
    expect(asked?.body).toEqual({ roomId: '7', waNumber: { ext: 65, number: 91234567 } });

    await choose(page, 'Back');
    await page.getByText(/1 new request/).click();
    await choose(page, 'WhatsApp');
    // The app's own link is tried first and the web address second, and the order counts. The
    // phone number is the code 65 followed by 91234567.
    await expect
      .poll(() => backEnd.did('open-url'))
      .toMatchObject([
        { name: 'whatsapp://send?phone=6591234567' },
        { name: 'https://whatsapp.example.com/send?phone=6591234567' },
      ]);
    await choose(page, 'Accept request');
    // The list closes after the last request, and the new member's page becomes the room.
    await expect(page.getByTestId('messages').getByText('Test three is dinner')).toBeVisible();
    await maya.getByTestId('room_onboarding').getByRole('button', { name: 'Next' }).click();
    await maya.getByRole('checkbox', { name: 'Find new recipes' }).click();
    await choose(maya, 'Let’s chat!');
    await maya.getByRole('heading', { name: 'Budi’s Test Kitchen' }).click();
    await expect(maya.getByText('Members (2)')).toBeVisible();
    // An ordinary member can't add others. The same button appears further down, once she is an
    // admin.
    await expect(maya.getByText('Add members')).toBeHidden();

    await page.getByRole('heading', { name: 'Budi’s Test Kitchen' }).click();
    await expect(page.getByText('Joined (2)')).toBeVisible();
    await hold(page, page.getByRole('button', { name: /^Maya/ }));
    await page.getByRole('menuitem', { name: 'Make as group admin' }).click();
    await expect(page.getByRole('button', { name: /^Maya.*Admin/ })).toBeVisible();

    // Her page was open all the time, and shows at once what an admin may do.
    await choose(maya, 'Add members');
    await maya.getByTestId('people_search').fill('ana');
    await maya.getByRole('checkbox', { name: /^Ana/ }).click();
    // Holding the reply keeps the request on its way long enough to see that the same person can't
    // be chosen again.
    const added = await backEnd.fault({ path: 'v1/gc/rooms/members/add', hold: true });
    await maya.getByTestId('add_members_btn').click();
    await expect(maya.getByRole('checkbox', { name: /^Ana/ })).toBeDisabled(); // she is on her way
    await added.release();
    await expect(maya.getByText('Invited (1)')).toBeVisible();
    // The other window learns of the invitation, too.
    await expect(page.getByText('Invited (1)')).toBeVisible();

    await maya.getByRole('button', { name: /^Budi/ }).click(); // opens a profile above the room
    await hold(page, page.getByRole('button', { name: /^Maya/ }));
    await page.getByRole('menuitem', { name: 'Remove Maya' }).click();
    await page.getByTestId('popup_primary_btn').click();
    await expect(page.getByRole('button', { name: /^Maya/ })).toBeHidden();
    await expect(page.getByText('Joined (1)')).toBeVisible();
    // The removal happened while a profile covered the room, and the room below must show it when
    // she returns.
    await choose(maya, 'Back');
    await expect(maya.getByText('you’re no longer a participant')).toBeVisible();
  });
});

test.describe('a leader', () => {
  test.use({ user: 1 });

  test('answers several at once, each with their own words', async ({
    page,
    backEnd,
    provokes,
  }) => {
    await page.goto('/');
    await page.getByRole('button', { name: /Rendang & Friends/ }).click();
    await page.getByRole('button', { name: '12 new requests' }).click();
    // These two are searched anew at each use: `reason` finds the form of whichever request is
    // open, and `back` the last such button, that of the page on top.
    const reason = page.getByTestId('reject_reason_input');
    const back = page.getByRole('button', { name: 'Back' }).last();

    // The first rejection stays unanswered while the leader goes on to the second.
    const late = await backEnd.fault({ path: 'v1/gc/rooms/12/reject', hold: true });
    await page.getByRole('button', { name: 'Reject request' }).first().click();
    await reason.fill('We are full');
    await choose(page, 'Send reason');
    await back.click();
    // A request whose answer is on its way can't be answered again, so the test takes the next
    // row.
    await expect(page.getByRole('button', { name: 'Accept request' }).first()).toBeDisabled();
    await page.getByRole('button', { name: 'Reject request' }).nth(1).click();
    await reason.fill('Next year');
    // The first answer arrives while the second reason is being typed. It must remove Sari's row
    // but neither close this form nor empty it.
    await late.release();
    await seeToast(page, 'Reject message is successfully sent.');
    await expect(page.getByRole('button', { name: /^Sari Dewanti/ })).toBeHidden();
    await expect(reason).toHaveValue('Next year');

    // A reason that was typed for one group doesn't show in another.
    const phone = { ext: 65, number: 91234567 };
    await (await backEnd.as(14)).post('v1/gc/rooms/request', { roomId: '40', waNumber: phone });
    await backEnd.openLink(1, `${backEnd.origin}/l/to/Group Chat Request List/40`);
    await expect(page.getByRole('button', { name: /^Maya/ })).toBeVisible();
    await page.getByRole('button', { name: 'Reject request' }).last().click();
    await expect(reason).toHaveValue('');
    await back.click();
    await expect(reason).toBeHidden();
    await back.click();
    // Sari's row is gone, so the person who was second is now first, and the reason typed for him
    // is still there.
    await page.getByRole('button', { name: 'Reject request' }).first().click();
    await expect(reason).toHaveValue('Next year');

    // Another admin was faster.
    await (await backEnd.as(11)).post('v1/gc/rooms/12/accept', { memberId: '38' });
    await choose(page, 'Send reason');
    await seeToast(page, 'This request has already been answered.');
    await expect(reason).toBeHidden();
    await expect(page.getByRole('button', { name: /^Kevin Chua/ })).toBeHidden();

    // The page closes for somebody who doesn't lead the group.
    provokes('@fetchRequestMembers');
    await backEnd.openLink(1, `${backEnd.origin}/l/to/Group Chat Request List/42`);
    await seeToast(page, 'Content is no longer available');
    // One such heading is left, that of the earlier list, so the refused page hasn't stayed on top
    // of it.
    await expect(page.getByRole('heading', { name: 'Request' })).toHaveCount(1);
  });

  test('makes a group, once, and loses nothing on the way', async ({ page, backEnd }) => {
    await page.goto('/');
    await page.getByTestId('new_group_btn').click();
    await choose(page, 'Create a new group');
    await choose(page, 'Get started');
    await choosePhoto(page, 'Group picture', 'rendang');
    await choose(page, 'Done');
    await page.getByTestId('group_name_input').fill('Sambal & Friends');
    // The same button leads through each step of the form.
    const next = page.getByTestId('create_group_next_btn');
    // Each line becomes a rule. "1. " and "2. " are cut off and the two blank lines are dropped,
    // but "10 chillies" keeps its number, which has no dot. The check of the request at the end
    // expects these three rules.
    await page
      .getByPlaceholder('What’s your group for?')
      .fill('1. Wash hands\n2. Be kind\n\n \n10 chillies are enough');
    await next.click();
    await expect(page.getByText('Preview of "Sambal & Friends"')).toBeVisible();
    await next.click();
    await page.getByText('Get collaboration').click();
    await page.getByTestId('other_purpose_input').fill('Eat');
    await next.click();
    await page.getByTestId('people_search').fill('budi');
    await page.getByRole('checkbox', { name: /^Budi/ }).click();
    // Budi alone isn't enough: the form asks for one more person before it goes on.
    await expect(next).toBeDisabled();
    await expect(page.getByText('Your group still needs a second member')).toBeVisible();
    // A new search must not drop Budi, who is no longer among the results. Both ids are expected
    // in the request.
    await page.getByTestId('people_search').fill('maya');
    await page.getByRole('checkbox', { name: /^Maya/ }).click();

    // Acts like a press on a notification, which leads the app to another page while the form is
    // open.
    const lead = (data: { goto: string; recipeId?: string }) =>
      backEnd.push({ user: 1 }, { as: 'press', notification: { title: '', body: '' }, data });
    // Settings now covers the form, so the question about leaving has to appear above a page other
    // than the form itself.
    await backEnd.openLink(1, `${backEnd.origin}/l/to/Settings`);
    await expect(page.getByText('App Version')).toBeVisible();
    await lead({ goto: 'Home Threads' });
    await expect(page.getByText('Are you sure want to leave?')).toBeVisible(); // in front
    await choose(page, 'Back to edit');

    await next.click();
    const yes = page.getByTestId('popup_primary_btn');
    // The first attempt is refused. The popup stays open, as the same button is pressed again
    // below.
    await backEnd.fault({ path: 'v1/gc/rooms', method: 'POST', status: 422 });
    await yes.click();
    await seeToast(page, 'Something went wrong. Please try again.');
    // The second attempt is delayed and loses its reply. The app must still find out that the
    // group was made, and must not end up with two.
    const lost = {
      path: 'v1/gc/rooms',
      method: 'POST',
      after: true,
      hold: true,
      drop: true,
    } as const;
    const late = await backEnd.fault(lost);
    await yes.click();
    // While the request runs, the popup offers no way back to editing.
    await expect(page.getByTestId('popup_secondary_btn')).toBeDisabled();
    // Another page covers the form when the reply comes: "Back" must not lead to the form again.
    await lead({ goto: 'Recipe', recipeId: '1' });
    await expect(page.getByRole('heading', { name: 'Nasi Goreng' })).toBeVisible();
    await late.release();
    await seeToast(page, 'Successfully created "Sambal & Friends" Group!');
    await choose(page, 'Back');
    // Neither the refused attempt nor the lost reply may leave a second group behind.
    await expect(page.getByRole('button', { name: /Sambal & Friends/ })).toHaveCount(1);

    // The refused attempt was recorded as well, so the test takes the latest one.
    const made = (await backEnd.requests('v1/gc/rooms', 'POST')).at(-1);
    expect(made?.body).toMatchObject({
      description: ['Wash hands', 'Be kind', '10 chillies are enough'],
      members: [{ id: 2 }, { id: 14 }],
      purposes: ['Get collaboration', 'Eat'],
    });
    await page.getByRole('button', { name: /Sambal & Friends/ }).click();
    await expect(page.getByRole('heading', { name: 'Sambal & Friends' })).toBeVisible();
  });
});
