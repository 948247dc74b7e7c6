/** What can be tagged in a comment, by the name that is being typed. */
import { Eloquent } from '@/models/eloquent';

const { Challenge, Recipe, User } = Eloquent;

export const getRecipeMatch = Recipe.getForTagging;
export const getUserMatch = User.getForTagging;
export const getChallengeMatch = Challenge.getForTagging;
