/*
 * Delays the feed's first answer until the user has scrolled down, then has another user post
 * twelve questions and cuts the realtime connection, and expects one of those questions on the
 * screen.
 */
import { test } from './fixtures';

test.use({ user: 1 });

test('the feed is never blank, however much is new to who is not at its top', async ({
  phone,
  backEnd,
}) => {
  // Set before the page opens, so the answer can't arrive ahead of the scroll.
  const feed = await backEnd.fault({ path: 'feed', hold: true });
  await phone.openPage('Feed Stories');
  await phone.scroll('feed', 300); // past grey shapes
  await feed.release();
  await phone.sees('Kirana shared a new recipe');
  await backEnd.connected('realtime');
  await phone.rest(); // each connection refetches the feed, maybe with half of what follows

  const budi = await backEnd.as(2);
  const question = { type: 2, title: 'Who has a wok to lend?', comment: 'For a night', photos: [] };
  for (let count = 12; count > 0; count -= 1) await budi.post('review/create-submission', question);
  await backEnd.cut('realtime', 0);
  await phone.sees('Budi asked a question');
});
