/** Group chat: rooms, their members, and who asks to join. */
import type {
  ChatRoom,
  ChatRoomDetail,
  JoinRequest,
  PublicRoom,
  Role,
  RoomMember,
} from '../../app/models/records';
import { NotificationKind } from '../../app/utils/notificationKind';
import { flag, malformed, number, ok, refuse, type Ask, type Calls, type World } from '../call';
import type { StoredRoom, StoredRoomMember } from '../stored';
import { address, filled, list, object, search, texts } from './input';
import { notify } from './notifications';
import { announce, messagesFor, roomMessages } from './roomMessages';
import { activeIn, face, membership, need, needReader, part } from './rooms';

const requestsFor = ({ store }: World, roomId: number) =>
  store['room-request'].filter((one) => one.room_id === roomId);

const isOnboarded = ({ onboard }: StoredRoomMember) => onboard?.group !== undefined;

const showMember = (world: World, { role, user_id }: StoredRoomMember): RoomMember => ({
  ...face(world, user_id),
  role,
});

/** The fields that all views of a room share. */
function front(world: World, { id, title, picture, more_members = 0 }: StoredRoom) {
  return { id: String(id), title, picture, memberCount: activeIn(world, id).length + more_members };
}

const hasRequested = (world: World, roomId: number, userId: number) =>
  requestsFor(world, roomId).some((one) => one.user_id === userId);

function showPublic({ me, world }: Ask, room: StoredRoom): PublicRoom {
  const { createdAt, description, id } = room;
  return {
    ...front(world, room),
    description,
    createdAt,
    hasRequested: hasRequested(world, id, me.id),
  };
}

function showJoined(world: World, member: StoredRoomMember): ChatRoom {
  const { id, room_id, user_id, unread, ...own } = member;
  const room = world.store.room.need(room_id);
  const { createdAt } = room;
  return { ...front(world, room), createdAt, member: { ...own, unreadCount: unread } };
}

function showDetail(world: World, member: StoredRoomMember): ChatRoomDetail {
  const { id, room_id, user_id, ...own } = member;
  const room = world.store.room.need(room_id);
  const { caption, description, purposes } = room;
  return {
    ...front(world, room),
    caption,
    description,
    purposes,
    invitedCount: activeIn(world, room_id).filter((one) => !isOnboarded(one)).length,
    requestsCount: requestsFor(world, room_id).length,
    hasRequested: hasRequested(world, room_id, user_id),
    member: own,
  };
}

/** Adds members, also removed ones, and announces them in one message. */
function addMembers(ask: Ask, room_id: number, userIds: number[]) {
  const { store } = ask.world;
  const added = [...new Set(userIds)].filter(
    (userId) => membership(ask.world, room_id, userId)?.status !== 'active'
  );
  for (const user_id of added) {
    const old = membership(ask.world, room_id, user_id);
    if (old) store['room-member'].remove(old.id);
    store['room-member'].add({ room_id, user_id, role: 'member', status: 'active', unread: 0 });
  }
  for (const { id, user_id } of requestsFor(ask.world, room_id))
    if (userIds.includes(user_id)) store['room-request'].remove(id);
  if (added.length > 0) announce(ask, room_id, 'announcementMemberAdded', added);
  return ok;
}

const userIdsIn = ({ body, world }: Ask): number[] =>
  list(body, 'members').map(
    (one) => world.store.user.need(number(object(one, 'members'), 'id')).id
  );

/** The active member in the request. Nobody may change the owner. */
function namedMember({ body, world }: Ask): StoredRoomMember {
  const member = membership(world, number(body, 'roomId'), number(body, 'memberId'));
  if (member?.status !== 'active') return refuse(404);
  return member.role === 'owner' ? refuse(403) : member;
}

function setRole(ask: Ask, role: Role) {
  need('owner', ask, number(ask.body, 'roomId'));
  const { id, room_id, user_id } = namedMember(ask);
  ask.world.store['room-member'].change(id, { role });
  const type = role === 'admin' ? 'announcementAdminAssigned' : 'announcementAdminRemoved';
  announce(ask, room_id, type, [user_id]);
  return ok;
}

/** The request to join that an admin answers. */
function namedRequest(ask: Ask) {
  const { room_id } = need('admin', ask, ask.id);
  const userId = number(ask.body, 'memberId');
  return requestsFor(ask.world, room_id).find((one) => one.user_id === userId) ?? refuse(404);
}

