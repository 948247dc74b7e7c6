/** Changes to the list of a stream's products, for the form and the running stream. */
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
