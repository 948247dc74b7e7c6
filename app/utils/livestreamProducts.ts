import type { Livestream, ProductLink } from '@/models/records';

const isProduct = (entry: Partial<Record<keyof ProductLink, unknown>> | null) =>
  [entry?.name, entry?.link, entry?.image ?? ''].every((field) => typeof field === 'string');

/** The products of a stream; none if the list can't be read. */
export function productsOf({ products }: Pick<Livestream, 'products'>): ProductLink[] {
  try {
    const list: unknown = JSON.parse(products ?? '');
    return Array.isArray(list) ? list.filter(isProduct) : [];
  } catch {
    return [];
  }
}
