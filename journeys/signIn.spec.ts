/*
 * Takes users through the ways of signing in, each from the landing page with no session. Codes
 * and reset links are read from the back end in place of a mailbox or phone. Failures are put in
 * front of single requests, so that the tests can show what the user may simply repeat and what
 * has already taken effect. Where a sign-in succeeds, the home tab is the sign of it.
 */
import type { Locator, Page } from '@playwright/test';

import { expect, test } from './fixtures';
import { enterCode } from './steps';
import { seeToast } from './toasts';

/**
 * Stands for a finished sign-in, since the landing page doesn't have it.
 */
const tabs = (page: Page) => page.getByTestId('bottom_tab_home');

async function enterEmail(page: Page, email: string) {
  await page.getByTestId('auth_email_input').fill(email);
  await page.getByTestId('auth_continue_btn').click();
}

async function enterPhone(page: Page, number: string) {
  await page.getByTestId('auth_phone_btn').click();
  await page.getByTestId('auth_phone_input').fill(number);
  await page.getByTestId('auth_continue_btn').click();
}

test.beforeEach(async ({ page }) => {
  await page.goto('/');
  await page.getByTestId('landing_signup_btn').click();
});

test('a newcomer signs up with an e-mail address and its code', async ({ page, backEnd }) => {
  await enterEmail(page, 'not an address');
  await seeToast(page, 'Email is Invalid');

  const email = 'newcomer@example.com';
  await enterEmail(page, email);
  const code = await backEnd.code(email);
  // Picks a code that is surely wrong: '0000', unless that is the real one, and then '1111'.
  await enterCode(page, code === '0000' ? '1111' : '0000');
  const complaint = page.getByText('OTP code invalid');
  await expect(complaint).toBeVisible();
  // Gives the distance from the top of the page, or 0 for an element without a box. A larger value
  // for the complaint means that it stands below the field.
  const top = (part: Locator) => part.boundingBox().then((box) => box?.y ?? 0);
  expect(await top(complaint)).toBeGreaterThan(await top(page.getByRole('textbox'))); // no toast
  // The next digit begins a new code.
  await page.keyboard.press(code.charAt(0));
  await expect(complaint).toBeHidden();
  // Removes the digit typed above, so the full code is entered into an empty field.
  await page.keyboard.press('Backspace');
  await backEnd.fault({ path: 'auth/verify-otp', status: 503 });
  await enterCode(page, code);
  await seeToast(page, 'something went wrong'); // the code is good
  // Pressing the button sends the code again without typing, so the field must have kept it
  // through the failure.
  await page.getByTestId('auth_confirm_otp_btn').click();
  await expect(tabs(page)).toBeVisible();

  await page.reload();
  await expect(tabs(page)).toBeVisible();
});

test('a phone number gets a code, and the next one only after a while', async ({
  page,
  backEnd,
  provokes,
}) => {
  await enterPhone(page, '81112222');
  await expect(page.getByTestId('auth_otp_phone')).toHaveText('+65-81112222');
  const code = await backEnd.code('65-81112222');

  // A second request sends no code, and tells how long to wait.
  await backEnd.set({ clock: 20_000 });
  await page.getByTestId('back_btn').click();
  provokes('SignInOTP.@onSendPhoneOTP');
  await page.getByTestId('auth_continue_btn').click();
  // The clock was moved on between the two requests and real time passes as well, so the pattern
  // accepts anything from 10 to 40 seconds.
  await expect(page.getByText(/Please wait (40|[1-3]\d) seconds/)).toBeVisible();

  // The first code must still work after the refused request.
  await enterCode(page, code);
  await expect(tabs(page)).toBeVisible();
});

