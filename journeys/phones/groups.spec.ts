/*
 * Walks through the forms for a new group as its leader, user 1. The first test fills in every
 * step, invites two people and then compares the request that reached the back end with what was
 * typed. The second leaves two half-filled forms open and lets a push lead elsewhere.
 */
import { expect, test } from './fixtures';

test.use({ user: 1 });

test('a group is made, and its leader looks after it', async ({ phone, backEnd }) => {
  await phone.openPage('Create Group');
  await phone.press('Get started');
  phone.chooses('photo.jpg');
  await phone.press('Group picture');
  await phone.press('crop_done_btn');
  await phone.type('group_name_input', 'Sambal & Friends');
  await phone.type('Description', '1. Wash hands\n2. Be kind');
  // Sends a blur to the description field. After it, each typed line is a rule of its own, and the
  // second can be pressed as "Edit: Be kind".
  phone.keyboard(false);
  await phone.press('Edit: Be kind');
  await phone.type('Description 2', 'Be kind to beginners');
  await phone.press('Reorder');
  await phone.sees('Be kind to beginners');
  await phone.press('Done');
  await phone.rest();
  const next = () => phone.press('create_group_next_btn');
  await next();
  await phone.sees('Preview of');
  await next();
  await phone.press('Get collaboration');
  await next();
  for (const name of ['Budi', 'Maya']) {
    await phone.type('people_search', name);
    await phone.sees(name.toLowerCase());
    await phone.press(name);
  }
  await next();
  await phone.press('popup_primary_btn');
  await phone.press('Sambal & Friends');
  await phone.press('Sambal & Friends');
  await phone.sees('Invited (2)');
  const [made] = await backEnd.requests('v1/gc/rooms', 'POST');
  // The typed numbers "1. " and "2. " are gone, and the second rule has its edited text.
  expect(made?.body).toMatchObject({ description: ['Wash hands', 'Be kind to beginners'] });
});

test('two open forms each ask before a push closes them', async ({ phone }) => {
  await phone.sees('Weeknight Rescue');
  for (const name of ['Soup', 'Sambal']) {
    phone.openLink({ $deeplink_path: 'Create Group' });
    await phone.press('Get started');
    await phone.type('group_name_input', name);
  }
  phone.pressPush({ goto: 'cook' });
  // In reverse order of opening: the form on top asks first.
  for (const name of ['Sambal', 'Soup']) {
    await phone.sees(name);
    await phone.sees('Are you sure want to leave?');
    await phone.press('popup_primary_btn');
  }
  await phone.sees('Top Collections');
});
