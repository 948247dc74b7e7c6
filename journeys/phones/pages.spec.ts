/*
 * Opens every page in the table as user 1, in two passes, and closes each page before the next.
 * Both passes get their pages from everyPage, which first fetches the records that some pages take
 * as parameters. The first pass then has the back end leave out the fields that missingFields
 * finds in the source of the models, so the records must be fetched before that fault is set. The
 * second pass works with whole records and also looks for each page's text.
 */
import { readFileSync } from 'node:fs';

import type { Ingredient, Livestream, Recipe } from '../../app/models/records';
import type { ScreenName } from '../../app/navigation/screens';
import type { RouteParams } from '../../app/routing/routes';
import type { BackEnd } from '../backend';
import { expect, test } from './fixtures';

/** A text that only this page shows, and the parameters that open it. */
type Page<Params> = undefined extends Params
  ? [text: string, params?: Params]
  : [text: string, params: Params];
/**
 * A page whose parameters may be undefined can be a text alone, as cook is. One with required
 * parameters, such as Recipe, must have them as the second element, or the table doesn't
 * type-check.
 */
type Pages = { [Name in ScreenName | 'Group Chat']: Page<RouteParams[Name]> };

/**
 * Records that pages take whole instead of by id. Livestream Ended, for one, gets the livestream
 * with three fields laid over it.
 */
interface Records {
  recipe: Recipe;
  ingredient: Ingredient;
  livestream: Livestream;
}

/** Every page of the app. The compiler asks for the line of a new one. */
const pages = ({ recipe, ingredient, livestream }: Records): Pages => ({
  'Home Threads': ['Weeknight Rescue'],
  'Feed Stories': ['shared a new recipe'],
  'Feed Recipes': ['SURPRISE ME'],
  'Feed Challenge': ['TRENDING'],
  'Experiences Challenges': ['TRENDING'],
  'Experiences Live': ['Cake Emergencies, Live'],
  'Experiences Events': ['Rendang from Scratch'],
  cook: ['Top Collections'],
  'Shop Recipes': ['Shoppable Recipe'],
  'Shop Mylist': ['Shoppable Recipes with FairPrice'],
  'Shop Ingredients': ['Eggs & Dairy'],
  Profile: ['Last Viewed'],

  create: ['Upload a Recipe'],
  Search: ['Popular Search'],
  Notification: ['The Great Home Bake'],
  Recipe: ['Smoky fried rice', { recipeId: 1 }],
  'Recipe Comments': ['Smoky fried rice', { id: 1 }],
  'Recipe Submission': ['Write or paste your ingredients'],
  'Recipe Success Upload': ['Your recipe is published!', { recipe }],
  'Cooking Story': ['Ikan Bakar', { id: 1 }],
  Recommendation: ['Nothing catches', { id: 15 }],
  Question: ['white flakes everywhere', { id: 14 }],
  'Submission Form': ['Tag a recipe'],
  'Recommendation Submission': ['Publish'],
  'Question Submission': ['Publish'],
  'My Draft': ['Ask a question'],
  PublicProfile: ['@budi', { userId: 2 }],
  'Published Recipes': ['Apple Crumble'],
  'Liked Recipes': ['Soto Ayam'],
  'Saved Recipes': ['Soto Ayam'],
  'Saved Stories': ['Rain, soup, socks'],
  Settings: ['App Version'],
  'Settings Auto Play': ['Always on'],
  'Settings Language': ['Indonesian'],
  'Settings Webview': ['Help', { title: 'Help', url: 'https://example.com' }],
  'Settings Edit Profile': ['Log out'],
  'Settings Close Account': ['DELETE MY ACCOUNT'],
  PublicShoppingList: ['Grocery list', { userId: 2 }],
  Ingredient: ['Order on Website', { ingredientId: 7 }],
  IngredientRedirect: ['Copy Code and Continue', { ingredient }],
  BrandPortal: ['Sauces and spice pastes', { sellerId: 1 }],
  Product: ['Kecap Manis', { productId: 1 }],
  'Brand Recipes': ['Mie Goreng Jawa', { id: 1 }],
  'How To Use': ['Kecap Manis'],
  Brands: ['Sinar Pandan'],
  'Featured Cook': ['Chef Raka', { chefId: 1 }],
  'Featured Cooks': ['Featured Creators'],
  Occasion: ['Hari Raya Table', { id: 1 }],
  Baking: ['Banana Cake'],
  Dessert: ['Banana Cake'],
  'Diets & Allergies': ['Vegetarian'],
  Cuisines: ['Padang'],
  Meals: ['Breakfast'],
  'Baby & Me': ['First Tastes'],
  'Cooking Appliances': ['Wok'],
  'New Recipes': ['Fishball Noodle Soup'],
  RecipeSeeMore: ['Breakfast', { filterKey: 'meals', filterValue: 1, title: 'Breakfast' }],
  Challenge: ['Cakes, pies, bread', { id: 1 }],
  Event: ['Rendang from Scratch', { id: 1 }],
  'User Livestreams': ['Soto Ayam, Slowly', { id: 1 }],
  'Create Livestream': ['Practice mode'],
  'Livestream Form Preview': ['Enter preview mode', { livestreamId: 3 }],
  'Livestream Audience': ['Nasi Goreng for the Whole Street', { id: 1 }],
  'Livestream Host': ['Start live stream', livestream],
  'Livestream Ended': ['Publish to Feed', { ...livestream, isPublic: true, seconds: 60, views: 2 }],
  'Livestream Replay': ['Ikan Bakar on a Very Small Balcony', { id: 6 }],
  'Group Chat': ['Okonomiyaki', { id: '40' }],
  'Group Chat Detail': ['Request to Join', { id: '101' }],
  'Group Chat Request List': ['Sari Dewanti', { groupId: '12' }],
  'Joinnable GC Rooms': ['Soto Society'],
  'Create Group': ['Get started'],
});

