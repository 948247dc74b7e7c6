/*
 * Gathers what the app does with recipes: finding and listing them, viewing, liking and reporting,
 * writing, and commenting. Six models provide the calls, and callers needn't know which. Apart
 * from the like, each export is the model's own function, so its arguments and result are those of
 * the model.
 */
import { Eloquent } from '@/models/eloquent';
import type { Id } from '@/models/operation';
import type { Reaction } from '@/models/records';

/**
 * The functions are taken off the models when this module loads, so the models must be complete by
 * then. They are later called without their model as "this".
 */
const { FeaturedChef, Recipe, RecipeCarousel, RecipeComment, RecipeLike, Seller } = Eloquent;

export const getOneRecipe = Recipe.getOne;
export const getAllRecipe = Recipe.getAll;
export const searchRecipe = Recipe.search;
export const searchFilteredRecipe = Recipe.getWithFilters;
export const searchByUser = Recipe.searchByUser;
export const searchViewedRecipes = Recipe.searchViewedRecipes;
export const searchSavedRecipes = Recipe.searchSavedRecipes;
export const getLastViewed = Recipe.getLastViewed;
export const getCuratedRecipes = Recipe.getCuratedRecipes;
export const getCuratedRecipesBySeller = Recipe.getCuratedRecipesBySeller;
/**
 * Comes from the seller's model, unlike the curated recipes of a seller just above.
 */
export const getSellerRecipes = Seller.getRecipes;
export const getRecipesByProduct = Recipe.getRecipesByProduct;
export const getShoppableRecipes = Recipe.getShoppableRecipes;
export const getRecommended = Recipe.getRecommended;
export const getSectionRecipes = Recipe.getSectionRecipes;
export const getVideos = Recipe.getVideos;
export const getRecipeCarousel = RecipeCarousel.getAll;
export const getOneFeaturedChef = FeaturedChef.getOne;
export const getRecipesByPublisherId = FeaturedChef.getRecipesByPublisherId;

export const viewRecipe = Recipe.viewed;
/**
 * Puts the id under the key that the call expects and leaves the type undefined if no reaction is
 * given: toggleRecipeLike(7) hands over recipe_id 7.
 */
export const toggleRecipeLike = (id: Id, type?: Reaction) =>
  RecipeLike.toggleLike({ recipe_id: id, type });
export const reportRecipe = Recipe.reportRecipe;
export const deleteRecipe = Recipe.deleteRecipe;
export const uploadRecipe = Recipe.createRecipe;
export const updateRecipe = Recipe.updateRecipe;

export const getRecipeComments = RecipeComment.getByRecipe;
export const createRecipeComment = RecipeComment.createOne;
export const editRecipeComment = RecipeComment.updateComment;
export const deleteRecipeComment = RecipeComment.deleteOne;
export const reportRecipeComment = RecipeComment.report;
