/*
 * Holds the rules that forms hand to react-hook-form, field by field. A `validate` here returns
 * true for a good value and otherwise the message, which is either plain English or a text key.
 */
import type { Validate } from 'react-hook-form';

/** What a form checks about a field, in this order; the first that fails gives the message. */
export interface FieldRule<Value = string> {
  required?: string;
  minLength?: { value: number; message: string };
  pattern?: { value: RegExp; message: string };
  validate?: Validate<Value, object>;
}

const plain = String.raw`[^\s<>()[\],.;:@"]`;
/**
 * Before the @ stand parts joined by single points, or anything in quotes. Each point needs a
 * plain character on both sides, so "ana..putri@" fails, and the last part needs two, so "mail.e"
 * fails.
 */
const email = new RegExp(
  String.raw`^(?:${plain}+(?:\.${plain}+)*|".+")@(?:${plain}+\.)+${plain}{2,}$`
);

export const emailRules: FieldRule = {
  required: 'Email is required',
  pattern: { value: email, message: 'Email is invalid' },
};

export const mobileRules: FieldRule = {
  required: 'Mobile is required',
  pattern: { value: /^[0-9]+$/, message: 'Mobile is invalid' },
};

export const passwordRules: FieldRule = {
  required: 'Password is required',
  minLength: { value: 6, message: 'Minimum of 6 characters' },
};

export const validateConfirmPassword = (password: string): FieldRule => ({
  ...passwordRules,
  // Compares with the password given when the rule was built, so the rule must be built anew when
  // that changes.
  validate: (value) => value === password || 'Password does not match',
});

/** Minutes. */
export const recipeTimeValidation: FieldRule<number | string> = {
  // An empty text counts as 0 and a word as NaN; neither is above 0.
  validate: (value) => Number(value) > 0 || 'recipeUpload:RECIPE_VALUE_ERROR',
};

/** Steps, and headers, which may lack a title. */
export const validateInstructions: FieldRule<readonly unknown[] | undefined> = {
  validate: (steps) => (!!steps?.length && !steps.includes('')) || 'recipeUpload:RECIPE_STEP_ERROR',
};

/** A row of the recipe wizard's list: an ingredient, or the title of a section. */
interface IngredientRow {
  section?: string | null | undefined;
  serving?: string | null | undefined;
  unitError?: unknown;
}

function ingredientError(rows: IngredientRow[] | null | undefined) {
  if (!rows?.length) return 'recipeUpload:RECIPE_INGREDIENT_ERROR';
  if (rows.some(({ section }) => section === '')) return 'recipeUpload:RECIPE_SECTION_ERROR';
  // Titles alone are no recipe: at least one row must be an ingredient. Empty titles have been
  // dealt with above.
  if (rows.every(({ section }) => section)) return 'recipeUpload:RECIPE_INGREDIENT_ERROR';
  if (rows.some(({ serving, unitError }) => serving && unitError)) {
    return 'recipeUpload:RECIPE_UNIT_RED_ERROR';
  }
  return true;
}

export const validateIngredients: FieldRule<IngredientRow[] | null | undefined> = {
  validate: ingredientError,
};

export const validateFillArray: FieldRule<unknown[] | null | undefined> = {
  validate: (entries) => !!entries?.length || 'livestream:LIVESTREAM_ERROR_REQUIRED',
};
