/** The calls of the group chat. They go through the shared client, but have no classes of their own. */
import { send } from '@/models/http';
import { callsOf, del, fillOperation, get, post, type Empty } from '@/models/operation';
import type * as R from '@/models/records';

/** Room, user and message ids are text here. */
type RoomId = string;
/**
 * The room comes first because it fills ":id" in the path. The two numbers after it must keep the
 * order of the page names below.
 */
type PageArguments = [roomId: RoomId, page: number, perPage: number];

/**
 * Pictures are required keys that may hold an empty text, so a caller can't simply leave them out.
 * The id of a member is a number here, while the calls that take a single member want text. The
 * whole object is the only argument of its call, so that operation needs no list of names.
 */
export interface NewGroup {
  name: string;
  description: string[];
  picture: R.Address | '';
  members: { id: number; username: string; displayName: string; picture: R.Address | '' }[];
  purposes: string[];
}

/**
 * Names are matched to arguments by position, after the one that fills ":id". In
 * getRoomMessages('r1', 2, 20) the room goes into the path, 2 is the page and 20 is perPage. These
 * arrays are plain lists of strings, so the compiler doesn't notice if their order differs from
 * that of the argument types.
 */
const pageNames = ['page', 'perPage'];
/**
 * For paths without ":id", where the room must be named as well. Accepting or rejecting a request
 * has the room in its path and therefore names only what follows it.
 */
const memberNames = ['roomId', 'memberId'];
/**
 * Deleting a message adds "for" as a third name, which belongs to the argument that says for whom
 * it disappears.
 */
const messageNames = ['roomId', 'messageId'];

// A list that a reply leaves out is empty.
const operations = {
  getUserRooms: get<[], { rooms?: R.ChatRoom[] }>('users/joined-rooms'),
  getJoinnableRooms: get<[page: number, perPage: number], { rooms?: R.PublicRoom[] }>(
    'users/joinable-rooms',
    [...pageNames, 'sortBy']
  ),
  getGroupPublicInfo: get<[roomId: RoomId], R.PublicRoom | Empty>('rooms/:id'),
  requestJoinRoom: post<[roomId: RoomId, waNumber: R.JoinRequest['phone']]>('rooms/request', [
    'roomId',
    'waNumber',
  ]),
  createGroup: post<[group: NewGroup]>('rooms'),
  getRoomMembers: get<PageArguments, { members?: R.RoomMember[] }>('rooms/:id/members', [
    ...pageNames,
    'sortBy',
  ]),
  getRoomDetails: get<[roomId: RoomId], R.ChatRoomDetail | Empty>('users/rooms/:id'),
  createRoomMessage: post<
    [message: { roomId: RoomId; contents: [R.MessageContent] }],
    { data: R.ChatMessage }
  >('rooms/messages'),
  getRoomMessages: get<PageArguments, { messages?: R.ChatMessage[] }>(
    'rooms/:id/messages',
    pageNames
  ),
  getRequestMembers: get<PageArguments, { requests?: R.JoinRequest[] }>(
    'users/rooms/:id/requests',
    pageNames
  ),
  rejectJoinRequest: post<[roomId: RoomId, memberId: string, reason: string]>('rooms/:id/reject', [
    'memberId',
    'reason',
  ]),
  acceptJoinRequest: post<[roomId: RoomId, memberId: string]>('rooms/:id/accept', ['memberId']),
  fetchOnboardMembers: get<
    [...PageArguments, type: 'group', typeExists: boolean],
    { members?: R.RoomMember[] }
  >('rooms/:id/members/onboard', [...pageNames, 'type', 'typeExists']),
  fetchAddMembers: get<[...PageArguments, query: string], { data?: R.RoomMember[] }>(
    'rooms/:id/search-users',
    [...pageNames, 'query']
  ),
  fetchPinnedMessages: get<[roomId: RoomId], { messages?: R.ChatMessage[] }>(
    'rooms/:id/messages/pinned'
  ),
  pinMessage: post<[roomId: RoomId, messageId: string], { data: R.ChatMessage }>(
    'rooms/messages/pin',
    messageNames
  ),
  unpinMessage: post<[roomId: RoomId, messageId: string]>('rooms/messages/unpin', messageNames),
  updateLastSeen: post<[roomId: RoomId], { haveReadUntil: R.Time }>('users/last-read', ['roomId']),
  removeMember: post<[roomId: RoomId, memberId: string]>('rooms/remove-member', memberNames),
  addRoomMembers: post<[roomId: RoomId, members: R.RoomMember[]]>('rooms/members/add', [
    'roomId',
    'members',
  ]),
  assignAdmin: post<[roomId: RoomId, memberId: string]>('rooms/admin/assign', memberNames),
  removeAdmin: post<[roomId: RoomId, memberId: string]>('rooms/admin/remove', memberNames),
  deleteMessage: del<[roomId: RoomId, messageId: string, whom: 'everyone' | 'myself']>(
    'rooms/messages',
    [...messageNames, 'for']
  ),
  updateMemberOnboarding: post<[roomId: RoomId, purposes: string[]]>('users/rooms/:id/onboard', [
    'purposes',
  ]),
};

/**
 * Turns the table into an object with one function for each operation, all of which run this
 * callback. It fills the path and collects the data, then sends both with the operation's own
 * method. Paths in the table therefore carry neither the prefix nor a leading slash:
 * updateLastSeen('r1') posts the roomId to "v1/gc/users/last-read". What the client returns is
 * handed on as it is, so callers handle failures themselves. A new call needs only an entry in the
 * table.
 */
export const groupChat = callsOf(operations, (operation, args) => {
  const { path, data } = fillOperation(operation, args);
  return send(`v1/gc/${path}`, operation.method, data);
});
