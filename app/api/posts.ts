/*
 * Gathers the calls for reviews, with their likes, saves, comments and carousel, from five models.
 */
import { Eloquent } from '@/models/eloquent';

const { Review, ReviewComment, ReviewLike, ReviewSave, SubmissionCarousel } = Eloquent;

export const getOneReview = Review.getOne;
export const createSubmission = Review.createSubmission;
export const editReview = Review.editReview;
export const deleteReview = Review.deleteReview;
export const reportReview = Review.report;
/** Saves a recipe, or unsaves it. */
export const createSaved = Review.createSaved;
/**
 * Liking and saving a review are separate models. Both calls toggle, so sending one twice undoes
 * it.
 */
export const toggleReviewLike = ReviewLike.toggleLike;
export const toggleReviewSave = ReviewSave.toggleSave;
export const getSubmissionCarousel = SubmissionCarousel.getAll;

/**
 * Comments have their own model; these calls are apart from those that edit, delete or report the
 * review itself.
 */
export const getReviewComments = ReviewComment.getByReview;
export const createReviewComment = ReviewComment.createOne;
export const editReviewComment = ReviewComment.updateComment;
export const deleteReviewComment = ReviewComment.deleteOne;
export const reportReviewComment = ReviewComment.report;
