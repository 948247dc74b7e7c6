/** What a host does to the products of a stream, in its form and while it runs. */
import { urlRegex } from '@/config/constants';
import type { ProductLink } from '@/models/records';

export const isComplete = ({ name, link }: ProductLink) => name !== '' && urlRegex.test(link);

export const productEdits = (
  products: ProductLink[],
  onChange: (products: ProductLink[]) => void
) => ({
  add: () => onChange([...products, { name: '', link: '' }]),
  change: (at: number, fields: Partial<ProductLink>) =>
    onChange(
      products.map((product, index) => (index === at ? { ...product, ...fields } : product))
    ),
  remove: (at: number) => onChange(products.filter((_, index) => index !== at)),
});