export const groupChat: Calls = {
  ...roomMessages,

  'GET v1/gc/users/joined-rooms': ({ me, world }) => {
    const newest = (member: StoredRoomMember) =>
      Date.parse(
        member.removed?.at ??
          messagesFor(world, member)[0]?.createdAt ??
          world.store.room.need(member.room_id).createdAt
      );
    const joined = world.store['room-member']
      .filter((member) => member.user_id === me.id)
      .sort((a, b) => newest(b) - newest(a));
    return { rooms: joined.map((member) => showJoined(world, member)) };
  },
  'GET v1/gc/users/joinable-rooms': (ask) => {
    const { me, world } = ask;
    const rooms = world.store.room.filter(({ id }) => !membership(world, id, me.id));
    return { rooms: part(ask, rooms).map((room) => showPublic(ask, room)) };
  },
  'GET v1/gc/rooms/{roomId}': (ask) => showPublic(ask, ask.world.store.room.need(ask.id)),
  'GET v1/gc/users/rooms/{roomId}': ({ id, me, world }) =>
    showDetail(world, membership(world, id, me.id) ?? refuse(404)),
  'POST v1/gc/rooms': (ask) => {
    const { body, me, world } = ask;
    if (!me.is_group_leader) refuse(403);
    const userIds = userIdsIn(ask).filter((userId) => userId !== me.id);
    const { id, purposes } = world.store.room.add({
      title: filled(body, 'name'),
      picture: address(body, 'picture') ?? '',
      caption: '',
      description: texts(body, 'description'),
      purposes: texts(body, 'purposes'),
      createdAt: world.now().toISOString(),
    });
    world.store['room-member'].add({
      room_id: id,
      user_id: me.id,
      role: 'owner',
      status: 'active',
      onboard: { group: { purposes } },
      unread: 0,
    });
    return addMembers(ask, id, userIds);
  },

  'POST v1/gc/rooms/request': ({ body, me, world }) => {
    const { id } = world.store.room.need(number(body, 'roomId'));
    const sent = object(body['waNumber'], 'waNumber');
    const phone = { ext: number(sent, 'ext'), number: number(sent, 'number') };
    if (membership(world, id, me.id)?.status === 'active') malformed('roomId');
    if (!hasRequested(world, id, me.id))
      world.store['room-request'].add({ room_id: id, user_id: me.id, phone });
    return ok;
  },
  'GET v1/gc/users/rooms/{roomId}/requests': (ask) => {
    const { room_id } = need('admin', ask, ask.id);
    const requests = part(ask, requestsFor(ask.world, room_id)).map(
      ({ phone, user_id }): JoinRequest => ({ ...face(ask.world, user_id), phone })
    );
    return { requests };
  },
  'POST v1/gc/rooms/{roomId}/accept': (ask) => {
    const { room_id, user_id } = namedRequest(ask);
    return addMembers(ask, room_id, [user_id]);
  },
  'POST v1/gc/rooms/{roomId}/reject': (ask) => {
    const { world } = ask;
    const { id, room_id, user_id } = namedRequest(ask);
    const body = filled(ask.body, 'reason');
    const { picture, title } = world.store.room.need(room_id);
    world.store['room-request'].remove(id);
    notify(world, user_id, NotificationKind.rejectedRequest, {
      title,
      body,
      picture: picture || null,
    });
    return ok;
  },

  'GET v1/gc/rooms/{roomId}/members': (ask) => {
    const members = part(ask, activeIn(ask.world, ask.world.store.room.need(ask.id).id));
    return { members: members.map((member) => showMember(ask.world, member)) };
  },
  'GET v1/gc/rooms/{roomId}/members/onboard': (ask) => {
    const onboarded = flag(ask.query, 'typeExists');
    const members = activeIn(ask.world, ask.world.store.room.need(ask.id).id).filter(
      (member) => isOnboarded(member) === onboarded
    );
    return { members: part(ask, members).map((member) => showMember(ask.world, member)) };
  },
  'GET v1/gc/rooms/{roomId}/search-users': (ask) => {
    const { me, world } = ask;
    const room = world.store.room.need(ask.id);
    const matches = search(ask);
    const found = world.store.user.filter(
      ({ id, name, user_name }) => id !== me.id && matches(name, user_name)
    );
    const data = part(ask, found).map(({ id }): RoomMember => {
      const status = membership(world, room.id, id)?.status;
      const isIn = status === 'active' || status === 'invited';
      return { ...face(world, id), ...(isIn && { status }) };
    });
    return { data };
  },
  'POST v1/gc/rooms/members/add': (ask) => {
    const { room_id } = need('admin', ask, number(ask.body, 'roomId'));
    return addMembers(ask, room_id, userIdsIn(ask));
  },
  'POST v1/gc/rooms/remove-member': (ask) => {
    need('admin', ask, number(ask.body, 'roomId'));
    const { id, room_id, user_id } = namedMember(ask);
    // Announced first: the last that the removed member gets and may read.
    const { createdAt } = announce(ask, room_id, 'announcementMemberRemoved', [user_id]);
    const removed = { at: createdAt };
    ask.world.store['room-member'].change(id, { status: 'removed', removed });
    return ok;
  },
  'POST v1/gc/rooms/admin/assign': (ask) => setRole(ask, 'admin'),
  'POST v1/gc/rooms/admin/remove': (ask) => setRole(ask, 'member'),

  'POST v1/gc/users/last-read': (ask) => {
    const { id } = needReader(ask, number(ask.body, 'roomId'));
    const haveReadUntil = ask.world.now().toISOString();
    ask.world.store['room-member'].change(id, { unread: 0, haveReadUntil });
    return { haveReadUntil };
  },
  'POST v1/gc/users/rooms/{roomId}/onboard': (ask) => {
    const { id } = need('member', ask, ask.id);
    const purposes = texts(ask.body, 'purposes');
    ask.world.store['room-member'].change(id, { onboard: { group: { purposes } } });
    return ok;
  },
};
