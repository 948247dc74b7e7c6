/*
 * Runs the app on a simulated phone as user 1 and checks that a chat keeps its state when the user
 * leaves it, be it for another app or another page. User 2 writes through the back end, which also
 * tells how many messages count as unread.
 */
import type { ChatRoomDetail } from '../../app/models/records';
import { expect, test } from './fixtures';

test.use({ user: 1 });

test('messages that arrive while the user is at another app are marked as new', async ({
  phone,
  backEnd,
}) => {
  const [ana, budi] = [await backEnd.as(1), await backEnd.as(2)];
  const say = (caption: string) => {
    const contents = [{ type: 'text', meta: { caption }, tags: [] }];
    return budi.post('v1/gc/rooms/messages', { roomId: '40', contents });
  };
  const unread = async () => (await ana.get<ChatRoomDetail>('v1/gc/users/rooms/40')).member.unread;

  await phone.openPage('Group Chat', { id: '40' });
  await phone.sees('The answer is always nasi goreng.');
  await expect.poll(unread).toBe(0);
  await say('Seen at once');
  await phone.sees('Seen at once');
  await expect.poll(unread).toBe(0);
  phone.leave();
  await say('Anybody?');
  await phone.rest();
  // Read once and not polled: the count must be 1 before the user returns, since returning sets it
  // to 0 again.
  expect(await unread()).toBe(1);
  phone.comeBack();
  await phone.sees('1 unread message');
  await expect.poll(unread).toBe(0);
});

test('a half-written message stays in its room, whichever way it is opened', async ({ phone }) => {
  await phone.openPage('Recipe', { recipeId: 1 });
  phone.pressPush({ goto: 'Group Chat', id: '40' });
  await phone.type('chat_input', 'Half a thought');
  // Closes the chat, which the push had opened above the recipe. The next close leads to the list,
  // where the room is opened the ordinary way.
  phone.closePage();
  await phone.sees('Smoky fried rice');
  phone.closePage();
  await phone.press('Weeknight Rescue');
  await phone.sees('Half a thought');
});
