/** What the recipe wizard holds: where it comes from, and what the server is sent. */
import { storedVideo, type RecipeFormValues, type RecipeSubmissionForm } from '@/models/forms';
import type { OwnUser, Recipe } from '@/models/records';

import {
  configureRecipeIngredients,
  ingredientsOf,
  parseRecipeIngredients,
} from './recipeIngredients';
import { configureRecipeInstructions } from './recipeInstructions';
import { getRecipeImage } from './recipePictures';

export const emptyRecipeForm: RecipeFormValues = {
  id: null,
  recipename: '',
  description: '',
  images: [],
  video: null,
  video_thumbnail: null,
  price: null,
  servings: 1,
  preptime: 0,
  cookingtime: 0,
  level_of_difficulty: null,
  ingredients: [],
  instructions: [],
  instructions_headers: [],
  cuisines: [],
  meals: [],
  occasions: [],
  feelings: [],
  common_ingredients: [],
  equipment: [],
  sellers: [],
  selectedGroups: [],
  challenge: null,
};

/**
 * Ingredients without a section come first: otherwise the editor would add them to the section
 * above them.
 */
const sectionsLast = (recipe: Recipe) =>
  ingredientsOf(recipe).sort(
    (one, other) => Number(Boolean(one.pivot.section)) - Number(Boolean(other.pivot.section))
  );

/** A published recipe, to be changed. */
export const formOfRecipe = (recipe: Recipe): RecipeFormValues => ({
  id: recipe.id,
  recipename: recipe.recipename,
  description: recipe.description ?? '',
  images: getRecipeImage(recipe),
  video: storedVideo(recipe.video),
  video_thumbnail: recipe.video_thumbnail ?? null,
  price: recipe.price || null,
  servings: recipe.servings || 1,
  preptime: recipe.preptime || 0,
  cookingtime: recipe.cookingtime || 0,
  level_of_difficulty: recipe.level_of_difficulty || 1,
  ingredients: configureRecipeIngredients(
    sectionsLast(recipe).map(({ id, name, pivot: { section, quantity, serving, comment } }) => ({
      id,
      name,
      section,
      quantity: quantity ?? '',
      serving: serving ?? '',
      comment: comment ?? '',
    }))
  ),
  instructions: configureRecipeInstructions(recipe.instructions, recipe.instructions_headers),
  instructions_headers: recipe.instructions_headers
    ? recipe.instructions_headers.split(',').map(Number)
    : [],
  cuisines: recipe.cuisines ?? [],
  meals: recipe.meals ?? [],
  occasions: recipe.occasions ?? [],
  feelings: recipe.feelings ?? [],
  common_ingredients: recipe.common_ingredients ?? [],
  equipment: recipe.equipment ?? [],
  sellers: recipe.sellers ?? [],
  selectedGroups: [], // rooms got it when it was published
  challenge: recipe.challenge ?? null,
});

const idsOf = (records: readonly { id: number }[]) => records.map(({ id }) => id).join(',');

/** What is queued for publishing; pictures and the video get their stored addresses on the way. */
export function submissionOfForm(
  values: RecipeFormValues,
  author: Pick<OwnUser, 'id' | 'name' | 'avatar'>
): RecipeSubmissionForm {
  const { ingredients, selectedGroups, challenge, pendingPhotos: _, ...recipe } = values;
  const isHeader = recipe.instructions.map((step) => typeof step === 'object');
  return {
    ingredients: parseRecipeIngredients(ingredients).map(
      ({ index: _, quantity, ...ingredient }) => ({
        ...ingredient,
        quantity: String(quantity), // as it comes back
      })
    ),
    recipe: {
      ...recipe,
      instructions: recipe.instructions.map((step) =>
        typeof step === 'object' ? step.section : step
      ),
      instructions_headers: isHeader.flatMap((is, position) => (is ? position : [])).join(','),
      cuisines: idsOf(recipe.cuisines),
      meals: idsOf(recipe.meals),
      occasions: idsOf(recipe.occasions),
      feelings: idsOf(recipe.feelings),
      common_ingredients: idsOf(recipe.common_ingredients),
      equipment: idsOf(recipe.equipment),
      sellers: idsOf(recipe.sellers),
      challenge_id: challenge?.id ?? null,
      recipe_publisher: author.name,
      recipe_publisher_user_id: author.id,
      recipe_publisher_avatar: author.avatar ?? null,
    },
    groups: selectedGroups.length > 0 ? selectedGroups : null,
  };
}

/** Whether two forms say the same; the chat rooms that get the recipe are no part of it. */
export const isSameRecipe = (one: RecipeFormValues, other: RecipeFormValues) =>
  JSON.stringify({ ...one, selectedGroups: [] }) ===
  JSON.stringify({ ...other, selectedGroups: [] });

/**
 * Whether there is nothing to save. A challenge alone doesn't count: it is chosen again with a tap.
 */
export const isBlankForm = (values: RecipeFormValues) =>
  isSameRecipe(values, { ...emptyRecipeForm, challenge: values.challenge });

export const tagKinds = [
  'common_ingredients',
  'meals',
  'cuisines',
  'equipment',
  'occasions',
  'feelings',
] as const satisfies (keyof RecipeFormValues)[];

export const hasTags = (values: Pick<RecipeFormValues, (typeof tagKinds)[number]>) =>
  tagKinds.some((kind) => values[kind].length > 0);

export const FORM_PARTS = 7;

/** How many of its seven parts are written. */
export const countWrittenParts = (values: RecipeFormValues) =>
  [
    hasTags(values),
    values.recipename !== '',
    values.description !== '',
    values.preptime > 0 && values.cookingtime > 0,
    values.images.length > 0 || values.video !== null,
    values.ingredients.length > 0,
    values.instructions.length > 0,
  ].filter(Boolean).length;
