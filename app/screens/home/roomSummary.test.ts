/*
 * Checks the line that a room shows in the list, and how captions with tags are written out. Small
 * builders make a room, a message and its content, and the tests override just the fields that
 * matter to them. The reader is the user with id '1' throughout, so a sender '1' is the user and
 * '2' is somebody else.
 */
import { getTranslation } from '@/i18n';
import { readableCaption, type RoomMessage } from '@/models/messages';
import type { ChatRoom, MessageContent } from '@/models/records';

import { summarizeRoom } from './roomSummary';

const { t } = getTranslation();
const now = new Date().toISOString();

/**
 * An active member who is past the "added" notice, because onboard.group is set, with 4 unread
 * messages. Tests pass member fields to leave that state.
 */
const room = (member: Partial<ChatRoom['member']> = {}): ChatRoom => ({
  id: '7',
  title: 'Bakers',
  picture: '',
  createdAt: now,
  memberCount: 3,
  member: {
    role: 'member',
    status: 'active',
    onboard: { group: { purposes: [] } },
    unreadCount: 4,
    ...member,
  },
});

const from = (id: string, content: MessageContent): RoomMessage => ({
  _id: 'a',
  createdAt: now,
  pinned: null,
  sender: { id, displayName: 'Budi' },
  contents: [content],
});
const text = (caption: string): MessageContent => ({ type: 'text', meta: { caption }, tags: [] });
/**
 * Ids count from '1', so the first person named is the reader: Ana is the user, Citra is '2'.
 */
const people = (...names: string[]) =>
  names.map((displayName, index) => ({
    id: String(index + 1),
    displayName,
    username: '',
    picture: '' as const,
  }));

const caption = (...chats: RoomMessage[]) => summarizeRoom(room(), chats, '1', t).caption;

test('the newest message in one line, by what it holds', () => {
  const photo = { type: 'image', meta: { caption: '', url: 'http://a/b.jpg' }, tags: [] } as const;
  expect(caption(from('2', text('Hi')))).toBe('Budi: Hi');
  expect(caption(from('1', text('Hi')))).toBe('You: Hi');
  expect(caption(from('2', { ...photo, tags: [] }))).toBe('Budi shared photo');
  expect(caption(from('2', { ...photo, meta: { ...photo.meta, caption: 'Look' }, tags: [] }))).toBe(
    'Budi: Look'
  );
  // In a replacement string, $& stands for the matched text. The title must come through as typed,
  // which a plain replace with a string would not give.
  expect(caption(from('2', { type: 'recipe', meta: { id: '3', caption: '$& pie' } }))).toBe(
    'Budi shared "$& pie" recipe.'
  );
  expect(
    caption(from('2', { type: 'announcementMemberAdded', meta: { users: people('Ana', 'Citra') } }))
  ).toBe('Budi added Ana, Citra');
  // Ana has id '1' here, so the text addresses the reader instead of naming her.
  expect(
    caption(from('2', { type: 'announcementAdminAssigned', meta: { users: people('Ana') } }))
  ).toBe('You are now an admin');
});

test('the user’s own status in the room comes before the last message', () => {
  const unsent = { tempId: 'x', tempDate: now, contents: [text('Hi')], roomId: '7' } as const;
  const failed = { ...unsent, contents: [text('Hi')], isFailed: true } as RoomMessage;
  // The failed message is second, behind a newer one that arrived, and must be reported all the
  // same.
  const chats = [from('2', text('Hi')), failed];
  const summary = (member: Partial<ChatRoom['member']>, messages = chats) =>
    summarizeRoom(room(member), messages, '1', t);

  // The default chats hold a failed message and the room has 4 unread, yet removal wins over both.
  expect(summary({ status: 'removed', removed: { at: now } })).toMatchObject({
    caption: 'You have been removed',
    unread: 0,
  });
  expect(summary({})).toMatchObject({ caption: 'Your message failed to send.', unread: 4 });
  // Without onboard.group a member sees the notice even though a message is there. The owner in
  // the next check skips that branch and gets the text for an empty room.
  expect(summary({ onboard: {} }, [from('2', text('Hi'))]).caption).toBe('You have been added.');
  expect(summary({ role: 'owner', onboard: {} }, []).caption).toBe('You created this group');
  expect(summary({}, []).time).toBe('');
});

test('there is no summary before the messages have loaded, or for a broken message', () => {
  // Undefined means still loading, so the unread count stays while the caption is blank.
  expect(summarizeRoom(room(), undefined, '1', t)).toMatchObject({ caption: '', unread: 4 });
  // No contents, an empty list, and a content without meta: each must end in a blank caption, not
  // in an exception.
  const odd = [undefined, [], [{ type: 'poll' }]];
  for (const contents of odd) {
    expect(caption({ ...from('2', text('Hi')), contents } as RoomMessage)).toBe('');
  }
});

test('tags are written out, and a mark without its tag leaves the id', () => {
  const recipe = { id: 'ab12', type: 'recipe', meta: { id: '3', caption: 'Laksa' } } as const;
  // Only ab12 has a tag, so it becomes Laksa, while cd34 loses its marks and stays as an id.
  const content = { ...text('Try <##>ab12<##> or <##>cd34<##>'), tags: [recipe] } as MessageContent;
  expect(readableCaption(content)).toBe('Try Laksa or cd34');
});

test('a link reads as the address that it opens, whatever its sender calls it', () => {
  // The caption and the address differ on purpose: the text must show where the link leads.
  const meta = { caption: 'https://bank.example', url: 'https://thief.example' };
  const content = { ...text('See <##>ab12<##>'), tags: [{ id: 'ab12', type: 'link', meta }] };
  expect(readableCaption(content as MessageContent)).toBe('See https://thief.example');
});
