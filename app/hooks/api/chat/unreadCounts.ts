/** How many messages of a room the user hasn't read. The room's row on Home shows it. */
import { isAnnouncement } from '@/models/messages';
import type { ChatMessage, ChatRoom, MessageContent, Time } from '@/models/records';

import { patchLocally } from '../cache/optimisticUpdates';
import { patchRecords, withFields } from '../cache/patchCache';
import { gcQueryKeys } from '../cache/queryKeys';
import { countAgain, messagesOf, ownId, patchMember, type Member } from './chatCache';

const isToRead = ({ sender, contents }: Partial<ChatMessage>) =>
  sender?.id !== ownId() && contents !== undefined && !isAnnouncement(contents[0]);

const countUnread = (messages: ChatMessage[], since: Time) =>
  messages.filter((message) => message.createdAt > since && isToRead(message)).length;

const patchUnread = (roomId: string, change: (count: number, member: Member) => number) =>
  patchMember(roomId, (member) => ({
    ...(member.unread !== undefined && { unread: change(member.unread, member) }),
    ...(member.unreadCount !== undefined && { unreadCount: change(member.unreadCount, member) }),
  }));

/**
 * A new message. The server's count may include it already, so the loaded messages are counted
 * instead, if they reach back to the last one read or to where the user joined.
 */
export function incrementUnread(roomId: string) {
  patchUnread(roomId, (count, { haveReadUntil = '' }) => {
    const messages = messagesOf(roomId);
    const newer = messages.filter(({ createdAt }) => createdAt > haveReadUntil);
    const entry = newer.find(({ contents }) => letsIn(contents?.[0], ownId()))?.createdAt;
    const isKnown = entry !== undefined || (haveReadUntil && newer.length < messages.length);
    if (isKnown) return Math.max(count, countUnread(newer, entry ?? haveReadUntil));
    countAgain([gcQueryKeys.userRooms], 3000); // there may be more unread messages than are loaded
    return count + 1;
  });
}

const letsIn = (content: MessageContent | undefined, userId: string) =>
  content?.type === 'announcementMemberAdded' && content.meta.users.some(({ id }) => id === userId);

/** The user has read the room up to this time. Messages that came since stay unread. */
export function updateHaveReadUntil(roomId: string, haveReadUntil: Time) {
  patchMember(roomId, () => ({ haveReadUntil }));
  patchUnread(roomId, () => countUnread(messagesOf(roomId), haveReadUntil));
}

/** Optimistic: the count goes to 0 whatever the server answers, and counts on from there. */
export function clearUnreadCount(roomId: string) {
  patchLocally(() =>
    patchRecords<ChatRoom>([gcQueryKeys.userRooms], (room) => {
      const { unreadCount, haveReadUntil: known = '' } = room.member;
      if (room.id !== roomId || unreadCount === 0) return room;
      const haveReadUntil = messagesOf(roomId).reduce(
        (latest, { createdAt }) => (createdAt > latest ? createdAt : latest),
        known
      );
      return withFields(room, { member: { ...room.member, unreadCount: 0, haveReadUntil } });
    })
  );
}
