/** How cached rooms, members and messages follow what happens in the rooms. */
import { isAnnouncement } from '@/models/messages';
import type { ChatMessage, ChatRoom, Membership, RoomMember, Time } from '@/models/records';
import { onSignOut } from '@/services/session';
import { getOwnId } from '@/store/ownId';

import { changeLasting } from '../lateReplies';
import type { Page } from '../pagedList';
import { addRecord, patchEntries, patchRecords, withFields } from '../patchCache';
import { queryClient } from '../queryClient';
import { gcQueryKeys } from '../queryKeys';

/** A room as the list of rooms holds it, or as its own record; the optional fields are in one of them. */
type Room = Pick<ChatRoom, 'id' | 'memberCount'> & {
  invitedCount?: number;
  member: Membership & { unreadCount?: number; unread?: number };
};

function patchRoom(roomId: string, change: (room: Room) => Partial<Room>) {
  for (const key of [[gcQueryKeys.userRooms], [gcQueryKeys.room, roomId]]) {
    patchRecords<Room>(key, (room) => (room.id === roomId ? withFields(room, change(room)) : room));
  }
}

type Counts = Partial<Record<'invitedCount' | 'unreadCount' | 'unread', number>>;

/** Adds to a count where the record has it. */
const counted = (record: Counts, name: keyof Counts, by: number) =>
  record[name] === undefined ? {} : { [name]: record[name] + by };

/** Messages come and go all the time: what is being fetched meanwhile gets the change, too. */
function patchMessages(name: 'roomChats' | 'roomPinnedChats', roomId: string, patch: Patch) {
  const key = [gcQueryKeys[name], roomId];
  changeLasting(key, () => patch(key));
}
type Patch = (key: string[]) => void;

export function addNewMessage(roomId: string, message: ChatMessage) {
  const queryKey = [gcQueryKeys.roomChats, roomId];
  // Where the room couldn't be read, it would show nowhere.
  if (queryClient.getQueryState(queryKey)?.status === 'error') {
    void queryClient.invalidateQueries({ queryKey });
  }
  patchMessages('roomChats', roomId, (key) => addRecord(key, message, 'first'));
}

const without =
  (messageId: string): Patch =>
  (key) =>
    patchRecords<ChatMessage>(key, (message) => (message._id === messageId ? null : message));

/** Out of the room and out of its pinned messages. */
export function filterDeletedChat(roomId: string, messageId: string) {
  patchMessages('roomChats', roomId, without(messageId));
  patchMessages('roomPinnedChats', roomId, without(messageId));
  // Older messages have moved up on the server's pages: the next one would begin behind the first of them.
  void queryClient.invalidateQueries({ queryKey: [gcQueryKeys.roomChats, roomId] });
}

const setPinned = (roomId: string, messageId: string, fields: Pick<ChatMessage, 'pinned'>) =>
  patchMessages('roomChats', roomId, (key) =>
    patchRecords<ChatMessage>(key, (message) =>
      message._id === messageId ? withFields(message, fields) : message
    )
  );

/** Takes over a message as the server has pinned it. */
export function pinMessageHandler(roomId: string, messageId: string, pinned: ChatMessage) {
  setPinned(roomId, messageId, pinned);
  patchMessages('roomPinnedChats', roomId, (key) => addRecord(key, pinned, 'first'));
}

export function unpinMessageHandler(roomId: string, messageId: string) {
  setPinned(roomId, messageId, { pinned: null });
  patchMessages('roomPinnedChats', roomId, without(messageId));
}

const memberLists = (roomId: string) => ({
  all: [gcQueryKeys.roomMembers, roomId],
  joined: [gcQueryKeys.roomOnboardMembers, roomId, 'group', true],
  invited: [gcQueryKeys.roomOnboardMembers, roomId, 'group', false],
});

function updateMemberRole(roomId: string, memberId: string, role: Membership['role']) {
  for (const key of Object.values(memberLists(roomId))) {
    patchRecords<RoomMember>(key, (member) =>
      member.id === memberId ? withFields(member, { role }) : member
    );
  }
}

const updateMyRole = (roomId: string, role: Membership['role']) =>
  patchRoom(roomId, ({ member }) => ({ member: { ...member, role } }));

