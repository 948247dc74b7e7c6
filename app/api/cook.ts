/*
 * Gathers lookups from five models: meals, cuisines, equipment, diets with allergies, and
 * occasions, under names that don't clash.
 */
import { Eloquent } from '@/models/eloquent';

const { Cuisine, Dietary, Equipment, Meal, Occasion } = Eloquent;

export const getAllMeals = Meal.getAll;
export const getAllCuisine = Cuisine.getAll;
export const getAllEquipment = Equipment.getAll;
export const { getDietsAllergies } = Dietary;
export const { getBabyAndMe, getDisplayCategories, getOne: getOccasion } = Occasion;
