import type { Comment } from '@/models/records';

import { addRecord, patchRecord, withFields } from './patchCache';
import { queryKeys } from './queryKeys';

/** A new comment joins the recipe's comment pages and every cached copy of the recipe, once. */
export function addRecipeCommentCache(recipeId: number, comment: Comment) {
  addRecord([queryKeys.recipeComments, recipeId], comment, 'last');
  patchRecord('recipe', recipeId, (recipe) => {
    const comments = withComment(recipe.recipe_comments, comment);
    if (!comments) return recipe;
    const count = (recipe.comments_length ?? 0) + 1;
    return withFields(recipe, { recipe_comments: comments, comments_length: count });
  });
}

export function addReviewCommentCache(reviewId: number, comment: Comment) {
  addRecord([queryKeys.reviewComments, reviewId], comment, 'last');
  patchRecord('review', reviewId, (post) => {
    const comments = withComment(post.review_comments, comment);
    if (!comments) return post;
    const count = (post.comments_length ?? 0) + 1;
    return withFields(post, { review_comments: comments, comments_length: count });
  });
}

/** The list with the new entry behind it, or null when it is there already. */
export function withComment<T extends { id: number }>(list: T[] | null | undefined, entry: T) {
  if (list?.some(({ id }) => id === entry.id)) return null;
  return [...(list ?? []), entry];
}
