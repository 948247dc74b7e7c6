import { Eloquent } from '@/models/eloquent';

const { Recipe, SearchLog } = Eloquent;

export const searchBar = Recipe.searchBar;
export const getTimeRange = Recipe.getTimeRange;
export const getRecentHistory = SearchLog.getRecentHistory;
export const deleteRecentHistory = SearchLog.deleteRecentHistory;
export const deleteOneRecentHistory = SearchLog.deleteOneQuery;
