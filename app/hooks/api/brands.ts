/** Brands whose products the app presents. */
import { useQuery } from '@tanstack/react-query';

import { getAllSeller, getOneSeller } from '@/api/brands';
import type { Seller } from '@/models/records';

import { useIsVegetarian } from '../useIsVegetarian';
import { isMissing } from './cache/isMissing';
import { pageOf, usePagedList } from './cache/pagedList';
import { queryKeys } from './cache/queryKeys';

export function useBrandsFetching() {
  const isVegetarian = useIsVegetarian();
  return usePagedList({
    queryKey: [queryKeys.cookBrands, isVegetarian],
    fetchPage: async (page) =>
      pageOf(await getAllSeller({ paginate: true, page, veg_only: isVegetarian ? 1 : 0 })),
  });
}

/** One brand. The previous page's record shows until it has loaded. */
export function useBrand(sellerId: number, shown?: Seller) {
  const query = useQuery({
    queryKey: [queryKeys.brand, sellerId],
    queryFn: async () => (await getOneSeller(sellerId)).data,
    initialData: () => shown,
    initialDataUpdatedAt: 0, // stale at once, so the brand is still fetched
  });
  return { data: query.data, isMissing: isMissing(query) };
}
