/** Brands whose products the app presents. */
import { getAllSeller } from '@/api/brands';

import { useIsVegetarian } from '../useIsVegetarian';
import { pageOf, usePagedList } from './pagedList';
import { queryKeys } from './queryKeys';

export function useBrandsFetching() {
  const isVegetarian = useIsVegetarian();
  return usePagedList({
    queryKey: [queryKeys.cookBrands],
    fetchPage: async (page) =>
      pageOf(await getAllSeller({ paginate: true, page, veg_only: isVegetarian ? 1 : 0 })),
  });
}
