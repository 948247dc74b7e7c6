import { useQuery } from '@tanstack/react-query';

import { getByLocation } from '@/api/banners';

import { entriesOf } from './cache/entriesOf';
import { queryKeys } from './cache/queryKeys';

/** Where in the app a banner stands, as the server numbers the places. */
export const BannerLocation = { shop: 1, challenges: 2, search: 3 } as const;

export function useBannerFetch(location: number) {
  const { data, isLoading } = useQuery({
    queryKey: [queryKeys.banners, location],
    queryFn: async () => entriesOf(await getByLocation(location)),
  });
  return { data, isLoading };
}
