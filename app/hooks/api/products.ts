/** What brands sell: their products, and ingredients with an offer. */
import { useQuery } from '@tanstack/react-query';

import { getAllProducts, getOneProduct } from '@/api/brands';
import { getHowToUse } from '@/api/feed';
import { getOneIngredient } from '@/api/tags';

import { isMissing } from './cache/isMissing';
import { pageOf, usePagedList } from './cache/pagedList';
import { queryKeys } from './cache/queryKeys';

export function useProduct(productId: number) {
  const query = useQuery({
    queryKey: [queryKeys.product, productId],
    queryFn: async () => (await getOneProduct(productId)).data,
  });
  // Takes the whole query, because `data` alone is undefined both while loading and after a
  // failure.
  return { data: query.data, isMissing: isMissing(query) };
}

/**
 * The seller is part of the key, so that the lists of two sellers don't mix. The page number
 * isn't: it reaches only `fetchPage`, and the pages belong to one list.
 */
export const useProducts = (sellerId: number) =>
  usePagedList({
    queryKey: [queryKeys.products, sellerId],
    fetchPage: async (page) => pageOf(await getAllProducts({ seller_id: sellerId, page })),
  });

/** Products that come with an explanation. */
export const useHowToUse = () =>
  usePagedList({
    queryKey: [queryKeys.howToUse],
    // Takes nothing but the page, so the key needs no id either.
    fetchPage: async (page) => pageOf(await getHowToUse({ page })),
  });

export function useIngredient(ingredientId: number) {
  const query = useQuery({
    queryKey: [queryKeys.ingredient, ingredientId],
    // Caches the body alone, without the rest of the reply.
    queryFn: async () => (await getOneIngredient(ingredientId)).data,
  });
  return { data: query.data, isMissing: isMissing(query) };
}
