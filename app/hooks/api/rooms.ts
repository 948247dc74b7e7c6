import { useQuery } from '@tanstack/react-query';

import { groupChat } from '@/api/groupChat';
import { submitSentry } from '@/services/crashReports';

import { gcQueryKeys } from './queryKeys';

/** The user's rooms, newest message first. */
export function useRoomsFetch() {
  const { data, isLoading, refetch } = useQuery({
    queryKey: [gcQueryKeys.userRooms],
    queryFn: async () => {
      try {
        return (await groupChat.getUserRooms()).data.rooms;
      } catch (error) {
        submitSentry('@fetchUserRooms', error);
        throw error;
      }
    },
  });
  return { data: data ?? [], isLoading, refetch };
}
