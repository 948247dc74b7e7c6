import { Eloquent } from '@/models/eloquent';

const { ChallengeCarousel, Feed, Product, Recipe } = Eloquent;

export const getAllFeed = Feed.getAllByPagination;
/** 1 when there are newer rows than this one. */
export const checkNewFeed = Feed.checkNewFeed;
export const getFeedFilters = Recipe.getFeedFilters;
export const getChallengeCarousel = ChallengeCarousel.getAll;
export const getHowToUse = Product.getHowToUse;
