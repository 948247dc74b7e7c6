/*
 * Changes the profile picture from the gallery, then scrolls another user's profile between its
 * pages.
 */
import { expect, test } from './fixtures';

test.use({ user: 1 });

test('a new picture comes from the gallery, and the pages of a profile follow the finger', async ({
  phone,
  backEnd,
}) => {
  await phone.openPage('Profile');
  phone.chooses('photo.jpg');
  await phone.press('profile_picture');
  await phone.press('Change picture');
  await phone.press('crop_done_btn');
  await expect
    .poll(async () => (await backEnd.record('user', 1)).avatar)
    .toContain('/files/uploads/');

  await phone.openPage('PublicProfile', { userId: 2 });
  // Sizes are given by hand, because the engine does no layout.
  await phone.layOut('profile_details', 390, 240);
  await phone.layOut('profile_pages', 390, 700);
  await phone.sees('First try at Ana');
  await phone.press('Recipes');
  await phone.rest();
});
