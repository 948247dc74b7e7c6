/** The sections of the grocery list and My List, computed with each render. */
import { NO_CATEGORY, type Grocery } from '@/hooks/api/groceryList';
import type { MyListEntry, Recipe, Vendor } from '@/models/records';

export interface IngredientCategorySection {
  id: number; // of the category
  title: string;
  icon: string | null | undefined;
  data: Grocery[];
}

/** Items by shop category, in the order in which the categories first come. */
export function categorizeIngredients(items: readonly Grocery[]): IngredientCategorySection[] {
  const sections = new Map<number, IngredientCategorySection>();
  for (const item of items) {
    const id = Number(item.category_id ?? NO_CATEGORY);
    const { shopping_list_category: title = '', icon } = item.category ?? {};
    const section = sections.get(id) ?? { id, title, icon, data: [] };
    section.data.push(item);
    sections.set(id, section);
  }
  return [...sections.values()];
}

interface MyListSection {
  title: string;
  data: MyListEntry[];
}

/** A recipe that a grocer has a cart for. */
export type ShoppableRecipe = Recipe & { grocery_url: string; vendor: Vendor };

export const isShoppable = (recipe: Recipe): recipe is ShoppableRecipe =>
  Boolean(recipe.grocery_url && recipe.vendor);

/** This grocer's pages don't work inside of the app. */
export const opensOutside = ({ id }: Vendor) => id === 2;

/** A section for each grocer, then what nobody sells, then what was bought; empty ones too. */
export function categorizeList(entries: readonly MyListEntry[]): MyListSection[] {
  const vendors = new Map<number, Vendor>();
  for (const { recipe } of entries) {
    if (recipe.vendor) vendors.set(recipe.vendor.id, recipe.vendor);
  }
  const sell = ({ recipe }: MyListEntry) => isShoppable(recipe);
  return [
    ...[...vendors.values()]
      .sort((a, b) => a.id - b.id)
      .map(({ id, name }) => ({
        title: `Shoppable Recipes with ${name}`,
        data: entries.filter(
          (entry) => sell(entry) && entry.status === 0 && entry.recipe.vendor?.id === id
        ),
      })),
    {
      title: 'Non-Shoppable Recipes',
      data: entries.filter((entry) => !sell(entry)),
    },
    {
      title: 'Shop Again',
      data: entries.filter((entry) => sell(entry) && entry.status !== 0),
    },
  ];
}

export const combineIngredientNames = (ingredients: readonly { name: string }[] = []) =>
  ingredients.map(({ name }) => name).join(', ');
