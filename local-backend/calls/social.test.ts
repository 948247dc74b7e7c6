/*
 * Sends requests to one running backend as different users and checks both the replies and the
 * notifications that follow. Records with fixed ids are first put in place through the
 * `_test/data` calls, then users act on them. What an action caused is measured by how much each
 * inbox has grown since the last look, so a test looks once before it acts. The cases cover
 * reactions, comments with mentions, and the marks of read notifications.
 */
import type { Notification } from '../../app/models/records';
import { runBackend } from '../testing';

const { ask } = runBackend();

/**
 * Asks for 100 at once because `watch` compares lengths: an inbox longer than the page would seem
 * to stop growing.
 */
const inbox = async (as: number) =>
  (await ask('GET notification-log?count=100', { as })).body.data as Notification[];
/** The types of the notifications that the users got since the last time. */
function watch(...users: number[]) {
  // Holds the length of each inbox at the last look. With 3 known and 5 now, the first 2 are new,
  // which relies on the inbox being newest first and on nothing being removed in between.
  const known = new Map<number, number>();
  const look = async () => {
    const seen = [];
    for (const user of users) {
      const all = await inbox(user);
      seen.push(all.slice(0, all.length - (known.get(user) ?? 0)).map(({ type }) => type));
      known.set(user, all.length);
    }
    return seen;
  };
  return look;
}

const recipeOf2 = () => ask('POST _test/data/recipe/901', { body: { publisher: { user_id: 2 } } });
const postOf2 = () =>
  ask('POST _test/data/review/902', {
    body: { user_id: 2, type: 2, photos: '[]', recipe_id: null },
  });
const streamOf2 = () =>
  ask('POST _test/data/live-streaming/903', { body: { user_id: 2, type: 1, status: '3' } });

// The columns are a label, the maker of the record, the call, the reply's field for the caller's
// own reaction, and the type of notification that the owner should get.
test.each([
  ['recipe', recipeOf2, 'recipe-like/toggle?recipe_id=901', 'is_liked', 10],
  ['post', postOf2, 'review-like/toggle?review_id=902', 'liked', 2],
  ['livestream', streamOf2, 'live-streaming-like/toggle?live_streaming_id=903', 'is_liked', 15],
])('reacting to a %s toggles, and its owner is told once', async (_, make, path, own, type) => {
  await make();
  const news = watch(1, 2);
  // This result is dropped. It sets the starting point, so that older notifications don't count.
  await news();
  // Returns the caller's reaction and the total. The total has one of two names, depending on the
  // kind of record.
  const react = async (kind?: number, as = 1) => {
    const { body } = await ask(`GET ${path}${kind ? `&type=${kind}` : ''}`, { as });
    return [body[own], body.likes ?? body.likes_count];
  };
  // Without a type the reaction is 2. Sending 5 replaces it, so the total stays 1; user 2 adds
  // another; sending 5 again takes the first one back, which leaves 0 and a total of 1.
  expect(await react()).toEqual([2, 1]);
  expect(await react(5)).toEqual([5, 1]);
  expect(await react(1, 2)).toEqual([1, 2]);
  expect(await react(5)).toEqual([0, 1]);
  // User 1 called three times, yet user 2 is told once, and not at all about the reaction to their
  // own record.
  expect(await news()).toEqual([[], [type]]);
  expect((await ask(`GET ${path}&type=9`, { as: 1 })).status).toBe(400);
});

test.each([
  ['recipe', recipeOf2, 901, 8],
  ['review', postOf2, 902, 7],
])(
  'a comment on a %s is told to its owner and to whom it mentions',
  async (kind, make, id, type) => {
    await make();
    const news = watch(1, 2, 13);
    await news();
    const key = `${kind}_id`;
    // The first mention tests accents, spaces, a hyphen and an apostrophe in a name. The one with
    // "+" isn't a mention of a user, and the last names the author, who isn't told.
    const comment = "@Café Lia-Rose O'Neil#13 try +Soto Ayam#2 , @Ana#1 did";
    const create = (as: number, body: object) => ask(`POST ${kind}-comment/create`, { as, body });
    const { body: first } = await create(1, { [key]: id, comment });
    await create(2, { [key]: id, comment: 'Thanks' });
    // The owner's reply "Thanks" adds nothing for anyone: user 2 has one notification, and user 13
    // has the mention.
    expect(await news()).toEqual([[], [type], [9]]);
    expect(first).toEqual({
      id: first.id,
      [key]: id,
      comment,
      created_at: first.created_at,
      user: { id: 1, name: 'Ana', avatar: first.user.avatar },
    });

    const list = async (as: number) =>
      (await ask(`GET ${kind}-comment/get-by-${kind}?${key}=${id}`, { as })).body.data.map(
        (one: { comment: string }) => one.comment
      );
    // Each attempt must fail: editing or deleting another user's comment, an empty or absent text,
    // and an unknown record. The title is part of the comparison so that a failure shows which
    // attempt it was.
    for (const [title, as, body] of [
      [`edit/${first.id}`, 2, { comment: 'Mine' }],
      [`edit/${first.id}`, 1, { comment: '' }],
      [`${first.id}/delete`, 2, {}],
      ['create', 1, { [key]: id }],
      ['create', 1, { [key]: 77777, comment: 'Hm' }],
    ] as const) {
      const { status } = await ask(`POST ${kind}-comment/${title}`, { as, body });
      expect([title, status >= 400 && status < 500]).toEqual([title, true]);
    }
    // Shows that the refused attempts changed nothing.
    expect(await list(1)).toEqual([comment, 'Thanks']);
    await ask(`POST ${kind}-comment/edit/${first.id}`, { as: 1, body: { comment: 'Edited' } });
    await ask(`GET ${kind}-comment/report/${first.id}`, { as: 3 });
    // A report hides the comment from user 3, who sent it, and not from user 1.
    expect([await list(1), await list(3)]).toEqual([['Edited', 'Thanks'], ['Thanks']]);
    await ask(`POST ${kind}-comment/${first.id}/delete`, { as: 1 });
    expect(await list(1)).toEqual(['Thanks']);
  }
);

test('reading one notification and reading all leave different marks', async () => {
  for (const id of [901, 902])
    await ask(`POST _test/data/notification-log/${id}`, {
      body: { user_id: 14, type: 1, is_read: false, is_global_read: false, created_at: '' },
    });
  const unread = async () => (await ask('GET notification-log/is-unread', { as: 14 })).body;
  const marks = async () =>
    (await inbox(14)).map(({ id, is_read, is_global_read }) => [id, is_read, is_global_read]);
  expect((await ask('GET notification-log/read/901', { as: 2 })).status).toBe(403);
  await ask('GET notification-log/read/901', { as: 14 });
  // Still true, because 902 hasn't been read.
  expect(await unread()).toBe(true);
  await ask('GET notification-log/read-all', { as: 14 });
  expect(await unread()).toBe(false);
  // Reading 901 by itself sets both marks, while reading all sets just `is_read` on 902 and leaves
  // 901 as it was. The inbox may hold other notifications, so the match is partial.
  expect(await marks()).toEqual(
    expect.arrayContaining([
      [901, true, true],
      [902, true, false],
    ])
  );
});
