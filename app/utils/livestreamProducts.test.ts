/*
 * Checks that bad entries are dropped without losing the good ones.
 */
import { productsOf } from './livestreamProducts';

test('products are read one by one, and only those that can be shown', () => {
  const pot = { name: 'Pot', link: 'https://shop.example.com/pot', image: null };
  const odd = [null, 7, { link: pot.link }, { ...pot, name: { en: 'Pot' } }, { ...pot, image: [] }];
  expect(productsOf({ products: JSON.stringify([...odd, pot]) })).toEqual([pot]);
  // The first two can't be parsed; the others parse but aren't lists.
  expect(['', 'oops', '{}', 'null'].flatMap((products) => productsOf({ products }))).toEqual([]);
});
