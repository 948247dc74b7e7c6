/*
 * Checks how both grouping functions assign entries and order their sections, using partial
 * records cast to the full types, with just the fields that the grouping reads.
 */
import type { Grocery } from '@/hooks/api/groceryList';
import type { MyListEntry } from '@/models/records';

import { categorizeIngredients, categorizeList } from './sections';

test('items without a category stand with those of which none is known', () => {
  // The index serves as the id, so the items are 0 to 3.
  const items = [5, 17, null, 5].map((category_id, id) => ({ id, category_id })) as Grocery[];
  const sections = categorizeIngredients(items).map(({ id, data }) => [
    id,
    data.map((one) => one.id),
  ]);
  // Item 2 has no category and joins item 1 under 17. Category 5 leads because it comes first in
  // the input, not because it is smaller.
  expect(sections).toEqual([
    [5, [0, 3]],
    [17, [1, 2]],
  ]);
});

test('recipes stand under their grocer, or where nothing can be bought', () => {
  const entry = (id: number, grocer: number, status = 0, grocery_url = 'https://cart.test') => {
    const vendor = grocer ? { id: grocer, name: `Grocer ${grocer}` } : null;
    return { id, status, recipe: { grocery_url, vendor } } as MyListEntry;
  };
  const entries = [
    entry(1, 2),
    entry(2, 1, 1),
    entry(3, 0), // a cart without a grocer
    entry(4, 1, 1, ''), // bought, and without a cart
    entry(5, 3),
  ];
  // Grocer 1 gets a section though neither of its entries belongs there: vendors are collected
  // from all entries, before status and cart are looked at.
  const sections = categorizeList(entries);
  expect(sections.map(({ title, data }) => [title, data.map(({ id }) => id)])).toEqual([
    ['Shoppable Recipes with Grocer 1', []],
    ['Shoppable Recipes with Grocer 2', [1]],
    ['Shoppable Recipes with Grocer 3', [5]],
    ['Non-Shoppable Recipes', [3, 4]],
    ['Shop Again', [2]],
  ]);
});
