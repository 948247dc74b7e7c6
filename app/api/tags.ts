/** Look-ups of ingredients, units and the tags that recipes are filed under. */
import { Eloquent } from '@/models/eloquent';

/**
 * Most of these models offer the same lookup by query, so each export needs a name that says which
 * tag it finds.
 */
const { CommonIngredient, Cuisine, Equipment, Feeling, Ingredient, Meal, Occasion } = Eloquent;

export const getAllIngredient = Ingredient.getAll;
export const getIngredientsByQuery = Ingredient.getByQuery;
export const getOneIngredient = Ingredient.getOne;
/**
 * Units have no model of their own here; they come from that of the ingredients.
 */
export const getUniteByQuery = Ingredient.getServingUnits;
export const getCommonIngredientQuery = CommonIngredient.search;
export const getCuisinesQuery = Cuisine.getByQuery;
export const getEquipmentQuery = Equipment.getByQuery;
export const getFeelingsQuery = Feeling.getByQuery;
export const getMealsQuery = Meal.getByQuery;
export const getOccasionQuery = Occasion.getByQuery;
