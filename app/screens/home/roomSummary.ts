/*
 * Turns a room and its loaded messages into the caption, icon, unread count and time of its row.
 * summarizeRoom goes through the cases by priority: removed, failed to send, newly added, newest
 * message, still loading, empty room. Just the newest message case goes on to describeMessage,
 * which words announcements about members itself and leaves other kinds to summarizeContent.
 */
import { contentKinds, isWritten, summarizeContent } from '@/components/chat/contentKinds';
import { fill, type TextKey } from '@/i18n';
import type { RoomMessage, SentContent } from '@/models/messages';
import type { ChatRoom } from '@/models/records';
import type { IconGlyph } from '@/theme/iconSets';
import { formatThreadDate } from '@/utils/chatDates';

interface RoomSummary {
  caption: string;
  icon?: IconGlyph | undefined; // of the kind of message
  unread: number;
  time: string; // a text key, or ready to show
  isFailed?: boolean;
}

/** A room's newest message in one line. */
function describeMessage(
  message: RoomMessage,
  content: SentContent,
  ownId: string,
  t: (key: TextKey) => string
) {
  const { sender } = message;
  // A message still being sent has a tempId, and one without a sender also counts as the user's
  // own.
  const isOwn = 'tempId' in message || !sender || sender.id === ownId;
  const name = isOwn ? t('general:GENERAL_YOU') : sender.displayName;

  // Announcements about members are told by the users in their meta. A type with users that is not
  // listed below gives a blank caption.
  if ('users' in content.meta) {
    const { users } = content.meta;
    const [user] = users;
    // The admin texts speak of the first user only, while the added and removed texts join the
    // names of all.
    const isAboutOneself = user?.id === ownId;
    const members = users.map(({ displayName }) => displayName).join(', ');
    switch (content.type) {
      case 'announcementMemberAdded':
        return fill(t('home:ADMIN_ADDED_MEMBERS'), { sender: name, members });
      case 'announcementMemberRemoved':
        return fill(t('home:ADMIN_REMOVED_MEMBERS'), { sender: name, members });
      case 'announcementAdminAssigned':
        return isAboutOneself
          ? t('home:ADMIN_GIVEN_SUBTITLE')
          : fill(t('home:ADMINS_ADDED_SUBTITLE'), { user: user?.displayName ?? '' });
      case 'announcementAdminRemoved':
        return isAboutOneself
          ? t('home:ADMIN_TAKEN_SUBTITLE')
          : fill(t('home:ADMIN_REMOVED_SUBTITLE'), { user: user?.displayName ?? '' });
      default:
        return '';
    }
  }

  const text = summarizeContent(content, name, t);
  // Written text needs the name in front, as in "Budi: Hi". Other kinds get the name through
  // summarizeContent, as in "Budi shared photo".
  return isWritten(content) ? `${name}: ${text}` : text;
}

/**
 * The texts for a room's row: its newest message, or that the user was added or removed. `chats` is
 * undefined until the messages have loaded.
 */
export function summarizeRoom(
  { member, createdAt }: ChatRoom,
  chats: RoomMessage[] | undefined,
  ownId: string,
  t: (key: TextKey) => string
): RoomSummary {
  // Relies on the messages being sorted newest first.
  const newest = chats?.[0];
  const { unreadCount: unread, role } = member;
  const sentAt = newest?.tempDate ?? newest?.createdAt;
  const time = sentAt ? formatThreadDate(sentAt) : '';

  if (member.status === 'removed') {
    const at = member.removed?.at;
    return {
      caption: t('home:REMOVED_GROUP_SUBTITLE'),
      unread: 0,
      time: at ? formatThreadDate(at) : '',
    };
  }
  // Looks through all loaded messages, since a newer one may have arrived after the failure.
  if (chats?.some(({ isFailed }) => isFailed)) {
    return { caption: t('home:MESSAGE_FAILED_SUBTITLE'), unread, time, isFailed: true };
  }
  if (role === 'member' && !member.onboard?.group) {
    return { caption: t('home:ADDED_GROUP_SUBTITLE'), unread, time };
  }
  if (newest) {
    // An unknown message, for instance from a newer version of the app, must not crash the page.
    const content: SentContent | undefined = newest.contents?.[0];
    // An empty caption keeps the row, its time and its unread count.
    if (!content?.meta) return { caption: '', unread, time };
    const { icon } = contentKinds[content.type] ?? {};
    return { caption: describeMessage(newest, content, ownId, t), icon, unread, time };
  }
  // Undefined is still loading, so nothing is claimed yet. An empty list goes on to the texts for
  // a room without messages.
  if (!chats) return { caption: '', unread, time };
  return role === 'owner'
    ? { caption: t('home:CREATED_GROUP_SUBTITLE'), unread: 0, time: formatThreadDate(createdAt) }
    : { caption: t('home:ADDED_GROUP_SUBTITLE'), unread: 0, time: '' };
}
