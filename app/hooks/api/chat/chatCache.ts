/** Keeps cached rooms, members and messages up to date. */
import type { QueryKey } from '@tanstack/react-query';

import type {
  ChatMessage,
  ChatRoom,
  ChatRoomDetail,
  Membership,
  RoomMember,
} from '@/models/records';
import { getOwnId } from '@/store/ownId';

import { invalidate, patchAndReapply } from '../cache/optimisticUpdates';
import type { Page } from '../cache/page';
import {
  addRecord,
  patchEntries,
  patchRecords,
  removeRecord,
  withFields,
} from '../cache/patchCache';
import { queryClient } from '../cache/queryClient';
import { gcQueryKeys } from '../cache/queryKeys';

/** The user's id as rooms have it. */
export const ownId = () => String(getOwnId());

/** Rooms change often: a change is also applied to replies in flight, without refetching. */
const patch = (key: string[], change: Patch) => patchAndReapply(key, () => change(key));
type Patch = (key: string[]) => void;

const patchMessages = (name: 'roomChats' | 'roomPinnedChats', roomId: string, change: Patch) =>
  patch([gcQueryKeys[name], roomId], change);

/**
 * The user's membership. The unread count has one name in the list of rooms and another in the
 * room's own record.
 */
export type Member = Membership & { unreadCount?: number; unread?: number };

/** A room is cached in the list of rooms, and by itself. */
const roomKeys = (roomId: string) => [[gcQueryKeys.userRooms], [gcQueryKeys.room, roomId]];

export function patchMember(roomId: string, change: (member: Member) => Partial<Member>) {
  for (const queryKey of roomKeys(roomId)) {
    patch(queryKey, (key) =>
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
  // After a failed fetch there is no list to add it to, so it is fetched again.
  if (queryClient.getQueryState(queryKey)?.status === 'error') {
    void queryClient.invalidateQueries({ queryKey });
  }
  patchMessages('roomChats', roomId, (key) => addRecord(key, message, 'first'));
}

const without =
  (messageId: string): Patch =>
  (key) =>
    patchRecords<ChatMessage>(key, (message) => (message._id === messageId ? null : message));

/** Removes a message from the room and from its pinned messages. */
export function filterDeletedChat(roomId: string, messageId: string) {
  patchMessages('roomChats', roomId, (key) => removeRecord(key, messageId));
  patchMessages('roomPinnedChats', roomId, without(messageId));
  // The older messages have moved up on the server's pages: without a refetch the next page would
  // skip one.
  void queryClient.invalidateQueries({ queryKey: [gcQueryKeys.roomChats, roomId] });
}

const setPinned = (roomId: string, messageId: string, fields: Pick<ChatMessage, 'pinned'>) =>
  patchMessages('roomChats', roomId, (key) =>
    patchRecords<ChatMessage>(key, (message) =>
      message._id === messageId ? withFields(message, fields) : message
    )
  );

/** Adds a message to the pinned ones, as the server returned it. */
export function pinMessageHandler(roomId: string, messageId: string, pinned: ChatMessage) {
  setPinned(roomId, messageId, pinned);
  patchMessages('roomPinnedChats', roomId, (key) => addRecord(key, pinned, 'first'));
}

export function unpinMessageHandler(roomId: string, messageId: string) {
  setPinned(roomId, messageId, { pinned: null });
  patchMessages('roomPinnedChats', roomId, without(messageId));
}

/** The loaded records of a list. */
const cached = <T>(key: QueryKey) =>
  queryClient.getQueryData<{ pages: Page<T>[] }>(key)?.pages.flatMap(({ data }) => data) ?? [];

const memberLists = (roomId: string) => ({
  all: [gcQueryKeys.roomMembers, roomId],
  joined: [gcQueryKeys.roomOnboardMembers, roomId, 'group', true],
  invited: [gcQueryKeys.roomOnboardMembers, roomId, 'group', false],
});

export function updateMemberRole(roomId: string, memberId: string, role: Membership['role']) {
  for (const key of Object.values(memberLists(roomId))) {
    patchRecords<RoomMember>(key, (member) =>
      member.id === memberId ? withFields(member, { role }) : member
    );
  }
}

export const updateMyRole = (roomId: string, role: Membership['role']) =>
  patchMember(roomId, () => ({ role }));

export const updateMyStatus = (roomId: string, status: Membership['status']) =>
  patchMember(roomId, () => ({ status }));

/** New members count as invited until they have answered the room's questions. */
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

export function filterRemovedMember(roomId: string, memberId: string) {
  const { all, joined, invited } = memberLists(roomId);
  let wasInvited = false;
  for (const key of [all, joined, invited]) {
    patchRecords<RoomMember>(key, (member) => {
      if (member.id !== memberId) return member;
      wasInvited ||= key === invited;
      return null;
    });
    // The members behind have moved up on the server's pages: without a refetch the next page would
    // skip one.
    void queryClient.invalidateQueries({ queryKey: key });
  }
  countMembers(roomId, -1, wasInvited ? -1 : 0);
}

type Room = Pick<ChatRoomDetail, 'id' | 'memberCount'> & { invitedCount?: number };

const toCount = new Set<string>();

/**
 * The server may have counted this already, so the count is fetched, once for several changes in a
 * row.
 */
export function countAgain(key: string[], wait: number) {
  const name = key.join();
  if (toCount.has(name)) return;
  toCount.add(name);
  setTimeout(() => {
    toCount.delete(name);
    void invalidate(key);
  }, wait);
}

/** Members joined or left. */
function countMembers(roomId: string, members: number, invited: number) {
  for (const key of roomKeys(roomId)) {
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

export const messagesOf = (roomId: string) => cached<ChatMessage>([gcQueryKeys.roomChats, roomId]);

/** Saves the user's answers to the room's questions. */
export const updateRoomPurposes = (roomId: string, purposes: string[]) =>
  patchMember(roomId, ({ onboard }) => ({ onboard: { ...onboard, group: { purposes } } }));

/** Moves a room to the top of the list. */
export const sortGroup = (roomId: string) =>
  patch([gcQueryKeys.userRooms], (key) =>
    patchEntries(key, (entry) => {
      const rooms = entry as ChatRoom[];
      const room = rooms.find(({ id }) => id === roomId);
      return room ? [room, ...rooms.filter((other) => other !== room)] : rooms;
    })
  );
