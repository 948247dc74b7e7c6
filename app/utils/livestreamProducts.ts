import type { Livestream, ProductLink } from '@/models/records';

/** What a stream promotes; nothing where that can't be read. */
export function productsOf({ products }: Pick<Livestream, 'products'>): ProductLink[] {
  try {
    const list: unknown = JSON.parse(products);
    return Array.isArray(list) ? list.filter((entry) => typeof entry?.link === 'string') : [];
  } catch {
    return [];
  }
}
