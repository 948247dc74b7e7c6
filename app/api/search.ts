/*
 * Gathers the searches of several models, and the popular and recent queries, for use in one
 * place.
 */
import { Eloquent } from '@/models/eloquent';

const { Challenge, Event, Recipe, SearchLog, User } = Eloquent;

export const searchBar = Recipe.searchBar;
export const limitedSearch = Recipe.limitedSearch;
export const searchChallenge = Challenge.search;
export const { getAllEvents } = Event;
export const serachCreators = User.search;
export const { getPopular } = SearchLog;
export const getTimeRange = Recipe.getTimeRange;
/**
 * The history belongs to the log of searches; it can be deleted as a whole or by a single query.
 */
export const getRecentHistory = SearchLog.getRecentHistory;
export const deleteRecentHistory = SearchLog.deleteRecentHistory;
export const deleteOneRecentHistory = SearchLog.deleteOneQuery;
