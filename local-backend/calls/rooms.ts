/** The members of chat rooms, and what each role may do. */
import type { Role } from '../../app/models/records';
import { page, refuse, type Ask, type World } from '../call';
import type { StoredRoomMember } from '../stored';

/** What the chat shows of a user. */
export function face({ store }: World, userId: number) {
  const user = store.user.get(userId);
  return {
    id: String(userId),
    username: user?.user_name ?? '',
    displayName: user?.name ?? '',
    picture: user?.avatar ?? '',
  };
}

export const membership = ({ store }: World, roomId: number, userId: number) =>
  store['room-member'].find((one) => one.room_id === roomId && one.user_id === userId);

export const activeIn = ({ store }: World, roomId: number): StoredRoomMember[] =>
  store['room-member'].filter((one) => one.room_id === roomId && one.status === 'active');

/** The caller's membership, or 403 when the role isn't enough. */
export function need(role: Role, { me, world }: Ask, roomId: number): StoredRoomMember {
  const roles: Role[] = ['member', 'admin', 'owner'];
  const member = membership(world, world.store.room.need(roomId).id, me.id);
  return member?.status === 'active' && roles.indexOf(member.role) >= roles.indexOf(role)
    ? member
    : refuse(403);
}

/** The caller's membership of any kind: who was removed still reads what came before. */
export const needReader = ({ me, world }: Ask, roomId: number): StoredRoomMember =>
  membership(world, world.store.room.need(roomId).id, me.id) ?? refuse(403);

/** One page of a list. The chat calls its length `perPage`, and replies without page numbers. */
export const part = <T>({ query, world }: Ask, records: T[]): T[] =>
  page({ query: { page: query['page'], count: query['perPage'] }, world }, records).data;
