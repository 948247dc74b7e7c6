/*
 * Saves a new picture, logs out and signs in as someone else on the same phone, checking in
 * between that nothing of the first user stays behind in the secrets or the notification topics.
 */
import { expect, test } from './fixtures';

test.use({ user: 1 });

test('a new picture is saved, and the next user of the phone signs in', async ({
  phone,
  backEnd,
}) => {
  await phone.openPage('Settings Edit Profile');
  phone.chooses('photo.jpg');
  await phone.press('Change picture');
  await phone.press('crop_done_btn');
  await phone.press('save_profile_btn');
  await phone.sees('Successfully updated.');
  const saves = (await backEnd.requests('user/1', 'POST')).map(({ body }) => body);
  // The same path also receives other changes, such as the push token, so one matching body is
  // enough.
  expect(saves).toContainEqual({ avatar: expect.stringMatching(/^http/) });

  await phone.press('logout_btn');
  await phone.press('popup_primary_btn');
  await phone.sees('Continue with phone');
  expect([...phone.device.secrets]).toEqual([]);
  await expect.poll(() => phone.device.asynchronousStore.get('groupsNotifTopics')).toBe('[]');

  await phone.type('auth_email_input', 'budi@example.com');
  await phone.press('auth_continue_btn');
  await phone.type('OTP code verification', await backEnd.code('budi@example.com'));
  await phone.press('auth_confirm_otp_btn');
  await phone.press('bottom_tab_profile');
  await phone.sees('@budi');
});
