/** How cached rooms, members and messages follow what happens in the rooms. */
import type { QueryKey } from '@tanstack/react-query';

import { isAnnouncement } from '@/models/messages';
import type {
  ChatMessage,
  ChatRoom,
  ChatRoomDetail,
  Membership,
  MessageContent,
  RoomMember,
  Time,
} from '@/models/records';
import { onSignOut } from '@/services/session';
import { getOwnId } from '@/store/ownId';

import { invalidate, patchAndReplay, patchLocally } from '../optimisticUpdates';
import type { Page } from '../pagedList';
import { addRecord, patchEntries, patchRecords, removeRecord, withFields } from '../patchCache';
import { queryClient } from '../queryClient';
import { gcQueryKeys } from '../queryKeys';

/** Much happens in the rooms: what is being fetched meanwhile gets each change, too. */
const patch = (key: string[], change: Patch) => patchAndReplay(key, () => change(key));
type Patch = (key: string[]) => void;

const patchMessages = (name: 'roomChats' | 'roomPinnedChats', roomId: string, change: Patch) =>
  patch([gcQueryKeys[name], roomId], change);

/** The user's part in a room: the list of rooms and the room's own record name the count differently. */
type Member = Membership & { unreadCount?: number; unread?: number };

const placesOf = (roomId: string) => [[gcQueryKeys.userRooms], [gcQueryKeys.room, roomId]];

function patchMember(roomId: string, change: (member: Member) => Partial<Member>) {
  for (const place of placesOf(roomId)) {
    patch(place, (key) =>
      patchRecords<{ id: string; member: Member }>(key, (room) =>
        room.id === roomId
          ? withFields(room, { member: { ...room.member, ...change(room.member) } })
          : room
      )
    );
  }
}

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
  patchMessages('roomChats', roomId, (key) => removeRecord(key, messageId));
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

/** What is loaded of a list. */
const cached = <T>(key: QueryKey) =>
  queryClient.getQueryData<{ pages: Page<T>[] }>(key)?.pages.flatMap(({ data }) => data) ?? [];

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
  patchMember(roomId, () => ({ role }));

const updateMyStatus = (roomId: string, status: Membership['status']) =>
  patchMember(roomId, () => ({ status }));

/** New members are invited until they have answered the room's questions. */
export function addMembers(roomId: string, members: RoomMember[]) {
  const { all, invited } = memberLists(roomId);
  const listed = new Set(
    [...cached<RoomMember>(all), ...cached<RoomMember>(invited)].map(({ id }) => id)
  );
  const added = members.filter(({ id }) => !listed.has(id)).length;
  for (const member of [...members].reverse()) {
    addRecord(all, member, 'first');
    addRecord(invited, member, 'first');
  }
  countMembers(roomId, added, added);
}

function filterRemovedMember(roomId: string, memberId: string) {
  const { all, joined, invited } = memberLists(roomId);
  let wasInvited = false;
  for (const key of [all, joined, invited]) {
    patchRecords<RoomMember>(key, (member) => {
      if (member.id !== memberId) return member;
      wasInvited ||= key === invited;
      return null;
    });
    // Those behind have moved up on the server's pages: the next one would begin behind the first of them.
    void queryClient.invalidateQueries({ queryKey: key });
  }
  countMembers(roomId, -1, wasInvited ? -1 : 0);
}

type Room = Pick<ChatRoomDetail, 'id' | 'memberCount'> & { invitedCount?: number };

const toCount = new Set<string>();

/**
 * What has just been counted may have been there when the server was last asked: it is asked how many there
 * are, once where several come together.
 */
function countAgain(key: string[], wait: number) {
  const name = key.join();
  if (toCount.has(name)) return;
  toCount.add(name);
  setTimeout(() => {
    toCount.delete(name);
    void invalidate(key);
  }, wait);
}

/** Some came or went. */
function countMembers(roomId: string, members: number, invited: number) {
  for (const key of placesOf(roomId)) {
    patchRecords<Room>(key, (room) => {
      if (room.id !== roomId) return room;
      const { memberCount, invitedCount } = room;
      return withFields(room, {
        memberCount: memberCount + members,
        ...(invitedCount !== undefined && { invitedCount: invitedCount + invited }),
      });
    });
  }
  countAgain([gcQueryKeys.room, roomId], 200);
}

const messagesOf = (roomId: string) => cached<ChatMessage>([gcQueryKeys.roomChats, roomId]);

const ownId = () => String(getOwnId());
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
 * Something was said. The server may have counted it already, so the messages themselves are counted, as
 * far as they reach back to what the user has read, or to where the user came in.
 */
function incrementUnread(roomId: string) {
  patchUnread(roomId, (count, { haveReadUntil = '' }) => {
    const messages = messagesOf(roomId);
    const newer = messages.filter(({ createdAt }) => createdAt > haveReadUntil);
    const entry = newer.find(({ contents }) => letsIn(contents?.[0], ownId()))?.createdAt;
    const isKnown = entry !== undefined || (haveReadUntil && newer.length < messages.length);
    if (isKnown) return Math.max(count, countUnread(newer, entry ?? haveReadUntil));
    countAgain([gcQueryKeys.userRooms], 3000); // more may be unread than is loaded
    return count + 1;
  });
}

const letsIn = (content: MessageContent | undefined, userId: string) =>
  content?.type === 'announcementMemberAdded' && content.meta.users.some(({ id }) => id === userId);

/** The user has seen what was said in a room up to then. What came while the server was told counts on. */
export function updateHaveReadUntil(roomId: string, haveReadUntil: Time) {
  patchMember(roomId, () => ({ haveReadUntil }));
  patchUnread(roomId, () => countUnread(messagesOf(roomId), haveReadUntil));
}

/** The room's row stops counting at once, and counts on from there, whatever becomes of the server's answer. */
export function clearUnreadCount(roomId: string) {
  const newest = messagesOf(roomId)[0]?.createdAt ?? '';
  patchLocally(() =>
    patchRecords<ChatRoom>([gcQueryKeys.userRooms], (room) => {
      const { unreadCount, haveReadUntil = '' } = room.member;
      if (room.id !== roomId || unreadCount === 0) return room;
      const until = newest > haveReadUntil ? newest : haveReadUntil;
      return withFields(room, { member: { ...room.member, unreadCount: 0, haveReadUntil: until } });
    })
  );
}

/** The user has answered a room's questions. */
export const updateRoomPurposes = (roomId: string, purposes: string[]) =>
  patchMember(roomId, ({ onboard }) => ({ onboard: { ...onboard, group: { purposes } } }));

/** Moves a room to the top of the list. */
const sortGroup = (roomId: string) =>
  patch([gcQueryKeys.userRooms], (key) =>
    patchEntries(key, (entry) => {
      const rooms = entry as ChatRoom[];
      const room = rooms.find(({ id }) => id === roomId);
      return room ? [room, ...rooms.filter((other) => other !== room)] : rooms;
    })
  );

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
