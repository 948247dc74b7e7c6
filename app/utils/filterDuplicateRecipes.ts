/** The first recipe of each id, in the order of the list. */
export function filterDuplicateRecipes<Recipe extends { id: number }>(recipes: Recipe[] = []) {
  const seen = new Set<number>();
  return recipes.filter(({ id }) => !seen.has(id) && seen.add(id));
}
