/** A recipe's ingredients as the recipe editor holds them, and the ways into and out of that form. */
import { numberingPrefixPattern } from '@/config/constants';
import type { Recipe, RecipeForm, RecipeIngredient } from '@/models/records';

import { genRanHex } from './numbers';
import { readIngredient } from './readIngredient';

interface Ingredient {
  id: number | string; // made on this device unless the recipe is stored
  name: string;
  quantity: string | number;
  serving: string; // the unit
  comment: string;
  section?: null;
  index?: number; // its line in the pasted text
}

/** An ingredient, or the title of the section that the following ones belong to. */
export type IngredientRow = Ingredient | { id: string; section: string };

type StoredIngredient = Omit<Ingredient, 'id' | 'section'> & {
  id?: number | string | null;
  section?: string | null;
};

/**
 * The ingredients that can be shown. One without `pivot` has no amounts, and would crash the list.
 */
export const ingredientsOf = ({ ingredients }: Pick<Recipe, 'ingredients'>) =>
  (ingredients ?? []).filter(({ pivot }: Partial<RecipeIngredient>) => pivot);

const newId = () => `id${genRanHex(13)}`;

export const ingredientHeader = (section: string): IngredientRow => ({ section, id: newId() });

/** Adds a title row before the first ingredient of each section. */
export function configureRecipeIngredients(
  ingredients: readonly StoredIngredient[] | null | undefined
): IngredientRow[] {
  const taken = new Set<number | string>();
  let current = '';
  return (ingredients ?? []).flatMap(({ section, ...ingredient }) => {
    const { id } = ingredient;
    const isFree = id != null && !taken.has(id); // salt for the dough and salt for the sauce share one
    const row = { ...ingredient, id: isFree ? id : newId(), section: null };
    taken.add(row.id);
    if (!section || section === current) return [row];
    current = section;
    return [ingredientHeader(section), row];
  });
}

/** What the server is sent: the ingredients alone, each with the title that it stands under. */
export function parseRecipeIngredients(rows: readonly IngredientRow[]): RecipeForm['ingredients'] {
  let current: string | null = null;
  return rows.flatMap((row) => {
    if ('name' in row) return [{ ...row, section: current, id: 0 }];
    current = row.section || current;
    return [];
  });
}

/** Reads a pasted list, one ingredient a line. `units` are the words that count as units. */
export async function parseRawIngredients(
  text: string,
  units: readonly string[] = []
): Promise<IngredientRow[]> {
  return text.split('\n').flatMap((line, index) => readLine(line, index, units) ?? []);
}

const letter = /[a-zÀ-ÖØ-öø-\u1fff\u3040-\ud7ff]/i; // of any script: "鸡蛋 2" is an ingredient

/** "• 200 g flour (sifted)": the words in brackets are its comment. */
function readLine(line: string, index: number, units: readonly string[]): Ingredient | null {
  if (!letter.test(line)) return null;
  const text = line
    .replace(/[•\t+]/g, ' ')
    .trim()
    .replace(numberingPrefixPattern, '');
  const [brackets = '', comment = ''] = /\(([^)]+)\)/.exec(text) ?? [];
  const read = readIngredient(text.replace(brackets, ' ').trim(), units);
  return read.name ? { id: newId(), ...read, comment, index } : null;
}
