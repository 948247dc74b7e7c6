import { goToRoom, push } from './navigate';
import type { RoomPage } from './routes';

/**
 * Shows a page of a group. Who is in it has its room, with chat, details and pins: a tab of its own, or
 * "Group Chat" where it lies above other pages. "public" is the group as others see it, "requests" are
 * those who ask to come in.
 */
export function openGroup(id: string, page: RoomPage | 'public' | 'requests' = 'chat') {
  if (page === 'public') push('Group Chat Detail', { id });
  else if (page === 'requests') push('Group Chat Request List', { groupId: id });
  else goToRoom(id, page);
}
