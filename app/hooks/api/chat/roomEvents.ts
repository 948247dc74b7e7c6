/** What the server announces about a room: new messages, and who joins, leaves or leads it. */
import { isAnnouncement } from '@/models/messages';
import type { ChatMessage } from '@/models/records';
import { onSignOut } from '@/services/session';

import {
  addMembers,
  addNewMessage,
  filterRemovedMember,
  ownId,
  sortGroup,
  updateMemberRole,
  updateMyRole,
  updateMyStatus,
} from './chatCache';
import { incrementUnread } from './unreadCounts';

const ownMessages = new Map<string, ChatMessage[]>();
onSignOut('ownMessages', () => ownMessages.clear());

/** The user's own messages in a room since signing in, from any device. */
export const announcedOwn = (roomId: string) => ownMessages.get(roomId) ?? [];

/** Handles a message that the server sent for a room. */
export function applyRoomEvent(message: ChatMessage, roomId: string) {
  const isOwn = message.sender.id === ownId();
  const [content] = message.contents;
  // The user's own messages show since they were sent; only announcements are new here.
  if (!isOwn || isAnnouncement(content)) addNewMessage(roomId, message);
  else ownMessages.set(roomId, [...announcedOwn(roomId), message]);

  switch (content.type) {
    case 'announcementAdminAssigned':
    case 'announcementAdminRemoved': {
      const role = content.type === 'announcementAdminAssigned' ? 'admin' : 'member';
      const [member] = content.meta.users;
      if (member) updateMemberRole(roomId, member.id, role);
      if (member?.id === ownId()) updateMyRole(roomId, role);
      break;
    }
    case 'announcementMemberAdded':
      addMembers(
        roomId,
        content.meta.users.map((user) => ({ ...user, role: 'member' }))
      );
      break;
    case 'announcementMemberRemoved': {
      const [member] = content.meta.users;
      if (member) filterRemovedMember(roomId, member.id);
      if (member?.id === ownId()) updateMyStatus(roomId, 'removed');
      break;
    }
    default:
      if (!isOwn) incrementUnread(roomId);
  }
  sortGroup(roomId);
}