test('a forgotten password is replaced by a mailed link', async ({ page, backEnd }) => {
  const email = 'budi@example.com';
  await enterEmail(page, email);
  await page.getByTestId('auth_password_btn').click();
  await page.getByTestId('auth_password_input').fill('forgotten');
  await page.getByTestId('auth_confirm_password_btn').click();
  await seeToast(page, 'incorrect email address or password');

  // A user who has gone back before the mail is sent stays on that page.
  const forgot = page.getByTestId('auth_forgot_password_link');
  const sending = await backEnd.fault({ path: 'password/forgot', hold: true });
  // Both waits are set up before the action that triggers them. Awaiting the request makes sure
  // that it is under way before the user goes back, and awaiting the response that it has arrived
  // before the page is checked.
  const asked = page.waitForRequest('**/password/forgot');
  await forgot.click();
  await asked;
  await page.getByTestId('back_btn').last().click();
  const sent = page.waitForResponse('**/password/forgot');
  await sending.release();
  await sent;
  // This button belongs to the page the user went back to, so pressing it shows that the late
  // reply didn't lead them away.
  await page.getByTestId('auth_password_btn').click();

  await forgot.click();
  await expect(page.getByText('We have sent a password reset email to')).toBeVisible();
  // Fetches the link outside the page, as a mail program elsewhere might. The open page has to
  // move on to the new password by itself.
  await page.request.get(await backEnd.resetLink(email));

  const password = page.getByPlaceholder('New Password');
  const repeated = page.getByPlaceholder('Confirm Password');
  await password.fill('new-secret');
  await repeated.fill('new-secrets');
  await page.getByText('Save').click();
  await expect(page.getByText('Password does not match')).toBeVisible();
  await repeated.fill('new-secret');
  // The first request has already changed the password, and its code can't be used again.
  await backEnd.fault({ path: 'password/reset', after: true, drop: true });
  // Together with the fault above, this needs three presses of Save: the first loses the reply to
  // the reset, the second gets as far as signing in and fails there, and the third succeeds.
  await backEnd.fault({ path: 'auth/login', status: 500 });
  await page.getByText('Save').click();
  await seeToast(page, 'Failed to reset password');
  await page.getByText('Save').click();
  await seeToast(page, 'There was an error while logging in');
  await page.getByText('Save').click();
  await expect(tabs(page)).toBeVisible();
  expect((await backEnd.record('user', 2)).password).toBe('new-secret');
});

test('signing in works with a full browser storage', async ({ page, backEnd, provokes }) => {
  await page.evaluate(() => {
    // Fills the storage with ever smaller pieces, from 4194304 characters down to 1. The inner
    // loop has no end of its own: setItem throws when a piece no longer fits, and the catch leads
    // on to half the size. Afterwards there is no room even for a tiny entry.
    for (let size = 2 ** 22; size >= 1; size /= 2) {
      try {
        for (let n = 0; ; n += 1) localStorage.setItem(`full${size}.${n}`, 'x'.repeat(size));
      } catch {}
    }
  });
  provokes('QuotaExceededError'); // several modules report it, some only after the tabs are there
  await enterEmail(page, 'ana@example.com');
  await enterCode(page, await backEnd.code('ana@example.com'));
  await expect(tabs(page)).toBeVisible();
});

test('an account of another service signs in, unless its address has a password here', async ({
  page,
}) => {
  const accounts = ['ana@example.com', 'gita@example.com']; // Ana has a password here
  // Each prompt takes the next address from the list, so the first attempt uses the one that is
  // refused and the second the other.
  page.on('dialog', (dialog) => void dialog.accept(accounts.shift()));
  await page.getByTestId('auth_facebook_btn').click();
  await seeToast(page, 'This email has already been taken');
  await page.getByTestId('auth_facebook_btn').click();
  await expect(tabs(page)).toBeVisible();
});

test('a user who is live on another device can’t sign in', async ({ page }) => {
  await enterEmail(page, 'indra@example.com');
  await page.getByRole('button', { name: 'Got it, thanks!' }).click();
  // After the message is closed, the same form accepts another account, so the block concerns the
  // first one and not the device.
  await enterEmail(page, 'ana@example.com');
  await expect(page.getByTestId('auth_otp_email')).toHaveText('ana@example.com');
});

test('a banned account is told so and finds the support', async ({ page, backEnd }) => {
  await enterPhone(page, '80000005');
  // The number is typed without the country code, but the back end files the code under both
  // parts.
  await enterCode(page, await backEnd.code('65-80000005'));
  await expect(page.getByText('Your account has been banned')).toBeVisible();
  await expect(page.getByText('+6580000005')).toBeVisible();
  await page.getByText('Contact Vemora').click();
  // The support opens outside the page, so the check looks for one recorded attempt to open an
  // address.
  await expect.poll(() => backEnd.did('open-url')).toHaveLength(1);
});