async function everyPage(backEnd: BackEnd) {
  const { get } = await backEnd.as(1);
  const records = {
    recipe: await get<Recipe>('recipe/1'),
    ingredient: await get<Ingredient>('ingredient/7'),
    livestream: await get<Livestream>('live-streaming/3'),
  };
  // Gives pairs such as ['Recipe', ['Smoky fried rice', { recipeId: 1 }]], in the order of the
  // table.
  return Object.entries(pages(records));
}

/** Fields that `records.ts` says may be missing, except names that another record needs. */
function missingFields(): string[] {
  // Takes only what stands before the first 'interface RecipeForm'; without that phrase, split
  // would return the whole file. The path is relative, so the tests must run from the folder that
  // holds app.
  const [source = ''] = readFileSync('app/models/records.ts', 'utf8').split('interface RecipeForm');
  // Reads a line such as '  note?: string;' as the name note with the mark '?'. A field counts as
  // needed when the mark is empty and its type has no '| null'.
  const fields = [...source.matchAll(/^ +(\w+)(\??): ([^;]+);/gm)].map(
    ([, name = '', mark, type]) => ({
      name,
      isNeeded: !mark && !type?.includes('| null'),
    })
  );
  // Fields are left out by name alone, so a name that is optional in one interface and required in
  // another has to stay.
  const needed = new Set(fields.filter(({ isNeeded }) => isNeeded).map(({ name }) => name));
  return fields.map(({ name }) => name).filter((name) => !needed.has(name));
}

test.use({ user: 1 });

test('every page opens with records that lack all optional fields', async ({ phone, backEnd }) => {
  test.slow();
  const all = await everyPage(backEnd);
  const without = missingFields();
  // If the pattern stopped matching, the list would be empty and the test would pass with whole
  // records. This field, known to be optional, prevents that.
  expect(without, 'what was read in records.ts').toContain('difficulty_level');
  await backEnd.fault({ path: '**', times: 0, without });
  // The text is skipped, as a page may take it from a field that is now left out.
  for (const [name, [, params]] of all) {
    await test.step(name, async () => {
      await phone.openPage(name, params);
      await phone.rest();
      phone.closePage();
    });
  }
});

test('every page opens and closes', async ({ phone, backEnd }) => {
  test.slow(); // there are many
  for (const [name, [text, params]] of await everyPage(backEnd)) {
    // A failing step ends the loop, and its name tells which page it was.
    await test.step(name, async () => {
      await phone.openPage(name, params);
      await phone.sees(text);
      await phone.rest();
      phone.closePage();
    });
  }
});
