import { expect, test } from './fixtures';

test.use({ user: 1 });

test('a comment is written', async ({ phone }) => {
  await phone.openPage('Recipe Comments', { id: 1 });
  await phone.type('comment_input', 'Made it twice');
  await phone.press('comment_send_btn');
  await phone.sees('Made it twice');
});

test('a post with a photo is sent, also while the user is at another app', async ({
  phone,
  backEnd,
}) => {
  await phone.openPage('Question Submission');
  await phone.type('post_comment', 'How long does sambal keep?');
  phone.chooses('sambal.jpg');
  await phone.press('add_media_btn');
  await phone.press('Photos');
  await phone.view('photo_tile');
  await phone.press('publish_btn');
  phone.leave();
  await expect.poll(() => backEnd.requests('review/create-submission')).toHaveLength(1);
  phone.comeBack();
  await phone.sees('Your post has been published');
  const [upload] = await backEnd.requests('files/uploads/*', 'PUT');
  expect(upload?.headers).toMatchObject({ 'content-type': 'image/jpeg' });
});