const updateMyStatus = (roomId: string, status: Membership['status']) =>
  patchRoom(roomId, ({ member }) => ({ member: { ...member, status } }));

/** New members are invited until they have answered the room's questions. */
export function addMembers(roomId: string, members: RoomMember[]) {
  const { all, invited } = memberLists(roomId);
  for (const member of [...members].reverse()) {
    addRecord(all, member, 'first');
    addRecord(invited, member, 'first');
  }
  patchRoom(roomId, (room) => ({
    memberCount: room.memberCount + members.length,
    ...counted(room, 'invitedCount', members.length),
  }));
}

function filterRemovedMember(roomId: string, memberId: string) {
  const { all, joined, invited } = memberLists(roomId);
  const found = new Set<unknown>();
  for (const key of [all, joined, invited]) {
    patchRecords<RoomMember>(key, (member) => {
      if (member.id !== memberId) return member;
      found.add(key);
      return null;
    });
    // Those behind have moved up on the server's pages: the next one would begin behind the first of them.
    void queryClient.invalidateQueries({ queryKey: key });
  }
  patchRoom(roomId, (room) => ({
    memberCount: room.memberCount - 1,
    ...(found.has(invited) && counted(room, 'invitedCount', -1)),
  }));
  // Where neither list reaches that far, only the server knows how many are still invited.
  if (!found.has(joined) && !found.has(invited)) {
    void queryClient.invalidateQueries({ queryKey: [gcQueryKeys.room, roomId] });
  }
}

const incrementUnread = (roomId: string) =>
  patchRoom(roomId, ({ member }) => ({
    member: { ...member, ...counted(member, 'unread', 1), ...counted(member, 'unreadCount', 1) },
  }));

/** The user has seen what was said in a room up to then. What came while the server was told counts on. */
export function updateHaveReadUntil(roomId: string, haveReadUntil: Time) {
  const key = [gcQueryKeys.roomChats, roomId];
  const { pages = [] } = queryClient.getQueryData<{ pages: Page<ChatMessage>[] }>(key) ?? {};
  const unread = pages
    .flatMap(({ data }) => data)
    .filter((message) => message.createdAt > haveReadUntil && isToRead(message)).length;
  patchRoom(roomId, ({ member }) => ({
    member: {
      ...member,
      haveReadUntil,
      ...counted(member, 'unread', unread - (member.unread ?? 0)),
      ...counted(member, 'unreadCount', unread - (member.unreadCount ?? 0)),
    },
  }));
}

const ownId = () => String(getOwnId());
const isToRead = ({ sender, contents }: Partial<ChatMessage>) =>
  sender?.id !== ownId() && contents !== undefined && !isAnnouncement(contents[0]);

/** The room's row stops counting at once. */
export const clearUnreadCount = (roomId: string) =>
  patchRecords<ChatRoom>([gcQueryKeys.userRooms], (room) =>
    room.id === roomId && room.member.unreadCount > 0
      ? withFields(room, { member: { ...room.member, unreadCount: 0 } })
      : room
  );

/** The user has answered a room's questions. */
export const updateRoomPurposes = (roomId: string, purposes: string[]) =>
  patchRoom(roomId, ({ member }) => ({
    member: { ...member, onboard: { ...member.onboard, group: { purposes } } },
  }));

/** Moves a room to the top of the list. */
function sortGroup(roomId: string) {
  patchEntries([gcQueryKeys.userRooms], (entry) => {
    const rooms = entry as ChatRoom[];
    const room = rooms.find(({ id }) => id === roomId);
    return room ? [room, ...rooms.filter((other) => other !== room)] : rooms;
  });
}

const ownMessages = new Map<string, ChatMessage[]>();
onSignOut('ownMessages', () => ownMessages.clear());

/** What the user has said in a room, on whatever device, since signing in. */
export const announcedOwn = (roomId: string) => ownMessages.get(roomId) ?? [];

/** Takes over one message that the server sent for a room. */
export function applyRoomEvent(message: ChatMessage, roomId: string) {
  const isOwn = message.sender.id === ownId();
  const [content] = message.contents;
  // The sender's screen has shown an ordinary message before the server knew of it.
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
