/*
 * Pins how pasted text becomes rows of ingredients and steps, and how stored records become rows.
 * Reading is cautious: an amount that isn't certain stays in the name. A section is a row of its
 * own in the editor, but a field of each stored ingredient, and for steps a position in a list
 * beside the texts.
 */
import {
  configureRecipeIngredients,
  ingredientHeader,
  parseRawIngredients,
  parseRecipeIngredients,
} from './recipeIngredients';
import { configureRecipeInstructions, parseRawInstructions } from './recipeInstructions';

/**
 * Units are matched as whole words, so singular and plural both have to be listed.
 */
const units = ['cups', 'cup', 'kg', 'g', 'sdt', 'ml', 'tbsp', 'cloves'];

// A fraction comes back as a number with up to three decimals, other amounts as text. "1,000 g" is
// "1000" because of the gram, "1.250 kg" keeps its decimals, and "1,000 peppercorns" is ambiguous
// and stays whole. So does "3 eggs, 50 g each": the amount with a unit isn't the one at the start.
test.each([
  ['1 1/2 cups flour (sifted)', 1.5, 'cups', 'flour', 'sifted'],
  ['1,5 kg beras', '1.5', 'kg', 'beras', ''],
  ['200g tepung', '200', 'g', 'tepung', ''],
  ['1/3 cup oil', 0.333, 'cup', 'oil', ''],
  ['250ml (1 cup) milk', '250', 'ml', 'milk', '1 cup'],
  ['• 2 tbsp soy sauce', '2', 'tbsp', 'soy sauce', ''],
  ['2-3 cloves garlic', '2-3', 'cloves', 'garlic', ''],
  ['1½ cups sugar', 1.5, 'cups', 'sugar', ''],
  ['1-1/2 cups sugar', 1.5, 'cups', 'sugar', ''],
  ['1 1⁄2 cups sugar', 1.5, 'cups', 'sugar', ''],
  ['1/10 cup sugar', 0.1, 'cup', 'sugar', ''],
  ['1/0 cup sugar', '', '', '1/0 cup sugar', ''],
  ['2) 200 g sugar', '200', 'g', 'sugar', ''],
  ['-2 cloves garlic', '2', 'cloves', 'garlic', ''],
  ['* 1½ kg prawns', 1.5, 'kg', 'prawns', ''],
  ['200\tg\tsugar', '200', 'g', 'sugar', ''],
  ['Salt to taste', '', '', 'Salt to taste', ''],
  ['sugar 200 g', '200', 'g', 'sugar', ''],
  ['4 garlic cloves', '4', 'cloves', 'garlic', ''],
  ['1,000 g flour', '1000', 'g', 'flour', ''],
  ['1.250 kg rice', '1.250', 'kg', 'rice', ''],
  ['1,000 peppercorns', '', '', '1,000 peppercorns', ''],
  ['.5 cup oil', '0.5', 'cup', 'oil', ''],
  ['½–1 cup oil', '½–1', 'cup', 'oil', ''],
  ['2 x 400 g tins (drained)', '', '', '2 x 400 g tins', 'drained'],
  ['3 eggs, 50 g each', '', '', '3 eggs, 50 g each', ''],
  ['1 cup rice, 200 g cooked', '1', 'cup', 'rice, 200 g cooked', ''],
  ['80% dark chocolate 100 g', '100', 'g', '80% dark chocolate', ''],
  ['▢ 1 to 2 eggs', '', '', '1 to 2 eggs', ''],
  ['1 cup + 2 tbsp flour', '', '', '1 cup 2 tbsp flour', ''],
  ['150g/1 cup sugar', '', '', '150g/1 cup sugar', ''],
  ['500 g 00 flour', '500', 'g', '00 flour', ''],
  ['鸡蛋 2', '2', '', '鸡蛋', ''],
  ['7-Up 330 ml', '330', 'ml', '7-Up', ''],
])('the pasted line "%s"', async (line, quantity, serving, name, comment) => {
  expect(await parseRawIngredients(line, units)).toMatchObject([
    { quantity, serving, name, comment, index: 0 },
  ]);
});

