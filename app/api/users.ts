/*
 * Gathers the calls for the user's account, other users and the lists on a profile. The wrappers
 * fix flags or build the object that a call expects.
 */
import { Eloquent } from '@/models/eloquent';
import type { Id } from '@/models/operation';

const { User, UserCarousel } = Eloquent;

/**
 * Takes no arguments, so both flags are set whoever calls it, even when it is used directly as a
 * callback.
 */
export const getAuthedUserProfile = () => User.me({ blocked: true, blocked_by: true });
export const getOneUser = User.getOne;
export const setUserProfile = User.updateOne;
export const checkUserName = (name: string) => User.checkUserName({ user_name: name });
/**
 * Passes on the id alone; anything else that a caller hands over is dropped.
 */
export const blockUser = (id: Id) => User.block(id);
export const unblockUser = (id: Id) => User.unBlock(id);
export const getActiveUsers = User.getActiveUsers;
export const getRecentVersion = User.getRecentVersion;
export const updateLastLogin = User.updateLastLogin;
export const toggleUserInactivity = User.makeActiveInactive;
export const updateUserLanguage = User.updateLanguage;
/**
 * Can only mark the tour as completed, not reset it.
 */
export const updateLiveStreamTour = () =>
  User.updateLiveStreamTourFlag({ has_completed_livestream_tour: true });
export const getRecipesByUser = User.getRecipesByUser;
export const getUserLikesPaginated = User.getLikesPaginated;
export const getUserFavoritesPaginated = User.getFavoritesPaginated;
export const getSavedStoriesPaginated = User.getReviewSavesPaginated;
export const getUserReviewsPaginated = User.getReviewsPaginated;
export const getUserCarousel = UserCarousel.getAll;
