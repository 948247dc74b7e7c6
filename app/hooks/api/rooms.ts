import { useQuery } from '@tanstack/react-query';

import { groupChat } from '@/api/groupChat';
import type { ChatRoom } from '@/models/records';
import { submitSentry } from '@/services/crashReports';

import { gcQueryKeys } from './queryKeys';

/** The user's rooms, newest message first. */
export function useRoomsFetch() {
  const {
    data = [],
    isLoading,
    refetch,
  } = useQuery({
    queryKey: [gcQueryKeys.userRooms],
    queryFn: async () => {
      try {
        const { rooms } = (await groupChat.getUserRooms()).data;
        // The tab bar stands on them: one without its user would take the whole app with it.
        return rooms.filter(({ id, member }) => id && member);
      } catch (error) {
        submitSentry('@fetchUserRooms', error);
        throw error;
      }
    },
  });
  return { data, isLoading, refetch };
}

/** Whether the user can read and write there: members only after they have answered the room's questions. */
export const takesPart = ({ member }: ChatRoom) =>
  member.status === 'active' && (member.role !== 'member' || member.onboard?.group !== undefined);
