/** What can be tagged in a comment or named in a recipe, by the name that is being typed. */
import { Eloquent } from '@/models/eloquent';

const { Challenge, Recipe, Seller, User } = Eloquent;

export const getRecipeMatch = Recipe.getForTagging;
export const getUserMatch = User.getForTagging;
export const getChallengeMatch = Challenge.getForTagging;

export const getSuggestedChallenges = Challenge.getSuggested;
export const getRecommendedBrands = Seller.getRecommended;