test('pasted lines without a name are left out, and the others keep their number', async () => {
  const rows = await parseRawIngredients('2 cups\n\n2 × ½\nrice', units);
  // The index is the line's place in the pasted text, counted before lines drop out: "rice" is the
  // fourth, so 3.
  expect(rows).toEqual([expect.objectContaining({ name: 'rice', index: 3 })]);
});

test('ingredients get the titles of their sections, and give them back', () => {
  const pivot = { quantity: '1', serving: 'g', comment: '' };
  const stored = ['Sauce', 'Sauce', 'Dough', null].map((section, index) => ({
    ...pivot,
    id: index + 1,
    name: `No. ${index + 1}`,
    section,
  }));
  const rows = configureRecipeIngredients(stored);
  const titleOrId = rows.map(({ id, section }) => section ?? id);
  // A title comes only where the section changes, so the two sauces share one. No. 4 has no
  // section and gets no title, which puts it below "Dough".
  expect(titleOrId).toEqual(['Sauce', 1, 2, 'Dough', 3, 4]);

  const sent = parseRecipeIngredients([
    ...rows,
    ingredientHeader(''),
    { ...pivot, id: 5, name: 'Egg' },
  ]);
  // Place decides: an ingredient gets the last title above it, so No. 4 now belongs to "Dough". A
  // blank title doesn't end a section, and the egg lands in "Dough" as well.
  expect(sent.map(({ id, section }) => [id, section])).toEqual([
    [0, 'Sauce'],
    [0, 'Sauce'],
    [0, 'Dough'],
    [0, 'Dough'],
    [0, 'Dough'],
  ]);
});

test('an ingredient that stands twice in a recipe is two rows', () => {
  const salt = { id: 7, name: 'Salt', quantity: '1', serving: 'tsp', comment: '' };
  const [first, second] = configureRecipeIngredients([salt, salt]);
  expect(first?.id).toBe(7);
  // The first row keeps the stored id; the second needs another one to be told apart from it.
  expect(second?.id).not.toBe(7);
});

// A number without a dot may be an amount: "1 Boil broth" loses it, "1 cup of rice" keeps it. Of
// "1. 1 egg goes in" only the first number goes.
test.each([
  ['1. Boil broth.\n\n2. Add shrimp.', ['Boil broth.', 'Add shrimp.']],
  ['1 Boil broth\n2 Add shrimp', ['Boil broth', 'Add shrimp']],
  ['1 cup of rice\n2 cups of water', ['1 cup of rice', '2 cups of water']],
  ['1.\nBoil broth', ['Boil broth']],
  ['- Boil broth\n• 2 eggs go in\n☐ Serve', ['Boil broth', '2 eggs go in', 'Serve']],
  ['Step 1\nBoil broth', ['Step 1', 'Boil broth']],
  ['10 minutes later, stir', ['10 minutes later, stir']],
  ['Boil broth\n2 eggs go in', ['Boil broth', '2 eggs go in']],
  ['1. 1 egg goes in\n2. 2 minutes later, stir', ['1 egg goes in', '2 minutes later, stir']],
])('the pasted steps %j', (text, steps) => {
  expect(parseRawInstructions(text)).toEqual(steps);
});

// Positions of titles refer to the stored list with its gaps: "Sauce" is at 3 there, though only
// one step is left before it once the empty entries are gone.
test.each([
  ['["Sauce","Stir","Fry"]', '0', [{ section: 'Sauce' }, 'Stir', 'Fry']],
  ['["Stir","Fry"]', '', ['Stir', 'Fry']],
  ['["Stir","",null,"Sauce"]', '3', ['Stir', { section: 'Sauce' }]],
  ['oops', '0', []],
  [null, null, []],
])('steps stored as %s with the titles "%s"', (instructions, headers, rows) => {
  expect(configureRecipeInstructions(instructions, headers)).toEqual(rows);
});
