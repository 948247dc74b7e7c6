/*
 * Takes recipes through the whole circle: form values become a submission, the test back end
 * stores it, and the recipe that it returns becomes form values again. Comparing submissions shows
 * whether publishing an unchanged recipe would alter it. The other tests cover ingredients outside
 * sections, records with gaps, and when a form counts as blank or complete.
 */
import { getOneRecipe, updateRecipe, uploadRecipe } from '@/api/recipes';
import type { RecipeFormValues } from '@/models/forms';
import { setApiRequestToken } from '@/models/http';
import type { Recipe, RecipeForm, Seller, Tag } from '@/models/records';
import { levers } from '@/testing/backEnd';

import {
  countWrittenParts,
  emptyRecipeForm,
  formOfRecipe,
  isBlankForm,
  submissionOfForm,
} from './recipeForm';
import { ingredientHeader, ingredientsOf, parseRawIngredients } from './recipeIngredients';

const ana = { id: 1, name: 'Ana', avatar: null };
const tags = (...ids: number[]) => ids.map((id) => ({ id, name: `Tag ${id}` }) as Tag);

/** What the server gets once pictures and videos are stored. */
const sent = (values: RecipeFormValues) => {
  // A submission holds the video as an object; here it is reduced to its address, or null without
  // a video.
  const { recipe, ...form } = submissionOfForm(values, ana);
  return { ...form, recipe: { ...recipe, video: recipe.video?.uri ?? null } } satisfies RecipeForm;
};

test('a recipe that is published, opened and published again unchanged stays what it was', async () => {
  setApiRequestToken((await levers.get('token/1')).data.token);
  // The values are chosen for what could get lost: salt stands both outside and inside a section,
  // one quantity is a fraction and one a range, and the meals aren't in the order of their ids.
  const written: RecipeFormValues = {
    ...emptyRecipeForm,
    recipename: 'Laksa',
    description: 'Like at home',
    images: ['http://pictures.test/laksa.jpg'],
    video: {
      uri: 'http://pictures.test/laksa.mp4',
      localPath: 'http://pictures.test/laksa.mp4',
      progress: 100,
    },
    video_thumbnail: 'http://pictures.test/cover.jpg',
    servings: 4,
    preptime: 20,
    cookingtime: 45,
    level_of_difficulty: 2,
    ingredients: [
      ...(await parseRawIngredients('1 1/2 tsp salt\nnoodles (thick)', ['tsp'])),
      ingredientHeader('Broth'),
      ...(await parseRawIngredients('1 tsp salt\n2-3 l stock', ['tsp', 'l'])),
    ],
    instructions: ['Soak', { section: 'Broth' }, 'Boil', 'Season', { section: 'Bowls' }, 'Fill'],
    meals: tags(3, 1),
    feelings: tags(2),
    sellers: [{ id: 2 }, { id: 1 }] as Seller[],
    selectedGroups: ['room'],
    challenge: { id: 1, hashtag: '#Salad' },
  };
  const first = sent(written);
  // Section titles stay among the steps, and their positions, counted from 0, go into
  // `instructions_headers`: "Broth" is at 1 and "Bowls" at 4.
  expect(first).toMatchObject({
    groups: ['room'],
    ingredients: [
      { id: 0, name: 'salt', quantity: '1.5', section: null },
      { id: 0, name: 'noodles', comment: 'thick', section: null },
      { id: 0, name: 'salt', quantity: '1', section: 'Broth' },
      { id: 0, name: 'stock', quantity: '2-3', section: 'Broth' },
    ],
    recipe: {
      instructions: ['Soak', 'Broth', 'Boil', 'Season', 'Bowls', 'Fill'],
      instructions_headers: '1,4',
      meals: '3,1',
      cuisines: '',
      challenge_id: 1,
    },
  });

  const { id } = (await uploadRecipe(first)).data;
  const opened = formOfRecipe((await getOneRecipe(id)).data);
  const second = sent(opened);
  // Two differences are right: the recipe now has an id, and `formOfRecipe` leaves the rooms
  // empty, which are then sent as null.
  expect(second).toEqual({ ...first, groups: null, recipe: { ...first.recipe, id } });
  await updateRecipe(id, second);
  expect(sent(formOfRecipe((await getOneRecipe(id)).data))).toEqual(second);
});

test('ingredients that stand below a section without being part of it stay out of it', async () => {
  const { data: recipe } = await getOneRecipe(29);
  // Keyed by name, so that the comparison ignores the order, which `formOfRecipe` may change. A
  // missing section counts as null.
  const sections = (ingredients: { name: string; section?: string | null | undefined }[]) =>
    Object.fromEntries(ingredients.map(({ name, section }) => [name, section ?? null]));
  const ingredients = ingredientsOf(recipe);
  // The test needs this stored order: it proves something only if an ingredient without a section
  // follows one that has a section.
  expect(ingredients.at(-2)?.pivot.section).toBe('Spice paste');
  expect(ingredients.at(-1)?.pivot.section).toBeFalsy();
  expect(sections(sent(formOfRecipe(recipe)).ingredients)).toEqual(
    sections(ingredients.map(({ name, pivot }) => ({ name, section: pivot.section })))
  );
});

test('an older recipe gets what it lacks', async () => {
  const { data: recipe } = await getOneRecipe(1);
  const old = {
    ...recipe,
    description: null,
    servings: 0,
    level_of_difficulty: null,
    ingredients: [{ id: 1, name: 'Salt', pivot: { section: null, quantity: null, serving: null } }],
    instructions_headers: '',
    meals: null,
  } as unknown as Recipe;
  // Zero counts as missing: `||` turns servings of 0 into 1, where `??` would keep the 0.
  expect(formOfRecipe(old)).toMatchObject({
    description: '',
    servings: 1,
    level_of_difficulty: 1,
    ingredients: [{ name: 'Salt', quantity: '', serving: '', comment: '' }],
    instructions_headers: [],
    meals: [],
  });
  const bare = { ...old, ingredients: null } as unknown as Recipe;
  expect(formOfRecipe(bare).ingredients).toEqual([]);
});

test('a form is blank until something is written, and complete with seven parts', () => {
  const challenge = { id: 1, hashtag: '#Salad' };
  // Neither the challenge nor the rooms count: `isBlankForm` copies the challenge into the empty
  // form, and `isSameRecipe` empties the rooms on both sides.
  expect(isBlankForm({ ...emptyRecipeForm, challenge, selectedGroups: ['room'] })).toBe(true);
  expect(isBlankForm({ ...emptyRecipeForm, recipename: 'L' })).toBe(false);
  // Servings are no part, and a preparation time counts only together with a cooking time.
  expect(countWrittenParts({ ...emptyRecipeForm, servings: 3, preptime: 5 })).toBe(0);
  // One tag of any kind is enough for its part, and so is a section title without ingredients.
  expect(
    countWrittenParts({
      ...emptyRecipeForm,
      recipename: 'Laksa',
      description: 'Soup',
      images: ['photo.jpg'],
      preptime: 5,
      cookingtime: 5,
      ingredients: [ingredientHeader('Broth')],
      instructions: ['Boil'],
      feelings: tags(1),
    })
  ).toBe(7);
});
