import { useQuery } from '@tanstack/react-query';

import { getActiveUsers } from '@/api/users';

import { queryKeys } from './cache/queryKeys';

/** How many people use the app right now; 0 until that is known. */
export function useActiveUsers() {
  const { data = 0 } = useQuery({
    queryKey: [queryKeys.activeUsers],
    queryFn: async () => parseInt(String((await getActiveUsers()).data), 10) || 0,
    gcTime: 0,
  });
  return data;
}
